import { AppMain } from '../../foundation/AppMain';
import type { BattleResult, BattleUnitEntry } from '../../net/protocol';

export interface Boss {
  unit: BattleUnitEntry;
  /** How many bars its health has; 0: it has no gauge. */
  bars: number;
}

/** The first boss of the enemy's side. */
export function bossOf(fight: BattleResult | null): Boss | null {
  const { Config } = AppMain.Invoke;
  const isBoss = (unit: BattleUnitEntry | null) =>
    unit?.type === 3 && Boolean(Config.getRowAttr('monster', 'bid', unit.heroId, 'isboss'));
  const unit = fight?.heroDataArr2.find(isBoss);
  return unit ? { unit, bars: Config.getRowAttr('monster', 'bid', unit.heroId, 'hp_pow') ?? 0 } : null;
}
