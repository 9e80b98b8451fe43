import { Component } from '../../engine/node/Component';
import type { Node } from '../../engine/node/Node';
import { capture, Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import { AppConst } from '../settings/AppConst';
import { logger } from '../tools/logger';

/** Test builds log each node that the player taps, with the names on the way to it. */
export class LogClickNode extends Component {
  /** Layers that hear every tap and let it through. */
  except: string[] = [];

  override onLoad(): void {
    if (AppConst.isTest()) this.node.on(capture(Touch.end), this.log, this);
  }

  private log({ target, point }: TouchEvent): void {
    if (!target.contains(point) || this.except.includes(target.name)) return;
    const names: string[] = [];
    for (let node: Node | null = target; node && node !== this.node; node = node.parent) names.unshift(node.name);
    logger.log(`click: ${names.join('/')}`);
  }
}
