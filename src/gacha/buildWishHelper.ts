import { wishPool } from './pools/EventPool';
import { rules } from './pools/Pool';
import { poolRow } from './pools/poolRows';

/** What others ask of the wish build that runs now. */
export class buildWishHelper {
  /** A unit to choose from, and the draws after which it is sure. */
  static getWishInfoByIndex(summonId: number, index: number): { mustCount: number; heroId: number } | null {
    const target = rules().targets(poolRow(summonId))[index];
    return target ? { mustCount: target.need, heroId: target.heroId } : null;
  }

  static getWishHeroId(): number | null {
    return wishPool()?.target?.heroId ?? null;
  }

  static isLimitDiamondBuild(): boolean {
    return (wishPool()?.row.costdiamond_limit ?? 0) > 0;
  }

  static getTodayDiamondBuildLeaveTimes(): number {
    return buildWishHelper.isLimitDiamondBuild() ? wishPool()!.diamondDrawsLeft : 0;
  }
}
