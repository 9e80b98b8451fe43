/*
 * Draws one frame of the film from a record and hands touches back to whoever made that record.
 * The state arrives ready made and show() just translates it into opacity, button and text. Both
 * touch handlers end in the record's play(), so no rule about what may be played is kept here.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { has, picture, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { rewards } from '../../home/items/rewards/rewardRow';
import type { ItemEntry } from '../../net/protocol';

export interface FilmFrame {
  order: number;
  /** Language key. */
  name: string;
  rewards: ItemEntry[];
  /**
   * Picks the look: 'open' shows the button, the other two show a text in its place.
   */
  state: 'seen' | 'open' | 'locked';
  /**
   * Touches on the frame call it in every state, 'locked' and 'seen' too, so the giver decides
   * what a touch means then.
   */
  play(): void;
}

const states = {
  seen: '1_handbook_100021',
  open: '1_activityTab_plotchallenge_100001',
  locked: '1_activityTab_plotchallenge_100004',
};

/** A frame of the film: whom it is about, what winning brings, and whether it may be played. */
export class plotChallengeItem extends DataThor<FilmFrame> {
  protected override show({ order, name, rewards, state }: FilmFrame): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/film${order}`, $ui._film.$Sprite);
    // A locked film is dimmed to 90 of 255. A seen one keeps its picture at full strength and has
    // its rewards dimmed instead.
    $ui._film.opacity = state === 'locked' ? 90 : 255;
    $ui._labName.$i18nLabel.init(name);
    $ui._labOrder.$Label.string = order;
    $ui._rewards.$rewardRow.setData(rewards);
    $ui._rewards.opacity = state === 'seen' ? 110 : 255;
    // Button and state text get opposite conditions, since they lie in the same corner and would
    // cover each other.
    $ui._btnPlay.active = state === 'open';
    $ui._labState.active = state !== 'open';
    $ui._labState.$i18nLabel.init(states[state]);
    $ui._labState.$Label.color = state === 'seen' ? color.cyan : color.dim;
  }

  _onTouchEnd(): void {
    this.data?.play();
  }

  _onBtnPlayTouchEnd(): void {
    this.data?.play();
  }
}

const outline = { color: '#140e0a', width: 3 };

/**
 * Nodes that show() fills have names with a leading underscore and must keep them; strip and first
 * stay as they are laid out.
 */
export default widget(
  plotChallengeItem,
  352,
  266,
  [
    picture('_film', '', { width: 320, height: 196 }),
    picture('strip', 'ui/event/filmStrip', { width: 352, height: 266 }),
    text('_labOrder', { left: 26, top: 42, width: 30, size: 26, bold: true, color: '#ffe0b0', outline }),
    text('_labName', { left: 58, right: 24, top: 44, size: 21, bold: true, color: '#ffe9cc', outline }),
    text('first', {
      key: '1_activityTab_plotchallenge_100002',
      left: 27,
      bottom: 104,
      width: 140,
      size: 16,
      weight: 600,
      outline,
    }),
    rewards('_rewards', { left: 26, bottom: 44, size: 58, most: 2 }),
    amberButton('_btnPlay', '1_activityTab_plotchallenge_100001', { right: 26, bottom: 46, width: 136, height: 52 }),
    text('_labState', { right: 28, bottom: 58, width: 150, size: 19, bold: true, color: color.dim, outline }),
  ],
  { with: has(Button) },
);
