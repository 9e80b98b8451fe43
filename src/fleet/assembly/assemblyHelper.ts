import { AppMain } from '../../foundation/AppMain';
import type { HeroData, ItemEntry, NetReply } from '../../net/protocol';

/** What a reset begins anew, as the server's preview is asked for it. */
export const ResetKind = { levels: 1, stars: 3 } as const;
export type ResetKind = (typeof ResetKind)[keyof typeof ResetKind];

/** Items that were granted; null after a refusal, of which the player has been told. */
type Heard = (items: ItemEntry[] | null) => void;

/** Under this key the device remembers that drawn units shall be taken apart at once. */
export const autoDismantleKey = () => `${AppMain.Invoke.userData.getUserInfo().userId}disassemble`;

/** Whether somebody or something would leave the unit together with its levels. */
export const hasCompany = ({ pilotIdAlias, wearChipMap }: HeroData) =>
  Boolean(pilotIdAlias) || Object.keys(wearChipMap).length > 0;

/** Requests of the assembly centre. */
export class assemblyHelper {
  /** How many level resets are free today. */
  static getList(done: (freeNum: number) => void): void {
    AppMain.Invoke.Net.request('game.assemblyCenterHandler.getList', {}, ({ code, result }) => {
      if (code === 200 && result?.data) done(result.data.freeNum);
    });
  }

  static resolveHero(heroIds: string[], done: Heard): void {
    AppMain.Invoke.Net.request('game.assemblyCenterHandler.resolveHero', { heroIds }, ({ code, result }) =>
      done(code === 200 && result ? result.rewards : null),
    );
  }

  /** What a reset would give back, and the star that the unit would have then. */
  static preview(type: ResetKind, heroId: string, done: (items: ItemEntry[] | null, star: number) => void): void {
    AppMain.Invoke.Net.request('game.commonViewHandler.back', { type, params: [heroId] }, (reply) =>
      done(itemsOf(reply), reply.result?.star ?? 0),
    );
  }

  /** With `isFree` it happens only if it costs nothing. */
  static resetLevel(heroId: string, isFree: boolean, done: Heard): void {
    AppMain.Invoke.Net.request('game.assemblyCenterHandler.resetLevel', { heroId, isFree }, (reply) =>
      done(itemsOf(reply)),
    );
  }

  static initHero(heroId: string, done: Heard): void {
    AppMain.Invoke.Net.request('game.assemblyCenterHandler.initHero', { heroId }, (reply) => done(itemsOf(reply)));
  }
}

function itemsOf({ code, result }: NetReply<{ rewards: Record<string, number> }>): ItemEntry[] | null {
  if (code !== 200 || !result) return null;
  return Object.entries(result.rewards).map(([id, num]) => ({ id: Number(id), num }));
}
