import type { Node } from '../../../engine/node/Node';
import { BoneFollower } from '../../../engine/skeleton/BoneFollower';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import type { SkeletonEvent } from '../../../engine/skeleton/TrackEntry';
import { DepthGroup } from '../../../engine/space/DepthGroup';
import type { Point3 } from '../../../engine/space/matrix3d';
import { toSpace } from '../../../engine/space/transform3d';
import { type Tween, tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { has } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import type { BattleSide } from '../../../net/protocol';
import { inSpace } from '../inSpace';
import { playAnimation } from '../skeletons/playAnimation';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { startInBattle } from '../time/battleTime';
import { CameraFrames } from '../unit/CameraFrames';
import { battleSpineShip } from './battleSpineShip';
import { lancePath } from './lance';

/** Over the far corner of its side, in stage units. */
const place = { x: 9.8, y: 3.3, z: -12 };
const dark = 70;

/** A side's mother ship, which hovers behind the field. Its skills leave from its guns. */
export class battle3dShip extends Thor {
  private readonly cameraFrames = new CameraFrames(this, 'ship');
  private light: Tween | null = null;

  /** Its beam, in its side's colour. */
  lance = '';

  async show(side: BattleSide, techId: number): Promise<void> {
    this.lance = `lance_${side}`;
    void stageSkeletons.load(lancePath(this.lance));
    const { _ship } = this.$ui;
    const ahead = side === 1 ? 1 : -1;
    _ship.setPosition(-ahead * place.x, place.y, _ship.z);
    _ship.scaleX = ahead * Math.abs(_ship.scaleX);
    const spine = AppMain.Invoke.Config.getRowAttr('mothership_tech', 'type', techId, 'spine');
    // The enemy's ships are of the same make in another livery.
    const livery = side === 2 ? '_2' : '';
    const asset = await stageSkeletons.load(`$bundleBattle/spine/shipSpine/${spine}${livery}`);
    if (!asset || !this.isValid) return;
    this.skeleton.skeletonData = asset;
    for (const follower of this.node.getComponentsInChildren(BoneFollower)) follower.skeleton = this.skeleton;
    this.idle();
  }

  /** Its figure: what moves and fires. */
  get spineShip(): Node {
    return this.$ui._spineShip;
  }

  get skeleton(): Skeleton {
    return this.$ui._spineShip.$Skeleton;
  }

  playSkill(animation: string, onEvent: (event: SkeletonEvent) => void, onEnd: () => void): void {
    this.cameraFrames.play(this.skeleton, animation, false, (_, event) => onEvent(event), onEnd);
  }

  idle(): void {
    playAnimation(this.skeleton, 'idle', true);
  }

  /** The node under which a skill of that slot places its effects. */
  getSkillRootNode(_side: BattleSide, action: string): Node {
    return this.$ui[`_${action}`] ?? this.$ui._activeSkill;
  }

  getSkillRootNodeWorld(side: BattleSide, action: string): Point3 {
    return toSpace(this.getSkillRootNode(side, action));
  }

  /** Flies in from outside to where it stands; at its own speed. */
  flyIn(from: number, seconds: number): void {
    const { _ship } = this.$ui;
    const { x } = _ship;
    _ship.x = x + Math.sign(x) * from;
    tween(_ship).to(seconds, { x }, 'quadOut').start();
  }

  fade(seconds: number, isLit: boolean): void {
    this.light?.stop();
    this.light = startInBattle(tween(this.skeleton).to(seconds, { brightness: isLit ? 255 : dark }));
  }
}

/** 550 units of the drawing are 6.5 of the stage. */
const scale = 0.0118;
/** It hangs far behind the field, but the dark sheet behind the units must not cover it. */
const [far, near] = [-12, -6.2];

export default inSpace(
  battle3dShip.className,
  [0, 0, near],
  {
    with: (node) => {
      node.addComponent(DepthGroup);
      node.addComponent(battle3dShip);
    },
  },
  [
    inSpace('_ship', [0, 0, far - near], { scale }, [
      inSpace('_spineShip', [0, 0, 0], {
        with: (node) => {
          node.addComponent(Skeleton);
          node.addComponent(battleSpineCtrl);
          node.addComponent(battleSpineShip);
        },
      }),
      ...['normalSkill', 'activeSkill', 'uniqueSkill', 'exSkill'].map((action) =>
        inSpace(`_${action}`, [0, 0, 0], { with: has(BoneFollower, { bone: 'gun' }) }),
      ),
    ]),
  ],
);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battle3dShip: battle3dShip;
  }
}
