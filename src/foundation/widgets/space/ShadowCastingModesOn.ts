import { Component } from '../../../engine/node/Component';
import { Model } from '../../../engine/space/Model';

/** The models under its node throw shadows. */
export class ShadowCastingModesOn extends Component {
  /** For models that name no size of their own. */
  radius = 1;

  override start(): void {
    for (const model of this.node.getComponentsInChildren(Model)) model.shadow ||= this.radius;
  }
}
