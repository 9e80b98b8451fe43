/*
 * Lists all sync slots in order of position and marks the units that came while the screen was up.
 * The start and the events lead to updateUI, which builds one entry per slot from syncData; a cell
 * then looks up its own slot by the position in its entry. The snapshot in `seen` decides the
 * marks, and after the start only onLook renews it.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { list } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { framed, screen, text, whole } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import syncTargetItem, { type SlotEntry } from './syncTargetItem';

/** All slots, those that are still locked at the end. */
export class syncTarget extends Thor {
  /** The units that were here at the last touch: those that came since are marked. */
  private seen: string[] = [];

  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    Event.on(EventKeyEnum.syncTarget_ListDown, this.onLook, this);
    // Taken before the first draw, or units that have long been in their slots would show as new.
    this.seen = this.units;
    this.updateUI();
  }

  updateUI(): void {
    const { _list, _txtCount } = this.$ui;
    const { units } = this;
    const { slotCount } = AppMain.Invoke.syncData.rules;
    // Built for every slot, open or not. With 3 open of 5, positions 4 and 5 find no unit, so
    // isNew is false.
    const entries = Array.from({ length: slotCount }, (_, index): SlotEntry => {
      const unit = units[index];
      return { pos: index + 1, isNew: Boolean(unit) && !this.seen.includes(unit) };
    });
    // Open slots against all slots, as in 3/5; an empty open slot counts too.
    _txtCount.$Label.string = `${units.length}/${slotCount}`;
    _list.$ScrollViewE.initScrollview(entries, 'syncTargetItem');
  }

  /** By open slot, with an empty key where none stands. */
  private get units(): string[] {
    const { syncData } = AppMain.Invoke;
    const units: string[] = [];
    // Goes up from position 1 until a slot is missing, since after each push units.length + 1 is
    // the next position. An empty slot is still an object, so it doesn't end the walk, and index 2
    // stays position 3.
    for (let slot = syncData.getSyncHeroInfoByPos(1); slot; slot = syncData.getSyncHeroInfoByPos(units.length + 1)) {
      units.push(slot.idAlias);
    }
    return units;
  }

  /**
   * The marks are judged against the old snapshot, then the snapshot is replaced, then the list is
   * redrawn; redrawing earlier would keep the marks. Without a mark there is nothing to redraw.
   */
  private onLook(): void {
    const isMarked = this.units.some((unit) => unit && !this.seen.includes(unit));
    this.seen = this.units;
    if (isMarked) this.updateUI();
  }
}

const sides = { left: 22, right: 22 };

export default screen(syncTarget, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    text('title', { key: 'ui_syncSlots', size: 24, bold: true, ...sides, top: 16, right: 120 }),
    text('_txtCount', { size: 20, weight: 600, color: color.cyan, right: 22, top: 20, width: 90, align: 'right' }),
    text('about', {
      key: '5_syncTarget_1',
      size: 17,
      color: color.dim,
      ...sides,
      top: 50,
      height: 44,
      flow: 'fit',
      align: 'left',
      valign: 'top',
    }),
    list('_list', { left: 16, right: 22, top: 104, bottom: 16, cell: syncTargetItem, columns: 3, gap: 8 }),
  ]),
]);
