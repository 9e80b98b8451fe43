import { chunk, orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';

/** One right of a VIP level. */
export interface VipRightLine {
  i18nStr: string;
  i18nParams: string[];
  /** 1: new at this level. */
  shownew: number;
}

/** All rights of a level, those first that it brings. */
export function rightsOf(level: number): VipRightLine[] {
  const { Config } = AppMain.Invoke;
  const rights = chunk(Config.getRowAttr('vip', 'id', level, 'client_right') ?? [], 3);
  const lines = rights.map(([right, value, isNew = 0]) => ({
    i18nStr: Config.getRowAttr('vipRight', 'id', right, 'pay') ?? '',
    i18nParams: [String(value)],
    shownew: isNew,
  }));
  return orderBy(lines, ['shownew'], ['desc']);
}

export const topLevel = (): number => (AppMain.Invoke.Config.get('vip')?.size() ?? 1) - 1;

/** The needle over the lift's doors: from the lowest deck, left, to the highest, right. */
export const needleAngle = (level: number): number => 90 - (level / topLevel()) * 180;
