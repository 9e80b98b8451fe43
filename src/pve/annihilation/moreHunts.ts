/*
 * Sells one more hunt for the day: the price comes from the configured list, and the server is
 * asked only after the player has confirmed a dialog and the cost check has passed.
 */
import { AppMain } from '../../foundation/AppMain';
import { settingsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { tipsPrefab } from '../../foundation/dialogs/tipsPrefab';
import { checkCosts } from '../../home/prices/costs';
import { requestOnce } from '../../net/requestOnce';
import { pveMAHelper } from './pveMAHelper';

/** When today's fights are used up: offers one more, as long as there are any to buy. */
export function askForMore(): void {
  const prices = settingsOf(AppMain.Invoke.Config, 'fb_madestroy_config').more_fights;
  // The count battleNumExt is the index, a missing one being 0: at 2 the third price is offered.
  // Past the end of the list there is no price, and a tooltip takes the dialog's place.
  const price = prices[pveMAHelper.getAnnihilationData().battleNumExt ?? 0];
  if (!price) return TooltipText.i18nShow('4_battle7');
  const buy = () => {
    if (checkCosts([price])) requestOnce('game.annihilationHandler.buyFight', {});
  };
  tipsPrefab.show({ strTip: 'sorties_moreHunts', strTipParams: [price.num], itemId: price.id, cbClickR: buy });
}
