/*
 * Wraps one linked pair of shaders and sends values to its uniforms. The constructor compiles both
 * sources and links them, and either step throws when it yields id 0. Setters write to whichever
 * program is enabled, so Use must come before them. Each setter finds its uniform through Place,
 * which asks the driver once per name and then answers from a dictionary.
 */
using System.Numerics;
using System.Text;
using Raylib_cs;

namespace Convoy.Desktop;

/// <summary>A compiled shader pair. Uniforms are set while it is in use; names that the compiler dropped are ignored.</summary>
sealed unsafe class GpuProgram : IDisposable
{
    const int vertexShader = 0x8b31, fragmentShader = 0x8b30;

    readonly uint id;
    readonly Dictionary<string, int> places = [];

    public GpuProgram(string vertex, string fragment)
    {
        id = Rlgl.LoadShaderProgram(Compile(vertex, vertexShader), Compile(fragment, fragmentShader));
        if (id == 0) throw new InvalidOperationException("two shaders of the scene do not fit together");
    }

    public void Use() => Rlgl.EnableShader(id);

    public void Set(string name, int value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Int, 1);
    public void Set(string name, float value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Float, 1);
    public void Set(string name, Vector2 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec2, 1);
    public void Set(string name, Vector3 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec3, 1);
    public void Set(string name, Vector4 value) => Rlgl.SetUniform(Place(name), &value, (int)ShaderUniformDataType.Vec4, 1);

    /// <summary>
    /// Sends a whole array in one call, with the span's length as the element count.
    /// </summary>
    public void Set(string name, ReadOnlySpan<Vector4> values)
    {
        fixed (Vector4* first = values) Rlgl.SetUniform(Place(name), first, (int)ShaderUniformDataType.Vec4, values.Length);
    }

    /// <param name="matrix">For row vectors, as everywhere in the engine.</param>
    public void Set(string name, in Matrix4x4 matrix) => Rlgl.SetUniformMatrix(Place(name), Matrix4x4.Transpose(matrix));

    /// <summary>
    /// The sampler uniform receives the slot number, not the texture id. Two textures of one draw
    /// therefore need different slots.
    /// </summary>
    public void SetTexture(string name, int slot, uint texture)
    {
        Rlgl.ActiveTextureSlot(slot);
        Rlgl.EnableTexture(texture);
        Rlgl.SetUniform(Place(name), &slot, (int)ShaderUniformDataType.Int, 1);
    }

    public void Dispose() => Rlgl.UnloadShaderProgram(id);

    static uint Compile(string source, int kind)
    {
        uint shader;
        // GetBytes adds no terminator, so the zero that ends a C string is appended by hand.
        fixed (byte* text = Encoding.ASCII.GetBytes(source + '\0')) shader = Rlgl.CompileShader((sbyte*)text, kind);
        return shader != 0 ? shader : throw new InvalidOperationException("a shader of the scene does not compile; the log says why");
    }

    int Place(string name)
    {
        // A dropped name has location -1, which is cached like any other and which OpenGL ignores
        // when set.
        if (places.TryGetValue(name, out int place)) return place;
        fixed (byte* text = Encoding.ASCII.GetBytes(name + '\0')) place = Rlgl.GetLocationUniform(id, (sbyte*)text);
        return places[name] = place;
    }
}
