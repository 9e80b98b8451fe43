/*
 * Drives a skeleton pose through its public calls and compares bone values, heard events and
 * written quads with numbers worked out by hand. The tests share one small skeleton but each makes
 * its own pose, so nothing written to a bone or slot leaks from one test into another. Time passes
 * only through `update`; reading through `findBone`, `findSlot` or `world` first settles the pose,
 * so a changed track shows without a frame in between. The last two tests read the corner and
 * colour arrays directly.
 */
import { describe, expect, test } from 'vitest';
import { newLook, placeFloats, Quads, type Spot, writePose } from './quads';
import type { SkeletonData } from './SkeletonData';
import { SkeletonPose } from './SkeletonPose';

/**
 * The arm is turned by 90 degrees, so the hand's local x runs along the skeleton's y. Rotate and
 * move keys add to these setup values: `raise` begins at 90 + 40.
 */
const data: SkeletonData = {
  bones: [
    { name: 'root' },
    { name: 'arm', parent: 'root', x: 10, rotation: 90 },
    { name: 'hand', parent: 'arm', x: 5 },
  ],
  slots: [
    { name: 'shadow', bone: 'root', attachment: 'shadow' },
    { name: 'hand', bone: 'hand', attachment: 'open' },
  ],
  attachments: {
    shadow: { shadow: { region: [0, 0, 10, 10] } },
    hand: { open: { region: [10, 0, 4, 4] }, fist: { region: [14, 0, 4, 4] } },
  },
  animations: {
    idle: { duration: 1, bones: { arm: { rotate: [[0, 0]] } }, events: [{ time: 0, name: 'start' }] },
    raise: {
      duration: 1,
      bones: {
        arm: {
          rotate: [
            [0, 40],
            [1, 80],
          ],
        },
      },
      slots: { hand: { attachment: [[0.5, 'fist']] } },
      events: [
        { time: 0.5, name: 'hit', text: 'a' },
        { time: 1, name: 'hit_end' },
      ],
    },
    aim: { duration: 1, bones: { hand: { move: [[0, 1, 0]] } } },
    still: { duration: 0 },
  },
};

function posed(): SkeletonPose {
  return new SkeletonPose(data);
}

/**
 * Looks the bone up afresh for each reading, since `findBone` settles the pose; a kept bone's
 * `rotation` could still be the one from before a track change.
 */
const armOf = (pose: SkeletonPose) => pose.findBone('arm')!;

