import { Currency } from '../../../data/BagManager';
import type { TouchEvent } from '../../../engine/touch/TouchEvent';
import { Confirm } from '../../../foundation/dialogs/Confirm';
import { clickTips } from '../../../foundation/dialogs/clickTips';
import { Help } from '../../../foundation/dialogs/Help';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { Wait } from '../../../foundation/dialogs/Wait';
import { Thor } from '../../../foundation/ui/Thor';
import { getItems } from '../../../home/items/getItems';

/** Everything that opens above a screen. */
export class dialogsSheet extends Thor {
  static override readonly className: string = 'dialogsSheet';

  _onBtnToastTouchEnd(): void {
    TooltipText.i18nShow('dev_toastText');
  }

  _onBtnConfirmTouchEnd(): void {
    Confirm.show({ strTip: 'dev_confirmText', cbClickR: () => TooltipText.i18nShow('dev_done') });
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: 'summon_help_title', isI18nTitle: true, strText: 'summon_help_1_desc', isI18nText: true });
  }

  _onBtnWaitTouchEnd(): void {
    Wait.delayHide(Wait.show('layout pieces'), 2);
  }

  _onBtnHandTouchEnd(): void {
    const { node, $ui } = this;
    const hand = clickTips.add({
      parent: node,
      position: node.fromWorld($ui._btnToast.toWorld()),
      i18nString: 'dev_handText',
      tipsPosition: { x: 40, y: -110 },
    });
    this.scheduleOnce(() => hand?.destroy(), 4);
  }

  _onBtnRewardsTouchEnd(): void {
    const getItemList = [Currency.gold, Currency.diamond, 1001, 1002, 1003].map((id, i) => ({ id, num: (i + 1) * 20 }));
    getItems.show({ getItemList });
  }

  /** A tap on words of the text below. */
  onLink(_event: TouchEvent, key: string): void {
    TooltipText.i18nShow(key);
  }
}
