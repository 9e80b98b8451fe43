/*
 * Shows how many hours of production are waiting, then either closes or leads on to the workshop.
 * The text is set once at the start and does not count on while the tip is open.
 */
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, popup } from '../../foundation/layout/controls';
import { picture, screen, text } from '../../foundation/layout/pieces';
import { hour } from '../../foundation/tools/Calendar';
import { Thor } from '../../foundation/ui/Thor';
import { workshopHelper } from './workshopHelper';

/** Tells after a login what the workshop made in the meantime. */
export class workShopLoginTips extends Thor {
  override start(): void {
    // Whole hours are rounded down, but 0 is not shown: 150 minutes give 2, and 20 minutes give 0,
    // which is raised to 1.
    const hours = Math.max(1, Math.floor(workshopHelper.getIdleTime() / hour));
    this.$ui._words.$i18nLabel.init('5_workShopLoginTips2', [hours]);
  }

  _onBtnGoTouchEnd(): void {
    // The tip closes first, so it is not left lying when the workshop opens.
    this.close();
    AppMain.Invoke.Loader.loadPrefab('mainScene/prefabs/workshop/workshop', 'Canvas');
  }
}

export default screen(workShopLoginTips, [
  popup('5_workShopLoginTips1', { width: 620, height: 320, noCross: true }, [
    picture('sign', 'ui/icon/factory', { left: 6, top: 26, width: 96, height: 96 }),
    text('_words', { size: 22, left: 130, right: 0, top: 10, height: 130, flow: 'fit' }),
    button('_btnClose', '3_common1', { left: 40, bottom: 0, width: 220 }),
    amberButton('_btnGo', '5_workShopLoginTips3', { right: 40, bottom: 0, width: 220 }),
  ]),
]);
