/*
 * The node tree of the reveal, declared back to front: night and dock, the crate, the stage with
 * the newcomer, then the hint, the blast, the counter and the skip button. Later pieces are drawn
 * over earlier ones, so the blast covers the stage as the first outline appears, while counter and
 * skip stay above it. Underscored names are the handles that `RareReveal` reads through `$ui`;
 * renaming one it uses breaks it there. Pictures that depend on the newcomer get their frames in
 * its `fill`.
 */
import { button, tag } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { ShakeNode } from '../../foundation/widgets/ShakeNode';
import { at } from '../pieces/scenery';
import { blast } from './Blast';
import { crate } from './Crate';
import { nameWidth } from './fitName';
import { RareReveal } from './RareReveal';
import { shownStars } from './ShownStars';

/**
 * One width for the whole column of words. The voice line gets 52 less, for the icon of 38 and the
 * gap of 14 beside it.
 */
const words = nameWidth;
/**
 * `at` takes the middle, so half the width is added to keep the left edge at 730: a column 400
 * wide would sit at 930.
 */
const wordsX = 730 + words / 2;
const paper = '#ffe6c4';
const quiet = '#c9b8b0';

/** Pictures of whoever arrives are as large as they need to be, and stand on their feet. */
const figure = (name: string): Piece => picture(name, '', { natural: true, bottom: 0, active: false });

/**
 * `_attribute` and `_profession` get their frames in `fill`, and only for a newcomer with a camp.
 */
const sign = (name: string): Piece => picture(name, '', { width: 42, height: 42 });

/**
 * What depends on the moment starts inactive: the dock, crate, stage, figures, blaze and hint are
 * woken by the code as their turn comes. The outline stands in the middle at 640, while hero and
 * echo stand at 410, where the sun moves on landing. In `_layout` the rows `_tab_bg` and
 * `_tab_bg1` take nearly the same place, tops 78 and 84, which works because `fill` shows one for
 * a unit, the other for a robot and neither for a pilot.
 */
export default screen(
  RareReveal,
  [
    fill('night', color.shade, whole),
    picture('_dock', 'ui/draw/dock', { width: 1700, height: 960, active: false }),
    crate('_crateBox', { ...whole, active: false }),
    box('_stage', { ...whole, active: false, with: has(ShakeNode, { minR: 4, maxR: 10 }) }, [
      picture('_sky', '', { left: -20, right: -20, height: 960 }),
      box('_sun', at(640, 318), [
        picture('_haze', '', { width: 1520, height: 1120 }),
        picture('_beams', 'ui/draw/beams2', { width: 2300, height: 2300, shines: true, opacity: 190 }),
        picture('_bg', '', { width: 560, height: 560 }),
      ]),
      picture('_ground', '', { ...at(640, 700), width: 1700, height: 280 }),
      picture('_embers1', 'ui/draw/embers1', { width: 1280, height: 720 }),
      picture('_embers2', 'ui/draw/embers2', { width: 1280, height: 720 }),
      picture('_blaze', '', { left: -20, right: -20, height: 960, active: false }),
      box('outlined', at(640, 682), [figure('_outline')]),
      box('stand', at(410, 765), [figure('_echo'), figure('_hero')]),
      picture('_side', 'ui/draw/side', { ...at(1140, 360), width: 920, height: 960 }),
      picture('_bg1', '', { ...at(996, 312), width: 520, height: 520 }),
      picture('_low', 'ui/draw/low', { ...at(640, 680), width: 1700, height: 320 }),
      box('_words', whole, [
        row('title', { ...at(wordsX, 144), width: words, height: 62, gap: 24 }, [
          framed('_imgTitleBg', 'ui/bandTitle', { width: 250, height: 42 }, [
            text('_imgTitleLabel', {
              size: 25,
              bold: true,
              left: 30,
              right: 30,
              align: 'center',
              color: color.onAmber,
            }),
          ]),
          tag('_new', 'ui_newUnit', { width: 64, height: 30 }),
          box('_rankBg', { width: 133, height: 62 }, [picture('_rank', '', { width: 133, height: 62 })]),
        ]),
        text('_heroName', {
          ...at(wordsX, 290),
          width: nameWidth,
          height: 226,
          bold: true,
          align: 'left',
          flow: 'fit',
        }),
        fill('rule', color.amber, { ...at(wordsX, 402), width: words, height: 3 }),
        box('_layout', { ...at(wordsX, 510), width: words, height: 200 }, [
          placed('_starsLayer', shownStars, { left: -2, top: 4 }),
          row('_tab_bg', { left: 0, top: 78, width: words, height: 42, gap: 10 }, [
            text('_hiLabel', { text: 'Hi-', size: 30, bold: true, height: 42 }),
            sign('_attribute'),
            sign('_profession'),
            text('_labKind', { size: 24, weight: 600, height: 42 }),
          ]),
          row('_tab_bg2', { left: 0, top: 24, width: words, height: 60, gap: 14 }, [
            picture('sound', 'ui/icon/sound', { width: 38, height: 38, color: color.amber }),
            text('_labVoice', { size: 30, weight: 600, width: words - 52, height: 60, align: 'left', flow: 'fit' }),
          ]),
          text('_tab_bg1', { key: '4_reinforce9', size: 24, weight: 600, left: 0, top: 84, width: words }),
          text('_labSays', {
            left: 0,
            top: 130,
            width: words,
            height: 64,
            size: 22,
            flow: 'fit',
            valign: 'top',
            color: paper,
          }),
        ]),
      ]),
    ]),
    text('_hint', { key: 'ui_tapToGoOn', ...at(600, 690), size: 20, weight: 600, outline: 2, active: false }),
    blast('_blast'),
    text('_count', { size: 20, bold: true, right: 24, top: 26, color: quiet, safe: true }),
    button('_btnSkip', '3_guide1', { right: 16, top: 16, width: 116, height: 44, icon: 'ui/icon/skip', safe: true }),
  ],
  { blocks: true },
);
