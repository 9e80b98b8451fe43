/*
 * Draws a chip icon from three fields that change together: the type, an optional mark for an
 * empty place, and the chip record if one was given. The public setters pass through show, which
 * stores all three and redraws once the component has started; start does the first drawing for
 * values set earlier. Type 0 means that there is no chip.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { picture, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { square } from '../../home/items/square';
import type { ChipRecord } from './chipData';

/** As much of a chip as its icon shows. */
type ShownChip = Pick<ChipRecord, 'id'> & Partial<Pick<ChipRecord, 'lock'>>;

const emptyFrame = 0;
/**
 * Indexed by quality, with a blank at 0 to match emptyFrame.
 */
const numerals = ['', 'I', 'II', 'III', 'IV', 'V'];

/** The square icon of a tactical chip, or of a place for one: empty, waiting for a chip, or still closed. */
export class chipIconPrefab extends Thor {
  private id = 0;
  private chip: ShownChip | null = null;
  private mark: '_add' | '_slotLock' | null = null;

  override start(): void {
    this.updateIcon();
  }

  setItemId(id: number): void {
    this.show(Number(id), null);
  }

  getItemId(): number {
    return this.id;
  }

  setData(chip: ShownChip): void {
    this.show(Number(chip.id), null, chip);
  }

  /** An empty place. */
  setUnAddIcon(): void {
    this.show(0, null);
  }

  /** An empty place that asks for a chip. */
  setAddIcon(): void {
    this.show(0, '_add');
  }

  /** A place that isn't open yet. */
  setLockChip(): void {
    this.show(0, '_slotLock');
  }

  /**
   * Reads the lock from the record that setData was given, so it can be called alone after that
   * record's `lock` has changed. An icon set by type alone has no record and shows no lock.
   */
  updateMiniLock(): void {
    this.$ui._miniLock.active = Boolean(this.chip?.lock);
  }

  private show(id: number, mark: typeof this.mark, chip: ShownChip | null = null): void {
    // Replaces all three at once, so a reused icon keeps no mark or lock from what it showed
    // before.
    Object.assign(this, { id, mark, chip });
    if (this.started) this.updateIcon();
  }

  @isComponentValid
  updateIcon(): void {
    const { id, mark } = this;
    const { Chip, Config, Loader } = AppMain.Invoke;
    const { _add, _slotLock, _picture, _frame } = this.$ui;
    _add.active = mark === '_add';
    _slotLock.active = mark === '_slotLock';
    _picture.active = id > 0;
    this.updateMiniLock();
    // Quality 4 gives the frame `item_skip_4` and the numeral IV. An empty place takes frame 0 and
    // no numeral.
    const quality = id ? Chip.GetQualityByChipId(id) : emptyFrame;
    Loader.loadSpriteFrame(`$bundleRes/public/preload/common_frame/item_skip_${quality}`, _frame.$Sprite);
    this.$ui._labLevel.$Label.string = numerals[quality] ?? '';
    // An empty place still needs the frame set above, but has no picture to load, and its old one
    // is already hidden.
    if (!id) return;
    const icon = Config.getRowAttr('tactics_chip', 'id', id, 'icon') ?? '';
    Loader.loadSpriteFrame(`$bundleRes/public/itemIcon/${icon}`, _picture.$Sprite);
  }
}

export default square(chipIconPrefab, [
  picture('_frame', '', { width: 100, height: 100 }),
  picture('_picture', '', { width: 100, height: 100, active: false }),
  picture('_add', 'ui/icon/plus', { width: 44, height: 44, color: color.cyan, active: false }),
  picture('_slotLock', 'ui/icon/lock', { width: 44, height: 44, color: '#5b7790', active: false }),
  text('_labLevel', { right: 8, bottom: 11, width: 50, size: 20, bold: true, outline: 3 }),
  picture('_miniLock', 'ui/lock', { left: 5, top: 5, width: 22, height: 22, active: false }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    chipIconPrefab: chipIconPrefab;
  }
}
