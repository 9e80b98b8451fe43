/*
 * Lays out the full screen of the war map: the desert with the map in the background, and menus,
 * details and the bench of teams above it. It holds no behaviour; guildWarMapPrefab finds the
 * nodes through $ui by the names given here and fills them. Several names are built from a number
 * on both sides, so the two have to change together.
 */
import { Graphics } from '../../../engine/draw/Graphics';
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  row,
  text,
  whole,
} from '../../../foundation/layout/pieces';
import { countdown } from '../../../foundation/widgets/Countdown';
import { fullScreen } from '../../../home/fullScreen';
import itemNum from '../../../home/items/itemNum';
import { menuButton } from '../../../home/menuButton';
import team from '../teams/guildWarTeamItemPrefab';
import details from './guildWarBuildDetailsPrefab';
import { guildWarMapPrefab } from './guildWarMapPrefab';

const badge = 19;
/**
 * Shared by the five menu buttons, which differ in icon, text and top. Their tops are 82 apart
 * (76, 158, 240 and so on), which leaves 8 between buttons of height 74.
 */
const menu = { left: 16, width: 90, height: 74, safe: true } as const;
/**
 * Height of the bar at the bottom. The _commanded frame is placed from it too, 8 above its upper
 * edge, so both move together.
 */
const bench = 102;

/** An own machine on the map. */
const own = (queue: number): Piece =>
  box(`_own${queue}`, { width: 60, height: 30, active: false }, [
    picture('ring', 'ui/guild/ownRing', { width: 56, height: 30 }),
    picture(`_machine${queue}`, '', { bottom: 8, width: 70, height: 83 }),
  ]);

/**
 * The boxes _own1 to _own3 and _team1 to _team3 match the queue numbers of the teams; the team
 * items start at 16, 324 and 632. The pips _pip0 to _pip4 run from left to right, as their
 * distance from the right edge falls from 304 to 184. The map's code loops up to sortiesADay over
 * these names, so there must be at least that many pips.
 */
export default fullScreen(
  guildWarMapPrefab,
  {
    title: '7_guild6',
    help: '_btnHelp',
    home: true,
    background: box('background', whole, [
      picture('desert', 'ui/guild/desert', { width: 1740, height: 980 }),
      box('_map', { centerX: 0, centerY: 0, width: 1280, height: 720 }, [
        box('_grounds', { with: has(Graphics) }),
        box('_fresh', { with: has(Graphics) }),
        picture('wreck', 'ui/guild/wreck', { width: 1280, height: 720 }),
        box('_marks', { width: 1280, height: 720 }),
        own(1),
        own(2),
        own(3),
        picture('_flash', 'ui/glow', { width: 150, height: 150, color: '#ffe6a0', opacity: 0, shines: true }),
      ]),
    ]),
  },
  [
    placed('_badges', itemNum, {
      right: 80,
      top: 14,
      safe: true,
      // The item is set once, here. The map later calls hold on the same component, when an attack
      // begins and when it is settled.
      with: (node) => node.$itemNum.setData({ id: badge }),
    }),
    row('_standings', { centerX: -110, top: 76, width: 816, height: 50, gap: 8, justify: 'start' }),
    countdown('_time', { right: 246, top: 20, width: 300, size: 18, align: 'right', color: color.dim, safe: true }),
    menuButton('_btnCommand', { icon: 'flag', key: '7_guild69', top: 76, ...menu }),
    menuButton('_btnReports', { icon: 'report', key: 'guild_warReports', top: 158, ...menu }),
    menuButton('_btnRanks', { icon: 'rank', key: '4_guild120', top: 240, ...menu }),
    menuButton('_btnRewards', { icon: 'gift', key: '7_guild83', top: 322, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '7_guild66', top: 404, ...menu }),
    framed(
      '_commanded',
      'ui/panelOn',
      { left: 16, bottom: bench + 8, width: 236, height: 50, safe: true, with: has(Button) },
      [
        picture('sign', 'ui/icon/flag', { left: 14, width: 22, height: 22, color: color.cyan }),
        text('_labCommanded', { left: 46, right: 46, size: 19, bold: true, color: color.cyan }),
        picture('back', 'ui/icon/close', { right: 16, width: 18, height: 18, color: color.dim }),
      ],
    ),
    placed('_details', details, { right: 16, top: 76, safe: true }),
    fill('bench', color.ink, { left: 0, right: 0, bottom: 0, height: bench, opacity: 242 }, [
      box('content', { ...whole, safe: true }, [
        ...[1, 2, 3].map((queue) => placed(`_team${queue}`, team, { left: 16 + (queue - 1) * 308 })),
        text('caption', {
          key: '7_guild186',
          right: 172,
          width: 156,
          top: 18,
          size: 17,
          weight: 600,
          color: color.dim,
        }),
        ...[0, 1, 2, 3, 4].map((index) =>
          fill(`_pip${index}`, color.cyan, { right: 304 - index * 30, bottom: 24, width: 24, height: 26 }),
        ),
        framed('_btnSweep', 'ui/button', { right: 16, width: 146, height: 74, with: has(Button) }, [
          text('sweep', { key: '7_guild85', left: 14, right: 14, top: 14, size: 20, bold: true, align: 'center' }),
          text('_labSweeps', {
            left: 10,
            right: 10,
            bottom: 12,
            size: 17,
            weight: 600,
            align: 'center',
            color: color.cyan,
          }),
        ]),
      ]),
    ]),
  ],
);
