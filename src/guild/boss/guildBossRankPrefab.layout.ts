import { Button } from '../../engine/ui/Button';
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { color } from '../../foundation/layout/look';
import { box, fill, has, type Piece, placed, text, whole, widget } from '../../foundation/layout/pieces';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import { bossPlace, guildBossRankPrefab } from './guildBossRankPrefab';

const rowHeight = 50;

const place = widget(bossPlace, 354, rowHeight, [
  box('_full', whole, [
    box(
      '_bar',
      {
        ...{ left: 0, right: 0, top: 0, bottom: 1, opacity: 56 },
        with: (node) => {
          node.addComponent(ProgressBar).bar = node.getChildByName('bar');
        },
      },
      [fill('bar', color.amber, { height: rowHeight - 1 })],
    ),
    text('_labPlace', { left: 0, width: 28, size: 20, bold: true, align: 'center' }),
    placed('_head', head, { left: 32, width: 44, height: 44 }),
    text('_labName', { left: 88, right: 100, size: 18, weight: 600 }),
    text('_labDamage', { right: 8, width: 90, size: 20, bold: true, align: 'right' }),
  ]),
  text('_empty', { key: '4_activity8', left: 88, right: 8, size: 17, color: color.dim }),
  fill('line', color.line, { left: 0, right: 0, bottom: 0, height: 1 }),
]);

const way = (name: string, key: string, top: number, width = 120): Piece =>
  text(name, {
    ...{
      key,
      right: 0,
      top: top - 12,
      width,
      height: 44,
      size: 17,
      weight: 600,
      align: 'right',
      color: color.cyan,
    },
    with: has(Button),
  });
const caption = { left: 0, size: 17, weight: 600, color: color.dim } as const;

export default widget(guildBossRankPrefab, 354, 372, [
  text('caption', { key: '4_guild120', top: 0, width: 230, ...caption }),
  way('_btnDetails', '4_guild123', 0),
  ...[0, 1, 2, 3].map((slot) => placed(`_row${slot}`, place, { left: 0, top: 30 + slot * rowHeight })),
  text('_labBand', { top: 246, width: 130, ...caption }),
  text('_labOwn', { left: 130, top: 246, width: 164, size: 17, align: 'right' }),
  way('_btnAll', '3_syncTargetSelect0', 246, 60),
  rewards('_rewards', { left: 0, right: 0, top: 276, size: 64, most: 5, justify: 'start' }),
]);
