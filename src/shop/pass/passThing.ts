/*
 * Shows one reward of a pass and answers a tap on it. The owner hands over the reward, its state
 * and a claim callback through setData, and show derives the whole look from these three. The tap
 * reads the same content again: a ready reward is claimed, while one in another state opens its
 * item info. Nothing here changes the state, so the look stays as it is until the owner sets new
 * data.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { float } from '../../foundation/ui/float';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import { thingPicture } from '../../home/items/thingPicture';
import type { ItemEntry } from '../../net/protocol';
import { ClaimState } from './ladder';

interface PassThing {
  /**
   * Left out where the level has no item for this place; the tile then hides itself.
   */
  reward?: ItemEntry;
  state: ClaimState;
  /**
   * Called without its object, so it must not rely on `this`; an arrow function does.
   */
  claim(): void;
}

/** A reward on a belt on a plate in the colour of its quality. */
export class passThing extends DataThor<PassThing> {
  protected override show({ reward, state }: PassThing): void {
    const { _thing, _plate, _light, _labNum, _tick, _dot } = this.$ui;
    // Set on each call, since a tile hidden for want of a reward must come back when later data
    // brings one.
    this.node.active = Boolean(reward);
    if (!reward) return;
    const isClaimed = state === ClaimState.claimed;
    const isReady = state === ClaimState.ready;
    AppMain.Invoke.Loader.loadSpriteFrame(thingPicture(reward.id), _thing.$Sprite);
    _plate.$Sprite.color = color.tiers[AppMain.Invoke.Bag.GetColorById(reward.id)];
    _labNum.$Label.string = CoinTool.overLength(reward.num);
    // Claimed parts are dimmed to 110 of 255, and full opacity is written back for the other
    // states, as the tile may have been dimmed by earlier data.
    for (const part of [_thing, _plate, _labNum]) part.opacity = isClaimed ? 110 : 255;
    _tick.active = isClaimed;
    _light.active = _dot.active = isReady;
    // Called with false too, not just when the reward is ready.
    float(_thing, isReady);
  }

  _onTouchEnd(): void {
    const { reward, state, claim } = this.content;
    if (state === ClaimState.ready) claim();
    else if (reward) itemInfoPrefab.show({ id: reward.id });
  }
}

export default widget(
  passThing,
  120,
  124,
  [
    picture('_light', 'ui/glow', { bottom: -6, width: 150, height: 90, color: color.amber }),
    picture('_plate', 'ui/shop/plate', { bottom: 0, width: 84, height: 25 }),
    picture('_thing', '', { bottom: 12, width: 88, height: 88 }),
    text('_labNum', { bottom: 8, centerX: 38, width: 74, size: 24, bold: true, outline: 2 }),
    picture('_tick', 'ui/check', { bottom: 34, width: 46, height: 43 }),
    picture('_dot', 'ui/dot', { right: 8, top: 8, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    passThing: passThing;
  }
}