describe('a skeleton in motion', () => {
  test('bones stand in the space of their parents', () => {
    const { tx, ty } = posed().findBone('hand')!.world;
    // The arm's origin is at (10, 0), and its quarter turn takes the hand's (5, 0) to (0, 5).
    expect([tx, ty]).toEqual([expect.closeTo(10), expect.closeTo(5)]);
  });

  test('a new animation goes on from the old pose over the mix time, and at once without one', () => {
    const pose = posed();
    pose.setAnimation(0, 'idle', true);
    pose.update(0.2);
    pose.setAnimation(0, 'raise', false, 0.5);
    expect(armOf(pose).rotation).toBeCloseTo(90);
    pose.update(0.25);
    // After 0.25 s `raise` stands at 40 + 10 = 50 above the setup, and half of the 0.5 s mix has
    // passed, so half of 50 is added to the 0 that `idle` left.
    expect(armOf(pose).rotation).toBeCloseTo(90 + (40 + 10) / 2);
    pose.update(0.25);
    expect(armOf(pose).rotation).toBeCloseTo(90 + 60);
    pose.setAnimation(0, 'idle', true, 0);
    expect(armOf(pose).rotation).toBeCloseTo(90);
  });

  test('events come once a pass and in order with the ends of loops, however long the frame', () => {
    const pose = posed();
    const heard: string[] = [];
    const entry = pose.setAnimation(0, 'raise', true)!;
    entry.onEvent = (_, event) => heard.push(event.name + (event.text ?? ''));
    entry.onComplete = () => heard.push('|');
    for (const dt of [0.5, 0.25, 0.25, 1.6]) pose.update(dt);
    // The last 1.6 s finish the second loop with 1 s and go 0.6 s into the third, past the `hit`
    // at 0.5 once more. Hence two loops of 1 s plus 0.6 in `trackTime`.
    expect(heard.join(' ')).toBe('hita hit_end | hita hit_end | hita');
    expect(entry.trackTime).toBeCloseTo(2.6);
  });

  test('queued animations follow an end and the round of a loop, and the time left over is theirs', () => {
    const pose = posed();
    pose.setAnimation(0, 'raise');
    pose.addAnimation(0, 'idle', true);
    pose.update(1.25);
    expect(pose.current(0)!.animation).toBe('idle');
    // `raise` uses up 1 of the 1.25 s; the remaining 0.25 s are handed to `idle` within the same
    // update.
    expect(pose.current(0)!.time).toBeCloseTo(0.25);
    pose.addAnimation(0, 'raise');
    // This brings `idle` to 0.75, short of its end at 1, so the queued entry has to wait for the
    // next step.
    pose.update(0.5);
    expect(pose.current(0)!.animation).toBe('idle');
    pose.update(0.5);
    expect(pose.current(0)!.animation).toBe('raise');
  });

  test('a listener may put another animation on the track while the old one is telling', () => {
    const pose = posed();
    const heard: string[] = [];
    const entry = pose.setAnimation(0, 'raise', true)!;
    entry.onEvent = (_, event) => {
      heard.push(event.name);
      pose.setAnimation(0, 'idle', true);
    };
    pose.update(3);
    // The old entry had already moved to its end at 1, but telling stops as soon as the track
    // holds another entry, so `hit_end` is not heard. The rest of the 3 s is dropped too.
    expect(heard).toEqual(['hit']);
    expect(pose.current(0)!.animation).toBe('idle');
  });

  test('an entry cut to its first frame holds it', () => {
    const pose = posed();
    pose.setAnimation(0, 'raise', false, 0)!.animationEnd = 1 / 30;
    pose.update(5);
    // The clip still runs from 40 to 80 over a full second; stopping at 1/30 s therefore adds 40 /
    // 30 to the first key.
    expect(armOf(pose).rotation).toBeCloseTo(90 + 40 + 40 / 30);
    expect(pose.isMoving).toBe(false);
  });

  test('a written bone keeps its value until an animation moves it', () => {
    const pose = posed();
    const hand = pose.findBone('hand')!;
    hand.x = 30;
    pose.setAnimation(0, 'idle', true);
    pose.update(0.1);
    // `idle` has no line for the hand, so its place isn't marked as held and settling leaves the
    // written 30 alone.
    expect(hand.x).toBe(30);
    pose.setAnimation(2, 'aim', true, 0);
    pose.update(0.1);
    expect(hand.x).toBe(6);
    hand.x = 40;
    // A write to a held value counts until the next update: `world` recomputes the matrices from
    // local values, and with no track change pending nothing overwrites the 40.
    expect(hand.world.ty).toBeCloseTo(40);
    pose.update(0.1);
    expect(hand.x).toBe(6);
    pose.clearTrack(2, 0);
    // Clearing only marks the pose as stale; this lookup settles it. The bone returns to its setup
    // x of 5, not to the 30 written earlier, which was lost once `aim` held the place.
    expect(pose.findBone('hand')!.x).toBe(5);
  });

  test('a cleared slot stays empty while animations leave it alone', () => {
    const pose = posed();
    pose.findSlot('shadow')!.attachment = null;
    pose.setAnimation(0, 'raise');
    pose.update(0.6);
    expect(pose.findSlot('shadow')!.region).toBeUndefined();
    expect(pose.findSlot('hand')!.attachment).toBe('fist');
    pose.setAnimation(0, 'idle');
    // Attachments aren't blended, so `open` is back at once although the default mix has just
    // begun.
    expect(pose.findSlot('hand')!.attachment).toBe('open');
  });

  test('what was asked for before the data came plays when it arrives, and unknown names are told', () => {
    const pose = new SkeletonPose();
    const ends: string[] = [];
    pose.setAnimation(0, 'raise')!.onComplete = (entry) => ends.push(entry.animation);
    pose.addAnimation(0, 'dance');
    pose.addAnimation(0, 'idle', true);
    // Without data `update` returns early, so this second doesn't count and `raise` later starts
    // from 0.
    pose.update(1);
    // Loading drops the unknown entry and links `raise` straight to `idle`, so the queue doesn't
    // break at the gap.
    expect(pose.load(data)).toEqual(['dance']);
    pose.update(1.5);
    expect(ends).toEqual(['raise']);
    expect(pose.current(0)!.animation).toBe('idle');
    // With the data present an unknown name is refused at once, whereas before loading it got an
    // entry.
    expect(pose.setAnimation(0, 'dance')).toBeNull();
  });

  test('an endless animation without length does not hold the frame', () => {
    const pose = posed();
    pose.setAnimation(0, 'still', true);
    // A loop of length 0 uses up no time, so `advance` must leave after one round or it would turn
    // forever on the same second.
    pose.update(1);
    expect(pose.current(0)!.animation).toBe('still');
  });
});

