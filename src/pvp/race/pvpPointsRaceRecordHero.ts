import { DataThor } from '../../foundation/ui/DataThor';

export interface Sorties {
  heroId: number;
  count: number;
  /** Of the unit with the most. */
  most: number;
}

/** How often a unit was in the race. */
export class pvpPointsRaceRecordHero extends DataThor<Sorties> {
  static override readonly className: string = 'pvpPointsRaceRecordHero';

  protected override show({ heroId, count, most }: Sorties): void {
    const { _unit, _labCount, _bar } = this.$ui;
    _unit.$itemIconPrefab.setData({ id: heroId, bHideStar: true });
    _labCount.$Label.string = String(count);
    _bar.$ProgressBar.progress = most ? count / most : 0;
  }
}
