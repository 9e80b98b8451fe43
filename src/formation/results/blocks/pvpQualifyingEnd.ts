import { i18nMgr } from '../../../foundation/i18n/i18nMgr';
import { DataThor } from '../../../foundation/ui/DataThor';
import type { ItemEntry } from '../../../net/protocol';
import { blockTag } from './blockTag';
import { dropIn, rewardPanel } from './rewardBlock';

/** Bronze, silver and gold name their places each in its own way. */
const placeKeys = ['5_pvpQualifying11', '5_pvpQualifying12', '5_pvpQualifying13'];

interface BestPlace {
  /** 1 to 3. */
  group: number;
  rank: number;
  historyRankRewardArr: ItemEntry[];
}

/** What a place brings that the player has never held before. */
export class pvpQualifyingEnd extends DataThor<BestPlace> {
  protected override show({ group, rank, historyRankRewardArr }: BestPlace): void {
    const { _labTag, _scrollview } = this.$ui;
    _labTag.$i18nLabel.init('5_pvpQualifying36', [i18nMgr._getLabel(placeKeys[group - 1] ?? '', [rank])]);
    dropIn(_scrollview, historyRankRewardArr);
  }
}

export default rewardPanel(pvpQualifyingEnd, blockTag('', 380));
