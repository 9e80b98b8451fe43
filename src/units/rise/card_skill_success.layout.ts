/*
 * Lays out the screen that announces newly opened skills: a cover, a band across the full width
 * with its title ribbon, the row for the skill cells and a hint on closing.
 */
import { cover } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, row, screen, text } from '../../foundation/layout/pieces';
import { card_skill_success } from './card_skill_success';

/**
 * The ribbon is 40 high and starts 20 above the band, so the band's top edge runs through its
 * middle.
 */
export default screen(
  card_skill_success,
  [
    cover,
    framed('band', 'ui/band', { left: 0, right: 0, height: 246, centerY: 20 }, [
      framed('ribbon', 'ui/bandTitle', { top: -20, width: 340, height: 40 }, [
        text('title', {
          key: '3_card_skill_success1',
          size: 25,
          bold: true,
          spacing: 1,
          left: 36,
          right: 36,
          align: 'center',
          color: color.onAmber,
        }),
      ]),
      row('_skills', { width: 900, height: 100, centerY: 6, gap: 40, justify: 'center' }),
      text('hint', { key: 'ui_tapToClose', size: 16, bottom: 18, color: color.dim }),
    ]),
  ],
  { blocks: true },
);
