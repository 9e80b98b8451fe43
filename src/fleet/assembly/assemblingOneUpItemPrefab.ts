/*
 * Draws one proposed star-up and reports when its tick changes. setData fills the icons from the
 * set and remembers its place in the list. A tap changes only the look of this row and sends
 * ASSEMBLING_UPDATE_TYPE; assemblingOneUpPrefab then writes the choice into the set and adds up
 * the returns again.
 */
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { addToggle } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { OneKeyStarUpSet } from './oneKeySets';

/** One star-up of many: what it takes, who rises, and whether it shall happen. */
export class assemblingOneUpItemPrefab extends Thor {
  /**
   * Place of the set in the list of assemblingOneUpPrefab, which is how that dialog finds the set
   * a tick belongs to.
   */
  private index = 0;

  setData({ id, fixedStar, select, material1, material2, material3 }: OneKeyStarUpSet, index: number): void {
    this.index = index;
    const { $ui } = this;
    // One icon stands for all copies, drawn from the first with the length as its number: two
    // copies give one icon with a 2. The list must not be empty, since the first entry is read
    // without a check.
    const [copy] = material2;
    $ui._copies.$itemIconPrefab.setData({ id: copy.id, idAlias: copy.idAlias, num: material2.length });
    // The layout has _other0 to _other2, so material3 may hold at most three units.
    material3.forEach((unit, at) => {
      $ui[`_other${at}`].$itemIconPrefab.setData({ id: unit.id, idAlias: unit.idAlias });
    });
    $ui._main.$itemIconPrefab.setData({ id, idAlias: material1.idAlias });
    // A syncLevel of 0 falls back to the unit's own level: 0 and 40 show 40, while 80 and 1 show
    // 80.
    $ui._result.$itemIconPrefab.setData({ id, fixedStar, fixedHeroLevel: material1.syncLevel || material1.level });
    $ui._tick.$Toggle.isChecked = select;
    $ui._dull.active = !select;
  }

  _onTickTouchEnd(): void {
    const { _tick, _dull } = this.$ui;
    const isChosen = _tick.$Toggle.isChecked;
    _dull.active = !isChosen;
    // The set itself is not touched here; the dialog that owns it does the writing.
    Event.emit(EventKeyEnum.ASSEMBLING_UPDATE_TYPE, this.index, isChosen);
  }
}

const icon = (name: string, centerX: number): Piece => placed(name, itemIcon, { centerX, width: 80, height: 80 });

/**
 * The four icons of used units stand 83 apart, from -272 to -23, ahead of the plus sign.
 */
export default widget(assemblingOneUpItemPrefab, 688, 100, [
  framed('ground', 'ui/row', whole),
  icon('_copies', -272),
  icon('_other0', -189),
  icon('_other1', -106),
  icon('_other2', -23),
  text('plus', { text: '+', size: 30, weight: 600, centerX: 38, color: color.dim }),
  icon('_main', 100),
  picture('arrow', 'ui/next', { centerX: 160, width: 12, height: 20 }),
  icon('_result', 220),
  fill('_dull', color.shade, { left: 1, right: 86, top: 1, bottom: 1, opacity: 140, active: false }),
  box('_tick', { right: 12, width: 64, height: 80, with: addToggle }, [
    picture('box', 'ui/box', { width: 34, height: 34 }),
    picture('on', 'ui/check', { width: 24, height: 24 }),
  ]),
]);
