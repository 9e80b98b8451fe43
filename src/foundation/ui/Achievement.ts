import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../AppMain';
import { DataThor } from './DataThor';

/** A result on its band: opens from the middle line, and closes by a tap anywhere. */
export abstract class Achievement<Data> extends DataThor<Data> {
  protected readonly sound: string = 'evolve_success';

  override start(): void {
    super.start();
    game.touch.rest(this.node);
    AppMain.Invoke.AudioMgr.playSound(this.sound);
    const { _band } = this.$ui;
    _band.scaleY = 0.02;
    tween(_band).to(0.2, { scaleY: 1 }, 'cubicOut').start();
  }

  /** A new figure or star comes to its place. */
  protected pop(node: Node, delay: number): void {
    const { scale } = node;
    node.opacity = 0;
    this.scheduleOnce(() => {
      node.scale = scale * 1.8;
      tween(node).to(0.22, { scale, opacity: 255 }, 'cubicIn').start();
    }, delay);
  }

  _onTouchEnd(): void {
    this.close();
  }
}
