import { AppMain } from '../../foundation/AppMain';
import type { ItemEntry, Message, NetReply, Result, RouteName } from '../../net/protocol';
import { requestEach } from '../../net/requestEach';
import { requestOnce } from '../../net/requestOnce';
import { CombatChange } from '../../units/CombatChange';

type SyncRoute = Extract<RouteName, `game.syncHandler.${string}`>;

/** `done` runs when the request was granted; what changed stands in the stores by then. */
function send<R extends SyncRoute>(
  route: R,
  message: Message<R>,
  done?: (reply: NetReply<Result<R>>) => void,
  { power = allPower, request = requestOnce }: { power?: () => number; request?: typeof requestOnce<R> } = {},
): void {
  const combatOld = power();
  request(route, message, (_, reply) => {
    CombatChange.show({ combatOld, combatNew: power() });
    done?.(reply);
  });
}

const allPower = () => AppMain.Invoke.userData.getPlayerTotalCombat();
const powerOf = (idAlias: string) => () => AppMain.Invoke.heroData.combatOf(idAlias);

/** Requests of the sync centre. */
export class netSyncDataHelper {
  // ---- slots

  /** Unlocks the next slot for its price. */
  static openSyncHeroLimit(callback?: () => void): void {
    send('game.syncHandler.openSlot', {}, callback);
  }

  /** Ends a slot's rest for its price. */
  static cleanCD({ pos }: { pos: number }, callback?: () => void): void {
    send('game.syncHandler.cleanCD', { pos }, callback);
  }

  static addSyncHero(idAlias: string, pos: number, callback?: () => void): void {
    send('game.syncHandler.placeHero', { heroId: idAlias, pos }, callback, { power: powerOf(idAlias) });
  }

  /** Takes a unit out of its slot: it has its own level again, and the slot rests. */
  static delSyncHeroByIdAlias(idAlias: string, callback?: () => void): void {
    send('game.syncHandler.removeHero', { heroId: idAlias }, callback, { power: powerOf(idAlias) });
  }

  // ---- the level

  static syncBreach(callback?: () => void): void {
    send('game.syncHandler.breach', {}, callback);
  }

  /** Several levels may follow one another quickly, as those of the link may. */
  static syncUpgrade(callback?: () => void): void {
    send('game.syncHandler.upLevel', {}, callback, { request: requestEach });
  }

  // ---- the link

  static syncLinkUpgrade(callback?: () => void): void {
    send('game.syncHandler.upLink', {}, callback, { request: requestEach });
  }

  /** Claims everything that new stars have earned. */
  static getSyncLinkReward(callback: (reply: NetReply, rewards: ItemEntry[]) => void): void {
    send('game.syncHandler.receiveLinkReward', {}, (reply) => callback(reply, reply.result?.rewards ?? []));
  }
}
