/*
 * Lays out the choice of a supply over the battle: the offered crates in the middle, those on
 * board at the bottom left, and the button to confirm. The shade fills the screen and blocks
 * touches to what lies below it.
 */
import { amberButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, row, screen, text, whole } from '../../foundation/layout/pieces';
import { pveFASelectSkill } from './pveFASelectSkill';

/**
 * Three crates of 300 with two gaps of 62 take 1024 of the row's 1040, so a fourth wouldn't fit.
 * The button starts inactive.
 */
export default screen(pveFASelectSkill, [
  fill('shade', color.shade, { ...whole, opacity: 224, blocks: true }),
  box('_choice', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
    text('title', { key: '5_pveFASelectSkill_1', top: 22, width: 700, height: 46, size: 38, bold: true }),
    text('_labWave', { top: 68, width: 400, size: 19, weight: 600, color: color.cyan }),
    row('_supplies', { top: 150, width: 1040, height: 418, gap: 62, justify: 'center' }),
    text('_labBoard', {
      key: 'sorties_onBoard',
      left: 120,
      width: 150,
      bottom: 58,
      size: 18,
      color: color.dim,
      align: 'right',
    }),
    row('_board', { left: 284, bottom: 36, width: 200, height: 64, gap: 6 }),
    amberButton('_btnSelect', '5_pveFASelectSkill_2', { bottom: 36, width: 280, height: 72, size: 30, active: false }),
  ]),
]);
