import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BattleShipEntry, BattleUnitEntry } from '../../net/protocol';
import type { StatisticsRow } from './battleStatistics';

/** What a unit or a ship dealt, took and healed, against the best of its side. */
export class battleStatisticsItem extends DataThor<StatisticsRow> {
  static override readonly className: string = 'battleStatisticsItem';

  protected override show(row: StatisticsRow): void {
    const isShip = 'shipData' in row;
    const { _row, _nodeShipTech, _itemIconPrefab } = this.$ui;
    _row.y = isShip ? 5 : 0;
    _nodeShipTech.active = isShip;
    _itemIconPrefab.active = !isShip;
    if (isShip) this.showShip(row.shipData);
    else this.showUnit(row.heroData);
    const { atkHurt = 0, defHurt = 0, atkAddHp = 0 } = isShip ? row.shipData : row.heroData;
    this.showFigure('Atk', atkHurt, row.atkHurtMax);
    this.showFigure('Def', defHurt, row.defHurtMax);
    this.showFigure('Cure', atkAddHp, row.atkAddHpMax);
  }

  private showShip({ techId, level }: BattleShipEntry): void {
    const { _iconShip, _labShipLevel } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/mothershipMin/${techId}`, _iconShip.$Sprite);
    _labShipLevel.$i18nLabel.showPlain(`Lv.${level}`);
  }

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

  private showFigure(kind: 'Atk' | 'Def' | 'Cure', value: number, most: number): void {
    this.$ui[`_lab${kind}`].$i18nLabel.showPlain(String(value));
    this.$ui[`_ProgressBar${kind}`].$ProgressBar.progress = most ? value / most : 0;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleStatisticsItem: battleStatisticsItem;
  }
}
