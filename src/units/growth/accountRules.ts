import { AppMain } from '../../foundation/AppMain';
import { GrowthRules } from './GrowthRules';

/** The rules with the stores as they stand; good for as long as nothing changes. */
export function accountRules(): GrowthRules {
  const { Bag, Config, heroData, syncData, userData } = AppMain.Invoke;
  return new GrowthRules(Config, {
    heroMap: heroData.getMap(true),
    lineups: userData.getUserInfo().commonCountData?.atkAndDefMap,
    syncLevel: syncData.getSyncMinLevel(),
    isBreached: syncData.isBreachLevel(),
    countOf: (id) => Bag.getPropertyCount(id),
  });
}
