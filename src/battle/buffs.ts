import { AppMain } from '../foundation/AppMain';

/** Buff types of this class belong to a side, not to a unit. */
const areaBuffClass = 5;

export function isAreaBuff(buffId: number): boolean {
  const { Config } = AppMain.Invoke;
  const type = Config.getRowAttr('skillBuff', 'id', buffId, 'type', true);
  return type !== null && Config.getRowAttr('skillBuffType', 'id', type, 'type', true) === areaBuffClass;
}
