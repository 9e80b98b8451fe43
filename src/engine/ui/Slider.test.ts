import { expect, test } from 'vitest';
import { Game } from '../Game';
import { Node } from '../node/Node';
import { Slider } from './Slider';

test('a handle at the end can be taken by the half that stands out over the track', () => {
  const game = new Game();
  const [track, handle] = [new Node('track'), new Node('handle')];
  track.setSize(200, 40);
  handle.setSize(20, 26);
  track.addChild(handle);
  const slider = track.addComponent(Slider);
  slider.handle = handle;
  slider.progress = 1;
  game.root.addChild(track);
  game.touch.begin(1, { x: 108, y: 0 });
  game.touch.move(1, { x: 50, y: 0 });
  game.touch.end(1, { x: 50, y: 0 });
  expect(slider.progress).toBe(0.75);
});
