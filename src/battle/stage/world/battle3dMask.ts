/*
 * Darkens the stage behind the acting units and plays spine pictures over it, mostly at the
 * request of events that `start` subscribes to. The sheet and the first layer are moved into the
 * camera's `_sheetRoot`, while the other nodes stay on this screen. Overlay pictures each get a
 * spine node of their own. The mask's own `_spine` is driven by direct calls instead:
 * `loadSpineSkeleton` fetches it, and an animation asked for in the meantime waits in `asked`.
 */
import { game } from '../../../engine/Game';
import type { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { SpacePicture } from '../../../engine/space/SpacePicture';
import { type Tween, tween } from '../../../engine/time/Tween';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { kitPicture } from '../../../foundation/layout/kitPictures';
import { color } from '../../../foundation/layout/look';
import { box, screen } from '../../../foundation/layout/pieces';
import { logger } from '../../../foundation/tools/logger';
import { Thor } from '../../../foundation/ui/Thor';
import { battle3dMaskSpine } from '../skeletons/battle3dMaskSpine';
import { type AskedAnimation, type OnEvent, playAnimation } from '../skeletons/playAnimation';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { startInBattle } from '../time/battleTime';

export interface OverlaySpine {
  spinePath: string;
  animName: string;
  /** 1 lies on the sheet, behind the units; 2, 3 and none over the stage. */
  playLayer?: number;
  bFlip?: boolean;
}

/** Three quarters. */
const darkness = 191;

/** A dark sheet between the stage and its units, so that those who act stay bright, and pictures that play over all. */
export class battle3dMask extends Thor {
  private isLoadSpineSkeleton = false;
  /**
   * Holds one request, so a second one made before the skeleton has come replaces the first.
   */
  private asked: AskedAnimation | null = null;
  private fading: Tween | null = null;

  override start(): void {
    Event.on(EventKeyEnum.battleMain_destroy, this.close, this);
    Event.on(EventKeyEnum.battle3dMask_fadeInMask, this.onEventFadeInMask, this);
    Event.on(EventKeyEnum.battle3dMask_fadeOutMask, this.onEventFadeOutMask, this);
    Event.on(EventKeyEnum.battle3dMask_PlaySpine, this.onEventPlaySpine, this);
    // Beneath the interface; the sheet itself stands in the stage.
    this.node.siblingIndex = 0;
    // The stage's root must already be in the scene here; without it both nodes simply stay on
    // this screen.
    const sheetRoot = game.root.getChildByName('battle3dRoot')?.find('_sheetRoot');
    for (const name of ['_nodeColorMask', '_nodeLayer1']) sheetRoot?.addChild(this.$ui[name]);
  }

  // --- the sheet

  private onEventFadeInMask(seconds: number): void {
    this.fade(seconds, darkness);
  }

  private onEventFadeOutMask(seconds: number): void {
    this.fade(seconds, 0);
  }

  private fade(seconds: number, opacity: number): void {
    // Two fades at once would both write the sheet's opacity, so the running one ends before the
    // next begins.
    this.fading?.stop();
    this.fading = startInBattle(tween(this.$ui._nodeColorMask).to(seconds, { opacity }));
  }

  // --- pictures

  private onEventPlaySpine({ spinePath, animName, playLayer = 0, bFlip = false }: OverlaySpine): void {
    // With the default 0 there is no `_nodeLayer0`, so the picture hangs on the screen's own node.
    const layer = this.$ui[`_nodeLayer${playLayer}`] ?? this.node;
    const overlay = battle3dMaskSpine.create(battle3dMaskSpine, layer);
    // A negative x scale mirrors the picture left to right.
    if (bFlip) overlay.node.setScale(-1, 1);
    overlay.setData({ spinePath });
    overlay.playAndGo(animName);
  }

  /** For the mask's own picture; it shows once it is there. */
  loadSpineSkeleton(path: string): void {
    const { _spine } = this.$ui;
    // Reset before loading, so that `playAnimation` queues again instead of playing on the
    // previous skeleton.
    this.isLoadSpineSkeleton = false;
    _spine.opacity = 0;
    void stageSkeletons.load(path).then((asset) => {
      // The screen may have closed during the load, or no skeleton was found; then the picture
      // stays hidden.
      if (!this.isValid || !asset) return;
      _spine.$Skeleton.skeletonData = asset;
      this.isLoadSpineSkeleton = true;
      _spine.opacity = 255;
      if (this.asked) this.play(this.asked);
      // Emptied once played, or the next load would start the same animation again.
      this.asked = null;
    });
  }

  playAnimation(animName: string, loop: boolean, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    if (this.isLoadSpineSkeleton) this.play({ animName, loop, cbEvent, cbEnd });
    else this.asked = { animName, loop, cbEvent, cbEnd };
  }

  private play({ animName, loop, cbEvent, cbEnd }: AskedAnimation): void {
    const tell: OnEvent = (entry, event) => {
      logger.log(`mask: ${animName}, ${event.name}, ${event.text ?? ''}`);
      cbEvent?.(entry, event);
    };
    // This is the imported function, not the method of the same name. `tell` logs each skeleton
    // event before it passes it on to the caller's `cbEvent`.
    playAnimation(this.$ui._spine.$Skeleton, animName, loop, tell, cbEnd);
  }
}

/** Larger than any screen, however the camera leans. */
const sheet = (node: Node) => {
  const picture = node.addComponent(SpacePicture);
  picture.spriteFrame = kitPicture('ui/white') ?? null;
  picture.color = color.shade;
  node.setSize(4000, 3000);
  node.opacity = 0;
};

export default screen(battle3dMask, [
  box('_nodeColorMask', { with: sheet }),
  box('_nodeLayer1'),
  box('_nodeLayer2'),
  box('_nodeLayer3'),
  box('_spine', {
    opacity: 0,
    with: (node) => {
      node.addComponent(Skeleton);
      node.addComponent(battleSpineCtrl);
    },
  }),
]);
