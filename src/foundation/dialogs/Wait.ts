import { game } from '../../engine/Game';
import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { color } from '../layout/look';
import { box, picture, text, whole } from '../layout/pieces';
import { layerOf } from '../loader/layers';
import { logger } from '../tools/logger';

/** Short waits show nothing: a flash of a mask is worse than none. Far from the server two answers take half a second. */
const quietSeconds = 0.8;

const sign = box('_sign', { opacity: 0 }, [
  picture('_ring', 'ui/ring', { width: 72, height: 72 }),
  text('_slow', { key: 'ui_slow', size: 18, color: color.dim, centerY: -64, active: false }),
]);
const mask = box('wait', { ...whole, blocks: true }, [
  picture('_shade', 'ui/white', { ...whole, color: color.shade, opacity: 0 }),
  sign,
]);

/** The waiting mask: touches end at it as long as anybody waits. */
export class Wait {
  private static readonly open = new Map<number, string>();
  private static lastId = 0;
  private static node: Node | null = null;

  /** `patience`: after so many seconds the mask says that the connection is slow. */
  static show(description = '', patience = 8): number {
    const id = ++Wait.lastId;
    Wait.open.set(id, description);
    logger.log(`wait ${id}: ${description}`);
    Wait.cover(patience);
    return id;
  }

  /** 0 stands for no mask. */
  static hide(id: number): void {
    if (!Wait.open.delete(id) || Wait.open.size > 0) return;
    Wait.node?.destroy();
    Wait.node = null;
  }

  /**
   * For what the player waits for and may do without: the sign alone shows, and touches go on beneath it. It belongs to the
   * screen in front, and goes with that. Returns its end; the newest one on a screen stands for all, as answers come in order.
   */
  static showSign(): () => void {
    const screen = layerOf('_nodeTop')?.children.at(-1) ?? layerOf('_baseRoot');
    screen?.getChildByName('_sign')?.destroy();
    const own = sign();
    screen?.addChild(own);
    start(own, 8);
    return () => own.destroy();
  }

  static delayHide(id: number, seconds: number): void {
    setTimeout(() => Wait.hide(id), seconds * 1000);
  }

  static get isShown(): boolean {
    return Wait.open.size > 0;
  }

  /** Whether anybody waits beside the one with that id. */
  static hasOthers(id: number): boolean {
    return Wait.open.size > Number(Wait.open.has(id));
  }

  private static cover(patience: number): void {
    const layer = layerOf('_nodeWait');
    if (!layer || (Wait.node?.isValid && Wait.node.parent === layer)) return;
    const node = mask();
    Wait.node = node;
    layer.addChild(node);
    // A second finger on the same button would ask, or pay, a second time.
    if (game.touch.isLifting) game.touch.cancelAll();
    tween(node.getChildByName('_shade')!).delay(quietSeconds).to(0.2, { opacity: 110 }).start();
    start(node.getChildByName('_sign')!, patience);
  }
}

function start(sign: Node, patience: number): void {
  tween(sign).delay(quietSeconds).to(0.2, { opacity: 255 }).start();
  tween(sign.getChildByName('_ring')!).by(1.2, { angle: -360 }).forever().start();
  tween(sign.getChildByName('_slow')!).bind(sign).delay(patience).set({ active: true }).start();
}
