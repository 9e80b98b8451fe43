/*
 * Draws one day of the sign-in card and takes its touches. The panel hands in a SignDay; show
 * turns its state into which pictures are visible, how strong the icon is and what colour the
 * texts have. A tap on today's cell calls the sign function that came with the content, and a long
 * touch opens the details of the reward.
 */
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';
import { heldCell } from '../heldCell';

export interface SignDay {
  day: number;
  reward: ItemEntry;
  /**
   * A signed day is dimmed and has the hole and the check, today has its own picture and can be
   * tapped, a day ahead does nothing on a tap.
   */
  state: 'signed' | 'today' | 'ahead';
  sign(): void;
}

const print = '#33424f';
/** A finger that goes further than this doesn't sign. */
const mostDrift = 20;

/** A day on the time card. */
export class monthSignItem extends DataThor<SignDay> {
  protected override show({ day, reward, state }: SignDay): void {
    const { _today, _week, _hole, _icon, _gou, _labDay, _labNum } = this.$ui;
    const [isSigned, isToday] = [state === 'signed', state === 'today'];
    _today.active = isToday;
    // Days 7, 14, 21 and 28 are tinted as long as they lie ahead.
    _week.active = day % 7 === 0 && state === 'ahead';
    // The angle below comes from the day alone, so a redraw doesn't turn the hole. It lies between
    // -4 and 4: day 1 gives 47 % 9 - 4 = -2, day 2 gives 94 % 9 - 4 = 0.
    _hole.active = isSigned;
    // No two holes are punched alike.
    _hole.angle = ((day * 47) % 9) - 4;
    _icon.opacity = isSigned ? 152 : 255;
    _gou.active = isSigned;
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(reward.id), _icon.$Sprite);
    _labDay.$Label.string = day;
    _labNum.$Label.string = CoinTool.overLength(reward.num);
    _labDay.$Label.color = isSigned ? '#9a8f74' : isToday ? color.onAmber : print;
    _labNum.$Label.color = isSigned ? '#9a8f74' : isToday ? color.onAmber : print;
  }

  _onTouchEnd(_: Node, { distance }: TouchEvent): void {
    const { state, sign } = this.content;
    // The distance tells a tap from a drag that ends on the cell: 20 still signs, 21 doesn't.
    if (state === 'today' && distance <= mostDrift) sign();
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.reward.id });
  }
}

/** The same in the picture of the card. */
const cell = { width: 108, height: 89 };

/**
 * The red dot is a child of _today, so switching that picture on or off takes the dot with it.
 */
export default widget(
  monthSignItem,
  cell.width,
  cell.height,
  [
    fill('_week', '#f0b95a', { left: 4, right: 4, top: 4, bottom: 4, opacity: 100 }),
    picture('_today', 'ui/event/cardToday', { width: cell.width + 12, height: cell.height + 16 }, [
      redDot({ right: 2, top: 2, active: true }),
    ]),
    picture('_icon', '', { centerY: 1, width: 52, height: 52 }),
    picture('_hole', 'ui/event/cardHole', { right: 10, top: 8, width: 20, height: 24 }),
    picture('_gou', 'ui/check', { centerY: -4, width: 40, height: 38, color: print }),
    text('_labDay', { left: 10, top: 5, width: 40, size: 17, bold: true, color: color.ink }),
    text('_labNum', { right: 9, bottom: 4, width: 80, size: 17, bold: true, color: color.ink }),
  ],
  { with: heldCell },
);
