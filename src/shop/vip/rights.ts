import { chunk, orderBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';

/** One right of a VIP level. */
export interface VipRightLine {
  i18nStr: string;
  i18nParams: string[];
  /** 1: new at this level. */
  shownew: number;
}

const rightsIn = (level: number) =>
  chunk(AppMain.Invoke.Config.getRowAttr('vip', 'id', level, 'client_right') ?? [], 3);

/** All rights of a level, the new ones first. To whoever rises from further down, all that have come since are new. */
export function rightsOf(level: number, from = level): VipRightLine[] {
  const had = rightsIn(from).map(([right]) => right);
  const lines = rightsIn(level).map(([right, value, isNew = 0]) => ({
    i18nStr: AppMain.Invoke.Config.getRowAttr('vipRight', 'id', right, 'pay') ?? '',
    i18nParams: [String(value)],
    shownew: had.includes(right) ? isNew : 1,
  }));
  return orderBy(lines, ['shownew'], ['desc']);
}

export const topLevel = (): number => (AppMain.Invoke.Config.get('vip')?.size() ?? 1) - 1;

/** The needle over the lift's doors: from the lowest deck, left, to the highest, right. */
export const needleAngle = (level: number): number => 90 - (level / topLevel()) * 180;
