/*
 * Builds the marks that stand on the war map, a small one for camps and a wide one with a name for
 * pieces of the wreck. Both share the behaviour of HoldMark, which colours the mark by owner and
 * passes a tap on to the choose function in its data. The sizes and groundOf are also what the map
 * uses to set a mark on its spot.
 */
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { color } from '../../../foundation/layout/look';
import { fill, has, type Piece, picture, text, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { colorOf, type Hold } from '../warState';

interface HoldOnMap {
  hold: Hold;
  owner: number;
  isChosen: boolean;
  choose(): void;
}

/** A stronghold on the map: its flag, and what it brings an hour. */
abstract class HoldMark extends DataThor<HoldOnMap> {
  /** The wind never rests here. */
  override start(): void {
    super.start();
    // Each flag gets its own pace of 1 to 2 seconds a swing, so they don't wave in step.
    const seconds = 1 + Math.random();
    const wave = tween<Node>(this.$ui._flag).to(seconds, { angle: 2 }, 'sineInOut');
    wave.to(seconds, { angle: -2 }, 'sineInOut').forever().start();
  }

  protected override show({ hold, owner, isChosen }: HoldOnMap): void {
    const { $ui } = this;
    const tint = colorOf(owner);
    // A negative owner means that nobody holds the place: no flag, but the edge is still tinted.
    $ui._flag.active = owner >= 0;
    $ui._flag.$Sprite.color = tint;
    $ui._edge.$Sprite.color = isChosen ? color.text : tint;
    $ui._labPoints.$Label.string = hold.points;
    $ui._ring.active = isChosen;
    // Camps have no name label, hence the optional access.
    $ui._labName?.$i18nLabel.init(hold.name);
  }

  _onTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('click');
    // A tap before the first setData finds no data and does nothing more than click.
    this.data?.choose();
  }
}

/** A camp: it is known by its place. */
export class guildWarBuildPrefab extends HoldMark {}

/** A piece of the wreck has a name. */
export class guildWarBuildBigPrefab extends HoldMark {}

const touch = { with: has(Button) };
/**
 * The edge comes after the children and is the part that show recolours.
 */
const plate = (width: number, children: Piece[]): Piece =>
  fill('plate', color.ink, { bottom: 0, width, height: 28, opacity: 232 }, [
    ...children,
    fill('_edge', color.text, { left: 0, right: 0, bottom: 0, height: 3 }),
  ]);
/**
 * Half as high as wide, so that it looks like a circle lying on the ground. For a camp it is 48
 * high and starts at 46 - 24 = 22, which puts its middle at 46, right on the ground line.
 */
const ring = (width: number, bottom: number) =>
  picture('_ring', 'ui/guild/aimRing', { bottom, width, height: width * 0.5 });

/** How far the ground of a camp, and of a piece of the wreck, lies above the lower edge. */
export const groundOf = { small: 46, large: 66 };

export const camp = widget(
  guildWarBuildPrefab,
  84,
  124,
  [
    ring(96, groundOf.small - 24),
    picture('_flag', 'ui/guild/warFlag', { centerX: 26, bottom: groundOf.small, width: 40, height: 72 }),
    plate(46, [text('_labPoints', { width: 46, size: 17, bold: true, align: 'center' })]),
  ],
  touch,
);

/**
 * The flag stands 14 above the ground line and left of the middle, unlike that of a camp.
 */
export const piece = widget(
  guildWarBuildBigPrefab,
  150,
  150,
  [
    ring(150, groundOf.large - 38),
    picture('_flag', 'ui/guild/warFlag', { centerX: -28, bottom: groundOf.large + 14, width: 40, height: 72 }),
    plate(144, [
      text('_labName', { left: 8, width: 98, size: 16, bold: true }),
      text('_labPoints', { right: 8, width: 32, size: 18, bold: true, align: 'right', color: color.amber }),
    ]),
  ],
  touch,
);
