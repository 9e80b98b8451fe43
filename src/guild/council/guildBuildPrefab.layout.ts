/*
 * Builds the council popup from pieces and binds it to the class imported from
 * './guildBuildPrefab'. The class finds its nodes by name through `$ui`, so the names given here
 * are the contract between the two: `_labLevel`, `_cost` or `_box1` can't be renamed on one side
 * alone. Both pages lie in the same room: `_build` with the donation, the tasks and the boxes, and
 * `_manage`, which starts inactive. The guild's flag stands outside `_build`, so hiding that page
 * doesn't hide the flag with it.
 */
import { amberButton, list, progressBar } from '../../foundation/layout/controls';
import { figure, inThousands } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import {
  box,
  fill,
  framed,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import costCount from '../../home/prices/costCount.layout';
import { flag } from '../flag/guildFlag';
import { activeBox } from './activeBox.layout';
import guildBuildManage from './guildBuildManagePrefab.layout';
import { guildBuildPrefab } from './guildBuildPrefab';
import guildTaskItemPrefab from './guildTaskItemPrefab.layout';
import { nearRoom, roomHeight } from './nearRoom';

/**
 * For the texts that lie on the picture of the room, above `roomHeight`, where the ground behind
 * them isn't one even colour.
 */
const outline = { color: color.ink, width: 4 };

/**
 * The text gets the name `_lab_` plus `name`, so 'hp_max' becomes `_lab_hp_max`, and that is where
 * the class writes the value. The icon is passed separately because its file may be called
 * otherwise, as 'hp' is for 'hp_max'. Three of these with two gaps of 12 take 3 * 112 + 24 = 360,
 * which fits the 380 of their row.
 */
const bonus = (name: string, icon: string): Piece =>
  row(name, { width: 112, height: 32, gap: 6 }, [
    picture('icon', `$bundleRes/public/preload/property/${icon}`, { width: 26, height: 26 }),
    text(`_lab_${name}`, { size: 21, bold: true, outline }),
  ]);

/**
 * The left column below the room. It is 336 wide and the tasks begin at 352, which leaves a gap of
 * 16. Inside, what the guild gets starts at 116, just right of the reward (20 + 90). The button
 * reaches up to 16 + 58 = 74 from the bottom and the cost stands at 86, so a higher button needs
 * the cost moved up too.
 */
const donation = framed('_donation', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
  text('title', { key: '7_guild56', left: 20, top: 14, width: 150, size: 24, bold: true }),
  text('_labDonations', { right: 20, top: 20, width: 160, size: 17, color: color.dim }),
  text('_labLine', { left: 20, right: 20, top: 48, size: 17, color: '#b9d3e0' }),
  text('caption', { key: '4_guild87', left: 20, top: 80, size: 16, color: color.dim }),
  rewards('_rewards', { left: 20, top: 104, width: 90, size: 84, most: 1 }),
  row('exp', { left: 116, top: 112, width: 200, height: 30, gap: 8 }, [
    picture('icon', 'ui/icon/guild', { width: 24, height: 24, color: color.cyan }),
    text('_labExp', { size: 20, bold: true }),
    text('words', { key: '7_guild10', size: 17, color: color.dim }),
  ]),
  row('active', { left: 116, top: 148, width: 200, height: 30, gap: 8 }, [
    picture('icon', 'ui/icon/fire', { width: 24, height: 24, color: color.amber }),
    text('_labActive', { size: 20, bold: true }),
    text('words', { key: '4_guild85', size: 17, color: color.dim }),
  ]),
  placed('_cost', costCount, { left: 20, bottom: 86 }),
  amberButton('_btnDonate', '7_guild56', { left: 20, right: 20, bottom: 16, height: 58, size: 24 }),
]);

/** What members do together: donations, tasks, and boxes that open by everybody's work. */
export default screen(guildBuildPrefab, [
  nearRoom(
    '7_guild1',
    'nearCouncil',
    [
      flag('_flag', 150, { top: -10 }),
      box('_build', whole, [
        text('_labLevel', { left: 2, top: 130, size: 34, bold: true, outline }),
        text('_labProgress', { left: 160, top: 146, width: 170, size: 17, align: 'right', outline }),
        progressBar('_exp', { left: 2, top: 180, width: 330, height: 10, tint: color.amber }),
        text('everybody', { key: '4_guild75', right: 2, top: 138, width: 380, size: 17, outline }),
        row('bonus', { right: 2, top: 166, width: 380, height: 32, justify: 'end', gap: 12 }, [
          bonus('hp_max', 'hp'),
          bonus('atk', 'atk'),
          bonus('def', 'def'),
        ]),
        donation,
        list('_tasks', {
          ...{
            left: 352,
            right: 0,
            top: roomHeight + 6,
            bottom: 112,
            cell: guildTaskItemPrefab,
            gap: 6,
            stretch: true,
          },
        }),
        framed('_activity', 'ui/well', { left: 352, right: 0, bottom: 0, height: 104 }, [
          text('caption', { key: 'guild_everybodysWork', left: 18, top: 14, width: 160, size: 16, color: color.dim }),
          figure('_labToday', { left: 17, top: 38, width: 150, size: 32, align: 'left' }, inThousands),
          fill('way', '#26384a', { left: 190, right: 40, top: 46, height: 8 }),
          progressBar('_work', { left: 190, right: 40, top: 46, height: 8, ground: color.line }),
          box(
            '_boxes',
            { left: 190, right: 40, top: 0, bottom: 0 },
            [1, 2, 3].map((id) => activeBox(`_box${id}`)),
          ),
        ]),
      ]),
      placed('_manage', guildBuildManage, { left: 0, right: 0, top: 0, bottom: 0, active: false }),
    ],
    [
      ['_tabBuild', '7_guild11'],
      ['_tabManage', '7_guild12'],
    ],
  ),
]);
