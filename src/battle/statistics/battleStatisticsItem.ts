/*
 * Fills one row of the statistics list with either a ship or a unit. `show` tells them apart by
 * the key in the data, switches the matching picture on, and then treats the three figures alike
 * for both. The maxima come with the row, so a bar is measured against the best of its own side
 * and not against the opponent.
 */
import { AppMain } from '../../foundation/AppMain';
import { progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import type { BattleShipEntry, BattleUnitEntry } from '../../net/protocol';
import type { StatisticsRow } from './battleStatistics';
import { shipOnBoard } from './bringHeads';

/** What a unit or a ship dealt, took and healed, against the best of its side. */
export class battleStatisticsItem extends DataThor<StatisticsRow> {
  protected override show(row: StatisticsRow): void {
    const isShip = 'shipData' in row;
    const { _row, _nodeShipTech, _itemIconPrefab } = this.$ui;
    // Position and both `active` flags are written for either kind, so a row given new data keeps
    // nothing of the old. The contents are 62 high in both cases, though a ship's cell has 70.
    _row.y = isShip ? 5 : 0;
    _nodeShipTech.active = isShip;
    _itemIconPrefab.active = !isShip;
    if (isShip) this.showShip(row.shipData);
    else this.showUnit(row.heroData);
    // A figure that is absent shows as 0, in line with how `rowsOf` counts it for the maxima.
    const { atkHurt = 0, defHurt = 0, atkAddHp = 0 } = isShip ? row.shipData : row.heroData;
    this.showFigure('Atk', atkHurt, row.atkHurtMax);
    this.showFigure('Def', defHurt, row.defHurtMax);
    this.showFigure('Cure', atkAddHp, row.atkAddHpMax);
  }

  private showShip({ techId, level }: BattleShipEntry): void {
    const { _iconShip, _labShipLevel } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(shipOnBoard(techId), _iconShip.$Sprite);
    _labShipLevel.$i18nLabel.showPlain(`Lv.${level}`);
  }

  /**
   * A `type` of 3 means that `heroId` is a monster's id; `bringHeads` goes by the same test when
   * it fetches the faces beforehand.
   */
  private showUnit({ heroId, type, level, syncLevel, star }: BattleUnitEntry): void {
    this.$ui._itemIconPrefab.$itemIconPrefab.setData({
      id: heroId,
      isMonsterId: type === 3,
      isClickShowInfo: false,
      heroLevel: level,
      heroSyncLevel: syncLevel,
      fixedStar: star ?? 0,
    });
  }

  /** Digits alone: three columns of six figures are read down, not across. */
  private showFigure(kind: 'Atk' | 'Def' | 'Cure', value: number, most: number): void {
    this.$ui[`_lab${kind}`].$i18nLabel.showPlain(String(value));
    // 300 against a best of 1200 fills a quarter. Where the whole side has 0 the bar stays empty,
    // as 0 / 0 would give NaN.
    this.$ui[`_ProgressBar${kind}`].$ProgressBar.progress = most ? value / most : 0;
  }
}

/**
 * Number above, bar below, both as wide as the column that the row shares out.
 */
const figure = (kind: 'Atk' | 'Def' | 'Cure', tint: string): Piece =>
  box(`figure${kind}`, { height: 40 }, [
    text(`_lab${kind}`, { size: 18, weight: 600, left: 0, right: 0, top: 2, align: 'center' }),
    progressBar(`_ProgressBar${kind}`, { left: 0, right: 0, bottom: 2, height: 6, tint }),
  ]);

/**
 * The figures start at 80, clear of the ship's 72 and of the icon, which ends at 7 + 58 = 65.
 */
export default widget(battleStatisticsItem, 556, 62, [
  box('_row', { left: 0, right: 0, height: 62 }, [
    box('_nodeShipTech', { left: 0, width: 72, height: 62 }, [
      picture('_iconShip', '', { width: 72, height: 40, top: 2 }),
      text('_labShipLevel', { size: 16, bottom: 0, color: color.dim }),
    ]),
    placed('_itemIconPrefab', itemIcon, { left: 7, width: 58, height: 58 }),
    row('figures', { left: 80, right: 0, height: 40, gap: 12, share: true }, [
      figure('Atk', color.amber),
      figure('Def', color.tiers[2]),
      figure('Cure', color.green),
    ]),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleStatisticsItem: battleStatisticsItem;
  }
}
