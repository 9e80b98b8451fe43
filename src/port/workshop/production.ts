/*
 * Carries out the two ways to get production, collecting it and buying a speed-up. Both first ask
 * for consent if the intelligence points would not fit, then check their conditions, send the
 * request through workshopHelper and show the gains in a popup. The caller's `done` runs only
 * after a request has brought its result, not after a refusal.
 */
import { Currency } from '../../data/bag/itemKinds';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { openPopup } from '../../foundation/loader/openPopup';
import type { ItemEntry } from '../../net/protocol';
import { dispatchHelper } from '../dispatch/dispatchHelper';
import type { workShopGetItems } from './workShopGetItems';
import { type Collected, workshopHelper } from './workshopHelper';

/** Collects what was made, and shows it. */
export function collectProduction(done: () => void): void {
  const { rules } = workshopHelper;
  askBeforeOverflow(amountOf(workshopHelper.getCumulativeResourcesList()), () => {
    // The setting is in seconds and idle time in ms: a setting of 60 asks for 60,000 ms. The check
    // runs after the player's answer, so the time spent on the question counts too.
    if (workshopHelper.getIdleTime() < rules.setting('hook_reward_time') * 1000)
      return TooltipText.i18nShow('5_workShopGetTime');
    workshopHelper.receive(gains(done));
  });
}

/** Two hours of production at once. */
export function speedUpProduction(done: () => void): void {
  const { rules, station } = workshopHelper;
  const minutes = rules.setting('quicken_minutes');
  // Speeds are per minute: 0.5 points a minute over 120 minutes add 60.
  askBeforeOverflow(amountOf(workshopHelper.getResourcesSpeedList()) * minutes, () => {
    const { num, quickenLimit } = workshopHelper.getWorkShopInfo();
    const price = rules.quickenPrice(station);
    // The price is checked before the limit, so whoever fails both is told about the price.
    if (!AppMain.Invoke.Bag.covers(...price)) return TooltipText.i18nShow('speed_up_tips2');
    if (num >= quickenLimit) return TooltipText.i18nShow('speed_up_tips1');
    workshopHelper.quicken(gains(done));
  });
}

/**
 * Only intelligence is counted, as the other items are not held by the dispatch office. Without
 * any it is 0, and no question is asked.
 */
const amountOf = (items: ItemEntry[]) => items.find(({ id }) => id === Currency.intel)?.num ?? 0;

/** The dispatch office holds only so many intelligence points. */
function askBeforeOverflow(added: number, go: () => void): void {
  const room = dispatchHelper.GetDispatchIntelligence() + dispatchHelper.GetDispatchTempIntelligence();
  const points = dispatchHelper.getDispatchData().point ?? 0;
  // Filling the room exactly is no overflow: with room for 100 and 90 held, 10 more go through and
  // 11 bring up the question. In that case `go` is left to the dialog.
  if (added && points + added > room) asToastPrefab.show('7_dimensionWar3', null, { left: true }, go);
  else go();
}

function gains(done: () => void): (collected: Collected) => void {
  // Read while the request is being prepared, before it is sent: the rewards may raise the level,
  // and the popup is given the level and experience from before them.
  const { level = 1, levelExp = 0 } = AppMain.Invoke.userData.getUserInfo();
  return ({ result: { rewards = [], levelUpRewards = [] } }) => {
    openPopup<workShopGetItems>(
      'mainScene/prefabs/workshop/workShopGetItems',
      rewards,
      levelUpRewards,
      level,
      levelExp,
      true,
    );
    // Does not wait for the popup to be closed.
    done();
  };
}
