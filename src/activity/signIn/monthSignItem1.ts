/*
 * Draws one reward for a number of signed days and takes its touches. The state in the SignSum
 * decides the look: taken is dimmed and checked, ready has the amber frame with the red dot, open
 * has dim text. A tap claims a ready reward through the function that came with the content.
 */
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { dressFrame, framed, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import itemIcon from '../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../net/protocol';
import { heldCell } from '../heldCell';

export interface SignSum {
  day: number;
  reward: ItemEntry;
  state: 'open' | 'ready' | 'taken';
  claim(): void;
}

/** What so many days of a month bring together. */
export class monthSignItem1 extends DataThor<SignSum> {
  protected override show({ day, reward, state }: SignSum): void {
    const { _reward, _ready, _gou, _labDay } = this.$ui;
    _reward.$itemIconPrefab.setData(reward);
    _reward.opacity = state === 'taken' ? 152 : 255;
    _gou.active = state === 'taken';
    _ready.active = state === 'ready';
    if (state === 'ready') dressFrame(_ready, 'ui/panelAmber');
    _labDay.$i18nLabel.init('8_monthSign_1', [day]);
    // Ready and taken share one text colour; the check and the icon's opacity tell them apart.
    _labDay.$Label.color = state === 'open' ? color.dim : color.text;
  }

  /**
   * A reward that can't be claimed, be it open or taken, answers a tap with its details, as a long
   * touch does.
   */
  _onTouchEnd(): void {
    const { state, reward, claim } = this.content;
    if (state === 'ready') claim();
    else itemInfoPrefab.show({ id: reward.id });
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.reward.id });
  }
}

export default widget(
  monthSignItem1,
  84,
  96,
  [
    framed('_ready', 'ui/panelAmber', { top: 0, width: 76, height: 72 }, [redDot({ active: true })]),
    placed('_reward', itemIcon, { top: 4, width: 64, height: 64 }),
    picture('_gou', 'ui/check', { top: 22, width: 30, height: 28 }),
    text('_labDay', { bottom: 0, width: 84, size: 16, weight: 600, align: 'center' }),
  ],
  { with: heldCell },
);
