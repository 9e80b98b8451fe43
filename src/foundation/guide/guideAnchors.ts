import type { Node } from '../../engine/node/Node';
import type { Thor } from '../ui/Thor';
import { GuideNodeMgr } from './GuideNodeMgr';
import type { GuideStep } from './GuideStep';

/** Tells which item it shows. */
interface ItemIcon extends Thor {
  getData(): { id?: number | string };
}

/** The screen in front of the player: the topmost one of the layers beneath that of the guide. */
export function frontScreen(guideLayer: Node): Thor | null {
  const layers = guideLayer.parent?.children.slice(0, guideLayer.siblingIndex) ?? [];
  for (const layer of layers.reverse()) {
    for (const node of layer.active ? [...layer.children].reverse() : []) {
      const screen = node.active && node.opacity > 0 ? node.getComponent<Thor>('Thor') : null;
      if (screen) return screen;
    }
  }
  return null;
}

/** The node that a step points at, when the player could tap it on the screen in front. */
export function findAnchor(step: GuideStep, front: Thor): Node | null {
  const named = GuideNodeMgr.getGuideNode(step.node);
  if (named) return named.isInside(front.node) && isSeen(named) ? named : null;
  if (front.className !== step.screen) return null;
  for (const node of front.node.walk()) {
    if (node.name === step.node && (!step.item || showsItem(node, step.item)) && isSeen(node)) return node;
  }
  return null;
}

function showsItem(node: Node, item: number): boolean {
  return node.getComponentsInChildren<ItemIcon>('itemIconPrefab').some((icon) => Number(icon.getData().id) === item);
}

function isSeen(node: Node): boolean {
  const middle = node.toWorld({ x: (0.5 - node.anchorX) * node.width, y: (0.5 - node.anchorY) * node.height });
  for (let one: Node | null = node; one; one = one.parent) {
    if (!one.active || one.opacity === 0 || one.clips?.(middle) === false) return false;
  }
  return true;
}
