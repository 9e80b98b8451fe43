import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';

export const pages = ['dice', 'coin', 'clock', 'rank'];

/** How trade goes, page by page. */
export class tradeHelpPrefab extends Thor {
  static override readonly className: string = 'tradeHelpPrefab';

  private page = 0;

  override start(): void {
    this.updateUI();
  }

  private updateUI(): void {
    const { _sign, _labText, _btnBefore, _btnNext } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/iconBig/${pages[this.page]}`, _sign.$Sprite);
    _sign.$Sprite.color = color.cyan;
    _labText.$i18nLabel.init(`port_tradeHelp${this.page + 1}`);
    pages.forEach((_, index) => {
      this.$ui[`_dot${index}`].$Sprite.color = index === this.page ? color.cyan : color.line;
    });
    _btnBefore.active = this.page > 0;
    _btnNext.active = this.page < pages.length - 1;
  }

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

  _onBtnBackTouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }
}
