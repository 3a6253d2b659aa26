namespace Convoy.Game;

// March queues: each march of the player occupies one from its departure until it is resolved.
public static partial class X4XController
{
    /// <summary>Adds a temporary queue. The next change of the record saves it.</summary>
    public static int actionCreateQueue()
    {
        if (Record is not { queues.Count: < XShuZhi.k_4x_map_queue_mam_num } map) return -1;
        map.queues.Add(new X4XQueue { freeworkTime = XTime.TimeStamp + XShuZhi.k_4x_map_queue_free_work_time });
        return 0;
    }

    /// <summary>Refused for an idle queue that still has time left.</summary>
    public static int actionRemoveQueue(X4XQueue queue)
    {
        if (queue.IsIdle && queue.freeworkTime > XTime.TimeStamp) return -1;
        if (Record is not { } map || !map.queues.Remove(queue)) return -1;
        queue.freeworkTime = 0;
        return Done(map, true);
    }

    public static int actionResetQueue(X4XQueue queue)
    {
        if (Record is not { } map || !map.queues.Contains(queue)) return -1;
        queue.state = X4XQueue.k_idle;
        queue.to = queue.march_id = queue.march_outpost_id = "";
        queue.behave_type = XStaticIdS.k_4x_queue_type_march;
        if (queue.isdefault == 1) queue.freeworkTime = 0;
        return Done(map, true);
    }

    /// <summary>The queue departs with a march.</summary>
    public static int actionQueueGoGoGo(X4XQueue xqueue, string march_id, string to, int behave_type)
    {
        if (Record is not { queues.Count: > 0 } map) return -1;
        (xqueue.to, xqueue.state, xqueue.behave_type) = (to, X4XQueue.k_marching, behave_type);
        if (behave_type == XStaticIdS.k_4x_queue_type_outpost) xqueue.march_outpost_id = march_id;
        else if (behave_type == XStaticIdS.k_4x_queue_type_march) xqueue.march_id = march_id;
        return Done(map, true);
    }

    public static int actionQueueArrive(string marchId)
    {
        if (Record is not { queues.Count: > 0 } map) return -1;
        if (map.queues.Find(queue => queue.ID == marchId) is { } arrived) arrived.state = X4XQueue.k_arrived;
        return Done(map, true);
    }

    /// <summary>Removes expired temporary queues, and frees the queues whose march was resolved.</summary>
    public static int actionUpdateQueue()
    {
        if (Record is not { } map) return -1;
        for (int i = map.queues.Count - 1; i >= 0; i--)
        {
            var queue = map.queues[i];
            if (queue.IsIdle && queue.freeworkTime > 0 && queue.freeworkTime <= XTime.TimeStamp) actionRemoveQueue(queue);
            else if (queue.state == X4XQueue.k_arrived && !(map.Player?.marches is [var only] && only.ID == queue.ID)) actionResetQueue(queue);
        }
        return 0;
    }

    /// <summary>In milliseconds; 0 when the queue has no march.</summary>
    public static long actionGetQueueArriveTime(X4XQueue queue) => Record?.Player?.FindJourney(queue.ID)?.arriveTimeMs ?? 0;
}
