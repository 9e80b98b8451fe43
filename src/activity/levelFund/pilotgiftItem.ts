/*
 * Draws one column of the level fund: a level number with a free pouch above a paid one. The panel
 * hands in a FundRow whose pouches already carry their state and tap action, so nothing here
 * consults the fund or the player's level. Showing a row sets the nodes for both pouches, and a
 * touch runs the tap of the row held at that moment.
 */
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

/**
 * A pouch is open when its track is available but the level isn't reached, ready when it can be
 * claimed, and locked when its track isn't bought.
 */
interface Pouch {
  num: number;
  state: 'open' | 'ready' | 'taken' | 'locked';
  tap(): void;
}

export interface FundRow {
  level: number;
  free: Pouch;
  extra: Pouch;
}

/** The two pouches of a level. */
export class pilotgiftItem extends DataThor<FundRow> {
  protected override show({ level, free, extra }: FundRow): void {
    this.$ui._labLevel.$i18nLabel.init('fund_level', [level]);
    this.showPouch('Free', free);
    this.showPouch('Extra', extra);
  }

  /**
   * The suffix picks the nodes, so the names built here must match those that pouch() gives in the
   * layout.
   */
  private showPouch(which: 'Free' | 'Extra', { num, state }: Pouch): void {
    const { $ui } = this;
    const label = $ui[`_lab${which}`];
    $ui[`_ready${which}`].active = $ui[`_dot${which}`].active = state === 'ready';
    $ui[`_taken${which}`].active = state === 'taken';
    $ui[`_pouch${which}`].opacity = state === 'taken' ? 120 : 255;
    if (state === 'taken') label.$i18nLabel.init('2_10074');
    else label.$i18nLabel.showPlain(num);
    label.$Label.color = state === 'ready' ? color.text : '#d8cdb6';
    // Only the extra pouch is laid out with a _lock, so the free one must not reach for it.
    if (which === 'Extra') $ui._lock.active = state === 'locked';
  }

  _onPouchFreeTouchEnd(): void {
    this.data?.free.tap();
  }

  _onPouchExtraTouchEnd(): void {
    this.data?.extra.tap();
  }
}

/**
 * The glow comes first so that it lies behind the bag; at 230 by 250 it shows around the bag's 128
 * by 158.
 */
const pouch = (which: 'Free' | 'Extra', top: number, more: Piece[] = []): Piece =>
  box(`_pouch${which}`, { top, width: 128, height: 158, with: has(Button) }, [
    picture(`_ready${which}`, 'ui/glow', { width: 230, height: 250, color: color.amber }),
    picture('bag', `ui/event/pouch${which}`, { width: 128, height: 158 }),
    picture('diamonds', '$bundleRes/public/itemThing/crystal_2', { top: 56, width: 56, height: 56 }),
    text(`_lab${which}`, { bottom: 18, width: 110, size: 22, bold: true, align: 'center', outline: 2 }),
    picture(`_dot${which}`, 'ui/dot', { right: 6, top: 2, width: 18, height: 18 }),
    picture(`_taken${which}`, 'ui/check', { top: 62, width: 46, height: 44 }),
    ...more,
  ]);

/**
 * The free pouch spans 40 to 198 from the top and the extra one 240 to 398, within the height of
 * 420.
 */
export default widget(pilotgiftItem, 136, 420, [
  text('_labLevel', { top: 4, width: 130, size: 20, bold: true, align: 'center', outline: 2 }),
  pouch('Free', 40),
  pouch('Extra', 240, [picture('_lock', 'ui/lock', { right: 10, top: 10, width: 26, height: 30 })]),
]);
