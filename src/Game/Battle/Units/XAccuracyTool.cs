namespace Convoy.Game;

/// <summary>Turns an accuracy into the radius around the target in which shots land, so that this fraction of them hits.</summary>
public static class XAccuracyTool
{
    /// <summary>A sure shot stays within this fraction of the target.</summary>
    const float k_sure = .9f;

    /// <summary>For a bullet at an upright rectangle.</summary>
    public static float GetSansheRadius(float targetWidth, float targetHeight, float accuracy)
    {
        float half = targetWidth / 2, area = targetWidth * targetHeight;
        if (accuracy <= 0) return 0;
        if (accuracy >= 1) return XShaiZi.Range(0, k_sure * half);

        // While the circle holds the whole target, the chance is the ratio of their areas. A smaller one cuts off its ends.
        float enclosing = MathF.Sqrt(targetWidth * targetWidth * .0625f + targetHeight * targetHeight * .25f);
        float enclosedChance = area / (MathF.PI * enclosing * enclosing);
        if (enclosedChance >= accuracy) return MathF.Sqrt(area / accuracy / MathF.PI);
        float guess = half + (enclosing - half) * ((1 - accuracy) * .33f / (1 - enclosedChance));
        return 2 * targetWidth * (MathF.Sqrt(guess * guess - .25f * half * half) / guess) / (accuracy * MathF.PI);
    }

    /// <summary>For a blast at a round target.</summary>
    public static float GetSansheRadiusAoe(float targetRadius, float zidanRadius, float accuracy)
    {
        float reach = targetRadius + zidanRadius;
        return accuracy <= 0 ? 0 : accuracy >= 1 ? XShaiZi.Range(0, k_sure * reach) : MathF.Sqrt(reach * reach / accuracy);
    }

    /// <summary>For a stream of fire, which can only miss to the side.</summary>
    public static float GetSansheRadiusFire(float targetWidth, float zidanWidth, float accuracy)
    {
        float reach = (targetWidth + zidanWidth) * .5f;
        return accuracy <= 0 ? 0 : accuracy >= 1 ? XShaiZi.Range(0, k_sure * reach) : reach / accuracy;
    }
}
