/*
 * Shows one unit at a time in a hall, flies the camera in once, and then lets a finger or a tween
 * turn the unit. A wish goes from `switch3DHero` into `next`; `showNext` takes it once the stage
 * is ready and idle, and `place` puts the loaded model on its node. The model's arrival, the
 * loader's other callback and a timer all lead to `endVisit`, which frees the stage and takes the
 * wish that waits. `hero3DModelId` tells a late model whether it is still wanted, and `mayDrag`
 * holds the touch handlers back until the camera has arrived.
 */
import { ModelAsset } from '../../engine/assets/kinds';
import { Node } from '../../engine/node/Node';
import { Camera3D } from '../../engine/space/Camera3D';
import { Light } from '../../engine/space/Light';
import { Model } from '../../engine/space/Model';
import { Sky } from '../../engine/space/Sky';
import { SpacePicture } from '../../engine/space/SpacePicture';
import { Viewport3D } from '../../engine/space/Viewport3D';
import { tween, tweens } from '../../engine/time/Tween';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Box, box, has, type Piece, picture, screen, whole } from '../../foundation/layout/pieces';
import { AppConst } from '../../foundation/settings/AppConst';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';

/**
 * An empty `clip` means no camera flight. `onShown` is called from `place` alone, so a wish that
 * is replaced, names the unit already on show or clears the stage does not call it.
 */
interface Visit {
  heroId: number;
  clip: string;
  onShown?: () => void;
}

/**
 * Both ends of a flight give the same five values, so the tween moves exactly what was set at its
 * start.
 */
interface Pose {
  x: number;
  y: number;
  z: number;
  angleX: number;
  angleY: number;
}

const bundle = '$bundleHero3d/';
const turntable = 'zhuanpan';
/** From where the camera comes and where it stays; the unit then stands left of the panel beside it. */
const clips: Record<string, { seconds: number; from: Pose; to: Pose }> = {
  genakuAnimR: {
    seconds: 1.4,
    from: { x: -1.5, y: 0.7, z: 3.4, angleX: 14, angleY: -16 },
    to: { x: 1.3, y: 2.05, z: 7.7, angleX: -2, angleY: 0 },
  },
};
/**
 * 360 degrees in 20 s make 18 degrees a second.
 */
const secondsAround = 20;
const restBeforeTurn = 2;
const longestVisit = 5;
const degreesPerUnit = 0.6;

/** Shows a type of unit as a solid body on a turntable; a finger turns it. */
export class hero3d_002 extends Thor {
  /** The type on show; 0 for none. */
  hero3DModelId = 0;

  /**
   * Wishes made before the callback in `start` has run wait in `next`.
   */
  private isReady = false;
  private isBusy = false;
  /** The last switch that was asked for too early. */
  private next: Visit | null = null;
  /**
   * Set when the flight begins and not reset, so a second call cannot start another one.
   */
  private hasPlayed = false;
  private mayDrag = false;

  override start(): void {
    const { _camera001, _nodeCameraAnim } = this.$ui;
    _camera001.$Camera3D.addFov = AppConst.camera3DAddFov();
    // The camera waits where its flight begins, so it does not jump when `playAnim` starts.
    Object.assign(_nodeCameraAnim, clips.genakuAnimR.from);
    this.loadHall();
    this.scheduleOnce(() => {
      this.isReady = true;
      this.showNext();
    });
  }

  // ---- units

  /** The newest wish counts: what is asked before the last unit has arrived waits for that, at most for 5 s. */
  switch3DHero(heroId: number, clip: string, onShown?: () => void): void {
    // Overwrites a wish that still waits: if 23401 and then 25501 are asked for while 21201 loads,
    // 23401 is not loaded at all.
    this.next = { heroId, clip, onShown };
    if (this.isReady && !this.isBusy) this.showNext();
  }

  /**
   * With the id at 0, a model still on its way no longer matches and is let go. The stage stays
   * busy until that load or its timer ends.
   */
  destroy3DHero(): void {
    this.hero3DModelId = 0;
    this.$ui._rootHero3d.destroyAllChildren();
  }

