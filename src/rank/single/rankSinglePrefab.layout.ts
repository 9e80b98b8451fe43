/*
 * Lays out the full screen of a single ranking: the player's own panel on the left, the podium in
 * the middle and the list of the others on the right. The names with an underscore are those the
 * rankSinglePrefab component fills in.
 */
import { button, list, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, text } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import head from '../../home/items/headPrefab.layout';
import { rewards } from '../../home/items/rewardRow';
import { podium } from '../board/podium.layout';
import { rankRow } from '../rows/rankRow.layout';
import { rankSingle123 } from './rankSingle123';
import { rankSinglePrefab } from './rankSinglePrefab';
import { rankSinglePrefabItem } from './rankSinglePrefabItem';

/**
 * The own panel starts at 16 and is 232 - 16 = 216 wide, so it ends at 232; the middle begins 8
 * further on, at 240. On the right, 388 is the list's 372 plus its margin of 16.
 */
const ownWidth = 232;
/**
 * A dim heading with a fixed text key, placed above the value it names.
 */
const caption = (name: string, key: string, top: number) =>
  text(name, { key, size: 17, left: 16, right: 16, top, align: 'center', color: color.dim });
/**
 * Has no key, because the component writes the text at run time.
 */
const value = (name: string, top: number, size: number) =>
  text(name, { size, bold: true, left: 16, right: 16, top, align: 'center' });

export default fullScreen(rankSinglePrefab, { title: '3_pvpPointsRace6', home: true, background: 'ui/bg/ranks' }, [
  box('middle', { left: ownWidth + 8, right: 388, top: 64, bottom: 0 }, [
    podium('_podium', rankSingle123, ['_rankSingle123_1', '_rankSingle123_2', '_rankSingle123_3']),
  ]),
  panel({ left: 16, width: ownWidth - 16, top: 84, height: 470, safe: true }, [
    placed('_head', head, { top: 18, width: 84, height: 84 }),
    value('_labName', 108, 20),
    caption('rank', '4_activity36', 148),
    value('_labPlace', 170, 34),
    caption('_labCaption', '5_rankSingle1', 226),
    value('_labScore', 248, 26),
    caption('rewards', '4_FORTRESS2', 300),
    rewards('_rewards', { top: 328, left: 12, right: 12, size: 60, gap: 6, most: 3, justify: 'center' }),
    button('_btnReward', '3_rankPrefab4', { bottom: 16, width: 168, height: 48, icon: 'ui/icon/gift' }),
  ]),
  list('_list', {
    ...{ right: 16, width: 372, top: 80, bottom: 16, safe: true },
    ...{ cell: rankRow(rankSinglePrefabItem), empty: 'rank_nobody', emptyIcon: 'ui/icon/rank' },
  }),
]);
