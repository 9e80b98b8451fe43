import { AppMain } from '../../foundation/AppMain';
import { askServer } from '../../net/askServer';
import type { Message, NetReply, Result, RouteName } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { CombatChange } from '../../units/CombatChange';

type Done<R extends RouteName> = (reply: NetReply<Result<R>>, result: Result<R>) => void;
type Worn = Message<'game.chipHandler.wear'>['chips'];

/** Runs `done` for its owner, the screen that asked, when the request was granted. */
function send<R extends RouteName>(route: R, message: Message<R>, done?: Done<R>, owner?: unknown): void {
  requestOnce(route, message, (result, reply) => done?.call(owner, reply, result));
}

/** The requests of tactical chips. When a callback runs, the stores hold the new state. */
export class cardChipHelper {
  static getList(callback: (result: Result<'game.chipHandler.getList'>) => void, owner?: unknown): void {
    askServer('game.chipHandler.getList', {}, ({ result }) => callback.call(owner, result));
  }

  static chipMerge(chipIds: string[], callback: Done<'game.chipHandler.merge'>, owner?: unknown): void {
    send('game.chipHandler.merge', { chipIds }, callback, owner);
  }

  static lockChip(chipId: string, callback: () => void, owner?: unknown): void {
    send('game.chipHandler.lock', { chipId }, callback, owner);
  }

  /** Puts chips into their places (0) or takes them out (1). */
  static wearChip(heroId: string, opType: 0 | 1, chips: Worn, callback: () => void, owner?: unknown): void {
    const combatOld = AppMain.Invoke.heroData.combatOf(heroId);
    send('game.chipHandler.wear', { heroId, opType, chips }, () => {
      CombatChange.show({ combatOld, combatNew: AppMain.Invoke.heroData.combatOf(heroId) });
      callback.call(owner);
    });
  }

  static reloadChip(chipId: string, callback: Done<'game.chipHandler.reload'>, owner?: unknown): void {
    send('game.chipHandler.reload', { chipId }, callback, owner);
  }

  /** One of the three skills is granted. */
  static luckReloadChip(
    chipId: string,
    skills: number[],
    callback: Done<'game.chipHandler.luckReload'>,
    owner?: unknown,
  ): void {
    send('game.chipHandler.luckReload', { chipId, skills }, callback, owner);
  }

  /** The waiting result becomes the chip's own; whoever wears it changes with it. */
  static reloadChipSave(chipId: string, callback: Done<'game.chipHandler.reloadSave'>, owner?: unknown): void {
    const { chipData, heroData } = AppMain.Invoke;
    const heroId = chipData.getMap(true)[chipId]?.toHeroIdAlias ?? '';
    const combatOld = AppMain.Invoke.heroData.combatOf(heroId);
    send('game.chipHandler.reloadSave', { chipId }, (reply, result) => {
      const wearer = heroData.getDataByIdAlias(heroId);
      if (wearer) heroData.updateSingleHeroAttr(wearer);
      CombatChange.show({ combatOld, combatNew: AppMain.Invoke.heroData.combatOf(heroId) });
      callback.call(owner, reply, result);
    });
  }

  static dismantle(chipIds: string[], callback: Done<'game.chipHandler.dismantle'>, owner?: unknown): void {
    send('game.chipHandler.dismantle', { chipIds }, callback, owner);
  }
}
