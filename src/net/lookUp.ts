import { game } from '../engine/Game';
import { AppMain } from '../foundation/AppMain';
import { Wait } from '../foundation/dialogs/Wait';
import { askServer, type Heard } from './askServer';
import type { Message, NetReply, Result, RouteName } from './protocol';

/**
 * Asks for something to show; after a refusal `refused` runs, not `done`. No mask covers the screen meanwhile. What a tap or a
 * new screen asks for says when it takes long.
 */
export function lookUp<R extends RouteName>(
  route: R,
  message: Message<R>,
  done: (result: Result<R>, reply: Required<NetReply<Result<R>>>) => void,
  refused?: () => void,
): void {
  // Nobody waits for the lists that each login brings up to date, maybe in the middle of a battle.
  const isAwaited = AppMain.Invoke.Net.isLogin() && (game.touch.isLifting || Wait.isShown);
  const hideSign = isAwaited ? Wait.showSign() : () => {};
  const hear: Heard<R> = (reply) => {
    hideSign();
    done(reply.result, reply);
  };
  const fail = () => {
    hideSign();
    refused?.();
  };
  askServer(route, message, hear, fail, true);
}
