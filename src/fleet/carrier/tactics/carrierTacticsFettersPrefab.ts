/*
 * Fills the synergy popup once, when it starts: the total level of all tactics, a tile for each
 * tactic, and the list of steps with the present one marked. It takes no data from its opener and
 * reads everything from carrierData and Carrier. The list is filled before the scroll to the
 * marked step is scheduled.
 */
import { AppMain } from '../../../foundation/AppMain';
import { list, popup } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { fill, framed, picture, row, screen, text, whole } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { totalLevel } from '../FleetRules';
import carrierTacticsFettersItem from './carrierTacticsFettersItem';

/** What all tactics together add, by their total level. */
export class carrierTacticsFettersPrefab extends Thor {
  override start(): void {
    const { $ui } = this;
    const { Carrier, Loader, carrierData } = AppMain.Invoke;
    const total = totalLevel(carrierData.getCarrierTacticsInfo());
    $ui._total.$i18nLabel.init('1_tactics_10017', [total]);
    // The layout has tiles 0 to 4, so the table may hold at most five tactics.
    Carrier.getDatasByTactics().forEach((row, index) => {
      const id = row.id;
      const level = carrierData.getTacticsLevel(id);
      Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${id}`, $ui[`_icon${index}`].$Sprite);
      // Lock and shade go together, and the level text takes their place once the tactic has a
      // level.
      $ui[`_lock${index}`].active = $ui[`_shade${index}`].active = !level;
      $ui[`_level${index}`].active = level > 0;
      $ui[`_level${index}`].$Label.string = `Lv.${level}`;
    });
    // A total too low for any step gives 0, which marks no row as long as the steps start at level
    // 1.
    const reached = Carrier.rules.synergy(total)?.lev ?? 0;
    // Only the step in force is marked, not the lower ones: with steps at 5, 10 and 15 and 10 in
    // force, just the second is lit.
    const rows = Carrier.getDatasByTacticsFetters().map((row) => ({
      row,
      isReached: row.lev === reached,
    }));
    $ui._list.$ScrollViewE.initScrollview(rows, 'carrierTacticsFettersItem');
    const index = rows.findIndex(({ isReached }) => isReached);
    // With no step reached the index is -1 and the list stays at its top. Otherwise the scroll
    // waits for the scheduler instead of running inside start().
    if (index >= 0) this.scheduleOnce(() => $ui._list.$ScrollViewE.scrollToIndex(index, 0.2), 0);
  }
}

const tactic = (index: number) =>
  framed('tactic', 'ui/panel', { width: 108, height: 108 }, [
    picture(`_icon${index}`, '', { top: 8, width: 64, height: 64 }),
    fill(`_shade${index}`, color.shade, { ...whole, opacity: 130 }),
    picture(`_lock${index}`, 'ui/lock', { width: 26, height: 26 }),
    text(`_level${index}`, { size: 18, weight: 600, color: color.cyan, bottom: 8 }),
  ]);

/**
 * The tiles end at 38 + 108 = 146, and the list starts 16 below them.
 */
export default screen(
  carrierTacticsFettersPrefab,
  [
    popup('1_tactics_10016', { width: 860, height: 606 }, [
      text('_total', { size: 22, bold: true, left: 0, top: 0, width: 340 }),
      text('tip', { key: '1_tactics_10020', size: 16, color: color.dim, right: 0, top: 4, width: 460 }),
      row(
        'tactics',
        { left: 0, right: 0, top: 38, height: 108, gap: 16, justify: 'center' },
        [0, 1, 2, 3, 4].map(tactic),
      ),
      list('_list', { left: 0, right: 0, top: 162, bottom: 0, cell: carrierTacticsFettersItem, gap: 6, stretch: true }),
    ]),
  ],
  { blocks: true },
);
