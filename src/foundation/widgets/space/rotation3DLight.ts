import { Component } from '../../../engine/node/Component';
import { tween } from '../../../engine/time/Tween';

/** Leads the light on its node once around the stage in `second` seconds, for ever. */
export class rotation3DLight extends Component {
  second = 20;

  override onLoad(): void {
    tween(this.node).by(this.second, { angleY: 360 }).forever().start();
  }
}
