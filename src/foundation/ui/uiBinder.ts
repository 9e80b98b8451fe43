import { memoize } from 'es-toolkit';
import type { Node } from '../../engine/node/Node';
import { capture, Touch, type TouchEvent } from '../../engine/touch/TouchEvent';
import type { Thor } from './Thor';

/** Without the start, which also settles whose touch it is. */
const endings = {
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
  const onAnyTouch = methodOf(component, '_onClickAllTouchStart');
  if (onAnyTouch) component.node.on(capture(Touch.start), (event) => onAnyTouch(component.node, event));
  bindBelow(component, component.node);
}

function bindBelow(component: Thor, parent: Node): void {
  for (const node of parent.children) {
    if (node.name.startsWith('_')) {
      component.$ui[node.name] ??= node;
      hook(component, node, prefixFor(component, node));
    }
    if (!node.getComponent('Thor')) bindBelow(component, node);
  }
}

/** A tap beside a popup does what its cross does, unless the screen hears the cover by a method of its own. */
function prefixFor(component: Thor, { name, parent }: Node): string {
  const isBeside = name === '_mask' && parent?.name === 'popup' && parent.find('_btnClose');
  const heard = isBeside && !methodOf(component, '_onMaskTouchEnd') ? '_btnClose' : name;
  return `_on${heard.charAt(1).toUpperCase()}${heard.slice(2)}`;
}

/** What a class hears of its nodes: `_onBtnClose` when it has a method `_onBtnCloseTouchEnd`. */
const heardBy = memoize((type: object): Set<string> => {
  const heard = new Set<string>();
  for (let one = type; one; one = Object.getPrototypeOf(one)) {
    for (const name of Object.getOwnPropertyNames(one))
      heard.add(name.replace(/Touch(Start|Move|End|Cancel|Long)$/, ''));
  }
  return heard;
});

/** They work also on a screen that still waits for what it shows. */
const waysOut = ['_onBtnClose', '_onBtnCancel', '_onBtnHome', '_onMask'];

/** When bound nodes lie inside one another, the innermost has the touch, unless its start handler answers false. */
function hook(component: Thor, node: Node, prefix: string): void {
  if (!heardBy(Object.getPrototypeOf(component)).has(prefix)) return;
  const mayHear = () => component.hasContent || waysOut.includes(prefix);
  const onStart = methodOf(component, `${prefix}TouchStart`);
  let listens = onStart !== undefined;
  for (const [type, ending] of Object.entries(endings)) {
    const handler = methodOf(component, prefix + ending);
    if (!handler) continue;
    listens = true;
    node.on(type, (event: TouchEvent) => {
      if (event.isFor(node) && mayHear()) handler(node, event);
    });
  }
  if (!listens) return;
  node.on(Touch.start, (event: TouchEvent) => {
    if (!event.isFor(node)) return;
    if (mayHear() && onStart?.(node, event) === false) event.pass();
    else event.takeFor(node);
  });
}

function methodOf(component: Thor, name: string): Handler | undefined {
  const method = (component as unknown as Record<string, Handler | undefined>)[name];
  return typeof method === 'function' ? method.bind(component) : undefined;
}
