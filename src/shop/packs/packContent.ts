/*
 * Shows one item of a pack as a line with its small picture, shortened amount and name. The flag
 * `isClickShowInfo` decides in both touch handlers whether the line deals with a tap itself, by
 * opening the item's info.
 */
import { AppMain } from '../../foundation/AppMain';
import { picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

interface PackContent extends ItemEntry {
  /** Else a tap is for the pack. */
  isClickShowInfo?: boolean;
}

/** One line of what is in a pack. */
export class packContent extends DataThor<PackContent> {
  protected override show({ id, num }: PackContent): void {
    const { Bag, Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(Bag.smallPicture(id), this.$ui._icon.$Sprite);
    this.$ui._labNum.$Label.string = CoinTool.overLength(num);
    this.$ui._labName.$i18nLabel.init(Bag.GetNameById(id));
  }

  _onTouchStart(): boolean {
    // A missing flag becomes false, as the return type needs a real boolean.
    return Boolean(this.content.isClickShowInfo);
  }

  _onTouchEnd(): void {
    const { id, isClickShowInfo } = this.content;
    // Checked here too, so that a touch ending on a line without the flag opens nothing.
    if (isClickShowInfo) itemInfoPrefab.show({ id });
  }
}

export default widget(packContent, 200, 34, [
  picture('_icon', '', { left: 12, width: 30, height: 30 }),
  text('_labNum', { left: 48, width: 62, size: 20, bold: true }),
  text('_labName', { left: 106, right: 14, size: 17, align: 'right', color: '#b9d3e0' }),
]);
