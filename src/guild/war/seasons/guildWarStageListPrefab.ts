/*
 * Draws one row per tier, highest first, with the number of guilds in it. The rows appear at once
 * with zeros and are drawn again when the helper delivers the counts, so the popup isn't empty
 * while it waits.
 */
import { popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { column, screen, text } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { fillRows } from '../../../foundation/widgets/lists/fillRows';
import { guildWarHelper } from '../guildWarHelper';
import { tiers } from '../season';
import { stageRow } from '../warRows';

/** All tiers, and how many guilds are in each. */
export class guildWarStageListPrefab extends Thor {
  override start(): void {
    this.showTiers([]);
    guildWarHelper.getTiers((counts) => this.showTiers(counts));
  }

  @isComponentValid
  private showTiers(counts: number[]): void {
    // Counts are ordered from tier 1 up, the rows from the top down. With five tiers, index 0
    // gives tier 5 and reads counts[4]; index 4 gives tier 1 and reads counts[0]. A missing count
    // becomes 0.
    const all = Array.from({ length: tiers }, (_, index) => ({
      tier: tiers - index,
      count: counts[tiers - index - 1] ?? 0,
    }));
    fillRows(this.$ui._stages, stageRow, all);
  }
}

export default screen(guildWarStageListPrefab, [
  popup('7_guild71', { width: 560, height: 500 }, [
    column('_stages', { left: 0, top: 0, width: 512, height: 360, gap: 8, justify: 'start' }),
    text('hint', { key: '7_guild72', left: 0, right: 0, bottom: 0, size: 17, align: 'center', color: color.dim }),
  ]),
]);
