import { ownSwitch } from '../../data/ownSwitch';
import { askServer } from '../../net/askServer';
import type { HeroData, ItemEntry } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';

/** What a reset begins anew, as the server's preview is asked for it. */
export const ResetKind = { levels: 1, stars: 3 } as const;
export type ResetKind = (typeof ResetKind)[keyof typeof ResetKind];

/** Whether drawn units that nobody needs are taken apart at once. */
export const autoDismantle = ownSwitch('disassemble');

/** Whether somebody or something would leave the unit together with its levels. */
export const hasCompany = ({ pilotIdAlias, wearChipMap }: HeroData) =>
  Boolean(pilotIdAlias) || Object.keys(wearChipMap).length > 0;

/** Requests of the assembly centre. */
export class assemblyHelper {
  /** How many level resets are free today. */
  static getList(done?: (freeNum: number) => void): void {
    askServer('game.assemblyCenterHandler.getList', {}, ({ result }) => done?.(result.data.freeNum));
  }

  static resolveHero(heroIds: string[], done: () => void): void {
    requestOnce('game.assemblyCenterHandler.resolveHero', { heroIds }, done);
  }

  /** What a reset would give back, and the star that the unit would have then. */
  static preview(type: ResetKind, heroId: string, done: (items: ItemEntry[], star: number) => void): void {
    askServer('game.commonViewHandler.back', { type, params: [heroId] }, ({ result }) =>
      done(listed(result.rewards), result.star),
    );
  }

  /** With `isFree` it happens only if it costs nothing. */
  static resetLevel(heroId: string, isFree: boolean, done: (items: ItemEntry[]) => void, refused: () => void): void {
    const message = { heroId, isFree };
    requestOnce('game.assemblyCenterHandler.resetLevel', message, ({ rewards }) => done(listed(rewards)), refused);
  }

  static initHero(heroId: string, done: (items: ItemEntry[]) => void): void {
    requestOnce('game.assemblyCenterHandler.initHero', { heroId }, ({ rewards }) => done(listed(rewards)));
  }
}

const listed = (rewards: Record<string, number>): ItemEntry[] =>
  Object.entries(rewards).map(([id, num]) => ({ id: Number(id), num }));
