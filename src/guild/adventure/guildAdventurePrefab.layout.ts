/*
 * Lays out the popup from which a guild adventure is entered: a card with the picture, the
 * countdown, two facts and four buttons, inside a frame with the morale and a help button. Only
 * places, sizes and fixed texts are set here; the two classes from guildAdventurePrefab fill in
 * the values at run time and find the nodes by their names, so a name cannot change on one side
 * alone.
 */
import { Reminder } from '../../data/Reminder';
import { amberButton, button, iconButton, popup, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  has,
  type Piece,
  picture,
  placed,
  screen,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { guildAdventureItemPrefab, guildAdventurePrefab } from './guildAdventurePrefab';

/**
 * Returns two pieces, which is why callers spread the result. The value shares the left edge of
 * its caption and sits 34 lower.
 */
const fact = (key: string, name: string, left: number): Piece[] => [
  text(`caption${name}`, { key, left, bottom: 124, width: 170, size: 17, color: '#b9d4c8' }),
  text(name, { left, bottom: 90, width: 170, size: 26, bold: true }),
];

/**
 * The forest is larger than the card, 1160 by 653 against 852 by 460, so the clipped view cuts off
 * what would reach beyond it.
 */
const expedition = widget(guildAdventureItemPrefab, 852, 460, [
  clipped('view', whole, [
    picture('forest', 'ui/guild/forest', { width: 1160, height: 653 }),
    picture('board', 'ui/guild/board', { centerX: 150, centerY: 56, width: 640, height: 419 }),
  ]),
  fill('shade', color.ink, { left: 0, right: 0, bottom: 0, height: 170, opacity: 170 }),
  countdown('_time', { left: 24, top: 20, width: 420, size: 18, weight: 600 }),
  ...fact('9_guild_22', '_labPower', 24),
  ...fact('6_guildAdventure_10002', '_labGuards', 214),
  button('_btnPreview', '9_guild_21', { left: 24, bottom: 20, width: 150, height: 56 }),
  button('_btnRewards', '9_guild_20', { left: 186, bottom: 20, width: 150, height: 56 }),
  button('_btnBoxes', 'guild_raidBoxes', { left: 348, bottom: 20, width: 190, height: 56, with: has(Reminder) }, [
    redDot(),
  ]),
  amberButton(
    '_btnGo',
    '9_guild_17',
    { right: 24, bottom: 20, width: 270, height: 72, size: 26, with: has(Reminder) },
    [redDot()],
  ),
]);

/**
 * The morale strip ends at 36 and the card begins at 44, so they do not overlap.
 */
export default screen(guildAdventurePrefab, [
  popup('9_guild_16', { width: 900, height: 590 }, [
    placed('_item', expedition, { left: 0, top: 44 }),
    box('morale', { left: 0, top: -4, width: 400, height: 40 }, [
      text('caption', { key: '9_guild_24', left: 0, width: 120, size: 18, color: color.dim }),
      text('_labMorale', { left: 124, width: 120, size: 24, bold: true, color: '#b9df1b' }),
    ]),
    iconButton('_btnHelp', 'ui/icon/help', { right: 0, top: -6, width: 44, height: 44, ink: color.cyan }),
  ]),
]);
