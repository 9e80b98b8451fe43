import { game } from '../../engine/Game';
import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { Widget } from '../../engine/ui/Widget';
import { AppMain } from '../AppMain';
import { Wait } from '../dialogs/Wait';
import { EventKeyEnum } from '../EventKeyEnum';
import { Event } from '../EventManager';
import { redraw } from './redraw';
import { bindUI } from './uiBinder';

/**
 * The base of every screen and widget. It binds named nodes and touch handlers, tells the bus when the screen has opened
 * and closed, and drops the screen's registrations on the bus.
 *
 * A screen takes its input by `setData`, draws it in `updateUI`, and closes by destroying its node.
 */
export abstract class Thor extends Component {
  private boundNodes: Record<string, Node> | undefined;
  private waitId = 0;

  /** The descendants whose names begin with "_"; there as soon as the component stands on its node. */
  get $ui(): Record<string, Node> {
    if (!this.boundNodes) {
      this.boundNodes = {};
      bindUI(this);
    }
    return this.boundNodes;
  }

  /** Before it has what it shows, taps on it mean nothing: its handlers don't hear them. */
  get hasContent(): boolean {
    return true;
  }

  /** Whether it draws what the stores hold, and nothing comes in anew when it is drawn once more. */
  get followsStores(): boolean {
    return true;
  }

  /** The mask that the loader showed for this screen; it goes once the screen has opened. */
  setWaitId(id: number): void {
    this.waitId = id;
    if (this.started) this.endWait();
  }

  /**
   * A full screen covers this one (0) or uncovers it (255): then it shows what has changed meanwhile. Whoever overrides this
   * calls it, too, or draws what may have changed.
   */
  onOpacityByFullScreen(opacity: 0 | 255): void {
    if (opacity) redraw(this.node);
  }

  /** Design units that the notch takes on the wider side; 0 on a screen without one. */
  fitScreenDiggingValue(): number {
    const { left, right } = game.screen.notch;
    return Math.max(left, right);
  }

  fitScreenDigging(node: Node): void {
    const keeper = node.getComponent(Widget);
    const isWide = keeper?.place.left !== undefined && keeper.place.right !== undefined;
    if (isWide) keeper.place = { ...keeper.place, safe: true };
    else if (node.x < 0) this.fitScreenDiggingLeft(node);
    else this.fitScreenDiggingRight(node);
  }

  fitScreenDiggingLeft(node: Node): void {
    keepClear(node, 'left');
  }

  fitScreenDiggingRight(node: Node): void {
    keepClear(node, 'right');
  }

  /** Also when a late reply does it, after the player has: twice is as good as once. */
  close(): void {
    this.node.destroy();
  }

  /** The way back on a title bar, or the cross of a popup. */
  _onBtnCloseTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    this.close();
  }

  /** The other answer of a question. */
  _onBtnCancelTouchEnd(): void {
    this.close();
  }

  /** The button that closes every screen at once. */
  _onBtnHomeTouchEnd(): void {
    AppMain.Invoke.AudioMgr.playSound('common_quit');
    Event.emit(EventKeyEnum.switch_main, 'home');
  }

  override bind(): void {
    this.$ui;
  }

  /** A copy binds nodes and handlers of its own; the mask that waits for the original is none of its business. */
  override copied(): void {
    this.boundNodes = undefined;
    this.waitId = 0;
  }

  override opened(): void {
    this.endWait();
    Event.emit(`openUIComplete://${this.className}`);
  }

  override closed(): void {
    this.endWait();
    Event.targetOff(this);
    Event.emit(`closeUI://${this.className}`);
  }

  private endWait(): void {
    Wait.hide(this.waitId);
    this.waitId = 0;
  }
}

/** For good, also when the window changes, as far as the node is kept at the edges of its parent. */
function keepClear(node: Node, side: 'left' | 'right'): void {
  const keeper = node.getComponent(Widget);
  const { notch } = game.screen;
  if (keeper) keeper.place = { ...keeper.place, safe: keeper.place.safe === true || side };
  else node.x += side === 'left' ? notch.left : -notch.right;
}
