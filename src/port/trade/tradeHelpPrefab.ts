/*
 * Leads through the help one page at a time. The page index is the sole state: turn changes it,
 * and updateUI draws sign, text, dots and buttons from it.
 */
import { AppMain } from '../../foundation/AppMain';
import { button, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { picture, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

/**
 * Names of the pictures, in page order. The length also sets the number of dots and where the last
 * page lies; a new entry needs a matching port_tradeHelp text.
 */
const pages = ['dice', 'coin', 'clock', 'rank'];

/** How trade goes, page by page. */
export class tradeHelpPrefab extends Thor {
  /**
   * Counts from 0 and has to stay below pages.length.
   */
  private page = 0;

  override start(): void {
    this.updateUI();
  }

  private updateUI(): void {
    const { _sign, _labText, _btnBefore, _btnNext } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${pages[this.page]}`, _sign.$Sprite);
    _sign.$Sprite.color = color.cyan;
    // Text keys count from 1, so page 0 shows port_tradeHelp1.
    _labText.$i18nLabel.init(`port_tradeHelp${this.page + 1}`);
    pages.forEach((_, index) => {
      this.$ui[`_dot${index}`].$Sprite.color = index === this.page ? color.cyan : color.line;
    });
    // Hiding the buttons at both ends is what keeps the page in range.
    _btnBefore.active = this.page > 0;
    _btnNext.active = this.page < pages.length - 1;
  }

  /**
   * Does not check the range itself; it relies on updateUI having hidden the button that would
   * lead outside.
   */
  private turn(by: number): void {
    this.page += by;
    this.updateUI();
  }

  _onBtnBeforeTouchEnd(): void {
    this.turn(-1);
  }

  _onBtnNextTouchEnd(): void {
    this.turn(1);
  }

  /**
   * Goes back by the popup's own way of closing.
   */
  _onBtnBackTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}

export default screen(tradeHelpPrefab, [
  popup('7_trade1', { width: 660, height: 430 }, [
    picture('_sign', '', { top: 6, width: 96, height: 96 }),
    text('_labText', { left: 30, right: 30, top: 114, height: 120, size: 21, flow: 'fit', align: 'center' }),
    row(
      'dots',
      { bottom: 70, width: pages.length * 20, height: 14, gap: 8 },
      pages.map((_, index) => picture(`_dot${index}`, 'ui/white', { width: 12, height: 12, color: color.line })),
    ),
    button('_btnBefore', '4_thread12', { left: 0, bottom: 0, width: 180 }),
    button('_btnBack', '4_thread11', { bottom: 0, width: 180 }),
    button('_btnNext', '4_thread13', { right: 0, bottom: 0, width: 180 }),
  ]),
]);
