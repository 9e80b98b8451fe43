/*
 * Loads and saves the units a player shows, as a lineup under a fixed scene and mode. Only each
 * unit's idAlias is stored; loading turns these back into units through heroData.
 */
import { BATTLE_MODE } from '../../battle/BattleGNS';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import type { HeroData } from '../../net/protocol';

/** The units that a player shows are saved as a lineup of their own. */
const place = { scene: 999, mode: BATTLE_MODE.ATTACK };
export const mostShown = 6;

/** Asks for the units on the own photograph. */
export function loadShowcase(done: (units: HeroData[]) => void): void {
  const { userData, heroData } = AppMain.Invoke;
  const { userId = 0 } = userData.getUserInfo();
  netBattleHelper.getOtherBattleData({ userId, ...place }, ({ result }) => {
    // Without a saved lineup the caller gets an empty list.
    const keys = result.list[0]?.heroIdAliasList ?? [];
    // Empty places and units that heroData doesn't find are dropped, so the result can be shorter
    // than the saved list.
    done(keys.flatMap((idAlias) => (idAlias && heroData.getDataByIdAlias(idAlias)) || []));
  });
}

export function saveShowcase(units: HeroData[], done: () => void): void {
  const heroIdAliasList = units.map(({ idAlias }) => idAlias);
  netBattleHelper.setBattleData({ ...place, list: [{ heroIdAliasList }] }, () => {
    // Listeners get the new units before `done` runs.
    Event.emit(EventKeyEnum.CHANGE_USERINFOROBOT, units);
    done();
  });
}
