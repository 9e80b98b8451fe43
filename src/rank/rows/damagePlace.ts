/*
 * Shows one player's damage as a row, with a bar whose length is the share of the best result. The
 * data is an entry and a share; show() first chooses between the filled and the empty look, then
 * fills in the texts and colours. The widget at the end builds the nodes that show() addresses by
 * name, so names have to change in both.
 */
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import head from '../../home/items/heads/headPrefab';
import { isOwn, type RankEntry } from '../records';

interface Place {
  /**
   * Undefined stands for a place that nobody holds; the row then shows only the words for empty.
   */
  entry: RankEntry | undefined;
  /** The share of the best player's damage. */
  share: number;
}

/** What somebody has done, as a bar behind the name. */
export class damagePlace extends DataThor<Place> {
  protected override show({ entry, share }: Place): void {
    const { $ui } = this;
    $ui._full.active = Boolean(entry);
    $ui._empty.active = !entry;
    // The share and the old texts are left alone here, which is harmless because _full is hidden.
    if (!entry) return;
    const own = isOwn(entry);
    $ui._bar.$ProgressBar.progress = share;
    // Both colours are set on each show, so a row that held the player's own entry loses its cyan
    // when it gets another one.
    $ui._bar.getChildByName('bar')!.$Sprite.color = own ? color.cyan : color.amber;
    $ui._labPlace.$Label.string = entry.rank;
    // Ranks 1 to 3 are amber; from 4 on the number is dim.
    $ui._labPlace.$Label.color = entry.rank <= 3 ? color.amber : color.dim;
    $ui._head.$headPrefab.setData({ ...entry, isClickShowInfo: true });
    $ui._labName.$i18nLabel.showPlain(entry.nickname ?? '');
    $ui._labName.$Label.color = own ? color.cyan : color.text;
    $ui._labDamage.$Label.string = CoinTool.overLength(entry.integral ?? 0);
  }
}

export const rowHeight = 50;

/**
 * The bar is rowHeight - 1 = 49 high, which leaves the lowest pixel to the dividing line.
 */
export default widget(damagePlace, 354, rowHeight, [
  box('_full', whole, [
    progressBar('_bar', {
      left: 0,
      right: 0,
      top: 0,
      height: rowHeight - 1,
      opacity: 56,
      tint: color.amber,
      ground: 'none',
    }),
    text('_labPlace', { left: 0, width: 28, size: 20, bold: true, align: 'center' }),
    placed('_head', head, { left: 32, width: 44, height: 44 }),
    text('_labName', { left: 88, right: 100, size: 18, weight: 600 }),
    text('_labDamage', { right: 8, width: 90, size: 20, bold: true, align: 'right' }),
  ]),
  text('_empty', { key: '4_activity8', left: 88, right: 8, size: 17, color: color.dim }),
  fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    damagePlace: damagePlace;
  }
}
