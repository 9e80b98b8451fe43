import { expect, test } from 'vitest';
import { game } from '../../engine/Game';
import { cloneNode } from '../../engine/node/cloneNode';
import { Node } from '../../engine/node/Node';
import { Thor } from './Thor';

class Counter extends Thor {
  static override readonly className: string = 'Counter';
  taps = 0;

  _onBtnTouchEnd(): void {
    this.taps++;
  }
}

test('the copy of a widget that is in use hears its own taps', () => {
  const original = new Node('counter');
  const button = new Node('_btn');
  button.setSize(10, 10);
  original.addChild(button);
  const counter = original.addComponent(Counter);
  game.root.addChild(original);
  const copy = cloneNode(original);
  game.root.addChild(copy);
  game.touch.tap(copy.getChildByName('_btn')!);
  expect([counter.taps, copy.getComponent(Counter)!.taps]).toEqual([0, 1]);
});
