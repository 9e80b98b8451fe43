/*
 * Builds the hub from a few small makers: station pictures, plates with a system's name and state,
 * decks that join both into one touch area, ships and plain entries. What a system shows and how
 * it is locked comes from `systems`, sizes and spots come from `station`. Node names are the link
 * to `spacePortPrefab`: from `_trade` come `_state_trade`, `_bar_trade` and `_line_trade`, and
 * that class puts the same names together again.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { Graphics } from '../../engine/draw/Graphics';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import reserchIconsPrefab from '../../fleet/research/reserchIconsPrefab';
import { iconButton, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  fill,
  framed,
  has,
  type Piece,
  picture,
  placed,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { lock, lockCover, menuButton } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import energyCounter from '../dispatch/energyCounter';
import workshopSupplySpeed from '../workshop/workshopSupplySpeed';
import { StationRing } from './StationRing';
import { spacePortPrefab } from './spacePortPrefab';
import { type Deck, shownAt, shownIn, spots, views } from './station';
import { type SystemName, systems } from './systems';

const plateHeight = 62;

/**
 * `more` is spread last, so it can overrule the view's own box. The name `tower` gives the node
 * `_towerPart`.
 */
const part = (name: keyof typeof views, more: Box = {}) =>
  picture(`_${name}Part`, `ui/port/${name}`, { ...shownIn(views[name]), ...more });

/** A sign, the system's name, and what goes on there. */
const plate = (name: SystemName): Piece =>
  framed('plate', 'ui/panel', { centerY: -93, width: 208, height: plateHeight }, [
    fill('sign', '#244b62', { left: 1, top: 12, bottom: 1, width: 49, opacity: 136 }),
    picture('icon', `ui/icon/${systems[name].icon}`, { left: 11, width: 30, height: 30, color: color.cyan }),
    text('name', { key: systems[name].key, left: 62, right: 10, top: 6, size: 20, bold: true }),
    ...(name === '_research'
      ? [placed('progress', reserchIconsPrefab, { left: 62, bottom: 6 })]
      : [
          text(`_state${name}`, { left: 62, right: 10, top: 30, size: 16, color: '#b9d3e0' }),
          progressBar(`_bar${name}`, { left: 62, right: 14, bottom: 7, height: 4, active: false }),
        ]),
    framed(`_line${name}`, 'ui/panelOn', { ...whole, opacity: 0 }),
    lockCover(systems[name].door, -22),
  ]);

/** A deck and its plate are one touch area. */
const deck = (name: SystemName & `_${Deck}`, more: Piece[] = []): Piece => {
  // Without its underscore the system's name is also that of its spot, its view and its picture:
  // `_trade` becomes `trade`. A new deck needs that word in all three places.
  const place = name.slice(1) as Deck;
  const dress = (node: Node) => {
    has(Button)(node);
    node.addComponent(Reminder).refreshReminder(systems[name].kinds);
    // Has to come before the next line, which already works with `$Unlock`. The cover is looked up
    // below the deck by name, so the plate must be in place when `dress` runs.
    lock(node, systems[name].door);
    node.$Unlock.maskTarget = node.find('lock');
  };
  // Later children lie on top: `more` goes over the deck's picture but under the plate, and the
  // red dot over everything.
  return box(name, { ...shownAt(spots[place]), width: 248, height: 250, with: dress }, [
    part(place),
    ...more,
    plate(name),
    redDot({ right: 12, top: 180 }),
  ]);
};

/**
 * The kind is the number in the picture's name. Kind 4, the freighter here, is the ship that also
 * takes off on the dispatch screen.
 */
const ship = (name: string, kind: number, place: Box = {}) =>
  picture(name, `ui/port/trader${kind}`, { width: 112, height: 56, ...place });

/**
 * The way into a system that has no deck. Each button is 116 wide, so those at 16, 140 and 264
 * from the right stand 8 apart. They have no `_line` node, which `enter` needs, so their taps must
 * go straight to `open`.
 */
const entry = (name: SystemName, right: number): Piece => {
  const { icon, key, kinds, door } = systems[name];
  // The place is written after `door`, so nothing in a door can move the button.
  return menuButton(name, { icon, key, kinds, ...door, right, top: 80, width: 116, height: 76, safe: true });
};

/** The station over its world; each deck is the way into a system. */
export default fullScreen(
  spacePortPrefab,
  {
    title: 'ui_spacePort',
    background: picture('background', 'ui/port/orbit', { width: 1700, height: 960 }),
  },
  [
    box('_sky', whole, [
      ship('_far1', 1, { centerX: -260, centerY: 228, scale: 0.8 }),
      ship('_far2', 2, { centerX: 180, centerY: 236 }),
      ship('_far3', 3, { centerX: 260, centerY: 110, scale: 0.6 }),
    ]),
    box('_port', { centerX: 0, centerY: 4, width: 1180, height: 560 }, [
      part('ways'),
      box('core', shownAt(spots.core), [
        part('core'),
        box('_ringBehind', { with: has(Graphics) }),
        part('tower'),
        box('_ring', {
          // The ring draws on its own node and therefore needs graphics here, besides those of
          // `_ringBehind`. The order of the four children matters: the tower has to lie between
          // the two drawings.
          with: (node) => {
            has(Graphics)(node);
            has(StationRing)(node);
          },
        }),
      ]),
      deck('_research'),
      deck('_dispatch'),
      ship('_freighter', 4),
      deck('_trade', [part('trolley')]),
      deck('_workshop', [
        picture('_glow1', 'ui/glow', { centerX: 49, centerY: 137, width: 56, height: 56, color: '#ff9a2e' }),
        picture('_glow2', 'ui/glow', { centerX: 61, centerY: 107, width: 56, height: 56, color: '#ff9a2e' }),
        picture('_glow3', 'ui/glow', { centerX: 56, centerY: 11, width: 76, height: 52, color: '#ffb52e' }),
      ]),
    ]),
    placed('_supply', workshopSupplySpeed, { left: 16, top: 80, safe: true, with: has(Button) }),
    entry('_miner', 264),
    entry('_station', 140),
    entry('_facilities', 16),
    placed('_energy', energyCounter, { right: 16, top: 10, safe: true }),
    iconButton('_btnHelp', 'ui/icon/help', { right: 292, top: 10, ink: color.cyan, safe: true }),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
