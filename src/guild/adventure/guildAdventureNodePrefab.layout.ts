/*
 * Lays out the 320 by 536 panel about the chosen enemy: name and description, hits so far with the
 * last member to land one, three ways to fight, rewards and the challenge button. It holds places,
 * colours and fixed texts; the underscored pieces are there for guildAdventureNodePrefab to find.
 * The three ways share one builder, so they differ just in number, text key and tint.
 */
import { Button } from '../../engine/ui/Button';
import { amberButton, iconButton, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { fill, framed, has, type Piece, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import { guildAdventureNodePrefab } from './guildAdventureNodePrefab';

/**
 * The order is the numbering: the first entry becomes way 1, and its hits text comes from
 * guild_raidHits1.
 */
const ways: [key: string, tint: string][] = [
  ['9_guild_29', '#7be89a'],
  ['9_guild_30', '#ffc858'],
  ['9_guild_31', '#ff8a5a'],
];

/**
 * Names count from 1 while the list counts from 0, so index 0 gives _btnWay1, _labWay1 and
 * _labPower1.
 */
const way = (index: number): Piece => {
  const [key, tint] = ways[index];
  const number = index + 1;
  // Rows of 54 every 60: the tops are 148, 208 and 268, and the last row ends at 322, just above
  // the caption at 334.
  const place = { left: 12, right: 12, top: 148 + index * 60, height: 54, with: has(Button) };
  return framed(`_btnWay${number}`, 'ui/row', place, [
    fill('tint', tint, { left: 1, width: 4, height: 32 }),
    text(`_labWay${number}`, { key, left: 18, width: 84, size: 20, bold: true }),
    picture('power', 'ui/icon/power', { left: 106, width: 20, height: 20, color: color.dim }),
    text(`_labPower${number}`, { left: 130, width: 76, size: 18, weight: 600 }),
    text('hits', {
      key: `guild_raidHits${number}`,
      right: 14,
      width: 74,
      size: 18,
      bold: true,
      align: 'right',
      color: '#b9df1b',
    }),
  ]);
};

/**
 * The heights are tuned to each other: rewards reach from 360 to 424, and the challenge button
 * starts at 536 - 16 - 76 = 444. Four rewards of 64 take 256 of the 280 available, leaving 24 for
 * gaps.
 */
export default widget(guildAdventureNodePrefab, 320, 536, [
  panel(whole),
  text('_labName', { left: 20, width: 236, top: 14, size: 26, bold: true }),
  text('_labLine', {
    ...{ left: 20, width: 240, top: 46, height: 44, size: 17 },
    flow: 'fit',
    align: 'left',
    color: color.dim,
  }),
  iconButton('_btnMark', 'ui/icon/flag', { right: 14, top: 12, width: 44, height: 44, ink: color.cyan }),
  fill('ground', color.ink, { left: 1, right: 1, top: 94, height: 48, opacity: 150 }, [
    text('caption', { key: 'guild_raidHitsDone', left: 19, width: 70, size: 17, color: color.dim }),
    text('_labProgress', { left: 92, width: 76, size: 20, bold: true, color: color.cyan }),
    placed('_head', head, { left: 170, width: 38, height: 38 }),
    text('_labLast', { left: 214, right: 12, size: 17, weight: 600 }),
  ]),
  way(0),
  way(1),
  way(2),
  text('caption', { key: '9_guild_34', left: 20, top: 334, width: 200, size: 17, weight: 600, color: color.dim }),
  rewards('_rewards', { left: 20, right: 20, top: 360, size: 64, most: 4, justify: 'start' }),
  amberButton('_btnChallenge', '9_guild_28', {
    left: 16,
    right: 16,
    width: 288,
    bottom: 16,
    height: 76,
    size: 26,
    second: '_labLeft',
  }),
]);
