/*
 * Lays out the full-screen reveal of one unit or pilot: the figure with its effects on the left,
 * its name, kind and stars on the right. RareReveal is the component of the screen. Much of it
 * starts inactive or at opacity 0, so the first frame shows little until code brings the parts in.
 */
import { color } from '../foundation/layout/look';
import { box, fill, framed, picture, placed, row, screen, text, whole } from '../foundation/layout/pieces';
import { starRow } from '../units/pieces/starRow';
import { RareReveal } from './RareReveal';

/**
 * The stand starts 36 below the place, which is 720 high, so a figure of 760 reaches from -36 to
 * 724 and just fills it.
 */
const machine = { width: 640, height: 760 };
/** Where the new one stands, and where the words about it begin. */
const standsAt = -250;
/**
 * Centred at 330 and 480 wide, the words run from 90 to 570, to the right of the figure at -250.
 */
const words = { centerX: 330, width: 480 };

/**
 * _layout and _labTip both begin at top 84, so showing them together would print one over the
 * other.
 */
export default screen(
  RareReveal,
  [
    fill('night', color.shade, whole),
    // Its feet leave the screen below, however tall that is.
    box('place', { centerX: standsAt, bottom: 0, height: 720 }, [
      picture('_haze', 'ui/glow', { width: 1900, height: 1500, opacity: 0 }),
      picture('_beams', 'ui/result/beams', { width: 2400, height: 2400, opacity: 0 }),
      picture('_bg', '', { width: 430, height: 645 }),
      picture('_bg1', '', { centerY: 40, width: 620, height: 620, opacity: 70, active: false }),
      box('stand', { bottom: -36, height: machine.height }, [
        picture('_echo', '', { ...machine, active: false }),
        picture('_hero', '', { ...machine, active: false }),
      ]),
      picture('_rank', '', { centerX: 220, centerY: 250, width: 120, height: 72, active: false }),
    ]),
    picture('low', 'ui/result/low', { left: 0, right: 0, bottom: 0, height: 190 }),
    framed('_imgTitleBg', 'ui/bandTitle', { centerX: words.centerX, centerY: 190, width: 340, height: 42 }, [
      text('_imgTitleLabel', { size: 25, bold: true, left: 36, right: 36, align: 'center', color: color.onAmber }),
    ]),
    box('_words', { ...words, height: 260, active: false }, [
      text('_heroName', { top: 0, width: words.width, size: 54, bold: true, flow: 'shrink' }),
      row('_layout', { top: 84, width: words.width, height: 44, gap: 10, justify: 'center' }, [
        picture('_attribute', '', { width: 40, height: 40 }),
        picture('_profession', '', { width: 40, height: 40 }),
        text('_labKind', { size: 20, weight: 600, color: color.dim }),
      ]),
      // Pilots are told what they are there for instead.
      text('_labTip', {
        key: '7_pilot23',
        top: 84,
        width: words.width,
        height: 80,
        size: 20,
        flow: 'wrap',
        color: color.dim,
      }),
      placed('_stars', starRow(44, 'center'), { top: 146, width: words.width }),
    ]),
    text('hint', { key: 'ui_tapToClose', size: 16, bottom: 20, color: color.dim }),
  ],
  { blocks: true },
);
