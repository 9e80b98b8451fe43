import { AppMain } from '../AppMain';
import { Thor } from '../ui/Thor';

/** Help to leaf through: a picture and a text on each page. */
export class guideHelpPrefab extends Thor {
  static override readonly className: string = 'guideHelpPrefab';

  private pages: [icon: string, text: string][] = [];
  private page = 0;

  setData(pages: [icon: string, text: string][]): void {
    this.pages = pages;
    this.updateUI();
  }

  updateUI(): void {
    const { _imgPage, _labPage, _labNumber, _btnPrevious, _btnNext } = this.$ui;
    const [icon, key] = this.pages[this.page];
    AppMain.Invoke.Loader.loadSpriteFrame(icon, _imgPage.$Sprite);
    _labPage.$i18nLabel.init(key);
    _labNumber.$Label.string = `${this.page + 1} / ${this.pages.length}`;
    _btnPrevious.active = this.page > 0;
    _btnNext.active = this.page < this.pages.length - 1;
  }

  _onBtnPreviousTouchEnd(): void {
    this.page--;
    this.updateUI();
  }

  _onBtnNextTouchEnd(): void {
    this.page++;
    this.updateUI();
  }

  _onBtnBackTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    this.close();
  }
}
