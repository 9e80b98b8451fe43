/*
 * Shows an item that production may find, with a badge on those tied to an event, and holds the
 * cell's layout.
 */
import { placed, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemIconOptions } from '../../home/items/itemFace';
import itemIcon from '../../home/items/itemIconPrefab';
import ofEvent from './workshopLabActivity';

export interface FoundItem extends ItemIconOptions {
  id: number;
  /** It can be found only while an event runs. */
  isOfEvent?: boolean;
}

/** Something that production may find. */
export class foundItem extends DataThor<FoundItem> {
  protected override show(item: FoundItem): void {
    // The item is passed on whole, since it carries the icon's options too.
    this.$ui._icon.$itemIconPrefab.setData(item);
    // A missing flag hides the badge. It is set both ways, so that a badge from an earlier item
    // does not stay.
    this.$ui._ofEvent.active = item.isOfEvent === true;
  }
}

export default widget(foundItem, 100, 100, [placed('_icon', itemIcon), placed('_ofEvent', ofEvent, { top: -12 })]);
