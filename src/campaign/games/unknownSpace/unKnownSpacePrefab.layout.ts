/*
 * Builds the nodes of the storm game: a row of anchors, the scope in which the wave is watched,
 * and a button for using a patch from the bag. The scope blocks touches over its whole area, so a
 * tap anywhere on it can count, not just one on the buoy. Wave, buoy, ring and the text for a miss
 * are children of `_now`, 260 left of the middle, and keep their places relative to that line.
 */
import { Button } from '../../../engine/ui/Button';
import { panel } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, clipped, fill, framed, has, picture, placed, row, text, whole } from '../../../foundation/layout/pieces';
import clock from '../gameClock.layout';
import { gameFrame } from '../gameFrame';
import { pictures } from '../pictures';
import { unKnownSpacePrefab } from './unKnownSpacePrefab';

/**
 * The row is made at full length, and a storm may need fewer anchors than this. Twelve pictures of
 * 32 with eleven gaps of 10 take 494 of the 700 in width.
 */
const mostAnchors = 12;

/**
 * The ring and the text for a miss begin inactive, and `_img_patch` begins without an image.
 */
export default gameFrame(
  unKnownSpacePrefab,
  `${pictures}place_rift`,
  [placed('_clock', clock, { right: 88, safe: true })],
  [
    box('ground', { ...whole, top: 64 }, [
      row(
        '_anchors',
        { top: 14, width: 700, height: 40, gap: 10, justify: 'center' },
        Array.from({ length: mostAnchors }, (_, index) =>
          picture(`anchor${index}`, `${pictures}anchor`, { width: 32, height: 36 }),
        ),
      ),
      box('_scope', { left: 60, right: 60, top: 62, bottom: 104, blocks: true }, [
        panel({ ...whole, opacity: 150 }),
        clipped('window', { left: 2, right: 2, top: 2, bottom: 2 }, [
          fill('_calm', color.green, { left: 0, right: 0, height: 60, opacity: 80 }),
          box('_now', { centerX: -260, width: 2, height: 400 }, [
            fill('line', color.text, { width: 2, height: 430, opacity: 110 }),
            box('_wave'),
            picture('_img_here', `${pictures}buoy`, { width: 34, height: 34 }),
            picture('_ring', 'ui/ring', { width: 130, height: 130, active: false }),
            text('_txt_miss', { key: 'game_space_miss', size: 26, bold: true, color: color.red, active: false }),
          ]),
        ]),
      ]),
      text('rule', {
        key: 'game_space_rule',
        left: 64,
        right: 320,
        bottom: 36,
        height: 50,
        size: 19,
        flow: 'fit',
        color: color.dim,
      }),
      framed('_btn_repair', 'ui/button', { right: 60, bottom: 22, width: 240, height: 68, with: has(Button) }, [
        picture('_img_patch', '', { left: 10, width: 52, height: 52 }),
        text('_txt_patch', { left: 66, width: 44, size: 20, bold: true }),
        text('use', { key: 'game_space_use', left: 108, right: 10, size: 18, weight: 600, align: 'center' }),
      ]),
    ]),
  ],
);
