import { AppMain } from '../../foundation/AppMain';
import type { FightUnit } from '../record/FightState';

/** The language key of a unit's or a monster's name. */
export function nameOfUnit({ type, heroId }: FightUnit): string {
  const { Config } = AppMain.Invoke;
  const name =
    type === 3 ? Config.getRowAttr('monster', 'bid', heroId, 'name') : Config.getRowAttr('hero', 'id', heroId, 'name');
  return name ?? '';
}
