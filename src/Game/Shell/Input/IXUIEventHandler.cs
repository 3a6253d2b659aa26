namespace Convoy.Game;

public interface IXUIEventHandler
{
    void OnEvent(int type, object[] data);
}
