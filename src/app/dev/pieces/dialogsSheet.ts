import { Currency } from '../../../data/itemKinds';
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

  _onBtnCostTouchEnd(): void {
    const cbClickR = () => TooltipText.i18nShow('dev_done');
    tipsPrefab.show({ strTip: 'dev_confirmText', itemId: Currency.diamond, cbClickR });
  }

  _onBtnHelpTouchEnd(): void {
    Help.show({ strTitle: 'summon_help_title', isI18nTitle: true, strText: 'summon_help_1_desc', isI18nText: true });
  }

  /** The pages that the guide ends with. */
  _onBtnPagesTouchEnd(): void {
    const { Config, Loader } = AppMain.Invoke;
    Loader.loadPrefab('mainScene/prefabs/guideHelpPrefab', 'Canvas', (node) => {
      Config.forEachTable('guide', (row) => {
        const { pages } = new GuideStep(row);
        if (pages.length) node.getComponent<guideHelpPrefab>('guideHelpPrefab')!.setData(pages);
      });
    });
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
