import type { Tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { Thor } from '../../../foundation/ui/Thor';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { joltNode } from '../time/jolts';

/** In stage units. */
export interface StageShake {
  duration: number;
  minR: number;
  maxR: number;
}

/** The stage with its camera; the ground and everybody on it can shake together. */
export class battle3dRoot extends Thor {
  static override readonly className: string = 'battle3dRoot';

  private shaking: Tween | null = null;

  override onLoad(): void {
    stageSkeletons.open(this.node);
    Event.on(EventKeyEnum.camera3d_shake, this.onEventShake, this);
    Event.on(EventKeyEnum.battleMain_destroy, this.close, this);
  }

  override start(): void {
    this.$ui._air.$battle3dSpine.playAnimation('skill0', true);
  }

  override onDestroy(): void {
    stageSkeletons.close(this.node);
  }

  /** Fails when there is no such sky. */
  async showSky(map: string): Promise<void> {
    const { Loader } = AppMain.Invoke;
    const picture = await Loader.load('picture', `$bundleBattle/battle3dMap_Sky/${map}_Sky`);
    if (!this.isValid) return Loader.letGo(picture);
    Loader.tie(picture, this.node);
    this.$ui._sky.$SpacePicture.spriteFrame = picture;
  }

  private onEventShake({ duration, minR, maxR }: StageShake): void {
    this.shaking = joltNode(this.$ui._battleShakeRoot, duration, minR, maxR, this.shaking);
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battle3dRoot: battle3dRoot;
  }
}
