/*
 * Fills one tab of the notice list and passes a tap on to the `choose` of its data. Both faces get
 * the same title and icon, and the choice only decides which of them is active.
 */
import { AppMain } from '../../foundation/AppMain';
import { color, type FrameName } from '../../foundation/layout/look';
import { framed, type Piece, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { Notice } from '../protocol';
import type { NoticeTab } from './noticePrefab';

/** The picture of each set; an unknown one counts as the first. */
const pictures: Record<string, string> = { 1: 'notice', 2: 'gift', 3: 'info' } satisfies Record<
  Notice['imgTab'],
  string
>;

export class noticePrefabTab extends Thor {
  /**
   * Set by `setData`, which must run before a tap can be handled.
   */
  private tab!: NoticeTab;

  setData(tab: NoticeTab): void {
    this.tab = tab;
    const { _off, _on, _imgOff, _imgOn, _labOff, _labOn } = this.$ui;
    const { title, imgTab } = tab.notice;
    _off.active = !tab.isChosen;
    _on.active = tab.isChosen;
    _labOff.$Label.string = title;
    _labOn.$Label.string = title;
    for (const icon of [_imgOff, _imgOn]) {
      // An `imgTab` of 2 loads ui/icon/gift; a value without an entry, say 9, falls back to
      // ui/icon/notice. The tint comes from the layout.
      AppMain.Invoke.Loader.loadSpriteFrame(`ui/icon/${pictures[imgTab] ?? pictures[1]}`, icon.$Sprite);
    }
  }

  _onTouchEnd(): void {
    this.tab.choose();
  }
}

const face = (state: 'Off' | 'On', frame: FrameName, ink: string): Piece =>
  framed(`_${state.toLowerCase()}`, frame, whole, [
    picture(`_img${state}`, '', { left: 16, width: 26, height: 26, color: ink }),
    text(`_lab${state}`, { size: 19, weight: 600, color: ink, left: 54, right: 12 }),
  ]);

export default widget(noticePrefabTab, 240, 58, [
  face('Off', 'ui/panel', color.text),
  face('On', 'ui/panelOn', color.cyan),
]);
