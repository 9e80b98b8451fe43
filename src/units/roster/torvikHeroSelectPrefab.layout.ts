/*
 * Lays out the roster: the count of units with the buy and recycle buttons on top, the filters for
 * camp and role beneath, and the list of cards below them. Each filter is a button paired with a
 * menu that starts hidden, and `torvikHeroSelectPrefab` opens and closes it.
 */
import { Reminder } from '../../data/Reminder';
import { Button } from '../../engine/ui/Button';
import { button, iconButton, list, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
} from '../../foundation/layout/pieces';
import { lock, lockCover } from '../../home/menuButton';
import { recyclerPath, torvikHeroSelectPrefab } from './torvikHeroSelectPrefab';
import torvikItem from './torvikItem.layout';
import selectJob from './torvikSelectJobPrefab.layout';
import selectRace from './torvikSelectRacePrefab.layout';

/** Opens a menu, and names what was chosen in it. */
const choice = (name: string, label: string, place: Box): Piece =>
  framed(name, 'ui/button', dressed({ height: 44, top: 76, ...place }, has(Button)), [
    text(label, { size: 18, weight: 600, left: 14, right: 30 }),
    picture('arrow', 'ui/next', { right: 12, width: 9, height: 15, angle: -90 }),
  ]);

/**
 * One object serves both `lock` and `lockCover`, so the button and its cover go by the same
 * screen.
 */
const recycler = { screen: () => recyclerPath };

/** How full the hangar is, with a way to more room, and the way to the recycler. */
const room: Piece[] = [
  framed('room', 'ui/panel', { left: 200, top: 10, width: 106, height: 44 }, [
    text('_txt_bagNum', { size: 20, weight: 600, left: 8, right: 8, align: 'center' }),
  ]),
  iconButton('_btnBuy', 'ui/icon/plus', { left: 306, top: 10, width: 44, size: 22, ink: color.cyan }),
  button(
    '_btn_recycle',
    '7_torvik_1',
    {
      left: 358,
      top: 10,
      width: 136,
      height: 44,
      size: 18,
      icon: 'ui/icon/refresh',
      // The class reads `$Reminder` from this node in its `start`, so the component has to be
      // attached here.
      with: (node) => {
        node.addComponent(Reminder);
        lock(node, recycler);
      },
    },
    [lockCover(recycler), redDot()],
  ),
];

/**
 * The filters end at 76 + 44 = 120, and the list starts 8 below. A menu opens 8 to the right of
 * its button: 16 + 150 + 8 = 174 for camps and 174 + 150 + 8 = 332 for roles.
 */
export default screen(torvikHeroSelectPrefab, [
  fill('ground', '#0d1723', { left: 0, right: 0, top: 64, bottom: 0, opacity: 244, blocks: true }, [
    fill('edge', color.line, { right: 0, top: 0, bottom: 0, width: 1 }),
  ]),
  ...room,
  choice('_btnSelectRace', '_labelSelectRace', { left: 16, width: 150 }),
  placed('_menuRace', selectRace, { left: 174, top: 76, active: false }),
  choice('_btnSelectJob', '_labelSelectJob', { left: 174, width: 150 }),
  placed('_menuJob', selectJob, { left: 332, top: 76, active: false }),
  button('_btnAllHero', '3_embattleHeroSelect3', { left: 332, top: 76, width: 112, height: 44, size: 18 }),
  list('_list', {
    left: 11,
    right: 11,
    top: 128,
    bottom: 0,
    cell: torvikItem,
    gap: 0,
    empty: 'ui_noUnits',
    emptyIcon: 'ui/icon/mech',
  }),
]);
