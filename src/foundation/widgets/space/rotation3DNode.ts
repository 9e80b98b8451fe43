import { Component } from '../../../engine/node/Component';
import { tween } from '../../../engine/time/Tween';

const most = 45;
const secondsAcross = 10;

/** Swings its node to and fro about the upright axis, so that it shows both its sides. */
export class rotation3DNode extends Component {
  bAutoRotation = false;

  override onLoad(): void {
    if (!this.bAutoRotation) return;
    this.node.angleY = -most;
    tween(this.node).to(secondsAcross, { angleY: most }).to(secondsAcross, { angleY: -most }).forever().start();
  }
}
