/*
 * Lays out the bridge as a tree of pieces and ties it to the carrierTeamPrefab class through
 * fullScreen. The class finds its nodes by name, so names such as _ship, _power, _tactic and the
 * _state ones are a contract between the two. What depends on the player, such as the badge, the
 * rank and the state lines, is filled in by the class when it draws. Each way on takes its lock,
 * target and red dot from the ways table, under the same name as its node.
 */
import { Currency } from '../../data/itemKinds';
import { Reminder } from '../../data/Reminder';
import { Graphics } from '../../engine/draw/Graphics';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { figure, heading, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  clipped,
  framed,
  has,
  type Piece,
  picture,
  row,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { type Door, lock, lockCover } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab.layout';
import captainFigure from './captainFigure.layout';
import { carrierTeamPrefab } from './carrierTeamPrefab';
import { HULL_PLATE } from './materials';
import { type WayName, ways } from './ways';

/**
 * The height kept free at the bottom for the navigation.
 */
const barHeight = 104;
const wayHeight = 108;
/**
 * Comes to 116. The space for the ship ends a further wayHeight up, at 224, so changing either
 * height moves the ship's room as well.
 */
const wayBottom = barHeight + 12;

/** A way on has a lock and a red dot. */
const door = (name: WayName) => (node: Node) => {
  // Runs when the node is built, through the with option. The name must be a key of ways, since
  // the node's name and its door are both taken from it.
  const { unlock, path, kinds } = ways[name];
  has(Button)(node);
  node.addComponent(Reminder).refreshReminder(kinds);
  lock(node, { unlock, screen: () => path });
};
/**
 * The same unlock and screen that door gives to lock, here for the cover, so that the two agree on
 * when the way is shut.
 */
const doorOf = (name: WayName): Door => ({ unlock: ways[name].unlock, screen: () => ways[name].path });

/** A picture that floats, a name, and how far it is. */
const way = (name: WayName, key: string, art: Piece): Piece =>
  framed(name, 'ui/panel', { width: 226, height: wayHeight, with: door(name) }, [
    clipped('room', { left: 2, right: 2, top: 2, bottom: 2 }, [
      box('floating', whole, [art]),
      picture('foot', 'ui/carrier/foot', { left: 0, right: 0, bottom: 0, height: 62 }),
    ]),
    text('name', { key, size: 21, bold: true, left: 14, right: 12, bottom: 28 }),
    text(`_state${name}`, { size: 16, left: 14, right: 12, bottom: 8, color: '#b9d3e0' }),
    lockCover(doorOf(name)),
    redDot({ right: -3, top: -5 }),
  ]);

/**
 * place is spread last, so it can replace the size as well as set the position.
 */
const robotBust = (robot: number, place: Box) =>
  picture('robot', `$bundleRes/public/heroBust/${robot}`, { width: 82, height: 112, ...place });

/**
 * Stands apart from the row of ways because it has its own shape, yet keeps their naming: _state
 * plus the node's name for the line of text, and a box called floating, which the class looks for
 * to make it sway. Its left edge of 16 and width of 300 end at 316, which leaves a gap of 16
 * before the row that starts at 332.
 */
const rank: Piece = framed(
  '_img_fl_jz',
  'ui/panelAmber',
  { left: 16, bottom: wayBottom, width: 300, height: wayHeight, safe: true, with: door('_img_fl_jz') },
  [
    heading('6_carrier_10004', { left: 16, top: 12, width: 170 }),
    text('_rank', { size: 28, bold: true, left: 16, top: 36, width: 186 }),
    text('_state_img_fl_jz', { size: 16, left: 16, bottom: 12, width: 186, color: '#b9d3e0' }),
    box('floating', { right: 8, width: 96, height: 96 }, [picture('_badge', '', { width: 96, height: 96 })]),
    lockCover(doorOf('_img_fl_jz')),
    redDot({ right: -3, top: -5 }),
  ],
);

/**
 * The class moves the kinds 1, 2 and 3 by these names. place comes last, so the second escort can
 * shrink from 110 by 55 to 66 by 33, which is 0.6 of the size.
 */
const escort = (kind: number, place: Box): Piece =>
  picture(`_escort${kind}`, `ui/carrier/escort${kind}`, { width: 110, height: 55, opacity: 190, ...place });

/** The bridge: the captain and the ship, and from it all ways into the fleet. */
export default fullScreen(
  carrierTeamPrefab,
  {
    title: 'ui_carrier',
    currencies: [HULL_PLATE, Currency.gold],
    background: picture('background', 'ui/carrier/orbit', { width: 1700, height: 960 }),
  },
  [
    box('_space', { left: 332, right: 0, top: 64, bottom: wayBottom + wayHeight }, [
      escort(1, { centerX: 196, centerY: 150 }),
      escort(2, { centerX: 76, centerY: 178, width: 66, height: 33 }),
      escort(3, { centerX: 392, centerY: -170 }),
      box('_ship', { centerX: 0, centerY: 30, width: 930, height: 400 }, [
        picture('_engine1', 'ui/glow', { centerX: -400, centerY: -38, width: 120, height: 130, color: color.cyan }),
        picture('_engine2', 'ui/glow', { centerX: -348, centerY: -92, width: 100, height: 90, color: color.cyan }),
        picture('ship', 'ui/carrier/ship', { width: 930, height: 400 }),
      ]),
    ]),
    picture('shadow', 'ui/carrier/shadow', { left: 0, width: 420, top: 64, bottom: 0 }),
    captainFigure,
    box('_ties', { ...whole, with: has(Graphics) }),
    box('power', { left: 346, top: 82, width: 220, height: 70, safe: true }, [
      heading('6_carrier_10002', { left: 0, top: 0, width: 200 }),
      figure('_power', { size: 40, left: 0, top: 18, width: 220, height: 50 }, inThousands),
    ]),
    rank,
    row('_ways', { left: 332, right: 16, bottom: wayBottom, height: wayHeight, share: true, safe: true }, [
      way('_img_fl_zs', 'ui_fleetTactics', picture('_tactic', '', { right: 14, top: 8, width: 74, height: 74 })),
      way(
        '_img_fl_zy',
        '4_reinforce9',
        box('robots', whole, [robotBust(6006, { right: 2, top: 0 }), robotBust(6002, { right: 66, top: 0 })]),
      ),
      way(
        '_img_fl_mj',
        'ui_fleetShip',
        picture('small', 'ui/carrier/ship', { centerX: 0, top: 0, width: 250, height: 107 }),
      ),
      way(
        '_img_fl_ts',
        'ui_fleetStudies',
        picture('manual', '$bundleRes/public/itemIcon/manual_4', { right: -20, top: -26, width: 136, height: 136 }),
      ),
    ]),
    box('_navigationPrefab', whole, [navigationPrefab]),
  ],
);
