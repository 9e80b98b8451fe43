/*
 * Turns a pilot's name into an atlas picture and a small skeleton that moves it. Three sprites
 * (card, person, streak) are drawn as SVG and packed together; each then gets a bone, a slot and
 * an attachment of its own name. The special moves and `run` share one animation object, so a
 * change to it reaches all four.
 */
import type { AnimationData, PairKey, SkeletonData } from '../../src/engine/skeleton/SkeletonData';
import { packAtlas, type Sprite } from '../draw/atlas';
import { fade } from '../draw/keys';
import { tierColor } from '../draw/palette';
import { seedOf } from '../draw/random';
import { personShapes } from '../people/person';

/** A pilot who looks in during a special move: a slanted card slides in, holds and goes. */
export function pilotSkeleton(pilot: string): { data: SkeletonData; picture: string } {
  const color = tierColor(1 + (seedOf(pilot) % 5));
  const card: Sprite = {
    name: 'card',
    box: [-210, -130, 210, 130],
    shapes: `<path d="M-150 -126L206 -126L150 126L-206 126Z" fill="#0f1a27"/><path d="M-150 -126L206 -126L194 -72L-162 -72Z" fill="${color}" opacity=".35"/><path d="M-150 -126L206 -126L204 -118L-152 -118ZM-204 118L152 118L150 126L-206 126Z" fill="${color}"/>`,
  };
  // The clip matches the box, since the scaled person is far larger. Heights -170 to 118 show
  // about -90 to 109 of the person's own units, from the forehead to just below the chin.
  const person: Sprite = {
    name: 'person',
    box: [-150, -170, 150, 118],
    shapes: `<clipPath id="v"><path d="M-150 -170H150V118H-150Z"/></clipPath><g clip-path="url(#v)"><g transform="translate(0 -40) scale(1.45)">${personShapes(pilot)}</g></g>`,
  };
  const streak: Sprite = {
    name: 'streak',
    box: [-120, -4, 120, 4],
    shapes: `<path d="M-120 0L40 -4L120 0L40 4Z" fill="${color}"/>`,
  };
  const { picture, regions } = packAtlas([card, person, streak], 1.2);
  const seen = fade([0, 0], [0.12, 1], [1.25, 1], [1.5, 0]);
  // Enters from `from`, drifts while held and leaves on the opposite side. The person starts
  // farther out and drifts 26 against the card's 12, so the two layers shift against each other.
  const slide = (from: number, drift: number): PairKey[] => [
    [0, from, 0, 'out'],
    [0.22, 0, 0],
    [1.25, drift, 0, 'in'],
    [1.5, -from, 0],
  ];
  const show: AnimationData = {
    duration: 1.5,
    bones: {
      card: { move: slide(-420, 12) },
      person: { move: slide(-620, 26) },
      streak: {
        move: [
          [0, -500, 78],
          [0.3, 300, 78],
          [0.31, -500, -70],
          [0.7, 400, -70],
        ],
      },
    },
    slots: {
      card: seen,
      person: seen,
      streak: fade([0, 0.9], [0.66, 0.9], [0.7, 0]),
    },
  };
  // These names must match the sprites above and the bone and slot keys in `show`.
  const names = ['card', 'person', 'streak'];
  return {
    picture,
    data: {
      bones: [{ name: 'root' }, ...names.map((name) => ({ name, parent: 'root' }))],
      slots: names.map((name) => ({ name, bone: name, attachment: name })),
      attachments: Object.fromEntries(names.map((name) => [name, { [name]: regions[name] }])),
      animations: {
        skill0: show,
        skill1: show,
        skill2: show,
        run: show,
        idle: {
          duration: 2,
          bones: {
            person: {
              move: [
                [0, 0, 0, 'smooth'],
                [1, 0, 3, 'smooth'],
                [2, 0, 0],
              ],
            },
          },
          slots: { streak: fade([0, 0]) },
        },
      },
    },
  };
}
