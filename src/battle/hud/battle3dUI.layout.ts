/*
 * Lays out the interface over the battle stage: a plate and a support row for each side, the round
 * at the top, the keys at the bottom, and full-screen layers for effects and cut-ins. Helpers
 * build the pieces of either side from its number, side 2 mirroring side 1. The number also goes
 * into node names by which HudSide finds its labels and pictures, so a name changed here has to
 * change there too. The order of the pieces in the screen matters, since later ones lie over
 * earlier ones; the cut-ins therefore follow the keys.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { Button } from '../../engine/ui/Button';
import { Toggle } from '../../engine/ui/Toggle';
import { lockShade } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  dressed,
  has,
  localPicture,
  type Piece,
  picture,
  placed,
  richText,
  row,
  screen,
  type TextLook,
  text,
  whole,
} from '../../foundation/layout/pieces';
import type { BattleSide } from '../../net/protocol';
import animCaptain from '../stage/cutIns/battleAnimCaptain';
import animPilot from '../stage/cutIns/battleAnimPilot';
import animReinforce from '../stage/cutIns/battleAnimReinforce';
import animWitch from '../stage/cutIns/battleAnimWitch';
import { battle3dUI } from './battle3dUI';
import damageTotal from './battleDamageTotal';
import shipSkillIcon from './battleShipSkillIcon';

/**
 * Colours of the ships' energy numbers, one for each side.
 */
const sideTint = { 1: '#9fe6f3', 2: '#ffb79c' } as const;

/** A piece that stands so far from its side's edge of the screen, clear of a notch. */
const from = (side: BattleSide, distance: number): Box =>
  side === 1 ? { left: distance, safe: 'left' } : { right: distance, safe: 'right' };

/** A side's pieces in order from its edge of the screen. */
const inOrder = (side: BattleSide, pieces: Piece[]) => (side === 1 ? pieces : pieces.toReversed());

/** The player's halo, name and tactics; the slanted end of the plate reaches towards the round. */
const plate = (side: BattleSide): Piece =>
  picture(
    `_plate${side}`,
    `ui/hudPlate${side}`,
    {
      ...(side === 1 ? { left: 0 } : { right: 0 }),
      top: 0,
      width: 470,
      height: 61,
      // The insets keep the ends of the plate from being stretched with its middle: 60 at the
      // slanted end towards the round, 20 at the end by the screen's edge. The two change places
      // for side 2.
      with: (node) => {
        node.$Sprite.insets = side === 1 ? [20, 0, 60, 0] : [60, 0, 20, 0];
      },
    },
    [
      picture(`_imgHalo_${side}`, '', { ...from(side, 16), top: 8, width: 44, height: 44, with: has(Button) }),
      text(`_playName${side}`, {
        ...(side === 1 ? { left: 70, right: 166, safe: 'left' } : { left: 166, right: 70, safe: 'right' }),
        top: 14,
        size: 24,
        bold: true,
        align: side === 1 ? 'left' : 'right',
        outline: { color: color.shade, width: 4 },
      }),
      picture(
        `_imgTactics${side}`,
        '',
        { ...(side === 1 ? { right: 126 } : { left: 126 }), top: 12, width: 36, height: 36 },
        [
          // Beside the name it would be read as the captain's level.
          text(`_labTacticsLevel${side}`, {
            ...(side === 1 ? { left: 42 } : { right: 42 }),
            size: 16,
            color: color.dim,
          }),
        ],
      ),
    ],
  );

/** The mother ship with its energy and skills, then the support robots. */
function support(side: BattleSide): Piece {
  // Icon and number are measured from the side's own edge: the icon takes 4 to 60 and the number
  // begins at 62, from the left for side 1 and from the right for side 2.
  const ship = picture(`shipPlate${side}`, `ui/hudShip${side}`, { width: 104, height: 44 }, [
    picture(`_iconShipIcon${side}`, '', { ...(side === 1 ? { left: 4 } : { right: 4 }), width: 56, height: 36 }),
    text(`_labShipEnergy${side}`, {
      ...(side === 1 ? { left: 62 } : { right: 62 }),
      width: 36,
      size: 24,
      bold: true,
      align: 'center',
      color: sideTint[side],
    }),
  ]);
  // As many as mostSkills in HudSide, which asks for each of them by its index, even to hide it;
  // with fewer here it would find no node.
  const skills = [0, 1, 2, 3].map((index) => placed(`_battleShipSkillIcon${side}_${index}`, shipSkillIcon));
  // Each cell starts hidden, and HudSide switches it on through the icon's parent, so the icon has
  // to stay a direct child of its cell. In these names L and R mark the side instead of its
  // number.
  const robots = [0, 1].map((index) =>
    picture('cell', 'ui/hudSkill', { width: 42, height: 42, active: false }, [
      picture(`_iconReinforce${side === 1 ? 'L' : 'R'}${index}`, '', { width: 38, height: 38 }),
    ]),
  );
  // Shared by the outer row and the two inside it; the outer one then widens the gap to 8.
  const line = { gap: 4, fit: true, height: 44 };
  // Both levels are put in order, or side 2 would be mirrored only in part. From left to right
  // side 1 reads ship, skills 0 to 3, robots 0 and 1; side 2 reads robots 1 and 0, skills 3 to 0,
  // ship. So the ship is nearest the screen's edge on both.
  return row(
    `support${side}`,
    { ...line, ...from(side, 16), top: 72, gap: 8 },
    inOrder(side, [
      row(`_nodeShipSkillInfo${side}`, line, inOrder(side, [ship, ...skills])),
      row(`robots${side}`, line, inOrder(side, robots)),
    ]),
  );
}

