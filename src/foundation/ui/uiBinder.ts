import type { BoundNode, Node } from '../../engine/node/Node';
import { Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import type { Thor } from './Thor';

const endings = {
  [Touch.start]: 'TouchStart',
  [Touch.move]: 'TouchMove',
  [Touch.end]: 'TouchEnd',
  [Touch.cancel]: 'TouchCancel',
  [Touch.long]: 'TouchLong',
};

type Handler = (node: Node, event: TouchEvent) => unknown;

/**
 * Gives a component its nodes and touches before its onLoad: every descendant named "_..." stands in `$ui`, and the
 * method `_onBtnCloseTouchEnd` hears taps on the node `_btnClose`. What lies inside a nested component is its own.
 */
export function bindUI(component: Thor): void {
  hook(component, component.node, '_on');
  bindBelow(component, component.node);
}

function bindBelow(component: Thor, parent: Node): void {
  for (const node of parent.children) {
    if (node.name.startsWith('_')) {
      component.$ui[node.name] ??= node as BoundNode;
      hook(component, node, `_on${node.name.charAt(1).toUpperCase()}${node.name.slice(2)}`);
    }
    if (!node.getComponent('Thor')) bindBelow(component, node);
  }
}

function hook(component: Thor, node: Node, prefix: string): void {
  for (const [type, ending] of Object.entries(endings)) {
    const handler = (component as unknown as Record<string, Handler | undefined>)[prefix + ending];
    if (typeof handler !== 'function') continue;
    node.on(type, (event: TouchEvent) => {
      if (handler.call(component, node, event) === false && type === Touch.start) event.pass();
    });
  }
}
