import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import { colorOf, type Hold } from './warState';

interface HoldOnMap {
  hold: Hold;
  owner: number;
  isChosen: boolean;
  choose(): void;
}

/** A stronghold on the map: its flag, and what it brings an hour. */
abstract class HoldMark extends DataThor<HoldOnMap> {
  static override readonly className: string = 'HoldMark';

  /** The wind never rests here. */
  override start(): void {
    super.start();
    const seconds = 1 + Math.random();
    const wave = tween<Node>(this.$ui._flag).to(seconds, { angle: 2 }, 'sineInOut');
    wave.to(seconds, { angle: -2 }, 'sineInOut').forever().start();
  }

  protected override show({ hold, owner, isChosen }: HoldOnMap): void {
    const { $ui } = this;
    const tint = colorOf(owner);
    $ui._flag.active = owner >= 0;
    $ui._flag.$Sprite.color = tint;
    $ui._edge.$Sprite.color = isChosen ? color.text : tint;
    $ui._labPoints.$Label.string = String(hold.points);
    $ui._ring.active = isChosen;
    $ui._labName?.$i18nLabel.init(hold.name);
  }

  _onTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    this.data?.choose();
  }
}

/** A camp: it is known by its place. */
export class guildWarBuildPrefab extends HoldMark {
  static override readonly className: string = 'guildWarBuildPrefab';
}

/** A piece of the wreck has a name. */
export class guildWarBuildBigPrefab extends HoldMark {
  static override readonly className: string = 'guildWarBuildBigPrefab';
}
