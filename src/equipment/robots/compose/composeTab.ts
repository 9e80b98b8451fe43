/*
 * Draws one tab of the compose screen from the item that stands for its kind, and reports a tap
 * with the index it was given. The tab doesn't mark itself: it calls `onTap`, and the highlight
 * changes when new data arrives with another `isChosen`.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';

export interface ComposeTab {
  /** The product that stands for the whole kind. */
  itemId: number;
  isChosen: boolean;
}

/** A kind of products in the compose factory. */
export class composeTab extends DataThor<ComposeTab> {
  private index = 0;
  private onTap: ((index: number) => void) | undefined;

  /**
   * Index and handler are kept here because only `tab` is passed on to the base class.
   */
  override setData(tab: ComposeTab, index = 0, _all: unknown[] = [], onTap?: (index: number) => void): void {
    this.index = index;
    this.onTap = onTap;
    super.setData(tab);
  }

  protected override show({ itemId, isChosen }: ComposeTab): void {
    const { _page_sel, _sp, _name } = this.$ui;
    const { Bag, Config, Loader } = AppMain.Invoke;
    // Items without an `img` of their own use their id as the icon's file name.
    const img = Config.getRowAttr('item', 'id', itemId, 'img') ?? itemId;
    Loader.loadSpriteFrame(`$bundleRes/public/itemIcon/${img}`, _sp.$Sprite);
    _name.$i18nLabel.init(Bag.GetNameById(itemId));
    _name.$Label.color = isChosen ? '#b9df1b' : '#fefefe';
    _page_sel.active = isChosen;
  }

  _onTouchEnd(): void {
    // A tap on the tab that is already chosen does nothing, so the lists aren't built again.
    if (!this.data?.isChosen) this.onTap?.(this.index);
  }
}

export default widget(
  composeTab,
  210,
  64,
  [
    framed('ground', 'ui/panel', whole),
    framed('_page_sel', 'ui/panelOn', { ...whole, active: false }),
    picture('_sp', '', { left: 10, width: 48, height: 48 }),
    text('_name', { size: 19, weight: 600, left: 66, right: 10 }),
  ],
  { with: has(Button) },
);
