/*
 * Arranges the full screen of guildAdventureMapPrefab: the forest with the board behind, and menu,
 * countdown, clock strip, box button and enemy panel in front. The field starts out empty, since
 * the class fills it with clouds and enemies. Beams and the own machine are siblings of the field
 * and not inside it, so what the class adds there does not mix with them.
 */
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, picture, placed, whole } from '../../foundation/layout/pieces';
import { countdown } from '../../foundation/widgets/Countdown';
import { fullScreen } from '../../home/fullScreen';
import { menuButton } from '../../home/menuButton';
import clock from './guildAdventureMapInfoMiniPrefab.layout';
import { guildAdventureMapPrefab } from './guildAdventureMapPrefab';
import node from './guildAdventureNodePrefab.layout';

const merit = 6;
/**
 * Shared by the five menu buttons. Their tops go up by 84 from 80 to 416, which leaves 8 between
 * buttons 76 high.
 */
const menu = { left: 16, width: 90, height: 76, safe: true } as const;
/**
 * Anchored at the left end, because the class puts that end on a guard, then turns and stretches
 * the beam. The width has to equal beamLength there, or the beams miss the relic.
 */
const beam = { width: 200, height: 24, anchorX: 0 };

/**
 * The class builds the names _beam0 to _beam2 from a running number, so the numbering has to start
 * at 0 without gaps.
 */
export default fullScreen(
  guildAdventureMapPrefab,
  {
    title: '9_guild_16',
    help: '_btnHelp',
    home: true,
    currencies: [merit],
    background: box('background', whole, [
      picture('forest', 'ui/guild/forest', { width: 1740, height: 980 }),
      box('_map', { centerX: -120, centerY: -38, width: 1100, height: 720 }, [
        picture('board', 'ui/guild/board', { width: 1100, height: 720 }),
        picture('light', 'ui/guild/relicLight', { centerY: 230, width: 420, height: 340 }),
        box('_field', { width: 1100, height: 720 }),
        picture('_beam0', 'ui/guild/beam', beam),
        picture('_beam1', 'ui/guild/beam', beam),
        picture('_beam2', 'ui/guild/beam', beam),
        box('_me', { width: 84, height: 46 }, [
          picture('ring', 'ui/guild/ownRing', { width: 84, height: 46 }),
          picture('_machine', '', { bottom: 14, width: 96, height: 114 }),
        ]),
      ]),
    ]),
  },
  [
    countdown('_time', { right: 246, top: 20, width: 300, size: 18, align: 'right', color: color.dim, safe: true }),
    menuButton('_btnMap', { icon: 'map', key: '9_guild_12', top: 80, ...menu }),
    menuButton('_btnRecords', { icon: 'report', key: '9_guild_11', top: 164, ...menu }),
    menuButton('_btnBuffs', { icon: 'up', key: '9_guild_13', top: 248, ...menu }),
    menuButton('_btnRanks', { icon: 'rank', key: '9_guild_10', top: 332, ...menu }),
    menuButton('_btnShop', { icon: 'shop', key: '9_guild_9', top: 416, ...menu }),
    placed('_clock', clock, { left: 0, right: 0, bottom: 0, height: 96 }),
    button('_btnBoxes', 'guild_raidBoxes', {
      icon: 'ui/icon/gift',
      right: 16,
      bottom: 16,
      width: 320,
      height: 62,
      safe: true,
    }),
    placed('_node', node, { right: 16, top: 80, safe: true }),
  ],
);
