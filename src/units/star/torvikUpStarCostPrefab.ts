/*
 * Draws one cost of a star-up as an icon or a camp picture, with stars and a count such as 1/2.
 * The star-up page hands the data in with setData(), and nothing is chosen here. A tap goes out as
 * an event with the slot number; the page answers it by choosing units and setting new data.
 */
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { starRow } from '../pieces/starRow';
import type { Slot } from './StarChoice';

interface StarCost {
  /** Unit type: of the copies, or of the first chosen unit; 0 for any unit of the camp. */
  id: number;
  race: number;
  star: number;
  num: number;
  needNum: number;
  selMaterType: Slot;
  /** There aren't as many in the hangar. */
  isShort: boolean;
}

/** What one part of a star-up needs, and how many are chosen. A tap fills it from the list. */
export class torvikUpStarCostPrefab extends DataThor<StarCost> {
  protected override show({ id, race, star, num, needNum, isShort }: StarCost): void {
    const { _icon, _race, _stars, _add, _count } = this.$ui;
    // With id 0 no unit is chosen yet for a cost that any unit of the camp can meet, so the camp
    // picture takes the place of the icon.
    _icon.active = id > 0;
    if (id) _icon.$itemIconPrefab.setData({ id, bHideStar: true });
    _race.active = !id;
    if (!id) AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/preload/race/${race}`, _race.$Sprite);
    _icon.opacity = num ? 255 : 110;
    _stars.$starsPrefab.setStar(star);
    _add.active = num < needNum;
    _count.$Label.string = `${inThousands(num)}/${inThousands(needNum)}`;
    // Red is tested first: 1/2 is red when the hangar can't supply the rest and plain when it can,
    // while 2/2 is green unless the cost counts as short.
    _count.$Label.color = isShort ? color.red : num < needNum ? color.text : color.green;
  }

  _onTouchEnd(): void {
    // A tap before the first setData() has no slot to name, so it sends nothing.
    if (this.data) Event.emit(EventKeyEnum.TORVIKUPDATEUPSTAR, 'updateQuickUpStarHero', this.data.selMaterType);
  }
}

export default widget(torvikUpStarCostPrefab, 92, 124, [
  framed('ground', 'ui/well', { top: 0, width: 92, height: 92 }, [
    picture('_race', '', { width: 54, height: 54, centerY: 8 }),
    placed('_icon', itemIcon, { width: 84, height: 84 }),
    placed('_stars', starRow(16, 'center'), { bottom: 5 }),
    picture('_add', 'ui/icon/plus', { right: 5, top: 5, width: 22, height: 22, color: color.cyan }),
  ]),
  text('_count', { size: 20, bold: true, bottom: 2, width: 90 }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    torvikUpStarCostPrefab: torvikUpStarCostPrefab;
  }
}
