/*
 * Plays a small animation in which one bone slides along x, so that the time played can be read
 * off as a distance. The tests share one game, emptied after each of them, and its ticks move the
 * skeletons and then their followers.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { SkeletonAsset } from '../assets/kinds';
import { SpriteFrame } from '../assets/SpriteFrame';
import { Game } from '../Game';
import { cloneNode } from '../node/cloneNode';
import { Node } from '../node/Node';
import { BoneFollower } from './BoneFollower';
import { Skeleton } from './Skeleton';
import type { SkeletonData } from './SkeletonData';

/**
 * `tip` goes from 0 to `far` in one second, evenly as its keys name no curve: with 10 it is at 5
 * after half a second.
 */
const data = (far: number): SkeletonData => ({
  bones: [{ name: 'root' }, { name: 'tip', parent: 'root' }],
  slots: [],
  attachments: {},
  animations: {
    reach: {
      duration: 1,
      bones: {
        tip: {
          move: [
            [0, 0, 0],
            [1, far, 0],
          ],
        },
      },
    },
  },
});
const asset = (far: number) =>
  new SkeletonAsset('test', `reach${far}`, data(far), new SpriteFrame('test', '', 1, 1, null));

const game = new Game();
afterEach(() => game.root.destroyAllChildren());

function skeleton(): Skeleton {
  const node = new Node();
  game.root.addChild(node);
  return node.addComponent(Skeleton);
}

test('speed, pause and data that comes late', () => {
  const one = skeleton();
  const ends = vi.fn();
  // Asked for before there is data: the entry waits, and the two seconds ticked next don't count.
  one.setAnimation(0, 'reach')!.onComplete = ends;
  game.tick(2);
  one.timeScale = 2;
  one.skeletonData = asset(10);
  // 0.25 s at double speed plays 0.5 s; the same tick after the pause reaches the duration of 1
  // and completes.
  game.tick(0.25);
  expect(one.findBone('tip')!.x).toBeCloseTo(5);
  one.paused = true;
  game.tick(5);
  expect(ends).not.toHaveBeenCalled();
  one.paused = false;
  game.tick(0.25);
  expect(ends).toHaveBeenCalledOnce();

  one.skeletonData = asset(40);
  expect(one.getCurrent(0)).toBeNull();
});

test('a name that the skeleton lacks is logged and plays nothing', () => {
  const log = vi.spyOn(console, 'error').mockImplementation(() => {});
  const one = skeleton();
  one.skeletonData = asset(10);
  expect(one.setAnimation(0, 'dance')).toBeNull();
  expect(log.mock.calls[0][0]).toContain('dance');
  log.mockRestore();
});

test('a follower is on its bone in the frame in which the bone moves, and a copied skeleton plays on its own', () => {
  const one = skeleton();
  one.skeletonData = asset(10);
  one.setAnimation(0, 'reach', true);
  const mark = new Node();
  one.node.addChild(mark);
  Object.assign(mark.addComponent(BoneFollower), { skeleton: one, bone: 'tip' });
  game.tick(0.5);
  game.tick(0.3);
  // 0.8 s puts the bone at 8; a follower one frame behind would still be at 5.
  expect(mark.x).toBeCloseTo(8);

  const copy = cloneNode(one.node);
  game.root.addChild(copy);
  game.tick(0.1);
  game.tick(0.1);
  // The copy began anew and has played 0.2 s, while the looping original went from 0.8 to 1 and
  // wrapped to 0.
  expect(copy.children[0].x).toBeCloseTo(2);
  expect(mark.x).toBeCloseTo(0);
});
