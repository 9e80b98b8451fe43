/*
 * Draws one day's gift as a tag and passes a tap on when the gift can be claimed. The state in the
 * data steers nearly everything: glow and dot for ready, stamp and faded picture for taken, a
 * countdown for the next to open. Units and items use different picture nodes and folders. The tag
 * doesn't change its own state after a claim; that comes with new data.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { clipped, has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { countdown } from '../../foundation/widgets/Countdown';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import type { ItemEntry } from '../../net/protocol';

/**
 * What openServerSign works out for each row; the tag itself asks nothing about days or claims.
 */
export interface SignTag {
  day: number;
  gift: ItemEntry;
  isUnit: boolean;
  /**
   * The three states exclude one another, and ready is the one in which a tap claims.
   */
  state: 'ahead' | 'ready' | 'taken';
  /** For the one that opens next. */
  opensAt: number;
  /**
   * Called without a day, since the caller has already bound it.
   */
  claim(): void;
}

/** A luggage tag with a day's gift on it. */
export class openServerSignItem extends DataThor<SignTag> {
  protected override show({ day, gift, isUnit, state, opensAt }: SignTag): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _tag, _glow, _dot, _gift, _bust, _labNum, _labDay, _labState, _stamp } = this.$ui;
    Loader.loadSpriteFrame(`ui/event/luggageTag${isUnit ? 'Gold' : ''}`, _tag.$Sprite);
    // A unit goes to the bust node inside the clipped window, an item to the smaller gift node.
    const [picture, folder] = isUnit ? [_bust, 'heroBust'] : [_gift, 'itemThing'];
    // A unit's picture is named by its id, while an item's name has to be looked up in the img
    // column of the item table.
    const img = isUnit ? gift.id : Config.getRowAttr('item', 'id', gift.id, 'img');
    Loader.loadSpriteFrame(`$bundleRes/public/${folder}/${img}`, picture.$Sprite);
    picture.opacity = state === 'taken' ? 90 : 255;
    // A unit has no amount, so its label is emptied.
    _labNum.$Label.string = isUnit ? '' : `x${CoinTool.overLength(gift.num)}`;
    _labDay.$i18nLabel.init('2_halfMoonGift_1', [day]);
    _glow.active = _dot.active = state === 'ready';
    _stamp.active = state === 'taken';
    // Called in every state, with 0 for ready and taken, so that no time to open is passed for a
    // tag that isn't ahead. A day further off than tomorrow also arrives with 0.
    _labState.$Countdown.until(state === 'ahead' ? opensAt : 0, { around: '7_activity18', isClock: true });
    // Has to follow the countdown call, because both write to the same node and the claim text
    // should be the one that stays.
    if (state === 'ready') _labState.$i18nLabel.init('8_sevenActivity_2');
    _labState.$Label.color = state === 'ready' ? '#a8501c' : color.ink;
  }

  _onTouchEnd(): void {
    // Tags ahead or taken ignore the tap, so no request goes out for them.
    if (this.data?.state === 'ready') this.data.claim();
  }

  _onTouchLong(): void {
    // A long press works in every state, so a gift can be looked at before its day.
    itemInfoPrefab.show({ id: this.content.gift.id });
  }
}

const ink = '#2a2418';

/**
 * The window is 103 high and the bust 167, starting 2 down, so the upper 101 of it is seen and the
 * rest cut off. The window ends at 205 of 256, just where the amount's line begins above the state
 * text.
 */
export default widget(
  openServerSignItem,
  154,
  256,
  [
    picture('_glow', 'ui/glow', { width: 250, height: 330, color: color.amber }),
    picture('_tag', '', { width: 154, height: 256 }),
    text('_labDay', { top: 64, left: 18, width: 84, size: 22, bold: true, color: ink }),
    picture('_gift', '', { centerY: -12, width: 76, height: 76 }),
    // Between the dashed lines.
    clipped('window', { top: 102, width: 136, height: 103 }, [
      picture('_bust', '', { top: 2, width: 122, height: 167 }),
    ]),
    text('_labNum', { bottom: 52, width: 130, size: 20, bold: true, align: 'center', color: ink }),
    countdown('_labState', {
      bottom: 10,
      width: 130,
      height: 40,
      size: 16,
      flow: 'fit',
      weight: 600,
      align: 'center',
      color: ink,
    }),
    picture('_stamp', 'ui/event/stampGone', { centerY: -16, width: 120, height: 70 }),
    picture('_dot', 'ui/dot', { right: 4, top: 44, width: 18, height: 18 }),
  ],
  { with: has(Button) },
);
