/*
 * Builds the bar from the table of areas: a row of equal toggles on the left and a broad campaign
 * button on the right. Each toggle holds two faces, plain and marked, under a possible lock and a
 * red dot. The pieces are described first, and the components are added to a node by its `with`
 * hook.
 */
import { Reminder } from '../../data/Reminder';
import type { Node } from '../../engine/node/Node';
import { Button } from '../../engine/ui/Button';
import { Toggle, ToggleGroup } from '../../engine/ui/Toggle';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { lock, lockCover } from '../menuButton';
import { type AreaName, areaNames, areaOf, areas } from './areas';
import { navigationPrefab } from './navigationPrefab';

/**
 * The row ends 260 + 32 = 292 from the right edge. The button takes 16 + 260 of that, which leaves
 * a gap of 16.
 */
const campaignWidth = 260;
/**
 * Has no unlock id, so its cover shows the picture of a lock and no level.
 */
const campaignDoor = { screen: areas._btnReversi.screen };

function toggle(name: AreaName): Piece {
  const { icon, key, unlock, screen } = areaOf(name);
  // Called once for each state, as the two faces differ only in their ink.
  const face = (ink: string): Piece[] => [
    picture('icon', `ui/icon/${icon}`, { top: 8, width: 36, height: 36, color: ink }),
    text('label', { key, size: 17, weight: 600, left: 8, right: 8, bottom: 8, align: 'center', color: ink }),
  ];
  const dress = (node: Node) => {
    node.addComponent(Button);
    node.addComponent(Reminder);
    // The marks are looked up by name, so the children must be called `on` and `off`.
    Object.assign(node.addComponent(Toggle), {
      checkMark: node.getChildByName('on'),
      uncheckMark: node.getChildByName('off'),
      interactable: false,
    });
    // Has to go with the cover below under the same condition, because the lock looks for a child
    // named `lock`.
    if (screen) lock(node, { unlock, screen });
  };
  return box(name, { width: 132, height: 80, with: dress }, [
    framed('off', 'ui/panel', whole, face(color.text)),
    framed('on', 'ui/panelOn', { ...whole, active: false }, face(color.cyan)),
    ...(screen ? [lockCover({ unlock, screen })] : []),
    redDot({ right: -3, top: -5 }),
  ]);
}

const campaign: Piece = framed(
  '_btnReversi',
  'ui/campaign',
  {
    right: 16,
    top: 6,
    width: campaignWidth,
    height: 90,
    safe: true,
    // No `Toggle` here: this button stands outside the group and is never checked.
    with: (node) => {
      has(Button)(node);
      has(Reminder)(node);
      lock(node, campaignDoor);
    },
  },
  [
    text('label', {
      key: 'ui_campaign',
      size: 34,
      bold: true,
      left: 14,
      right: 14,
      top: 12,
      color: color.onAmber,
      align: 'center',
    }),
    text('_labChapter', { size: 17, weight: 600, left: 14, right: 14, bottom: 12, color: '#5c3c00', align: 'center' }),
    lockCover(campaignDoor),
    redDot({ right: -2, top: -4 }),
  ],
);

/** Stands at the lower edge of the screen that holds it. */
export default widget(
  navigationPrefab,
  1280,
  104,
  [
    fill('ground', color.ink, { ...whole, opacity: 235, blocks: true }),
    fill('line', color.line, { left: 0, right: 0, top: 0, height: 1 }),
    row(
      'toggles',
      { left: 16, right: campaignWidth + 32, top: 12, height: 80, share: true, safe: true, with: has(ToggleGroup) },
      areaNames.filter((name) => name !== '_btnReversi').map(toggle),
    ),
    campaign,
  ],
  { left: 0, right: 0, bottom: 0 },
);
