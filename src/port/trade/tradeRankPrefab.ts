import { AppMain } from '../../foundation/AppMain';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/getItems';
import { tradeHelper } from './tradeHelper';
import type { Trader } from './tradeRankItem';

const tradeBoard = 23;

/** The merchants of this week, and what last week still owes the player. */
export class tradeRankPrefab extends Thor {
  static override readonly className: string = 'tradeRankPrefab';

  override start(): void {
    this.$ui._btnSeason.active = tradeHelper.hasSeasonReward();
    this.showOwn([]);
    AppMain.Invoke.Net.request('game.rankHandler.getRankList', { type: tradeBoard }, ({ code, result }) => {
      if (code === 200) this.showRanks(result!.rankList as Trader[]);
    });
  }

  @isComponentValid
  private showRanks(traders: Trader[]): void {
    this.$ui._ranks.$ScrollViewE.initScrollview(traders, 'tradeRankItem');
    this.showOwn(traders);
  }

  private showOwn(traders: Trader[]): void {
    const { userId = 0, nickname = '', flag, gender, headFrame } = AppMain.Invoke.userData.getUserInfo();
    const { integral = 0 } = tradeHelper.getSerData();
    const unranked: Trader = { userId, nickname, flag, gender, headFrame, rank: 0, integral };
    this.$ui._own.$tradeRankItem.setData(traders.find((one) => one.userId === userId) ?? unranked);
  }

  _onBtnSeasonTouchEnd(): void {
    tradeHelper.claimSeason((rank, getItemList) => {
      if (this.isValid) this.$ui._btnSeason.active = false;
      getItems.show({ getItemList, i18nTitleString: 'port_seasonRank', i18nTitleParams: [rank] });
    });
  }
}
