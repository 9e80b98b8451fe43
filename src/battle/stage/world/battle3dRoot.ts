/*
 * Holds the 3D stage of a battle and reacts to shake events, changes of window size and a request
 * for a sky. `onLoad` opens the skeleton store for this node before `start` plays the first
 * animation on the air effect, and `onDestroy` closes it again. The camera carries the sheet and
 * the air, while map and units hang under one shake root.
 */
import { NodeEvent } from '../../../engine/node/Node';
import { Camera3D } from '../../../engine/space/Camera3D';
import { Viewport3D } from '../../../engine/space/Viewport3D';
import type { Tween } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { box, has, picture, screen, whole } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { inSpace } from '../inSpace';
import { effect } from '../skeletons/effectNode';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { joltNode } from '../time/jolts';
import { eveningLight, horizon, onSheet } from './outdoors';

/** In stage units. */
export interface StageShake {
  duration: number;
  minR: number;
  maxR: number;
}

/** The stage with its camera; the ground and everybody on it can shake together. */
export class battle3dRoot extends Thor {
  /**
   * The last shake, handed to `joltNode` with the next one so that it knows what came before.
   */
  private shaking: Tween | null = null;

  override onLoad(): void {
    stageSkeletons.open(this.node);
    Event.on(EventKeyEnum.camera3d_shake, this.onEventShake, this);
    Event.on(EventKeyEnum.battleMain_destroy, this.close, this);
  }

  override start(): void {
    this.node.on(NodeEvent.sizeChanged, this.fitSky, this);
    // The listener hears later changes only, so the present width is fitted once by hand.
    this.fitSky();
    this.$ui._air.$battle3dSpine.playAnimation('skill0', true);
  }

  override onDestroy(): void {
    // Pairs with `open` in `onLoad` and must name the same node.
    stageSkeletons.close(this.node);
  }

  /** In a very wide window the city reaches from edge to edge, too. */
  private fitSky(): void {
    // Stretches the width alone and never shrinks it: 1800 wide gives 1800 / 1440 = 1.25, while
    // 1280 stays at 1.
    this.$ui._sky.scaleX = Math.max(1, this.node.width / widestView);
  }

  /** Fails when there is no such sky. */
  async showSky(map: string): Promise<void> {
    const { Loader } = AppMain.Invoke;
    const picture = await Loader.load('picture', `$bundleBattle/battle3dMap_Sky/${map}_Sky`);
    // The stage closed while the picture was loading, so nobody is left to own it and it goes
    // straight back. Otherwise `tie` binds it to this node.
    if (!this.isValid) return Loader.letGo(picture);
    Loader.tie(picture, this.node);
    this.$ui._sky.$SpacePicture.spriteFrame = picture;
  }

  private onEventShake({ duration, minR, maxR }: StageShake): void {
    this.shaking = joltNode(this.$ui._battleShakeRoot, duration, minR, maxR, this.shaking);
  }
}

/**
 * `outdoors.ts` reads the same three values for the horizon and for the scale in `onSheet`.
 * Camera, sky and sheets fit together only as long as they share this source.
 */
const { CAMERA_SRC_POS: eye, CAMERA_SRC_ANGLE: look, CAMERA_FIELD: field } = FormationCfg;

/** Of which the sky shows enough, wherever the camera goes. */
const widestView = 1440;
/** Between the stage's edge and the last unit; before everybody. */
const sheetDistance = 19;
const airDistance = 7;

export default screen(battle3dRoot, [
  box('space', { ...whole, with: has(Viewport3D) }, [
    inSpace(
      '_MainCamera',
      [eye.x, eye.y, eye.z],
      {
        with: (node) => {
          node.angleX = look.x;
          node.addComponent(Camera3D).fov = field;
        },
      },
      [
        inSpace('_sheetRoot', [0, 0, 0], { with: onSheet(sheetDistance) }),
        inSpace('airRoot', [0, 0, 0], { with: onSheet(airDistance) }, [effect('_air', 'embers')]),
      ],
    ),
    horizon,
    ...eveningLight,
    inSpace('_battleShakeRoot', [0, 0, 0], {}, [inSpace('_NodeMapRoot'), inSpace('_battle3dPlayRoot')]),
  ]),
  picture('vignette', 'ui/vignette', whole),
]);

/**
 * Makes the class known by name to the type checker; nothing of it runs.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battle3dRoot: battle3dRoot;
  }
}
