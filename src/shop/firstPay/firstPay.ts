/*
 * Shows the tiers of the first top-ups as tabs and puts the page of the chosen one into `_Node`.
 * Tabs, pages and tiers are matched by their position, while firstPayHelper.claimed takes tier ids
 * that begin at 1. start decides once which tabs are visible and which page opens; later changes
 * are drawn by the pages, and the popup closes on firstPay_close.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { popup, tab } from '../../foundation/layout/controls';
import { box, has, row, screen } from '../../foundation/layout/pieces';
import { AlertBase } from '../../foundation/ui/AlertBase';
import { Panels } from '../../foundation/ui/Panels';
import { priceText } from '../money';
import { firstPayHelper } from './firstPayHelper';

/**
 * In the order of the tiers. The paths must be the same as the keys in shopPrefabs.
 */
const pages = [
  'mainScene/prefabs/ActivityPrefab/firstPay/firstPay_node1',
  'mainScene/prefabs/ActivityPrefab/firstPay/firstPay_node2',
];
/**
 * So many claimed places make the second tier complete.
 */
const daysOfSecond = 3;

/** What comes with the first top-ups, in two tiers. It sells nothing itself. */
export class firstPay extends AlertBase {
  override start(): void {
    Event.on(EventKeyEnum.firstPay_close, this.onClose, this);
    this.onStart();
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    const panels = new Panels(this.$ui._Node);
    const tabs = [this.$ui._toggle1, this.$ui._toggle2];
    // There are two tabs and two pages, so the table may not hold more than two tiers.
    firstPayHelper.tiers().forEach((tier, index) => {
      const amount = i18nMgr._getLabel(...priceText(tier.pay));
      for (const label of tabs[index].getComponentsInChildren(i18nLabel)) label.init('shop_firstTier', [amount]);
      tabs[index].on(toggled, () => panels.show(`tier${index}`, pages[index]));
    });
    // What is claimed whole has nothing left to show.
    const isFirstDone = firstPayHelper.claimed(1).length > 0;
    const isSecondDone = firstPayHelper.claimed(2).length >= daysOfSecond;
    // The first tab comes back once both tiers are done, so one tab is always left: first done and
    // second open gives only the second, both done gives only the first.
    tabs[0].active = !isFirstDone || isSecondDone;
    tabs[1].active = !isSecondDone;
    const shown = tabs[0].active ? 0 : 1;
    // The page is shown directly as well, so the opening view does not depend on the toggle
    // raising its event.
    tabs[shown].$Toggle.isChecked = true;
    panels.show(`tier${shown}`, pages[shown]);
  }
}

export default screen(firstPay, [
  popup('ui_firstTopUp', { width: 980, height: 600 }, [
    row('_tiers', { left: 0, top: 0, width: 480, height: 48, with: has(ToggleGroup) }, [
      tab('_toggle1', { width: 232, height: 46 }),
      tab('_toggle2', { width: 232, height: 46 }),
    ]),
    box('_Node', { left: 0, right: 0, top: 62, bottom: 0 }),
  ]),
]);
