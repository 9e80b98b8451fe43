import { uniqBy } from 'es-toolkit';
import { AppMain } from '../../../foundation/AppMain';
import type { ItemEntry } from '../../../net/protocol';

/** A unit type of the link's list: what its next star brings. */
export interface LinkCell {
  /** It has brought materials before. */
  received: boolean;
  heroId: number;
  star: number;
  reward: ItemEntry | undefined;
  /** It has brought all that it can. */
  isReceivedMax: boolean;
}

/** Empty places are null. */
const inRow = 9;

/** The types that have brought materials, then the other owned ones; empty places fill up the last rows. */
export function linkCells(): (LinkCell | null)[] {
  const { heroData, syncData } = AppMain.Invoke;
  const { rules } = syncData;
  const progress = syncData.getLinkHeroRewardMaxStarList();
  const top = rules.linkStars.at(-1) ?? 0;
  const known = new Set(progress.map(({ heroId }) => heroId));
  const others = uniqBy(heroData.getDatas(true), ({ id }) => id).filter(({ id }) => !known.has(id));
  const cells = [
    ...progress.map(({ heroId, maxStar, nextReward }): LinkCell => {
      return { received: true, heroId, star: maxStar, reward: nextReward, isReceivedMax: maxStar >= top };
    }),
    ...others.map(({ id }): LinkCell => {
      return {
        received: false,
        heroId: id,
        star: rules.linkStars[0] ?? 0,
        reward: rules.nextLinkReward(0),
        isReceivedMax: false,
      };
    }),
  ].filter(({ heroId }) => rules.isLinked(heroId));
  const over = cells.length % inRow;
  const empty = inRow - over + (over ? inRow : 0);
  return [...cells, ...Array<null>(empty).fill(null)];
}
