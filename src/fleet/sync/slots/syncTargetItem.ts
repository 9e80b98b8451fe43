/*
 * Draws one slot and opens the popup that fits its state. The entry brings only a position and a
 * mark; the slot itself is read from syncData at every use, so drawing, countdown and touch go by
 * its current state. The flag isResting ties show to countDown, which runs every second and asks
 * for a new draw when the rest is over.
 */
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { box, dressed, framed, has, picture, placed, text, whole, widget } from '../../../foundation/layout/pieces';
import { openPopup } from '../../../foundation/loader/openPopup';
import { TimeTool } from '../../../foundation/tools/TimeTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import itemIcon from '../../../home/items/itemIconPrefab';
import { folder } from '../paths';

/** Those behind the next one to open stay in the background. */
const lockedOpacity = 120;

export interface SlotEntry {
  /**
   * Counted from 1, as getSyncHeroInfoByPos subtracts 1 for the index.
   */
  pos: number;
  /** Its unit has just come. */
  isNew: boolean;
}

/** One slot: locked, empty, at rest, or with the unit that it lifts. */
export class syncTargetItem extends DataThor<SlotEntry> {
  /**
   * Set by show and read by countDown, which has nothing to do for other cells.
   */
  private isResting = false;

  override start(): void {
    // One timer for the cell, started whatever its state; each tick checks isResting.
    this.schedule(this.countDown, 1);
    super.start();
  }

  /**
   * Without data the position is 0, which reads index -1 and gives undefined, the same as for a
   * locked slot.
   */
  private get slot() {
    return AppMain.Invoke.syncData.getSyncHeroInfoByPos(this.data?.pos ?? 0);
  }

  /**
   * Milliseconds by server time until the slot can take a unit; zero or less when there is no
   * rest.
   */
  private get restMs(): number {
    return (this.slot?.syncNextSetTime ?? 0) - AppMain.Invoke.userData.getServerTime();
  }

  protected override show({ pos, isNew }: SlotEntry): void {
    const { _cell, _icon, _new, _txtRise, _txtState } = this.$ui;
    const { heroData, syncData } = AppMain.Invoke;
    const { slot } = this;
    const unit = heroData.getMap(true)[slot?.idAlias ?? ''];
    this.isResting = !unit && this.restMs > 0;
    // Undoes the dimming that an earlier show may have left when the slot was locked.
    _cell.opacity = 255;
    _new.active = isNew;
    _icon.active = Boolean(unit);
    _txtRise.active = Boolean(unit);
    _txtState.active = !unit;
    if (unit) {
      _icon.$itemIconPrefab.setData({ id: unit.id, idAlias: unit.idAlias });
      // Level 1 lifted to 10 gives +9. A unit whose own level is higher shows +0, not a negative
      // number.
      _txtRise.$Label.string = `+${Math.max(0, unit.syncLevel - unit.level)}`;
      this.showSign('', '');
    } else if (!slot) {
      // With 3 slots open the next id is 4: position 4 keeps full opacity and gets a text,
      // position 5 is dimmed.
      const isNext = syncData.getNextUnlockInfo()?.id === pos;
      this.showSign('lock', isNext ? color.text : color.line);
      if (!isNext) _cell.opacity = lockedOpacity;
      _txtState.$i18nLabel.init(isNext ? '3_syncUnlock1' : '');
    } else if (this.isResting) {
      this.showSign('clock', color.amber);
      // Fills in the time at once instead of at the next tick. It needs isResting, which was set
      // above.
      this.countDown();
    } else {
      this.showSign('plus', color.cyan);
      _txtState.$i18nLabel.init('ui_syncAdd');
    }
  }

  private showSign(icon: string, tint: string): void {
    const { _sign } = this.$ui;
    _sign.active = icon !== '';
    // Hidden already, so the old picture and tint can stay until the next sign replaces them.
    if (!icon) return;
    _sign.$Sprite.color = tint;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/icon/${icon}`, _sign.$Sprite);
  }

  /** With its rest the slot's sign ends, too: it may have passed while the device slept. */
  private countDown(): void {
    if (!this.isResting) return;
    const { restMs } = this;
    if (restMs > 0) this.$ui._txtState.$i18nLabel.showPlain(TimeTool.getStrHHmmss(restMs));
    else this.updateUI();
  }

  _onCellTouchEnd(): void {
    const { data, slot } = this;
    if (!data) return;
    const { pos } = data;
    // The order counts: a locked slot has no fields to read, and a unit in the slot goes before
    // any rest time. Only an empty open slot gets to the last two branches.
    if (!slot) AppMain.Invoke.Loader.loadPrefab(`${folder}syncUnlock`, 'Canvas');
    else if (slot.idAlias) openPopup(`${folder}syncTargetDel`, { idAlias: slot.idAlias });
    else if (this.restMs > 0) openPopup(`${folder}syncCleanCD`, { pos });
    else openPopup(`${folder}syncTargetSelect`, { pos });
  }
}

export default widget(syncTargetItem, 112, 140, [
  box('_cell', dressed({ ...whole }, has(Button)), [
    framed('ground', 'ui/panel', whole),
    framed('_new', 'ui/panelOn', { ...whole, active: false }),
    framed('well', 'ui/well', { top: 7, width: 100, height: 100 }),
    picture('_sign', '', { top: 36, width: 42, height: 42 }),
    placed('_icon', itemIcon, { top: 7, active: false }),
    text('_txtState', { size: 18, weight: 600, left: 5, right: 5, bottom: 7, align: 'center', color: color.dim }),
    text('_txtRise', { size: 18, bold: true, left: 5, right: 5, bottom: 7, align: 'center', color: color.synced }),
  ]),
]);

/**
 * Merges into the engine's interface and so ties the name to the class for the type checker;
 * nothing of it remains at run time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    syncTargetItem: syncTargetItem;
  }
}