/**
 * One size for all the keys; its height is also that of the two rows that hold them.
 */
const keySize = { width: 68, height: 58 };

/** A button at the lower edge: a sign and a word below it. */
function keyButton(name: string, icon: string, word: TextLook, place: Box = {}, isOn = false): Piece {
  // A key that is on has cyan ink and a back of its own, as the keys for x2 and x3 do.
  const ink = isOn ? color.cyan : color.text;
  // The caller's place and word are spread last, so they can override the size and the look given
  // here.
  return picture(name, isOn ? 'ui/hudKeyOn' : 'ui/hudKey', dressed({ ...keySize, ...place }, has(Button)), [
    picture('icon', icon, { top: 6, width: 26, height: 26, color: ink }),
    text('word', { size: 16, weight: 600, bottom: 4, left: 1, right: 1, align: 'center', color: ink, ...word }),
  ]);
}

/**
 * The word is a picture here, not a text. Further children come after it and so lie over it, as
 * the lock on _btnSkip1 does.
 */
const wordButton = (name: string, path: string, children: Piece[] = []): Piece =>
  picture(name, 'ui/hudKey', dressed(keySize, has(Button)), [localPicture('word', path, keySize), ...children]);

/** On while the battle runs. */
const pauseToggle = picture(
  '_btnplay',
  'ui/hudKey',
  {
    ...keySize,
    // Finds its two marks by name, so the children below have to be there when it runs and must
    // keep the names pause and play. While the toggle is on the pause sign shows, otherwise the
    // play sign.
    with: (node) => {
      const toggle = node.addComponent(Toggle);
      toggle.checkMark = node.getChildByName('pause');
      toggle.uncheckMark = node.getChildByName('play');
    },
  },
  [
    picture('pause', 'ui/icon/pause', { width: 30, height: 30 }),
    picture('play', 'ui/icon/play', { width: 30, height: 30, color: color.cyan }),
  ],
);

/** Everything flat over the stage: first what follows its units, then the interface itself. */
export default screen(battle3dUI, [
  box('_shipFollowSkillRoot', whole),
  box('_node2dFollowNode3dRoot', whole),
  box('_topSpineRoot', { ...whole, active: false }),
  picture('foot', 'ui/hudFoot', { left: 0, right: 0, bottom: 0, height: 130 }),
  plate(1),
  plate(2),
  support(1),
  support(2),
  picture('round', 'ui/hudRound', { top: 0, width: 222, height: 69 }, [
    text('caption', { key: '5_battleRound', size: 16, top: 2, color: color.dim }),
    richText('_labRound', { size: 34, weight: 700, top: 22, align: 'center' }),
  ]),
  placed('_battleDamageTotal', damageTotal, { top: 92 }),
  // Under the enemy's name, clear of heads and of the player's own row.
  box('_rootBossHP', { right: -39, top: 66, width: 640, height: 64, scale: 0.84, safe: 'right' }),

  row('keysLeft', { left: 16, bottom: 16, height: 58, gap: 8, fit: true, safe: 'left' }, [
    keyButton('_btnLevelBattle', 'ui/icon/exit', { key: '4_thread20' }),
    wordButton('_btnQuit', 'battle/_btnQuit'),
  ]),
  row('keysRight', { right: 16, bottom: 16, height: 58, gap: 8, fit: true, safe: 'right' }, [
    pauseToggle,
    keyButton('_btnWuzhi', 'ui/icon/bag', { key: '5_battleBtnWuzhi' }),
    keyButton('_btnStatus', 'ui/icon/report', { key: '5_battleBtnStatus' }),
    keyButton('_btnSpeed1', 'ui/icon/speed', { text: 'x1' }),
    keyButton('_btnSpeed2', 'ui/icon/speed', { text: 'x2' }, {}, true),
    keyButton('_btnSpeed3', 'ui/icon/speed', { text: 'x3' }, {}, true),
    wordButton('_btnSkip1', 'battle/_btnSkip1', [
      lockShade('_skipLock', picture('icon', 'ui/lock', { right: 5, top: 5, width: 16, height: 16 })),
    ]),
  ]),
  placed('animPilot', animPilot, whole),
  placed('animCaptain', animCaptain, whole),
  placed('animReinforce', animReinforce, whole),
  placed('animSwitch', animWitch, whole),
  box('_spineBattleStart', { active: false, with: has(Skeleton) }),
]);
