/*
 * Lays out the unit room as two pages over one stand: the roster with its tools and entries, and
 * the view of a single unit with tabs, arrows and panels. Of the two, only the roster starts
 * active. The boxes that hold the panels are not written out but made from unitPages, so their
 * names and widths are changed there.
 */
import { Reminder } from '../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { Button } from '../engine/ui/Button';
import { ToggleGroup } from '../engine/ui/Toggle';
import { iconButton, redDot } from '../foundation/layout/controls';
import { color } from '../foundation/layout/look';
import {
  type Box,
  box,
  column,
  dressed,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
} from '../foundation/layout/pieces';
import { fullScreen } from '../home/fullScreen';
import itemNum from '../home/items/itemNum';
import { menuButton, menuTab } from '../home/menuButton';
import navigationPrefab from '../home/navigation/navigationPrefab';
import { legend } from './pieces/legend';
import { roomHead } from './pieces/unitHead';
import unitLock from './pieces/unitLock';
import unitStand from './show/unitStand';
import { barHeight, torvikPrefab } from './torvikPrefab';
import { screens, unitPages } from './unitPages';

const panelSide = { right: 16, top: 84, bottom: 30, safe: true } as const;
/**
 * Shared by the menu buttons and the develop tile, which is built on its own, so that they stay
 * the same size in one column.
 */
const entry = { width: 100, height: 76 };

/** The way on from the roster: lowest, next to the thumb. */
const develop: Piece = framed(
  '_btn_develop',
  'ui/panelOn',
  dressed(entry, (node) => {
    // This tile is not made by menuButton(), so it gets its tap and its reminder from the
    // components added here.
    node.addComponent(Button);
    node.addComponent(Reminder);
  }),
  [
    picture('icon', 'ui/icon/up', { top: 11, width: 30, height: 30, color: color.cyan }),
    text('label', {
      key: '6_torvik_10002',
      size: 16,
      weight: 600,
      left: 5,
      right: 5,
      bottom: 8,
      color: color.cyan,
      align: 'center',
    }),
    redDot({ right: -3, top: -5 }),
  ],
);

/**
 * Six tiles of 76 with five gaps of 8 take 496 of the 524. A seventh would need 580 and no longer
 * fit.
 */
const entries: Piece = column(
  '_node_right',
  { right: 16, top: 80, width: 100, height: 524, gap: 8, justify: 'start', safe: true },
  [
    menuButton('_btn_handbook', { icon: 'book', key: 'ui_codex', ...entry }),
    menuButton('_btn_handbookData', { icon: 'lab', key: '6_torviks_10001', ...entry }),
    menuButton('_btn_pilot', {
      icon: 'pilot',
      key: '6_pilot_10012',
      // Given as a function, as for the other screens here, so that the entry in screens is read
      // when it is asked for and not while this module loads.
      screen: () => screens.pilots,
      kinds: Kind.PILOTBAG_ALLREMINDER,
      ...entry,
    }),
    menuButton('_btn_eqRes', { icon: 'link', key: '6_torvik_10010', screen: () => screens.resonance, ...entry }),
    menuButton('_btn_starUp', {
      icon: 'star',
      key: '6_torvik_10001',
      kinds: Kind.MainHeroStarUpByAllHeroIdAlias,
      ...entry,
    }),
    develop,
  ],
);

/**
 * Two of these tiles, the help button and the gaps fill the height of the tools exactly: 66 + 8 +
 * 66 + 8 + 44 = 192. A change here needs one there too.
 */
const reset = { width: 90, height: 66 };

/** What is needed now and then, below the lock. */
const tools: Piece = column(
  '_tools',
  { left: 18, top: 230, width: 90, height: 192, gap: 8, justify: 'start', align: 'start' },
  [
    menuButton('_btn_levelReset', {
      ...reset,
      icon: 'refresh',
      key: '6_torviks_10007',
      screen: () => screens.levelReset,
    }),
    menuButton('_btn_starReset', {
      ...reset,
      icon: 'history',
      key: '6_torviks_10006',
      screen: () => screens.starReset,
    }),
    iconButton('_btnChkInfo', 'ui/icon/help', { width: 44, size: 22 }),
  ],
);

/**
 * place is spread last, so each arrow names its own side and could also override the shared size
 * or its height above the bottom.
 */
const arrow = (name: string, icon: string, place: Box): Piece =>
  framed(name, 'ui/panel', dressed({ width: 44, height: 64, bottom: 120, ...place }, has(Button)), [
    picture('icon', `ui/icon/${icon}`, { width: 28, height: 28, color: color.cyan }),
  ]);

const tabs: Piece = column(
  '_node_btn',
  { left: 16, top: 84, width: 90, height: 420, justify: 'start', safe: true, with: has(ToggleGroup) },
  [
    menuTab('_toggle1', { icon: 'up', key: '6_torviks_10002' }),
    menuTab('_toggle2', { icon: 'star', key: '6_torviks_10003' }),
    menuTab('_toggle3', { icon: 'wrench', key: '6_torviks_10004' }),
  ],
);

/** What stands beside the unit instead of in the panel on the right. */
const besideUnit = (width: number): Record<string, Box> => ({
  _node_slots: { left: 130, right: width + 40, top: 84, bottom: 30, safe: true },
  // Below the chip on the left, above the arrow.
  _node_pilot: { left: 130, top: 432, width: 74, height: 96, safe: true },
});

/**
 * Makes one box for each panel. A holder named in besideUnit() gets its place there, and the
 * others stand on the right with the width of their page. With a width of 400 such a panel reaches
 * 416 in from the right and _node_slots stops at 440, which leaves 24 between them.
 */
const holders: Piece[] = Object.values(unitPages).flatMap(({ panels, width }) =>
  panels.map(({ holder }) => box(holder, besideUnit(width)[holder] ?? { ...panelSide, width })),
);

/**
 * The roster page is split at 694, the width of _node_content and the left edge of _room, so the
 * two have to change together. Both end barHeight above the bottom, where the navigation lies. The
 * counters, the navigation and the legend stand outside both pages and so don't vanish when one of
 * them is switched off.
 */
export default fullScreen(torvikPrefab, { title: 'ui_units', home: true, background: placed('_stand', unitStand) }, [
  box('_node_Page2', { ...whole, active: false }, [
    tabs,
    box('_node_arrows', whole, [
      arrow('_btn_front', 'left', { left: 130, safe: true }),
      arrow('_btn_next', 'right', { right: 442, safe: true }),
    ]),
    ...holders,
  ]),
  box('_node_Page1', whole, [
    box('_node_content', { left: 0, top: 0, bottom: barHeight, width: 694, safe: true }),
    box('_room', { left: 694, right: 0, top: 0, bottom: barHeight, safe: 'left' }, [
      placed('_head', roomHead, { left: 18, top: 76 }),
      placed('_lock', unitLock, { left: 18, top: 174 }),
      tools,
      entries,
    ]),
  ]),
  placed('_res1', itemNum, { right: 240, top: 14, safe: true }),
  placed('_res2', itemNum, { right: 80, top: 14, safe: true }),
  placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  legend('_node_attr'),
]);
