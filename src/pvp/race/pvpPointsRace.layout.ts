/*
 * Builds the screen of the points race and hands it to pvpPointsRace, which finds its nodes by the
 * names given here, so a renamed node breaks the class. Four places for opponents stand on the
 * stage, the player's own standing with five doors fills the left panel, and the strip at the
 * bottom holds the bar with its boxes, the skip switch and the refresh button. Several nodes start
 * inactive because the class shows them once there is something to put in.
 */
import { range } from 'es-toolkit';
import { Currency } from '../../data/bag/itemKinds';
import { button, iconButton, panel, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, type Piece, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { pvpPointsRace } from './pvpPointsRace';
import raceBox from './pvpPointsRaceBox';
import { rival, rivalSize } from './pvpPointsRaceItem';

/**
 * The class looks up `_rival0`, `_rival1` and so on for each opponent in a reply, and `_box0` up
 * to its own `boxCount`, which is 5 as well. A number made smaller here leaves it reaching for
 * nodes that aren't there.
 */
const [rivals, boxes] = [4, 5];
/**
 * The places of the rivals (bottom 118) and of the own panel (bottom 120) are written out by hand
 * just above this height, so a higher strip needs them moved too.
 */
const stripHeight = 108;
/** Where the bar of challenges runs, and where the first box stands on it. */
const bar = { left: 128, width: 628 };

/**
 * One button in the own panel; `index` alone decides its row. Rows begin at 246, 298, 350, 402 and
 * 454, and the last ends at 500, inside the panel's 516, so a sixth wouldn't fit. What is in
 * `more` becomes part of the button, like the red dot of the records that the class switches.
 */
const door = (name: string, key: string, icon: string, index: number, more: Piece[] = []): Piece =>
  button(
    name,
    key,
    { left: 14, right: 14, top: 246 + index * 52, height: 46, size: 18, icon: `ui/icon/${icon}` },
    more,
  );

/**
 * The background keeps its name because `start` fetches it by that name to close bubbles on a
 * touch. Rivals are centred on 402, 648, 894 and 1140 of the stage's 1280. Each box belongs to the
 * end of its share of the bar: a fifth of 628 is 125.6, so the first has its left edge at 128 +
 * 125.6 - 52 = 201.6 and the last at 704. The class fills the bar by the same equal shares.
 */
export default fullScreen(
  pvpPointsRace,
  {
    title: '3_pvpName1',
    currencies: [Currency.arenaMedal],
    home: true,
    background: fill('background', color.ink, { ...whole, blocks: true }, [
      picture('wall', 'ui/arena/wall', { bottom: -130, width: 1740, height: 1120 }),
    ]),
  },
  [
    iconButton('_btnHelp', 'ui/icon/help', { right: 262, top: 10, ink: color.cyan, safe: true }),
    box('_stage', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
      ...['16 m', '14 m', '12 m'].map((mark, index) =>
        text(`mark${index}`, { text: mark, left: 284, top: 96 + index * 108, size: 16, weight: 600, color: '#a9c6d6' }),
      ),
      ...range(rivals).map((index) =>
        placed(`_rival${index}`, rival, { left: 402 + index * 246 - rivalSize.width / 2, bottom: 118, active: false }),
      ),
      framed('_visits', 'ui/panelAmber', { top: 74, left: 530, width: 480, height: 44, active: false }, [
        text('_labVisits', { left: 18, right: 44, size: 18, weight: 600 }),
        picture('go', 'ui/icon/right', { right: 12, width: 24, height: 24, color: color.amber }),
      ]),
    ]),
    box('_own', { left: 16, bottom: 120, width: 248, height: 516, safe: true }, [
      panel(whole),
      text('caption', { key: '5_pvpElite15', left: 18, top: 14, width: 130, size: 17, weight: 600, color: color.dim }),
      text('_labCross', { key: '3_pvpPointsRace18', right: 14, top: 14, width: 110, size: 16, color: color.amber }),
      text('_labRank', { left: 16, right: 16, top: 38, size: 52, bold: true }),
      text('_labPoints', { left: 18, right: 14, top: 106, size: 20, bold: true, color: color.cyan }),
      countdown('_labSeason', { left: 18, right: 14, top: 134, size: 17, color: color.dim }),
      fill('free', color.ink, { left: 1, right: 1, top: 166, height: 66, opacity: 150 }),
      text('_labFree', { left: 18, right: 14, top: 186, size: 19, weight: 600 }),
      door('_btnDefense', '3_pvpPointsRace2', 'shield', 0),
      door('_btnRecord', '3_pvpPointsRace8', 'report', 1, [redDot()]),
      door('_btnRank', '3_pvpPointsRace6', 'rank', 2),
      door('_btnReward', '3_pvpPointsRace7', 'gift', 3),
      door('_btnShop', '3_pvpPointsRace5', 'shop', 4),
    ]),
    fill('_strip', color.ink, { left: 0, right: 0, bottom: 0, height: stripHeight }, [
      fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
      box('counts', { left: 0, bottom: 0, width: 780, height: stripHeight, safe: true }, [
        text('caption', {
          key: '3_pvpPointsRace13',
          left: 18,
          top: 26,
          width: 104,
          size: 17,
          weight: 600,
          color: color.dim,
        }),
        text('_labCount', { left: 18, top: 50, width: 100, size: 32, bold: true }),
        progressBar('_bar', { ...bar, bottom: 26, ground: color.line }),
        ...range(boxes).map((index) =>
          placed(`_box${index}`, raceBox, { left: bar.left + ((index + 1) * bar.width) / boxes - 52, bottom: 4 }),
        ),
      ]),
      framed('_skip', 'ui/button', { right: 264, width: 200, height: 60, safe: true }, [
        picture('icon', 'ui/icon/skip', { left: 14, width: 24, height: 24, color: color.dim }),
        text('label', { key: '3_pvpPointsRace11', left: 46, right: 48, size: 18, weight: 600 }),
        picture('box', 'ui/box', { right: 12, width: 28, height: 28 }, [
          picture('_tick', 'ui/check', { width: 20, height: 20, active: false }),
        ]),
      ]),
      button('_btnRefresh', '3_pvpPointsRace12', {
        right: 16,
        width: 232,
        height: 60,
        icon: 'ui/icon/refresh',
        safe: true,
      }),
    ]),
  ],
);
