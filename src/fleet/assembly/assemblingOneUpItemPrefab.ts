import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import type { OneKeyStarUpSet } from './oneKeySets';

/** One star-up of many: what it takes, who rises, and whether it shall happen. */
export class assemblingOneUpItemPrefab extends Thor {
  static override readonly className: string = 'assemblingOneUpItemPrefab';

  private index = 0;

  setData({ id, fixedStar, select, material1, material2, material3 }: OneKeyStarUpSet, index: number): void {
    this.index = index;
    const { $ui } = this;
    const [copy] = material2;
    $ui._copies.$itemIconPrefab.setData({ id: copy.id, idAlias: copy.idAlias, num: material2.length });
    material3.forEach((unit, at) => {
      $ui[`_other${at}`].$itemIconPrefab.setData({ id: unit.id, idAlias: unit.idAlias });
    });
    $ui._main.$itemIconPrefab.setData({ id, idAlias: material1.idAlias });
    $ui._result.$itemIconPrefab.setData({ id, fixedStar, fixedHeroLevel: material1.syncLevel || material1.level });
    $ui._tick.$Toggle.isChecked = select;
    $ui._dull.active = !select;
  }

  _onTickTouchEnd(): void {
    const { _tick, _dull } = this.$ui;
    const isChosen = _tick.$Toggle.isChecked;
    _dull.active = !isChosen;
    Event.emit(EventKeyEnum.ASSEMBLING_UPDATE_TYPE, this.index, isChosen);
  }
}
