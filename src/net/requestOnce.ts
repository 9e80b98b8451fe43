import { game } from '../engine/Game';
import { AppMain } from '../foundation/AppMain';
import type { Heard } from './askServer';
import { noReply } from './connection/Requests';
import { features } from './features';
import type { Message, NetReply, Result, RouteName } from './protocol';

/** Routes with their messages. */
const onTheirWay = new Set<string>();
const start = Date.now().toString(36);
let count = 0;

/**
 * A request that costs or changes something. Until its reply has come the same isn't sent again, so that a second tap in
 * haste doesn't pay twice. `done` runs once it was granted, with the change in the stores; `refused` when it wasn't. When the
 * line is lost before the answer, both wait until the player is back and the server has told what became of it.
 * With `isQuiet` no mask covers the screen meanwhile; with `isEachSent` the same counts once more, as a second level does.
 */
export function requestOnce<R extends RouteName>(
  route: R,
  message: Message<R>,
  done?: (result: Result<R>, reply: Required<NetReply<Result<R>>>) => void,
  refused?: (reply: NetReply<Result<R>>) => void,
  { isQuiet = false, isEachSent = false }: { isQuiet?: boolean; isEachSent?: boolean } = {},
): void {
  const asked = `${route} ${JSON.stringify(message)}`;
  if (onTheirWay.has(asked) && !isEachSent) return;
  onTheirWay.add(asked);
  if (isQuiet && !isEachSent) game.touch.restAfterTap();
  const key = `${start}-${++count}`;
  const settle = (answer: NetReply) => {
    onTheirWay.delete(asked);
    const reply = answer as Required<NetReply<Result<R>>>;
    if (reply.code === 200) done?.(reply.result, reply);
    else refused?.(reply);
    if (!isQuiet) game.touch.restAfterAnswer();
  };
  const onReply = (reply: NetReply) => {
    if (reply.code === noReply.code) findAnswer(route, key, settle);
    else settle(reply);
  };
  AppMain.Invoke.Net.request(route, message, onReply, isQuiet, key);
}

/** The same as a function of its own, for the helpers that have one for each request: its callback gets the reply. */
export const sends =
  <R extends RouteName>(route: R) =>
  (message: Message<R>, callback?: Heard<R>): void =>
    requestOnce(route, message, (_, reply) => callback?.(reply));

/** Nothing is asked for a second time: the server only tells what it has answered, if it ever did. */
function findAnswer(route: RouteName, key: string, settle: (reply: NetReply) => void): void {
  AppMain.Invoke.Net.request('game.userHandler.findAnswer', { key }, ({ code, result }) => {
    const reply = { code: 200, result: result?.answer };
    const isFound = code === 200 && reply.result !== undefined && !features.checkReply(route, reply);
    settle(isFound ? reply : noReply);
  });
}
