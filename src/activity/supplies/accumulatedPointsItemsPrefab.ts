/*
 * Shows one wagon: its reward, the points it needs and how far the player has come with it. The
 * giver works out the state and passes a callback for claiming; show() turns the state into tint,
 * glow, button and text, and the touch handlers read the same record again. Claiming alters
 * nothing here by itself: the look changes when show() runs with a new state.
 */
import { inThousands } from '../../engine/text/inThousands';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { float } from '../../foundation/ui/float';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';

export interface Wagon {
  points: number;
  reward: ItemEntry;
  /**
   * 'open' still lacks points, 'ready' can be claimed, 'taken' has been claimed.
   */
  state: 'open' | 'ready' | 'taken';
  claim(): void;
}

/**
 * Tint of a reward that is still out of reach; white leaves a picture in its own colours.
 */
const inShade = '#8d93a6';

/** A wagon with what some number of points brings. */
export class accumulatedPointsItemsPrefab extends DataThor<Wagon> {
  protected override show({ points, reward, state }: Wagon): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(reward.id), $ui._thing.$Sprite);
    // A taken reward is hidden by opacity 0 while its node stays active, and its count is emptied
    // below to match.
    $ui._thing.opacity = state === 'taken' ? 0 : 255;
    $ui._thing.$Sprite.color = state === 'open' ? inShade : '#ffffff';
    $ui._labNum.$Label.string = state === 'taken' ? '' : `×${inThousands(reward.num)}`;
    $ui._labPoints.$i18nLabel.init('9_activity_16', [points]);
    $ui._light.active = state === 'ready';
    $ui._btnClaim.active = state === 'ready';
    $ui._taken.active = state === 'taken';
    float($ui._thing, state === 'ready');
  }

  _onBtnClaimTouchEnd(): void {
    this.data?.claim();
  }

  /**
   * The body of the wagon answers as well: a ready one claims just as the button does, the others
   * say in a tooltip how things stand. Here claim is taken out of the record and called bare, so
   * the function given must not depend on its own "this".
   */
  _onTouchEnd(): void {
    const { state, claim } = this.content;
    if (state === 'ready') claim();
    else TooltipText.i18nShow(state === 'taken' ? '9_activity_6' : '2_10073');
  }

  _onTouchLong(): void {
    itemInfoPrefab.show({ id: this.content.reward.id });
  }
}

export default widget(
  accumulatedPointsItemsPrefab,
  212,
  300,
  [
    picture('_light', 'ui/glow', { bottom: 90, width: 230, height: 230, color: color.amber }),
    picture('wagon', 'ui/event/wagon', { bottom: 0, width: 212, height: 150 }),
    picture('_thing', '', { bottom: 101, width: 128, height: 128 }),
    text('_labNum', { bottom: 112, right: 30, width: 90, size: 23, bold: true, outline: 3 }),
    text('_labPoints', {
      centerX: 12,
      bottom: 57,
      width: 150,
      size: 17,
      weight: 600,
      align: 'center',
      color: '#2a2418',
    }),
    button('_btnClaim', '3_pveVirtualDrill10', { top: 0, width: 132, height: 50 }),
    text('_taken', { key: '9_activity_6', bottom: 168, width: 150, size: 19, bold: true, align: 'center', outline: 3 }),
  ],
  { with: has(Button) },
);
