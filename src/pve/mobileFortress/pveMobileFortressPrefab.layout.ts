/*
 * Lays out the fortress screen: the boss with its damage marks in the middle, three menu buttons
 * on the left, and the ranking, best fight and challenge button on the right. It holds places and
 * looks, while pveMobileFortressPrefab reaches the pieces by name through $ui and fills them.
 * Marks, lines and the glowing part are measured from the same foot and step by which that class
 * turns damage into a height, so both must change together.
 */
import { range } from 'es-toolkit';
import { amberButton, iconButton, list, panel, textLink } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, fill, has, type Piece, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { Countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import { ownRank } from '../../rank/rows/ownRank';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/RankRow';
import mark from './pveMFHurtItemPrefab';
import hurtReward from './pveMFHurtRewardPrefab';
import { pveMobileFortressPrefab } from './pveMobileFortressPrefab';
import { markStep } from './ruler';

/**
 * Shared by the three menu buttons, whose tops of 80, 164 and 248 go in steps of 84 and leave 8
 * between buttons 76 high.
 */
const menu = { left: 16, width: 92, height: 76, safe: true } as const;
/**
 * Each row of fb_world_damage needs its _mark and _line here, since showMarks looks them up by row
 * index; a ninth row would find no node.
 */
const marks = 8;
/** Over the foot of the picture, where the damage begins to count. */
const foot = 62;
/**
 * The cold and the hot picture share this frame and the same bottom, so they lie exactly on each
 * other and the boss does not jump at the edge of _heat.
 */
const giant = { left: 28, width: 784, height: 668 };
/**
 * The side box is 370 wide with 12 free at either end: 370 - 24 = 346.
 */
const rowWidth = 346;
const onIce = { align: 'center', outline: { color: '#0b1722', width: 4 } } as const;

/** A line across the boss, and at its right end what reaching it brings. */
const markAt = (index: number): Piece[] => {
  // Index 0 stands at 62 + 66 = 128 and index 7 at 62 + 528 = 590. The tile is 58 high and starts
  // 28 lower, so its middle, 129 for the first, falls on the middle of the line.
  const height = foot + (index + 1) * markStep;
  return [
    fill(`_line${index}`, '#0f2434', { left: 196, width: 560, bottom: height, height: 2, opacity: 110 }),
    placed(`_mark${index}`, mark, { left: 746, bottom: height - 28 }),
  ];
};

/**
 * _heat is a window whose height grows with the damage: it uncovers the hot picture from below
 * while the cold one stays behind. _btnChallenge and _labAway share one place and take turns, as
 * the boss is there or driven off.
 */
export default fullScreen(
  pveMobileFortressPrefab,
  {
    title: '4_FORTRESS5',
    home: true,
    background: picture('background', 'ui/sorties/iceField', { width: 1740, height: 980 }),
  },
  [
    box('_field', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
      picture('_cold', 'ui/sorties/giantCold', { ...giant, bottom: -6 }),
      clipped('_heat', { left: 0, width: 900, bottom: 0, height: foot }, [
        picture('_hot', 'ui/sorties/giantHot', { ...giant, bottom: -6 }),
      ]),
      picture('_own0', '', { left: 548, bottom: 6, width: 72, height: 85 }),
      picture('_own1', '', { left: 594, bottom: 22, width: 72, height: 85 }),
      picture('_own2', '', { left: 646, bottom: 4, width: 72, height: 85 }),
      ...range(marks).flatMap(markAt),
      text('marks', { key: '4_FORTRESS1', left: 700, width: 190, bottom: 626, size: 18, weight: 600, ...onIce }),
      box('_today', { left: 118, width: 640, bottom: foot, height: 4 }, [
        fill('glow', color.amber, { left: 0, right: 0, height: 14, opacity: 100 }),
        fill('line', '#ffffff', whole),
        fill('tag', color.amber, { left: 0, bottom: 6, width: 150, height: 50 }, [
          text('caption', { key: 'sorties_today', left: 10, top: 4, size: 16, weight: 600, color: '#5c3c00' }),
          text('_labToday', { left: 10, right: 8, bottom: 4, size: 22, bold: true, color: color.onAmber }),
        ]),
      ]),
      placed('_hurtReward', hurtReward, { left: 356, bottom: 300, active: false }),
    ]),
    menuButton('_btnNews', { icon: 'search', key: '4_MA17', top: 80, ...menu }),
    menuButton('_btnFirst', { icon: 'gift', key: '4_MA5', top: 164, ...menu }),
    menuButton('_btnRewards', { icon: 'trophy', key: '4_FORTRESS2', top: 248, ...menu }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 88, top: 10, ink: color.cyan, safe: true }),
    box('_side', { right: 16, top: 80, width: 370, height: 612, safe: true }, [
      panel({ left: 0, right: 0, top: 0, height: 398 }),
      text('ranking', { key: '4_FORTRESS3', left: 18, top: 14, width: 220, size: 22, bold: true }),
      textLink('_btnDetails', '4_guild123', { right: 16, top: 6, width: 110 }),
      list('_ranks', {
        left: 12,
        right: 12,
        top: 52,
        height: 234,
        cell: rankRow(pveFortItemRank, { width: rowWidth }),
        gap: 6,
        empty: '4_activity8',
        emptyIcon: 'ui/icon/rank',
      }),
      text('_labOwn', { left: 18, right: 18, top: 292, size: 17, weight: 600, color: color.cyan }),
      placed('_own', rankRow(ownRank, { width: rowWidth, own: true }), { left: 12, top: 318 }),
      panel({ left: 0, right: 0, top: 406, height: 78 }),
      text('best', { key: '4_FORTRESS4', left: 18, top: 418, width: 170, size: 17, color: color.dim }),
      text('_labBest', { left: 18, top: 442, width: 160, size: 24, bold: true }),
      text('_next', { key: '4_FORTRESS22', right: 18, top: 418, width: 160, size: 17, color: color.dim }),
      text('_labNext', { right: 18, top: 444, width: 170, size: 20, weight: 600, color: color.synced }),
      amberButton('_btnChallenge', '3_pveVirtualDrill1', {
        left: 0,
        width: 370,
        bottom: 16,
        height: 100,
        size: 32,
        second: '_labLeft',
      }),
      text('_labAway', {
        left: 0,
        right: 0,
        bottom: 16,
        height: 100,
        size: 20,
        flow: 'fit',
        align: 'center',
        outline: 3,
        active: false,
        with: has(Countdown),
      }),
    ]),
  ],
);
