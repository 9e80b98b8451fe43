import { cloneDeep, once } from 'es-toolkit';
import { baseData } from '../data/baseData';
import { mergeData } from '../data/mergeData';
import { ReminderProfessionType } from '../data/ReminderProfessionType';
import { ReminderProxy } from '../data/ReminderProxy';

export interface HandbookInfo {
  /** Unit type to how many of it were owned so far. */
  heroCountMap?: Record<string, number>;
  data?: {
    data?: Record<string, { userProMap?: Record<string, number> }>;
    /** The types whose reward was claimed. */
    completeHeroIdList?: number[];
    level?: number;
  };
}

export const HandBookState = { neverOwned: 0, rewardWaits: 1, claimed: 2 } as const;
export type HandBookState = (typeof HandBookState)[keyof typeof HandBookState];

/** The handbook of unit types; empty until its list was asked for. */
export class handbookData extends baseData<{ id: number; idAlias: string }> {
  static readonly getInstance = once(() => new handbookData());

  private readonly handbookInfo: HandbookInfo = {};

  setHandBookInfo(change: HandbookInfo): void {
    mergeData(this.handbookInfo, change);
    ReminderProxy.changeValue(ReminderProfessionType.HANDBOOKPREFABALLNEWHERO);
  }

  getHandBookInfo(): HandbookInfo {
    return cloneDeep(this.handbookInfo);
  }

  getHandBookState(heroId: number): HandBookState {
    const { heroCountMap, data } = this.handbookInfo;
    if (!heroCountMap?.[heroId]) return HandBookState.neverOwned;
    return data?.completeHeroIdList?.includes(Number(heroId)) ? HandBookState.claimed : HandBookState.rewardWaits;
  }
}
