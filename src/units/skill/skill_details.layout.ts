/*
 * Lays out the popup for one skill. The head with icon, name, kind and cooldown stays in place,
 * while the texts below it scroll, as their length differs from skill to skill. skill_details
 * fills the pieces by name.
 */
import { popup, scrollArea } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, type Piece, picture, screen, text } from '../../foundation/layout/pieces';
import { skill_details } from './skill_details';

/**
 * Shared by the captions, texts and columns so that they line up; it leaves 48 of the popup's 560
 * for the sides.
 */
const width = 512;

const caption = (key: string): Piece =>
  text('caption', { key, width, size: 16, weight: 600, align: 'left', color: color.dim });

/** A later level: its number beside what it brings, and below what it waits for. */
const laterLevel = (level: number): Piece =>
  box(`_level${level}`, { width, height: 56 }, [
    framed(`_badge${level}`, 'ui/well', { left: 0, top: 2, width: 34, height: 34 }, [
      text('number', { text: `${level}`, size: 19, bold: true }),
    ]),
    text(`_lev${level}_text`, { size: 18, left: 46, right: 0, top: 0, height: 32, flow: 'fit', align: 'left' }),
    text(`_txt_skill_limit_str${level}`, { size: 16, left: 46, right: 0, top: 32, color: color.amber }),
  ]);

/**
 * Names that carry a level, such as _badge2 or _lev2_text, are put together from the same number
 * in showLevel, so both places must change together. _content holds the caption along with the
 * later levels, so that one switch hides them all. _affixes starts empty and gets its rows when
 * the popup is shown.
 */
export default screen(skill_details, [
  popup('6_torvik_10006', { width: 560, height: 520 }, [
    picture('_icon', '', { left: 0, top: 0, width: 72, height: 72 }),
    text('_skill_name', { size: 25, bold: true, left: 88, right: 90, top: 2 }),
    text('_skill_type', { size: 17, weight: 600, left: 88, width: 100, top: 42, color: color.cyan }),
    text('_skill_cd', { size: 17, left: 190, right: 0, top: 42, color: color.dim }),
    framed('_skill', 'ui/tag', { right: 0, top: 6, width: 62, height: 28 }, [
      text('_level', { size: 17, bold: true, color: color.onAmber }),
    ]),
    scrollArea(
      '_more',
      { left: 0, right: 0, top: 88, bottom: 0 },
      column('lines', { width, gap: 10, fit: true, align: 'start' }, [
        text('_txt_skill_limit_str1', { size: 17, width, align: 'left', color: color.amber }),
        caption('6_skill_detail_10001'),
        text('_desc_text', { width, size: 19, flow: 'wrap', align: 'left' }),
        column('_content', { width, gap: 8, fit: true, align: 'start' }, [
          caption('6_skill_detail_10002'),
          laterLevel(2),
          laterLevel(3),
        ]),
        column('_affixes', { width, gap: 8, fit: true, align: 'start' }),
      ]),
    ),
  ]),
]);
