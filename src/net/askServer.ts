import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result, RouteName } from './protocol';

export type Heard<R extends RouteName = RouteName> = (reply: NetReply<Result<R>>) => void;

/** A request with an ear for each outcome. The player has been told of a refusal when `fail` hears of it. */
export function askServer<R extends RouteName>(
  route: R,
  message: Message<R>,
  ok?: Heard<R>,
  fail?: Heard<R>,
  isQuiet = false,
): void {
  const onReply = (reply: NetReply) => {
    const heard = reply.code === 200 ? ok : fail;
    heard?.(reply as NetReply<Result<R>>);
  };
  AppMain.Invoke.Net.request(route, message, onReply, isQuiet);
}
