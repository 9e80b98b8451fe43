import { toggled } from '../../engine/ui/Toggle';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/fillRows';
import type { PvpBattleRecord, RaceStatistics } from '../../net/protocol';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';
import sortiesRow from './pvpPointsRaceRecordHero.layout';

const percent = (share: number) => `${Math.round(share * 100)}%`;

/** The fights of the race, and what they add up to. */
export class pvpPointsRaceRecord extends Thor {
  static override readonly className: string = 'pvpPointsRaceRecord';

  override start(): void {
    const { _tabReports, _tabStatistics } = this.$ui;
    _tabReports.$Toggle.isChecked = true;
    _tabReports.on(toggled, () => this.choose(true));
    _tabStatistics.on(toggled, () => this.choose(false));
    pvpPointsRaceHelper.getBattleList(({ result }) => this.showReports(result!.list));
  }

  private choose(isReports: boolean): void {
    this.$ui._reports.active = isReports;
    this.$ui._statistics.active = !isReports;
    if (!isReports) pvpPointsRaceHelper.getBattleStatistics(({ result }) => this.showStatistics(result!));
  }

  @isComponentValid
  private showReports(list: PvpBattleRecord[]): void {
    this.$ui._reports.$ScrollViewE.initScrollview(list, 'pvpPointsRaceRecordVs');
  }

  @isComponentValid
  private showStatistics({ heroList, ...all }: RaceStatistics): void {
    const figures = [
      ...[String(all.maxIntegral), String(all.maxRank || '–'), String(all.maxStreak), String(all.winCount)],
      ...[percent(all.seasonWinRate), percent(all.winRate)],
      ...[all.hurt, all.cure, all.injured].map((value) => CoinTool.overLength(value)),
    ];
    figures.forEach((figure, index) => {
      this.$ui[`_labStat${index + 3}`].$Label.string = figure;
    });
    const most = heroList[0]?.count ?? 0;
    fillRows(
      this.$ui._units,
      sortiesRow,
      heroList.map((unit) => ({ ...unit, most })),
    );
  }
}
