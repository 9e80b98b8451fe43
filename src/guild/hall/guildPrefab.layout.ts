/*
 * Lays out the guild hall as a full screen run by the class guildPrefab: a sky with a passing
 * ship, the house with its rooms, a card of facts about the guild, a menu and the navigation bar.
 * Nodes that the class reaches through $ui have names with a leading underscore, so renaming one
 * means changing both sides. Sky and house are separate boxes of the same size; that lets the
 * house zoom towards a room while the sky stays still. Within the house the order matters: the
 * cellar front comes after the resident and so covers its lower part.
 */
import { Currency } from '../../data/bag/itemKinds';
import { color } from '../../foundation/layout/look';
import {
  type Box,
  box,
  column,
  dressFrame,
  fill,
  type Piece,
  picture,
  placed,
  row,
  text,
} from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import { flag } from '../pieces/guildFlag';
import { guildPrefab } from './guildPrefab';
import { roomAt } from './guildRoom';

/**
 * Three buttons of 90 with two gaps of 8 make 286, the width of the menu row and of the card above
 * it.
 */
const menu = { width: 90, height: 76 } as const;

/**
 * A caption with a fixed language key, and beside it a text that stays empty until the class fills
 * it under `name`. `place` is spread last, so it can also override the size and the gap. The rows
 * at 47 and 69 follow each other without a gap because each is 22 high.
 */
const fact = (key: string, name: string, place: Box = {}): Piece =>
  row(key, { width: 180, height: 22, gap: 6, ...place }, [
    text('caption', { key, size: 16, color: color.dim }),
    text(name, { size: 17, weight: 600 }),
  ]);

/** A hollow rock, cut open: each room of the guild is an entry. */
export default fullScreen(
  guildPrefab,
  {
    title: 'ui_guild',
    home: true,
    currencies: [Currency.guildMerit],
    background: picture('background', 'ui/guild/night', { width: 1740, height: 980 }),
  },
  [
    box('sky', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
      picture('_freighter', 'ui/guild/freighter', { left: 150, top: 384, width: 120, height: 70 }),
    ]),
    box('_house', { centerX: 0, bottom: 0, width: 1280, height: 720 }, [
      picture('house', 'ui/guild/house', { left: 230, top: 40, width: 1130, height: 600 }),
      picture('_resident', '', { left: 554, bottom: 80, natural: true, anchorY: 0 }),
      picture('front', 'ui/guild/cellarFront', { left: 496, top: 306, width: 420, height: 334 }),
      flag('_hallFlag', 100, { left: 633, top: 92 }),
      roomAt('council'),
      roomAt('war'),
      roomAt('gifts'),
      roomAt('lab'),
      roomAt('shop'),
      roomAt('cellar'),
      roomAt('dock'),
      roomAt('office'),
      roomAt('twisted'),
      roomAt('bounties'),
    ]),
    column('side', { left: 16, top: 80, width: 286, height: 288, safe: true }, [
      column('card', { width: 286, fit: true, gap: 5, with: (node) => dressFrame(node, 'ui/panel') }, [
        box('head', { width: 286, height: 121 }, [
          flag('_flag', 84, { left: 18, top: 8 }),
          picture('_plate', '', { left: 98, top: 10, width: 180, height: 34, opacity: 120 }),
          text('_labName', { left: 102, right: 10, top: 12, size: 25, bold: true }),
          fact('4_guild40', '_labLevel', { left: 102, top: 47 }),
          fact('4_guild39', '_labMembers', { left: 102, top: 69 }),
          fact('4_guild41', '_labLeader', { left: 14, top: 94 }),
          fill('line', color.line, { left: 14, right: 14, bottom: 0, height: 1 }),
        ]),
        text('_labNotice', { width: 258, size: 17, flow: 'wrap', align: 'left', color: '#c9dde8' }),
        text('caption', { key: '7_guild13', width: 258, height: 30, size: 16, align: 'left', color: color.dim }),
      ]),
      row('menu', { width: 286, height: 76, gap: 8 }, [
        menuButton('_btnManage', { icon: 'team', key: 'guild_members', ...menu }),
        menuButton('_btnApplications', { icon: 'addUser', key: 'guild_requests', ...menu }),
        menuButton('_btnSettings', { icon: 'gear', key: 'guild_settings', ...menu }),
      ]),
    ]),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
