import type { Node } from '../../engine/node/Node';
import { type Tween, tween, tweens } from '../../engine/time/Tween';
import { Thor } from './Thor';

/** A popup that grows in when it opens and shrinks when it closes. */
export abstract class AlertBase extends Thor {
  private opening: Tween<Node> | null = null;
  private closing = false;

  onStart(): void {
    const { node } = this;
    node.scale = 0.92;
    node.opacity = 0;
    this.opening = tween(node).to(0.2, { scale: 1, opacity: 255 }, 'cubicOut').start();
  }

  /** Covered while it still grows in: it stands when it is seen again. */
  override onOpacityByFullScreen(opacity: 0 | 255): void {
    super.onOpacityByFullScreen(opacity);
    this.opening?.stop();
    if (!this.closing) this.node.scale = 1;
  }

  override close(): void {
    this.onClose();
  }

  onClose(): void {
    if (this.closing || !this.isValid) return;
    this.closing = true;
    const { node } = this;
    tweens.stop(node);
    tween(node)
      .to(0.1, { scale: 0.95, opacity: 0 }, 'sineOut')
      .call(() => node.destroy())
      .start();
  }
}
