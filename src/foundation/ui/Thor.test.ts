/*
 * Builds small node trees, puts them under the shared `game.root` and taps them, to see which
 * handlers of a `Thor` hear the touch. Handlers are found by the names of methods and nodes, so
 * the odd names here matter. One test resizes the window instead and measures where a node comes
 * to stand.
 */
import { expect, test } from 'vitest';
import { NodeDevice, setDevice } from '../../engine/device';
import { game } from '../../engine/Game';
import { cloneNode } from '../../engine/node/cloneNode';
import { Node } from '../../engine/node/Node';
import { box, screen, whole } from '../layout/pieces';
import { DataThor } from './DataThor';
import { Thor } from './Thor';

class Counter extends Thor {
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
  // The original has bound its nodes by now. The copy must forget them in `copied` and bind its
  // own, or its button would stay deaf.
  const copy = cloneNode(original);
  game.root.addChild(copy);
  game.touch.tap(copy.getChildByName('_btn')!);
  expect([counter.taps, copy.getComponent(Counter)!.taps]).toEqual([0, 1]);
});

test('a tap on a button is not a tap on the row that holds it, even when the button closes', () => {
  const taps: string[] = [];
  class buyRow extends Thor {
    _onTouchEnd(): void {
      taps.push('row');
    }
    _onBtnTouchEnd(node: Node): void {
      taps.push('button');
      node.destroy();
    }
    /**
     * Answering false passes the touch on to the row, though the glass was hit first.
     */
    _onGlassTouchStart(): boolean {
      return false;
    }
    _onClickAllTouchStart(): void {
      taps.push('any');
    }
  }
  const root = new Node('row');
  root.setSize(100, 100);
  for (const name of ['_btn', '_glass']) {
    const node = new Node(name);
    node.setSize(10, 10);
    root.addChild(node);
  }
  root.addComponent(buyRow);
  game.root.addChild(root);
  // Goes through a copy of the list, as the button destroys itself when tapped and would shift its
  // neighbours.
  for (const child of [...root.children]) game.touch.tap(child);
  expect(taps).toEqual(['any', 'button', 'any', 'row']);
});

test('what keeps clear of a notch does so in every window', () => {
  const device = new NodeDevice();
  setDevice(Object.assign(device, { notch: { left: 40, right: 0 } }));
  const bar = box('bar', { left: 10, width: 100, height: 10 })();
  const screen = box('screen', whole, [() => bar])();
  game.root.addChild(screen);
  screen.addComponent(Counter).fitScreenDigging(bar);
  const distances = [1280, 640].map((width) => {
    // Both windows are 16:9, so the design size stays the same while the 40 of the notch weigh
    // twice as much in the smaller one: 10 + 40 = 50, then 10 + 80 = 90.
    game.screen.setWindow(width, (width * 9) / 16);
    // `x` counts from the middle of the parent, so this is the gap between the left edges of
    // screen and bar.
    return bar.x - bar.width / 2 + screen.width / 2;
  });
  expect(distances).toEqual([50, 90]);
  // Window and device are shared by the tests, so both are put back.
  game.screen.setWindow(1280, 720);
  setDevice(new NodeDevice());
});

test('a tap beside a popup does what its cross does, unless the screen hears the cover itself', () => {
  class Dialog extends Thor {
    heard = '';
    override _onBtnCloseTouchEnd(): void {
      this.heard = 'cross';
    }
  }
  class Question extends Dialog {
    _onMaskTouchEnd(): void {
      this.heard = 'cover';
    }
  }
  const heard = [Dialog, Question].map((type) => {
    // The cover counts as the cross only directly under a node named 'popup' that also holds a
    // `_btnClose`.
    const sheet = screen(type, [box('popup', whole, [box('_mask', whole), box('_btnClose', { width: 9, height: 9 })])]);
    const node = sheet();
    game.root.addChild(node);
    game.touch.tap(node.find('_mask')!);
    return node.getComponent(type)!.heard;
  });
  expect(heard).toEqual(['cross', 'cover']);
});

test('what still waits for its data hears no taps but the one that closes it', () => {
  const taps: string[] = [];
  class offer extends DataThor<string> {
    protected show(): void {}
    _onBtnBuyTouchEnd(): void {
      taps.push(this.content.toUpperCase());
    }
    /**
     * Leaves out the inherited closing, so the node still stands for the second round of taps.
     */
    override _onBtnCloseTouchEnd(): void {
      taps.push('close');
    }
  }
  const node = screen(offer, [box('_btnBuy', { width: 10, height: 10 }), box('_btnClose', { left: 0, width: 10 })])();
  game.root.addChild(node);
  const tapBoth = () => {
    for (const child of node.children) game.touch.tap(child);
  };
  tapBoth();
  node.getComponent(offer)!.setData('fuel');
  tapBoth();
  // In the first round `content` is still null and the buy handler is held back; `_btnClose` is
  // among the ways out that work without data.
  expect(taps).toEqual(['close', 'FUEL', 'close']);
});
