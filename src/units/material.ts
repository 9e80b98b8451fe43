import { netSyncDataHelper } from '../fleet/sync/netSyncDataHelper';
import { netBattleHelper } from '../formation/netBattleHelper';
import { asToastPrefab } from '../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { cardHelper } from './cardHelper';
import type { HeroRecord } from './power/HeroCalculator';

/** Whether the player has to let go of a unit before it can be used up. */
export function isHeld(hero: HeroRecord): boolean {
  return !cardHelper.rules().isFree(hero);
}

/** Asks to set a unit free: out of its sync slot, out of its team, or unlocked; whatever comes first. */
export function offerRelease(hero: HeroRecord, onFree: () => void): void {
  const { idAlias } = hero;
  if (!cardHelper.rules().breachStandsWithout(hero)) return TooltipText.i18nShow('code_626');
  const done = () => {
    announceFreed(idAlias);
    onFree();
  };
  const ask = (text: string, free: () => void) => asToastPrefab.show(text, null, null, free);
  if (hero.syncLevel) ask('4_wish121', () => netSyncDataHelper.delSyncHeroByIdAlias(idAlias, done));
  else if (cardHelper.rules().isInLockedLineup(idAlias)) {
    ask('6_torvikupstar_10003', () => netBattleHelper.unlockBattleData(idAlias, done));
  } else ask('6_torvikupstar_10004', () => cardHelper.lockHero(idAlias, done));
}

/** The open unit pages draw a unit anew that the player has let go of. */
export function announceFreed(idAlias: string): void {
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateScrollviewMechaInfo', idAlias);
  Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateHeroLockState', idAlias);
}
