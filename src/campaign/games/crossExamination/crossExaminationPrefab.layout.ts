/*
 * Arranges the guard's questioning: the guard before the gate, a panel with the current stage, and
 * a strip along the bottom with his words and the answer buttons. Several parts share one place,
 * and the component switches between them: choices and papers in the middle of the panel, hint and
 * rating at its foot, the side button and the bribe in the strip. Names with a leading underscore
 * are looked up by the component, while the choices are reached by their position.
 */
import { range } from 'es-toolkit';
import { Button } from '../../../engine/ui/Button';
import { amberButton, button, panel, progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import {
  box,
  column,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { talker } from '../../../foundation/widgets/Talker';
import clock from '../gameClock';
import { gameFrame } from '../gameFrame';
import { pictures } from '../pictures';
import { crossExaminationPrefab } from './crossExaminationPrefab';
import feignItem from './feignItem';
import { paperLines } from './questioning';

/**
 * The panel's bottom of 210 keeps it 30 above this strip and has to be moved along when the height
 * changes. Inside, 180 less the margins of 26 and 16 leaves 138 for the words and the advice,
 * which take 66 + 4 + 54 = 124.
 */
const wordsHeight = 180;
/**
 * Darker than the caption above it, so that the value to be remembered stands out.
 */
const ink = '#2c2417';
/** Where the player answers the guard. */
const answer = { right: 32, width: 270, height: 56, safe: true, active: false };

/** A line of the papers: what it is about, and what it says. */
const line = (index: number): Piece =>
  box(`_line${index}`, { width: 340, height: 52 }, [
    text(`about${index}`, { key: `papers_${index}`, left: 0, top: 0, width: 340, size: 16, color: '#7a6a4c' }),
    text(`_txt_value${index}`, { left: 0, top: 19, width: 340, size: 23, bold: true, color: ink }),
  ]);

/**
 * Three choices with gaps of 10 share a height of 260, which leaves 80 for each. Paper lines of 52
 * with gaps of 2 need 214 for four and 268 for five, against a height of 230. The needle has to
 * stay in the same box as the bar, because its position is computed from the bar's x, y and width.
 * The main button at 92 clears the 56-high buttons at 24 by 12, and the column of words ends 28 to
 * the left of them.
 */
export default gameFrame(
  crossExaminationPrefab,
  `${pictures}place_gate`,
  [placed('_clock', clock, { right: 88, safe: true, active: false })],
  [
    talker('_guard', 'guard', { centerX: 270, bottom: -310, width: 560, height: 960 }),
    panel({ left: 24, bottom: 210, width: 560, height: 426, safe: true }, [
      text('_txt_stage', { left: 24, right: 100, top: 14, size: 22, bold: true, color: color.cyan }),
      text('_txt_asked', { right: 24, top: 14, width: 70, size: 22, bold: true, align: 'right', color: color.dim }),
      column(
        '_choices',
        { left: 24, top: 54, width: 512, height: 260, gap: 10 },
        range(3).map((index) => placed(`choice${index}`, feignItem)),
      ),
      picture('_papers', `${pictures}papers`, { left: 24, top: 50, width: 512, height: 272, active: false }, [
        column(
          'lines',
          { left: 146, top: 26, width: 340, height: 230, gap: 2, align: 'start' },
          range(paperLines).map(line),
        ),
      ]),
      text('_txt_hint', {
        key: 'game_guard_hint',
        left: 24,
        right: 24,
        bottom: 22,
        height: 52,
        size: 18,
        flow: 'fit',
        valign: 'center',
        color: color.dim,
      }),
      box('_rate', { left: 24, right: 24, bottom: 14, height: 74, active: false }, [
        text('believes', { key: 'game_guard_rate', left: 0, top: 4, width: 380, size: 18, color: color.dim }),
        progressBar('_bar', { left: 0, top: 38, width: 410, height: 14, tint: color.amber }),
        fill('_needle', color.text, { width: 5, height: 32, active: false }),
        text('_txt_rate', { right: 0, top: 18, width: 92, height: 44, size: 34, bold: true, align: 'right' }),
      ]),
    ]),
    box('words', { left: 0, right: 0, bottom: 0, height: wordsHeight, blocks: true }, [
      fill('ground', color.ink, { ...whole, opacity: 236 }),
      fill('edge', color.cyan, { left: 0, right: 0, top: 0, height: 2 }),
      framed('plate', 'ui/panelOn', { centerX: 270, top: -24, width: 232, height: 46 }, [
        text('guard', { key: 'game_guard', size: 22, bold: true }),
      ]),
      column(
        'said',
        { left: 48, right: 330, top: 26, bottom: 16, gap: 4, align: 'start', justify: 'center', safe: true },
        [
          text('_txt_guard', {
            width: 890,
            height: 66,
            size: 25,
            weight: 600,
            align: 'left',
            flow: 'fit',
            valign: 'center',
          }),
          text('_txt_advice', { width: 890, height: 54, size: 19, align: 'left', flow: 'fit', color: color.dim }),
        ],
      ),
      amberButton('_btn_main', 'game_guard_goOn', { ...answer, bottom: 92 }),
      button('_btn_side', 'game_guard_otherWay', { ...answer, bottom: 24 }),
      framed(
        '_btn_bribe',
        'ui/button',
        { right: 32, bottom: 24, width: 270, height: 56, safe: true, with: has(Button) },
        [
          text('bribe', { key: '1_reversi_10024', left: 18, width: 130, size: 20, bold: true }),
          picture('_img_price', '', { right: 66, width: 36, height: 36 }),
          text('_txt_price', { right: 16, width: 46, size: 22, bold: true, align: 'right' }),
        ],
      ),
    ]),
  ],
);
