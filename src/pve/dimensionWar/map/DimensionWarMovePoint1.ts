/*
 * Draws one stop of the map and reports a tap on it. Its look is worked out from the run's state
 * on each show: what kind of stop it is, whether it can be entered now, and whether an invader
 * stands on the plinth or still shows as a reflection. A tap opens nothing here but emits
 * DimensionWarMove with the stop's name, which the map screen turns into a popup.
 */
import type { Point } from '../../../engine/node/matrix';
import { tween, tweens } from '../../../engine/time/Tween';
import { Button } from '../../../engine/ui/Button';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { has, picture, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { DimensionWarHelper } from '../DimensionWarHelper';
import { canMove, nameOf, passedStops, Stop, standsAt } from '../runRules';
import { stopView } from './mapView';
import { inLight, sunOf } from './runLight';

/**
 * Floors count from 1, indices from 0; nameOf joins them to a name such as 2_0.
 */
export interface MapStop {
  floor: number;
  index: number;
}

/**
 * Fights have no entry and fall back to 'none': there the invader is the sight, not a building.
 */
const kinds: Record<number, string> = {
  [Stop.repair]: 'repair',
  [Stop.revive]: 'revive',
  [Stop.support]: 'support',
  [Stop.shop]: 'shop',
};

/** A stop of the map: what stands on its plinth, or who shows in the glass below. */
export class DimensionWarMovePoint1 extends DataThor<MapStop> {
  /**
   * Whether the invader was already up at the last show, so that a mere refresh doesn't make it
   * climb again.
   */
  private hadFoe = false;

  override start(): void {
    super.start();
    // Replaces the node's rectangle for touches; the point comes in world coordinates and is
    // tested in the node's own.
    this.node.clips = (point) => this.isOn(this.node.fromWorld(point));
    const { _mirror } = this.$ui;
    tween(_mirror).by(1.5, { x: 2 }, 'sineInOut').by(1.5, { x: -2 }, 'sineInOut').forever().start();
  }

  protected override show({ floor, index }: MapStop): void {
    const { _stop, _foe, _mirror, _glow } = this.$ui;
    const run = DimensionWarHelper.getDimensionWarData();
    const here = standsAt(run);
    const isOpen = canMove(run, floor, index);
    // Until its supply is chosen, the floor isn't done.
    const lastDone = run.randomBuff?.length ? here.floor - 1 : here.floor;
    const type = DimensionWarHelper.stopRow(floor, index)?.type ?? 0;
    const isEmpty = floor <= lastDone || passedStops(run).includes(nameOf(floor, index));
    // With the player on floor 3, an open repair stop of floor 4 loads repairLit, a closed one
    // there plain repair, and one of floor 5 repairFar.
    const look = isOpen ? 'Lit' : floor > here.floor + 1 ? 'Far' : '';
    const kind = isEmpty ? 'none' : (kinds[type] ?? 'none');
    AppMain.Invoke.Loader.loadSpriteFrame(inLight(`${kind}${look}`), _stop.$Sprite);

    // Invaders show up to two floors ahead: from floor 3 those of 4 and 5, not of 6.
    const invader = isEmpty || floor > here.floor + 2 ? undefined : run.invaders?.[nameOf(floor, index)];
    _foe.active = _glow.active = Boolean(invader) && isOpen;
    _mirror.active = Boolean(invader) && !isOpen;
    if (!invader) return;
    const path = `$bundleRes/public/heroPicture/${invader.units[invader.units.length - 1]}`;
    AppMain.Invoke.Loader.loadSpriteFrame(path, (isOpen ? _foe : _mirror).$Sprite);
    _foe.scaleX = -1;
    Object.assign(_mirror, { scaleX: -1, scaleY: -1, opacity: 130 });
    _mirror.$Sprite.color = sunOf().glass;
    _glow.$Sprite.color = sunOf().glow;
    if (isOpen && !this.hadFoe) this.climbOut();
    this.hadFoe = isOpen;
  }

  /** On the plinth, or on who stands there or below: beside them one sees the stop behind, and means that. */
  private isOn({ x, y }: Point): boolean {
    const height = this.$ui._foe.active ? 168 : 104;
    // The plinth is an ellipse 80 wide and 46 high to each side, its middle 12 below the origin. A
    // point at (70, 0) is on it, one at (70, 30) is on neither shape.
    return Math.hypot(x / 80, (y + 12) / 46) < 1 || (Math.abs(x) < 52 && y < height);
  }

  /** Whoever was in the glass comes up. */
  private climbOut(): void {
    const { _foe } = this.$ui;
    tweens.stop(_foe);
    // The climb may be cut short halfway; aligning first puts the node back at its layout place,
    // so `y` is where it should end.
    _foe.$Widget.align();
    const { y } = _foe;
    tween(_foe)
      .set({ y: y - 60, opacity: 0 })
      .to(0.3, { y, opacity: 255 }, 'cubicOut')
      .start();
  }

  _onTouchEnd(): void {
    const { floor, index } = this.content;
    Event.emit(EventKeyEnum.DimensionWarMove, nameOf(floor, index));
  }
}

const { width, height, ground } = stopView;

/** Its node stands where the middle of the plinth's top is. */
export default widget(
  DimensionWarMovePoint1,
  width,
  height,
  [
    picture('_mirror', '', { top: ground + 40, width: 126, height: 150, active: false }),
    picture('_stop', '', { left: 0, top: 0, width, height }),
    picture('_glow', 'ui/glow', { bottom: 60, width: 200, height: 210, opacity: 150, active: false }),
    picture('_foe', '', { bottom: height - ground - 12, width: 152, height: 180, active: false }),
  ],
  { anchorY: 1 - ground / height, with: has(Button) },
);
