/*
 * Builds the pieces for the opening of a crate: `crate` is the scene with the dock's light, the
 * crate and the crew before it, and `blast` is the burst that goes over it. Both give a function
 * that makes the nodes when called, and the components Crate and Blast sit on the two roots.
 * Places come from `at`, which turns screen coordinates counted from the top left into distances
 * from the middle. Most glowing pieces begin at opacity 0, so they stay unseen until something
 * raises them.
 */
import { color } from '../../foundation/layout/look';
import { type Box, box, fill, has, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import { Blast } from './Blast';
import { Crate } from './Crate';

/** A place on the screen of 1280 x 720, which keeps to the middle of longer and higher ones. */
export const at = (x: number, y: number): Box => ({ centerX: x - 640, centerY: 360 - y });

/**
 * Gives centerX 640 - 640 = 0 and centerY 360 - 626 = -266, so the crate stands in the middle, 266
 * below the centre.
 */
const foot = at(640, 626);
/** Its pictures reach that far below the foot. */
const below = -21;
const black = '#020305';
/**
 * Counted from the middle of the crate; the order gives the names, so -43 is `_lamp1` and 43 is
 * `_lamp3`.
 */
const lampAt = [-43, 0, 43];
/**
 * Heights over the foot, the lowest first: 120 is `_clamp1`.
 */
const clampAt = [120, 285, 464];

/**
 * `place` is spread last, so whatever it holds wins over the size and the opacity given here.
 */
const shine = (name: string, width: number, height: number, place: Box): Piece =>
  picture(name, 'ui/glow', { width, height, shines: true, opacity: 0, ...place });

/** Somebody of the deck crew near the viewer: black, with the light on the edge. */
const watcher = (name: string, place: Box, mirrored: boolean, more: Piece[] = []): Piece => {
  // Both pictures share one size. The edge lies 3 to the left and 1 higher than the black body, so
  // only a thin rim of it can show once it is lit.
  const size = { width: 300, height: 370 };
  return box(
    name,
    {
      ...place,
      // Turns only the sign and keeps the size: a scaleX of 1.05 becomes -1.05.
      with: (node) => {
        if (mirrored) node.scaleX *= -1;
      },
    },
    [
      ...more,
      picture(`${name}Edge`, 'ui/draw/watcher', { ...size, centerX: -3, centerY: 1, opacity: 0 }),
      picture('body', 'ui/draw/watcher', { ...size, centerX: 0, centerY: 0, color: black }),
    ],
  );
};

/**
 * Used twice for one arm, white at 7 and then black at 10, which leaves a rim of 3 on the left.
 */
const arm = (name: string, tint: string, x: number): Piece =>
  picture(name, 'ui/draw/watcherArm', { width: 130, height: 176, centerX: x, centerY: 74, color: tint });

/** The crate in its dock; it fills what it stands in. */
export const crate = (name: string, place: Box = whole): Piece =>
  box(name, { ...whole, ...place, with: has(Crate) }, [
    fill('_night', color.shade, { ...whole, opacity: 0 }),
    shine('_air', 1500, 1040, at(640, 340)),
    picture('_beams', 'ui/draw/beams1', { ...at(640, 350), width: 2200, height: 2200, shines: true, opacity: 0 }),
    shine('_pool', 1500, 260, at(640, 628)),
    box('_crate', { ...foot, with: has(ShakeNode, { minR: 2, maxR: 3 }) }, [
      picture('lid', 'ui/draw/crateLid', { bottom: below, width: 400, height: 1021 }),
      picture('hollow', 'ui/draw/crateLight', { bottom: below, width: 400, height: 614, color: black }),
      picture('_joints', 'ui/draw/crateLight', { bottom: below, width: 400, height: 614, opacity: 0 }),
      picture('body', 'ui/draw/crate', { bottom: below, width: 400, height: 614 }),
      ...clampAt.map((y, index) =>
        picture(`_clamp${index + 1}`, 'ui/draw/crateClamp', { centerY: y, width: 69, height: 41 }),
      ),
      ...lampAt.map((x, index) =>
        picture(`_lamp${index + 1}`, 'ui/draw/crateLamp', {
          centerX: x,
          centerY: 564,
          width: 36,
          height: 28,
          opacity: 0,
        }),
      ),
      text('_label', { centerY: 17, size: 17, bold: true, spacing: 4, width: 330, height: 22, color: color.amber }),
      shine('_seam', 330, 760, { centerY: 262 }),
      shine('_cross1', 560, 60, { centerY: 370 }),
      shine('_cross2', 600, 64, { centerY: 185 }),
      shine('_lid', 340, 110, { centerY: 568 }),
    ]),
    picture('_crew', '', { ...at(640, 635), width: 760, height: 150 }),
    watcher('_left', { ...at(120, 756), scale: 1.05 }, false),
    watcher('_right', { ...at(1120, 690), scale: 1.12 }, false, [
      box('_arm', { centerX: -105, centerY: -19 }, [arm('_armEdge', '#ffffff', 7), arm('arm', black, 10)]),
    ]),
    picture('_embers', 'ui/draw/embers1', { width: 1280, height: 720, opacity: 0 }),
  ]);

/** What bursts before everything else as it opens. */
export const blast = (name: string): Piece =>
  box(name, { ...whole, with: has(Blast), active: false }, [
    shine('_core', 1000, 1060, at(640, 336)),
    picture('_rays', 'ui/draw/beams1', { ...at(640, 340), width: 2600, height: 2600, shines: true }),
    picture('_sparks', 'ui/draw/sparks', { ...at(640, 340), width: 1480, height: 1240, shines: true }),
    box('_plates', at(640, 380)),
    picture('_shards', 'ui/draw/shards', { ...at(640, 340), width: 1480, height: 1240 }),
    fill('_flash', '#ffffff', { ...whole, opacity: 0 }),
  ]);