  private showNext(): void {
    const visit = this.next;
    this.next = null;
    if (!visit) return;
    const { heroId, clip } = visit;
    if (heroId && heroId === this.hero3DModelId) {
      if (clip) this.playAnim(clip, true);
      return;
    }
    this.destroy3DHero();
    // Id 0 leaves the stage empty and idle.
    if (!heroId) return;
    this.hero3DModelId = heroId;
    this.isBusy = true;
    // Hands over the method itself, not an arrow, because `endVisit` unschedules it by the same
    // reference.
    this.scheduleOnce(this.endVisit, longestVisit);
    AppMain.Invoke.Loader.loadWhileWanted(
      'model',
      `${bundle}prefabsHero3d/${heroId}`,
      () => this.isValid && heroId === this.hero3DModelId,
      (asset) => this.place(asset, visit),
      () => this.endVisit(),
    );
  }

  /**
   * The stage may have closed or moved on to another unit by now. An asset that comes here is
   * either let go or tied to the node that shows it.
   */
  private place(asset: ModelAsset, { heroId, clip, onShown }: Visit): void {
    const { Loader } = AppMain.Invoke;
    if (!this.isValid || heroId !== this.hero3DModelId) {
      Loader.letGo(asset);
      return this.endVisit();
    }
    const unit = new Node('unit');
    this.$ui._rootHero3d.addChild(unit);
    Loader.tie(asset, unit);
    const model = unit.addComponent(Model);
    Object.assign(model, { modelData: asset, shadow: 0.9 });
    model.play('idle');
    this.lightFor(heroId);
    if (clip) this.playAnim(clip, true);
    onShown?.();
    this.endVisit();
  }

  /** The colour of its camp behind it, and the camp's sign on the wall. */
  private lightFor(heroId: number): void {
    const { Card, Loader } = AppMain.Invoke;
    const { _halo, _sign } = this.$ui;
    const camp = Card.GetRaceById(heroId);
    _halo.$SpacePicture.color = color.camps[camp];
    Loader.loadSpriteFrame('ui/glow', _halo.$SpacePicture);
    Loader.loadSpriteFrame(`ui/unit/sign${camp}`, _sign.$SpacePicture);
  }

  /**
   * The order matters: `showNext` may set a new timer and mark the stage busy again, and either
   * line above it would undo that if it ran later.
   */
  @isComponentValid
  private endVisit(): void {
    this.unschedule(this.endVisit);
    this.isBusy = false;
    this.showNext();
  }

  private loadHall(): void {
    const { Loader } = AppMain.Invoke;
    const { _hall } = this.$ui;
    const show = (asset: ModelAsset) => {
      if (!this.isValid) return Loader.letGo(asset);
      Loader.tie(asset, this.node);
      // Splits one loaded model by part name: the parts called `zhuanpan` go to the turntable, the
      // others to the hall, so the table can turn while the hall stands still.
      const part = (isTable: boolean) => {
        const parts = asset.data.parts.filter(({ name }) => (name === turntable) === isTable);
        return new ModelAsset(asset.bundle, asset.path, { parts });
      };
      _hall.$Model.modelData = part(false);
      this.turntable.$Model.modelData = part(true);
    };
    Loader.loadWhileWanted('model', `${bundle}hangar`, () => this.isValid, show);
  }

  // ---- the camera

  /** Once in its life; afterwards the unit can be turned by hand. */
  playAnim(clip: string, turnsAfterwards = false, callback?: () => void): void {
    // An unknown or empty clip, or a second call, runs the callback at once; nothing moves, and
    // `turnsAfterwards` has no effect.
    const way = clips[clip];
    if (this.hasPlayed || !way) return callback?.();
    this.hasPlayed = true;
    this.mayDrag = false;
    this.stopTurning();
    const { _nodeCameraAnim } = this.$ui;
    Object.assign(_nodeCameraAnim, way.from);
    tween(_nodeCameraAnim)
      .to(way.seconds, way.to, 'cubicOut')
      .call(() => {
        this.mayDrag = true;
        callback?.();
        if (turnsAfterwards) this.scheduleOnce(this.turn, restBeforeTurn);
      })
      .start();
  }

  playAnim3DHeroToR(): void {
    this.moveCamera(0);
  }

  playAnim3DHeroToL(): void {
    this.moveCamera(1.218);
  }

