import { cloneDeep, once } from 'es-toolkit';
import { baseData } from '../../data/baseData';
import { mergeData } from '../../data/mergeData';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { type HandbookPreview, previewCombat, previewOf } from './handbookPreview';

/** How far the training of unit types has come. */
export interface HandbookProgress {
  /** By unit type: how many of each training item were used on it. */
  data: Record<string, { userProMap?: Record<string, number> }>;
  /** The global data level, and what has been gathered towards the next one. */
  level: number;
  exp: number;
}

export interface HandbookInfo {
  /** Unit type to how many of it were owned so far. */
  heroCountMap?: Record<string, number>;
  data?: Partial<HandbookProgress> & {
    /** The types whose reward was claimed. */
    completeHeroIdList?: number[];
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

  /** How many of the handbook's types were ever owned. */
  getHaveRobotNumber(): number {
    const { heroCountMap = {} } = this.handbookInfo;
    return rowsOf(AppMain.Invoke.Config, 'heroIndex').filter((row) => heroCountMap[row.id]).length;
  }

  /** A type's attributes at its highest star and level. */
  getHeroProperty(heroId: number): HandbookPreview | null {
    return previewOf(AppMain.Invoke.Config, heroId);
  }

  getHandBookHeroCombat(heroId: number): number {
    const preview = this.getHeroProperty(heroId);
    return preview ? previewCombat(AppMain.Invoke.Config, heroId, preview) : 0;
  }
}
