import { Component } from '../../engine/node/Component';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { AppMain } from '../AppMain';

/** Loads the skeleton that a layout names and plays its animation: `with: has(SpineSkeleton, { path, animation })`. */
export class SpineSkeleton extends Component {
  path = '';
  animation = 'idle';
  loop = true;

  override onLoad(): void {
    const skeleton = this.getComponent(Skeleton) ?? this.addComponent(Skeleton);
    skeleton.setAnimation(0, this.animation, this.loop);
    AppMain.Invoke.Loader.loadSpineSkeleton(this.path, skeleton);
  }
}
