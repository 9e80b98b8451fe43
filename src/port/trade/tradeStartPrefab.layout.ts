/*
 * Lays out the entry screen of trade: the board over the whole area, the clock, the money and the
 * help button along the top, a tips note, and a welcome card with three rules and the start
 * button. The note and the welcome are inactive at first, and tradeStartPrefab turns them on when
 * they are needed.
 */
import { amberButton, iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import money from './tradeItem1Prefab.layout';
import clock from './tradeItem3Prefab.layout';
import board from './tradePrefab.layout';
import { tradeStartPrefab } from './tradeStartPrefab';
import tips from './tradeTipsPrefab.layout';

const rule = (index: number, icon: string): Piece =>
  box(`rule${index}`, { left: 40, right: 40, top: 96 + (index - 1) * 76, height: 66 }, [
    framed('sign', 'ui/well', { left: 0, width: 60, height: 60 }, [
      picture('icon', `ui/icon/${icon}`, { width: 34, height: 34, color: color.cyan }),
    ]),
    text('words', {
      key: `port_tradeHelp${index}`,
      left: 78,
      right: 0,
      height: 60,
      size: 19,
      flow: 'fit',
      align: 'left',
    }),
  ]);

/** The sea with its board; who comes for the first time reads how it goes. */
export default fullScreen(
  tradeStartPrefab,
  { title: '7_trade1', background: picture('background', 'ui/trade/sea', { width: 1700, height: 960 }) },
  [
    placed('_board', board, whole),
    placed('_clock', clock, { left: 262, top: 10, safe: true }),
    placed('_money', money, { right: 76, top: 12, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 16, top: 10, ink: color.cyan, safe: true }),
    placed('_tips', tips, { active: false }),
    box('_welcome', { left: 0, right: 0, top: 64, bottom: 0, blocks: true, active: false }, [
      fill('shade', color.shade, { ...whole, opacity: 150 }),
      framed('card', 'ui/panelBigOn', { width: 620, height: 430 }, [
        text('title', { key: '7_trade1', left: 30, right: 30, top: 26, size: 34, bold: true, align: 'center' }),
        rule(1, 'dice'),
        rule(2, 'coin'),
        rule(3, 'clock'),
        amberButton('_btnStart', 'port_setSail', { bottom: 26, width: 280, height: 60, size: 25 }),
      ]),
    ]),
  ],
);
