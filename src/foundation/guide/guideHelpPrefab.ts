import { AppMain } from '../AppMain';
import { i18nLabel } from '../i18n/i18nLabel';
import { Thor } from '../ui/Thor';

/** Help to leaf through: a picture and a text on each page. */
export class guideHelpPrefab extends Thor {
  static override readonly className: string = 'guideHelpPrefab';

  private pages: [icon: string, text: string][] = [];
  private page = 0;

  setData(pages: [icon: string, text: string][]): void {
    this.pages = pages;
    this.$ui._dots.$TVRPageViewIndicator.setPages(pages.length);
    this.updateUI();
  }

  updateUI(): void {
    const { _imgPage, _labPage, _dots, _btnPrevious, _btnNext } = this.$ui;
    const [icon, key] = this.pages[this.page];
    AppMain.Invoke.Loader.loadSpriteFrame(icon, _imgPage.$Sprite);
    _labPage.$i18nLabel.init(key);
    _dots.$TVRPageViewIndicator.current = this.page;
    _btnPrevious.active = this.page > 0;
    _btnNext.getComponentsInChildren(i18nLabel)[0].init(this.isLast ? '3_common2' : '4_thread13');
  }

  private get isLast(): boolean {
    return this.page === this.pages.length - 1;
  }

  _onBtnPreviousTouchEnd(): void {
    this.page--;
    this.updateUI();
  }

  _onBtnNextTouchEnd(): void {
    if (this.isLast) return this._onBtnBackTouchEnd();
    this.page++;
    this.updateUI();
  }

  _onBtnBackTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    this.close();
  }
}
