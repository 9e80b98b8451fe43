import { AppMain } from '../foundation/AppMain';
import type { Message, NetReply, Result } from '../net/protocol';

type Route = 'game.pvpQualifyingHandler.checkUserRank';

/** The qualifying matches: places that players take from one another. */
export class pvpQualifyingHelper {
  /** The opponent's place as it is now. */
  static checkUserRank(message: Message<Route>, ok: (reply: NetReply<Result<Route>>) => void, fail?: () => void): void {
    AppMain.Invoke.Net.request('game.pvpQualifyingHandler.checkUserRank', message, (reply) => {
      if (reply.code === 200) ok(reply);
      else fail?.();
    });
  }
}
