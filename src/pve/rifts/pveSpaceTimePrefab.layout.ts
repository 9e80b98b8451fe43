/*
 * Lays out the full screen of the rifts: a map of days that scrolls sideways, a deck below it with
 * the area's stars, the chosen level and the buttons for sweep and battle, the list of areas, and
 * a bar of small buttons at the top. The component fills, moves or listens to the underscored
 * nodes through $ui, and handlers such as _onBtnSweepTouchEnd carry the names of their buttons, so
 * both sides must change together. Labels without a key or text here stay empty until the
 * component sets them.
 */
import { range } from 'es-toolkit';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Button } from '../../engine/ui/Button';
import { ScrollView } from '../../engine/ui/ScrollView';
import { amberButton, button, dots, iconButton, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, clipped, fill, framed, has, picture, placed, row, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { rewards } from '../../home/items/rewards/rewardRow';
import { chapters } from './pveChaptersPrefab';
import goal from './pveDetailLabelPrefab';
import { pveSpaceTimePrefab } from './pveSpaceTimePrefab';
import { starTrack } from './pveStarRewardLayerPrefab';

/**
 * Shared by the three small buttons of the top bar, which add their own right and width. These
 * leave gaps of 8: the rewards button covers 80 to 256 from the right, ranks start at 264 and end
 * at 428, and find star starts at 436. A wider button therefore means moving those to its left.
 */
const small = { top: 10, height: 44, size: 18, safe: true } as const;

/**
 * The map ends 130 above the bottom while the deck is 184 high, so the deck lies over the map's
 * last 54. The goal rows stand 29 apart, at 54, 83 and 112, and their number must match slots in
 * the component, which looks up _goal0 to _goal2. The "/ 30" beside the stars is fixed text that
 * fits ten levels with three stars each.
 */
export default fullScreen(
  pveSpaceTimePrefab,
  {
    title: 'rift_title',
    home: true,
    background: box('ground', whole, [
      picture('tear', 'ui/rift/tear', { width: 1740, height: 980 }),
      picture('_light', 'ui/rift/light', { width: 1500, height: 900 }),
    ]),
  },
  [
    clipped(
      '_map',
      {
        left: 0,
        right: 0,
        top: 64,
        bottom: 130,
        // Makes the clipped node scroll sideways. The content is taken by position, so _days must
        // stay the first child and must already be attached when this callback runs.
        with: (node) => {
          const fields = { content: node.children[0], horizontal: true, vertical: false };
          Object.assign(node.addComponent(ScrollView), fields);
        },
      },
      [box('_days')],
    ),
    box('_deck', { left: 0, right: 0, bottom: 0, height: 184, blocks: true }, [
      picture('shade', 'ui/rift/deck', whole),
      box('_stars', { left: 20, width: 400, top: 0, bottom: 0, safe: true }, [
        text('_labArea', { left: 0, top: 38, width: 300, size: 17, weight: 600, color: color.dim }),
        row('count', { left: 0, top: 62, height: 50, gap: 6, align: 'end', width: 120 }, [
          text('_labStars', { size: 40, height: 50, bold: true }),
          text('of', { text: '/ 30', size: 20, height: 38, weight: 600, color: color.dim }),
        ]),
        placed('_track', starTrack(360), { left: 0, bottom: 4 }),
      ]),
      fill('line', color.line, { left: 440, top: 48, bottom: 16, width: 1, safe: 'left' }),
      box('_level', { left: 466, right: 488, top: 34, bottom: 0, safe: true }, [
        row('head', { left: 0, right: 0, top: 0, height: 33, gap: 10 }, [
          text('_labLevel', { size: 26, bold: true, color: color.cyan }),
          text('_labDay', { size: 24, bold: true }),
        ]),
        text('goals', { key: '4_SPACE14', left: 0, top: 33, width: 300, size: 17, weight: 600, color: color.dim }),
        ...range(3).map((slot) => placed(`_goal${slot}`, goal, { left: 0, top: 54 + slot * 29 })),
      ]),
      text('first', {
        key: '4_MA5',
        right: 340,
        top: 46,
        width: 140,
        size: 17,
        color: color.dim,
        safe: true,
        align: 'left',
      }),
      rewards('_first', { right: 340, top: 74, width: 140, size: 62, most: 2, safe: true }),
      row('_cleared', { right: 340, top: 74, width: 140, height: 62, gap: 8, safe: true }, [
        ...range(2).map((slot) =>
          box(`tick${slot}`, { width: 62, height: 62 }, [picture('tick', 'ui/check', { width: 30, height: 28 })]),
        ),
      ]),
      button(
        '_btnSweep',
        '4_wish100',
        {
          right: 216,
          bottom: 20,
          width: 112,
          height: 78,
          size: 20,
          second: '_labSweeps',
          safe: true,
          with: dots(Kind.PVESPACETIMEQUICKREWARDS),
        },
        [redDot()],
      ),
      amberButton('_btnChallenge', '3_pveVirtualDrill1', {
        right: 16,
        bottom: 20,
        width: 192,
        height: 78,
        size: 30,
        safe: true,
      }),
    ]),
    placed('_chapters', chapters, { left: 0, right: 0, top: 64, bottom: 0 }),
    framed('_btnChapters', 'ui/panelOn', { left: 216, top: 8, width: 280, height: 48, safe: true, with: has(Button) }, [
      text('_labNumber', { left: 14, width: 36, size: 28, bold: true, color: color.cyan }),
      text('_labTitle', { left: 56, right: 36, top: 4, size: 16, weight: 600, color: '#a9d8e4' }),
      text('_labName', { left: 56, right: 36, bottom: 4, size: 17, weight: 600 }),
      picture('_arrow', 'ui/next', { right: 14, width: 14, height: 18, angle: -90, color: color.cyan }),
    ]),
    iconButton('_btnHelp', 'ui/icon/help', { right: 586, top: 10, ink: color.cyan, safe: true }),
    button(
      '_btnFindStar',
      '5_findStar',
      { ...small, right: 436, width: 142, icon: 'ui/icon/star', with: dots(Kind.PVESPACETIMEFINDSTAR) },
      [redDot()],
    ),
    button('_btnRank', '3_pvpPointsRace6', { ...small, right: 264, width: 164, icon: 'ui/icon/rank' }),
    button(
      '_btnRewards',
      '2_10402',
      { ...small, right: 80, width: 176, icon: 'ui/icon/gift', with: dots(Kind.PVESPACETIMEREWARDS) },
      [redDot()],
    ),
  ],
);
