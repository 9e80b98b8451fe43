import { sortBy } from 'es-toolkit';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { Thor } from '../../foundation/ui/Thor';

/** Rare skills first, each group from the newest on. */
function skillsOfQuality(quality: number): TableRow<'tactics_chip_skill'>[] {
  return sortBy(AppMain.Invoke.Chip.GetItemQualityList(quality), [
    (row) => !row.getValFromColName('rare'),
    (row) => -row.getValFromColName('skill'),
  ]);
}

/** All skills that chips can have, by quality. */
export class cardPreviewChipPrefab extends Thor {
  static override readonly className: string = 'cardPreviewChipPrefab';

  override start(): void {
    for (const quality of [1, 2, 3]) this.$ui[`_tab${quality}`].on(toggled, () => this.turnTo(quality));
    this.$ui._tab1.$Toggle.isChecked = true;
    this.turnTo(1);
  }

  private turnTo(quality: number): void {
    this.$ui._list.$ScrollViewE.initScrollview(skillsOfQuality(quality), 'cardPreviewChipListItem');
    this.$ui._list.$ScrollView.scrollToTop();
  }
}
