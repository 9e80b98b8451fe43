/*
 * Shows the player's past fights on one tab and the totals of the race on the other. The list of
 * fights is requested once at the start, the statistics anew each time their tab is chosen, and
 * both are drawn only when the reply arrives. The two bodies fill the same area of the popup, so
 * choose keeps exactly one of them active. Captions and figures meet by number: `_labStat3` stands
 * in the row whose caption has the key ending in 3.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, framed, has, type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { CoinTool } from '../../foundation/tools/CoinTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { PvpBattleRecord, RaceStatistics } from '../../net/protocol';
import { foughtRow } from '../rivals/FoughtRow';
import { pvpPointsRaceHelper } from './pvpPointsRaceHelper';
import sortiesRow from './pvpPointsRaceRecordHero';
import { pvpPointsRaceRecordVs } from './pvpPointsRaceRecordVs';

/**
 * Takes a share from 0 to 1 and rounds to whole percent: 0.456 gives 46%, and 0.004 gives 0%.
 */
const percent = (share: number) => `${Math.round(share * 100)}%`;

/** The fights of the race, and what they add up to. */
export class pvpPointsRaceRecord extends Thor {
  override start(): void {
    const { _tabReports, _tabStatistics } = this.$ui;
    // Checked before the listeners are attached, so this first setting doesn't run choose. The
    // layout already starts with the reports visible and the statistics hidden.
    _tabReports.$Toggle.isChecked = true;
    _tabReports.on(toggled, () => this.choose(true));
    _tabStatistics.on(toggled, () => this.choose(false));
    pvpPointsRaceHelper.getBattleList(({ result }) => this.showReports(result.list));
  }

  private choose(isReports: boolean): void {
    this.$ui._reports.active = isReports;
    this.$ui._statistics.active = !isReports;
    // The body is switched before the reply is there, so until then it shows what it held before.
    if (!isReports) pvpPointsRaceHelper.getBattleStatistics(({ result }) => this.showStatistics(result));
  }

  /**
   * The reply may come when the screen has already been closed, so a method that draws a reply
   * keeps this decorator.
   */
  @isComponentValid
  private showReports(list: PvpBattleRecord[]): void {
    // The name is that of the component on the list's cell and must stay the same as the class
    // given to foughtRow in the layout.
    this.$ui._reports.$ScrollViewE.initScrollview(list, 'pvpPointsRaceRecordVs');
  }

  @isComponentValid
  private showStatistics({ heroList, ...all }: RaceStatistics): void {
    // The order is fixed by the captions: four plain values, two shares, then three large amounts
    // shortened by CoinTool. Moving one puts it beside a wrong caption. A best rank of 0 shows as
    // a dash.
    const figures = [
      ...[String(all.maxIntegral), String(all.maxRank || '–'), String(all.maxStreak), String(all.winCount)],
      ...[percent(all.seasonWinRate), percent(all.winRate)],
      ...[all.hurt, all.cure, all.injured].map((value) => CoinTool.overLength(value)),
    ];
    figures.forEach((figure, index) => {
      // Numbers 1 and 2 belong to the captions of the tabs, so the nine figures run from
      // `_labStat3` for index 0 to `_labStat11` for index 8.
      this.$ui[`_labStat${index + 3}`].$Label.string = figure;
    });
    // Relies on the list beginning with the unit used most, since its count is the full length for
    // the other bars. An empty list gives 0 and no rows.
    const most = heroList[0]?.count ?? 0;
    fillRows(
      this.$ui._units,
      sortiesRow,
      heroList.map((unit) => ({ ...unit, most })),
    );
  }
}

const key = (number: number) => `3_pvpPointsRaceRecord${number}`;

/** A caption, and what stands behind it. */
const figure = (number: number): Piece =>
  framed(`line${number}`, 'ui/row', { width: 440, height: 44 }, [
    text('caption', { key: key(number), left: 16, width: 270, size: 18, color: color.dim }),
    text(`_labStat${number}`, { right: 16, width: 140, size: 21, bold: true, align: 'right' }),
  ]);

/**
 * The nine figures need 9 * 44 + 8 * 8 = 460 of the 470 their column has. The units' column of 430
 * holds six rows of 66 with gaps of 6, which make 426.
 */
export default screen(pvpPointsRaceRecord, [
  popup('3_pvpPointsRace8', { width: 1000, height: 620 }, [
    row('tabs', { left: 0, top: 0, width: 500, height: 46, gap: 8, with: has(ToggleGroup) }, [
      tab('_tabReports', { key: key(1), align: 'center', width: 200, height: 46 }),
      tab('_tabStatistics', { key: key(2), align: 'center', width: 200, height: 46 }),
    ]),
    list('_reports', {
      left: 0,
      right: 0,
      top: 58,
      bottom: 0,
      cell: foughtRow(pvpPointsRaceRecordVs),
      gap: 8,
      empty: 'arena_noReports',
      emptyIcon: 'ui/icon/report',
    }),
    box('_statistics', { left: 0, right: 0, top: 58, bottom: 0, active: false }, [
      column(
        'figures',
        { left: 0, top: 0, width: 440, height: 470, gap: 8 },
        [3, 4, 5, 6, 7, 8, 9, 10, 11].map(figure),
      ),
      column('_units', { right: 0, top: 0, width: 480, height: 430, gap: 6 }),
      text('note', {
        key: key(12),
        right: 0,
        bottom: 0,
        width: 480,
        height: 44,
        size: 16,
        flow: 'fit',
        color: color.dim,
      }),
    ]),
  ]),
]);
