/*
 * Drags a Slider with simulated touches in a Game of its own and checks the progress each touch
 * leaves.
 */
import { expect, test } from 'vitest';
import { Game } from '../Game';
import { Node } from '../node/Node';
import { Touch } from '../touch/TouchEvent';
import { Slider } from './Slider';

test('a handle at the end can be taken by the half that stands out over the track, also beside a button', () => {
  const game = new Game();
  const [track, handle] = [new Node('track'), new Node('handle')];
  track.setSize(200, 40);
  handle.setSize(20, 26);
  track.addChild(handle);
  const slider = track.addComponent(Slider);
  slider.handle = handle;
  slider.progress = 1;
  const plus = new Node('plus');
  plus.setSize(40, 40);
  plus.setPosition(135, 0);
  plus.on(Touch.end, () => {});
  game.root.addChild(track);
  game.root.addChild(plus);
  // The track's middle is at 0, so its end and the handle's centre are at 100: 108 is off the
  // track, but on the handle, which reaches 110.
  game.touch.begin(1, { x: 108, y: 0 }, 18);
  game.touch.move(1, { x: 50, y: 0 });
  game.touch.end(1, { x: 50, y: 0 });
  // 50 / 200 + 0.5 = 0.75.
  expect(slider.progress).toBe(0.75);
  // Who touches the panel beside it means nothing.
  game.touch.begin(1, { x: 0, y: 30 }, 18);
  game.touch.end(1, { x: 0, y: 30 });
  // Had the slider taken that touch, x = 0 would have made it 0.5.
  expect(slider.progress).toBe(0.75);
});
