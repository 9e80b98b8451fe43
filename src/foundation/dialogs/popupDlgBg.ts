import { farewell } from '../../engine/farewell';
import { Component } from '../../engine/node/Component';
import { tween } from '../../engine/time/Tween';

/** Stands on the frame of a popup and lets it grow in when the popup opens and fade, with its cover, when it closes. */
export class popupDlgBg extends Component {
  override onLoad(): void {
    const { node } = this;
    node.scale = 0.94;
    node.opacity = 0;
    tween(node).to(0.2, { scale: 1, opacity: 255 }, 'cubicOut').start();
  }

  override onDestroy(): void {
    farewell.show(this.node.parent!);
  }
}
