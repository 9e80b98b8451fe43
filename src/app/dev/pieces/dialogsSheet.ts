/*
 * Opens a different kind of dialog or hint for each button, and lays out the sheet with those
 * buttons. The handlers keep no state between taps and do not depend on one another. The wait
 * screen and the pointing hand are taken away again after a delay, since the tap that opens them
 * is all the sheet hears of them. Below the class, place and voice hold what the buttons and the
 * lettering samples have in common.
 */
import { Currency } from '../../../data/bag/itemKinds';
import type { Node } from '../../../engine/node/Node';
import type { TouchEvent } from '../../../engine/touch/TouchEvent';
import { AppMain } from '../../../foundation/AppMain';
import { Confirm } from '../../../foundation/dialogs/Confirm';
import { clickTips } from '../../../foundation/dialogs/clickTips';
import { Help } from '../../../foundation/dialogs/Help';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { tipsPrefab } from '../../../foundation/dialogs/tipsPrefab';
import { Wait } from '../../../foundation/dialogs/Wait';
import { GuideStep } from '../../../foundation/guide/GuideStep';
import type { guideHelpPrefab } from '../../../foundation/guide/guideHelpPrefab';
import { button } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  box,
  column,
  grid,
  has,
  type Piece,
  richText,
  type TextLook,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { getItems } from '../../../home/items/rewards/getItems';

/** Everything that opens above a screen. */
export class dialogsSheet extends Thor {
  _onBtnToastTouchEnd(): void {
    TooltipText.i18nShow('dev_toastText');
  }

  /**
   * The callback shows a second toast, which makes it visible that the answer came through.
   */
  _onBtnConfirmTouchEnd(): void {
    Confirm.show({ strTip: 'dev_confirmText', cbClickR: () => TooltipText.i18nShow('dev_done') });
  }

  /**
   * The same question as in _onBtnConfirmTouchEnd, but with a currency named by itemId. The
   * callback given here spends nothing itself.
   */
  _onBtnCostTouchEnd(): void {
    const cbClickR = () => TooltipText.i18nShow('dev_done');
    tipsPrefab.show({ strTip: 'dev_confirmText', itemId: Currency.diamond, cbClickR });
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('summon_help_title', 'summon_help_1_desc');
  }

  /** The pages that the guide ends with. */
  _onBtnPagesTouchEnd(): void {
    const { Config, Loader } = AppMain.Invoke;
    // The table is read inside the callback, because setData needs the node that the loader hands
    // over.
    Loader.loadPrefab('mainScene/prefabs/guideHelpPrefab', 'Canvas', (node) => {
      Config.forEachTable('guide', (row) => {
        const { pages } = new GuideStep(row);
        // Steps without pages are passed over. The component is looked up by its name as a string,
        // and its class is imported as a type, so this import does not load the prefab's code.
        if (pages.length) node.getComponent<guideHelpPrefab>('guideHelpPrefab')!.setData(pages);
      });
    });
  }

  _onBtnWaitTouchEnd(): void {
    // show runs first, and its result tells delayHide what to close.
    Wait.delayHide(Wait.show('layout pieces'), 2);
  }

  _onBtnHandTouchEnd(): void {
    const { node, $ui } = this;
    // The hand becomes a child of this sheet while the toast button sits inside the grid, so the
    // button's place goes to world coordinates and back into the sheet's own.
    const hand = clickTips.add({
      parent: node,
      position: node.fromWorld($ui._btnToast.toWorld()),
      i18nString: 'dev_handText',
      tipsPosition: { x: 40, y: -110 },
    });
    // add may give back nothing, hence the question mark; otherwise the hand goes after four
    // seconds.
    this.scheduleOnce(() => hand?.destroy(), 4);
  }

  _onBtnRewardsTouchEnd(): void {
    // The amounts grow with the place in the list: the first gets 20, and 1001, at index 2, gets
    // (2 + 1) * 20 = 60.
    const getItemList = [Currency.gold, Currency.diamond, 1001, 1002, 1003].map((id, i) => ({ id, num: (i + 1) * 20 }));
    getItems.show({ getItemList });
  }

  /** A tap on words of the text below. */
  onLink(_event: TouchEvent, key: string): void {
    // The key carried by the tapped words is itself a text key, so a link in the rich text has to
    // name a text that exists.
    TooltipText.i18nShow(key);
  }
}

/**
 * Sized for the grid below: 3 * 124 + 2 * 10 = 392 across, and three rows of 52 with two gaps of
 * 10 make 176.
 */
const place = { width: 124, height: 52, size: 18 };

/**
 * Samples share one text and differ in size and look. Whatever look holds wins over the defaults,
 * as it is spread last.
 */
const voice = (size: number, look: TextLook): Piece =>
  text(`size ${size}`, { key: 'ui_gameName', width: 392, size, align: 'left', ...look });

const shaded = (node: Node) => {
  node.$Label.shadow = { color: '#2c6f86', x: 2, y: -2 };
};

/**
 * Hidden until its tab is chosen. _btnToast serves twice, as a button and as the spot the hand
 * points to.
 */
export const dialogs: Piece = box('_dialogs', { ...whole, active: false, with: has(dialogsSheet) }, [
  grid('buttons', { left: 0, top: 0, width: 392, height: 176, gap: 10 }, [
    button('_btnToast', 'dev_toast', place),
    button('_btnConfirm', 'dev_confirm', place),
    button('_btnCost', 'dev_cost', place),
    button('_btnHelp', 'dev_help', place),
    button('_btnPages', 'dev_pages', place),
    button('_btnWait', 'dev_wait', place),
    button('_btnHand', 'dev_hand', place),
    button('_btnRewards', 'dev_rewards', place),
  ]),
  richText('rich', { key: 'dev_rich', params: ['crystal_4'], left: 0, top: 204, size: 19, maxWidth: 392 }),
  column('letters', { left: 0, bottom: 0, width: 392, height: 216, gap: 8, align: 'start', justify: 'end' }, [
    voice(34, { bold: true }),
    voice(26, { weight: 600, color: color.cyan }),
    voice(24, { bold: true, color: color.amber, outline: 3 }),
    voice(20, { bold: true, with: shaded }),
    voice(16, {}),
    voice(14, { color: color.dim }),
  ]),
]);
