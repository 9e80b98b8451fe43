/*
 * Leafs through a list of help pages inside a popup. `setData` hands the list over and draws the
 * first page; after that the buttons only move the index and call `updateUI`, which alone carries
 * the page into the nodes. `setData` has to come before any button is used, and with at least one
 * page, because `updateUI` takes the current entry apart without a check.
 */
import { AppMain } from '../AppMain';
import { i18nLabel } from '../i18n/i18nLabel';
import { amberButton, button, popup } from '../layout/controls';
import { color } from '../layout/look';
import { box, framed, has, picture, richText, row, screen } from '../layout/pieces';
import { Thor } from '../ui/Thor';
import { TVRPageViewIndicator } from '../widgets/lists/TVRPageViewIndicator';

/** Help to leaf through: a picture and a text on each page. */
export class guideHelpPrefab extends Thor {
  private pages: [icon: string, text: string][] = [];
  /**
   * Counts from 0. It stays within the list because `_btnPrevious` is hidden on page 0 and
   * `_btnNext` closes on the last page instead of counting on.
   */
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
    // The label is a component of a child of the button. With three pages, indexes 0 and 1 show
    // '4_thread13' and index 2 shows '3_common2'.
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
    // Leaving by the last page takes the same way as the back button, so sound and closing stay
    // alike.
    if (this.isLast) return this._onBtnBackTouchEnd();
    this.page++;
    this.updateUI();
  }

  _onBtnBackTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    this.close();
  }
}

const above = { top: 0, height: 176 };

export default screen(guideHelpPrefab, [
  popup('ui_whatNext', { width: 700, height: 338, noCross: true }, [
    framed('frame', 'ui/well', { ...above, left: 0, width: 200 }, [
      picture('_imgPage', '', { top: 28, width: 96, height: 96, color: color.cyan }),
      row('_dots', { bottom: 16, width: 154, height: 12, justify: 'center', with: has(TVRPageViewIndicator) }),
    ]),
    box('words', { ...above, left: 228, right: 0 }, [richText('_labPage', { left: 0, size: 21, maxWidth: 410 })]),
    button('_btnBack', '4_thread11', { left: 0, bottom: 0, width: 150 }),
    button('_btnPrevious', '4_thread12', { right: 166, bottom: 0, width: 150 }),
    amberButton('_btnNext', '4_thread13', { right: 0, bottom: 0, width: 150 }),
  ]),
]);