test('the limbs of a translucent figure hide each other: the front one comes first and is nearer', () => {
  const quads = new Quads();
  const atlas = { width: 20, height: 10 };
  const spot: Spot = { right: [1, 0, 0], up: [0, 1, 0], origin: [0, 0, 0], depth: 0.5, picture: 0 };
  /** Of each quad where in the atlas it begins, and how deep it lies. */
  const written = (ghost: boolean) => {
    // Starts writing at the front again; the arrays are kept and overwritten.
    quads.count = 0;
    writePose(quads, posed(), { ...newLook(), alpha: 0.5 }, atlas, spot, { ghost });
    // The first corner of a quad is its lower left; u is at 4 and depth at 3. The shadow starts at
    // 0 / 20, the hand at 10 / 20.
    return [0, 1].map((quad) => [4, 3].map((part) => quads.places[quad * 4 * placeFloats + part]));
  };
  expect(written(false)).toEqual([
    [0, 0.5],
    [0.5, 0.5],
  ]);
  const [hand, shadow] = written(true);
  // The layers differ by just 2e-6, still well above the step of a 32-bit float near 0.5, about
  // 6e-8.
  expect([hand[0], shadow[0], shadow[1] > hand[1]]).toEqual([0.5, 0, true]);
});

test('a figure is mixed towards a colour; further down more of it', () => {
  const quads = new Quads();
  // `add` doesn't grow the arrays itself; `writePose` would have reserved the room.
  quads.reserve(1);
  const spot: Spot = { right: [1, 0, 0], up: [0, 1, 0], origin: [0, 0, 0], depth: 0, picture: 0 };
  const half = { ...newLook(), goal: { red: 1, green: 0, blue: 0 }, mix: 0.6 };
  const shade = { color: { red: 0, green: 0, blue: 1 }, amount: 0.5, from: 0, to: 10 };
  quads.add([0, 0, 10, 0, 10, 10, 0, 10], [0, 1, 1, 0], spot, { ...half, shade }, 1, false);
  const bytes = new Uint8Array(quads.tones.buffer);
  /** How much of the picture is left, and what is added to it. */
  const corner = (i: number) => [bytes[i * 8], ...bytes.slice(i * 8 + 4, i * 8 + 7)];
  // At y = 0 the shade takes its full half: 0.4 * 0.5 * 255 = 51 is left of the picture and 51 of
  // blue is added. At y = 10 it takes nothing, leaving 0.4 * 255 = 102. The red goal gives 0.6 *
  // 255 = 153 at both.
  expect([corner(0), corner(2)]).toEqual([
    [51, 153, 0, 51],
    [102, 153, 0, 0],
  ]);
});