  /**
   * Shifts the outer camera node, so the move adds to the flight's pose: after `playAnim3DHeroToL`
   * the camera rests at x 1.3 + 1.218 = 2.518.
   */
  private moveCamera(x: number): void {
    const { _nodeCameraRoot } = this.$ui;
    tweens.stop(_nodeCameraRoot);
    tween(_nodeCameraRoot).to(0.5, { x, y: 0, z: 0 }).start();
  }

  // ---- turning

  private get turntable(): Node {
    return this.$ui._genaku.getChildByName(turntable)!;
  }

  /**
   * A field with one fixed function, so that it can be unscheduled and keeps its `this`. Old
   * tweens are stopped first, as endless ones would add up.
   */
  private readonly turn = (): void => {
    for (const node of [this.$ui._rootHero3dModel, this.turntable]) {
      tweens.stop(node);
      tween(node).by(secondsAround, { angleY: -360 }).forever().start();
    }
  };

  private stopTurning(): void {
    this.unschedule(this.turn);
    for (const node of [this.$ui._rootHero3dModel, this.turntable]) {
      tweens.stop(node);
      node.angleY = 0;
    }
  }

  /**
   * Takes over from the turning, also from one still scheduled. A move of 100 turns the unit by 60
   * degrees, and the table copies its angle so both stay together.
   */
  _onNodeTouchMoveTouchMove(_: Node, { delta }: TouchEvent): void {
    if (!this.mayDrag) return;
    const { _rootHero3dModel } = this.$ui;
    this.unschedule(this.turn);
    for (const node of [_rootHero3dModel, this.turntable]) tweens.stop(node);
    _rootHero3dModel.angleY += delta.x * degreesPerUnit;
    this.turntable.angleY = _rootHero3dModel.angleY;
  }

  /**
   * Turning goes on from the angle the finger left, without the rest of 2 s.
   */
  _onNodeTouchMoveTouchEnd(): void {
    if (this.mayDrag) this.turn();
  }

  _onNodeTouchMoveTouchCancel(): void {
    if (this.mayDrag) this.turn();
  }
}

/** Stands at x, y, z of its parent. */
const at = (name: string, [x, y, z]: [number, number, number], look: Box = {}, children: Piece[] = []): Piece =>
  box(
    name,
    {
      ...look,
      with: (node: Node) => {
        node.setPosition(x, y, z);
        look.with?.(node);
      },
    },
    children,
  );

const lamp = (angleX: number, angleY: number, tone: string, intensity: number): Box => ({
  with: (node) => {
    Object.assign(node, { angleX, angleY });
    has(Light, { color: tone, intensity })(node);
  },
});

const camera = at('_nodeCameraRoot', [0, 0, 0], {}, [
  at('_nodeCameraAnim', [0, 0, 0], {}, [at('_camera001', [0, 0, 0], { with: has(Camera3D, { fov: 38 }) })]),
]);

/** The hall with its turntable, one unit on it, and the camera that comes to meet it. */
export default screen(hero3d_002, [
  box('space', { ...whole, with: has(Viewport3D) }, [
    at('sky', [0, 0, 0], { with: has(Sky) }),
    camera,
    at('day', [0, 0, 0], { with: has(Light, { type: 'ambient', color: '#b9d4ea', intensity: 0.62 }) }),
    at('sun', [0, 0, 0], lamp(-34, 32, '#fff1d8', 0.86)),
    at('rim', [-3.4, 3.6, -2.4], { with: has(Light, { type: 'sphere', color: '#4fd1e8', intensity: 0.8, range: 9 }) }),
    at('_genaku', [0, 0, 0], {}, [
      at('_hall', [0, 0, 0], { with: has(Model) }),
      at('zhuanpan', [0, 0, 0], { with: has(Model) }),
    ]),
    // Seen from beside the middle, both stand behind the unit.
    at('_sign', [-1.5, 3.4, -8.8], { width: 3.6, height: 3.6, opacity: 70, with: has(SpacePicture) }),
    at('_halo', [-0.5, 2, -3], { width: 8.4, height: 8, opacity: 130, with: has(SpacePicture, { additive: true }) }),
    at('_rootHero3dModel', [0, 0, 0], {}, [at('_rootHero3d', [0, 0, 0])]),
  ]),
  picture('vignette', 'ui/vignette', whole),
  box('_nodeTouchMove', whole),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    hero3d_002: hero3d_002;
  }
}
