import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result, RouteName } from './protocol';

const onTheirWay = new Set<RouteName>();

/**
 * A request that costs or changes something. Until its reply has come it isn't sent again, so that a second tap in haste
 * doesn't pay twice. `done` runs once it was granted, with the change in the stores; `refused` when it wasn't.
 */
export function requestOnce<R extends RouteName>(
  route: R,
  message: Message<R>,
  done?: (result: Result<R>, reply: NetReply<Result<R>>) => void,
  refused?: () => void,
): void {
  if (onTheirWay.has(route)) return;
  onTheirWay.add(route);
  AppMain.Invoke.Net.request(route, message, (reply) => {
    onTheirWay.delete(route);
    if (reply.code === 200) done?.(reply.result as Result<R>, reply as NetReply<Result<R>>);
    else refused?.();
  });
}
