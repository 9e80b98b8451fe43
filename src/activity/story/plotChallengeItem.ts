import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import type { ItemEntry } from '../../net/protocol';

export interface FilmFrame {
  order: number;
  /** Language key. */
  name: string;
  rewards: ItemEntry[];
  state: 'seen' | 'open' | 'locked';
  play(): void;
}

const states = {
  seen: '1_handbook_100021',
  open: '1_activityTab_plotchallenge_100001',
  locked: '1_activityTab_plotchallenge_100004',
};

/** A frame of the film: whom it is about, what winning brings, and whether it may be played. */
export class plotChallengeItem extends DataThor<FilmFrame> {
  static override readonly className: string = 'plotChallengeItem';

  protected override show({ order, name, rewards, state }: FilmFrame): void {
    const { $ui } = this;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/event/film${order}`, $ui._film.$Sprite);
    $ui._film.opacity = state === 'locked' ? 90 : 255;
    $ui._labName.$i18nLabel.init(name);
    $ui._labOrder.$Label.string = String(order);
    $ui._rewards.$rewardRow.setData(rewards);
    $ui._rewards.opacity = state === 'seen' ? 110 : 255;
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
