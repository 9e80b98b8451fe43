/*
 * Fills the leaderboard popup: it requests the trade ranks, attaches to each entry the rewards of
 * its band, and passes them to the list and the player's own line. The season button claims what
 * last season left and then disappears.
 */
import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { RankListType } from '../../rank/RankListType';
import { ownRow, type RankEntry } from '../../rank/records';
import { bandsOf } from '../../rank/rewards/bandsOf';
import { listRanks } from '../../rank/rows/listRanks';
import { tradeHelper } from './tradeHelper';

/** The merchants of this week, and what last week still owes the player. */
export class tradeRankPrefab extends Thor {
  static override readonly className: string = 'tradeRankPrefab';

  override start(): void {
    this.$ui._btnSeason.active = tradeHelper.hasSeasonReward();
    // Drawn at once from the local score with an empty list; showRanks draws it again with the
    // reply. If the code isn't 200, this first version stays.
    this.showOwn([]);
    AppMain.Invoke.Net.request('game.rankHandler.getRankList', { type: RankListType.trade }, ({ code, result }) => {
      if (code === 200) this.showRanks(result!.rankList as RankEntry[]);
    });
  }

  @isComponentValid
  private showRanks(traders: RankEntry[]): void {
    listRanks(this.$ui._ranks.$ScrollViewE, traders.map(withRewards), RankListType.trade);
    this.showOwn(traders);
  }

  private showOwn(rankList: RankEntry[]): void {
    const own = ownRow({ rankList, integral1: tradeHelper.getSerData().integral });
    this.$ui._own.$ownRank.setData(withRewards(own), RankListType.trade);
  }

  _onBtnSeasonTouchEnd(): void {
    tradeHelper.claimSeason((rank, getItemList) => {
      // The popup may be gone when the claim is answered: only the button depends on it, and the
      // rewards are shown either way.
      if (this.isValid) this.$ui._btnSeason.active = false;
      getItems.show({ getItemList, i18nTitleString: 'port_seasonRank', i18nTitleParams: [rank] });
    });
  }
}

/** What the week will bring for a place. */
function withRewards(trader: RankEntry): RankEntry {
  const { rank } = trader;
  // Both ends of a band belong to it.
  const band = bandsOf('trade').find(({ minRank, maxRank }) => minRank <= rank && rank <= maxRank);
  return { ...trader, rewards: rank ? band?.reward : [] };
}
