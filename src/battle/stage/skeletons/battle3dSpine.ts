/*
 * Puts a skeleton effect on a node of its own and plays it from the skeletons that the stage
 * shares. The order is create, setData, then playAnimation or playAndGo, because the path is read
 * at the moment of playing. A skeleton that is already known starts within the call, any other one
 * once it has loaded.
 */
import type { SkeletonAsset } from '../../../engine/assets/kinds';
import { Component } from '../../../engine/node/Component';
import { Node } from '../../../engine/node/Node';
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { type OnEvent, playAnimation } from './playAnimation';
import { stageSkeletons } from './stageSkeletons';

interface EffectData {
  spinePath: string;
  /** Whatever the caller wants to find again on the effect. */
  saveInfo?: unknown;
}

/**
 * Lets create take a subclass and return it as that type; className also names the node.
 */
type EffectClass<Effect> = (new () => Effect) & { readonly className: string };

/** An effect: a skeleton that plays one animation, once or for as long as it lasts. */
export class battle3dSpine extends Component {
  private path = '';
  private saved: unknown;

  /** A node with such a component and its skeleton. */
  static create<Effect extends battle3dSpine>(type: EffectClass<Effect>, parent: Node): Effect {
    const node = new Node(type.className);
    node.addComponent(Skeleton);
    node.addComponent(battleSpineCtrl);
    const effect = node.addComponent(type);
    parent.addChild(node);
    return effect;
  }

  setData({ spinePath, saveInfo }: EffectData): void {
    this.path = spinePath;
    this.saved = saveInfo;
  }

  /**
   * The type is the caller's word and isn't checked.
   */
  getSaveInfo<Info>(): Info | undefined {
    return this.saved as Info | undefined;
  }

  playAnimation(name: string, loop: boolean, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    const ready = stageSkeletons.get(this.path);
    const play = (asset: SkeletonAsset | null) => {
      const skeleton = this.isValid ? this.node.getComponent(Skeleton) : null;
      // The effect may have been destroyed while its skeleton was loading.
      if (skeleton && asset) {
        skeleton.skeletonData = asset;
        playAnimation(skeleton, name, loop, cbEvent, cbEnd);
      } else if (!loop) cbEnd?.();
    };
    // Null also counts as ready: the skeleton is known to be missing, so cbEnd of a single run is
    // called before playAnimation returns.
    if (ready !== undefined) play(ready);
    else void stageSkeletons.load(this.path).then(play);
  }

  /** Once, and then it is gone. */
  playAndGo(name: string, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    // Not looping matters here: only then does a missing skeleton still call the end, which
    // removes the node.
    this.playAnimation(name, false, cbEvent, () => {
      cbEnd?.();
      this.node.destroy();
    });
  }
}

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    battle3dSpine: battle3dSpine;
  }
}
