/*
 * Shows the relic boxes of the current adventure and lets the player open those still owned. A tap
 * notes the box and asks guildAdventureHelper to open one; the find comes back to `reveal`, which
 * plays the effects and then shows it. The guild record holds only a number of boxes, not which
 * ones are shut, so the popup keeps that picture itself and updateUI brings it in line with the
 * number.
 */
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { column, grid, placed, row, screen, text } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { getItems } from '../../home/items/rewards/getItems';
import type { ItemEntry } from '../../net/protocol';
import { followGuild } from '../followGuild';
import { currentAdventure, ownBoxes } from './adventureState';
import { dayOf, gradeOn } from './board';
import { boxItem, boxMiniItem, type guildAdventureBoxItemIconPrefab, possible, rewardFlash } from './boxWidgets';
import { guildAdventureHelper } from './guildAdventureHelper';

const beat = 0.5;

/** The boxes that the relic leaves behind: the sooner it fell, the more. */
export class guildAdventureBoxEntrancePrefab extends Thor {
  private goods: ItemEntry[] = [];
  private shut: boolean[] = [];
  /**
   * Starts at the first box, which is therefore the one to open if the number drops before any
   * tap.
   */
  private touched = 0;

  override start(): void {
    followGuild(this);
    this.goods = rowsOf(AppMain.Invoke.Config, 'guild_adv_box').flatMap((row) => row.reward);
    fillRows(this.$ui._goods, possible, this.goods);
    // The popup counts on an adventure whose relic has fallen, as the day of the fall decides how
    // many boxes stand here.
    const { startTime, clearedAt } = currentAdventure()!;
    // A relic that fell two and a half days after the start fell on day 3, which is grade SS with
    // 5 boxes. With 3 of them left, the first three are shut and the last two open.
    this.shut = Array.from({ length: gradeOn(dayOf(startTime, clearedAt)).boxes }, (_, index) => index < ownBoxes());
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    const { $ui } = this;
    // The one that was touched is the one that opens.
    while (this.shut.filter(Boolean).length > ownBoxes()) {
      // If the touched box is already open, the last shut one opens instead. From three shut boxes
      // with the middle one touched, a drop to 2 opens the middle one, and a further drop to 1
      // opens the third. Each round opens one box, so the loop ends.
      this.shut[this.shut[this.touched] ? this.touched : this.shut.lastIndexOf(true)] = false;
    }
    fillRows(
      $ui._boxes,
      boxItem,
      this.shut.map((isClosed, index) => ({ isClosed, open: () => this.open(index) })),
    );
    const finds = currentAdventure()?.finds ?? [];
    $ui._found.active = finds.length > 0;
    // The finds come newest first, so these are the latest seven.
    fillRows($ui._finds, boxMiniItem, finds.slice(0, 7));
    $ui._labLeft.$i18nLabel.init('guild_raidBoxesLeft', [ownBoxes()]);
  }

  private open(index: number): void {
    // Noted before the request, so that updateUI already knows the box when the number drops.
    this.touched = index;
    guildAdventureHelper.openBox((found) => this.reveal(found));
  }

  /** The find lights up among all that could have been, then it is shown. */
  @isComponentValid
  private reveal(found: ItemEntry[]): void {
    this.$ui._flash.$guildAdventureBoxRewardAniPrefab.playAni();
    // The icons were filled from `goods`, so both share the same order. A find that isn't among
    // them gives -1, no icon is found, and just the lighting up is skipped.
    const index = this.goods.findIndex(({ id }) => id === found[0]?.id);
    const icon = this.$ui._goods.children[index];
    icon?.getComponent<guildAdventureBoxItemIconPrefab>('guildAdventureBoxItemIconPrefab')?.playAni();
    // The wait of half a second is as long as the flash stays visible.
    this.scheduleOnce(() => getItems.show({ getItemList: found }), beat);
  }
}

/**
 * Seven finds of 40 with six gaps of 4 take 304 of the column's 420, so the list has room for all
 * that updateUI passes in.
 */
export default screen(guildAdventureBoxEntrancePrefab, [
  popup('guild_raidBoxes', { width: 900, height: 560 }, [
    text('_labLeft', { left: 0, top: 0, width: 500, size: 20, bold: true }),
    grid('_boxes', { left: 0, top: 34, width: 528, height: 312, gap: 12 }),
    text('caption', { key: 'guild_raidGoods', left: 0, top: 360, width: 500, size: 17, color: color.dim }),
    row('_goods', { left: 0, top: 388, width: 528, height: 76, gap: 10, justify: 'start' }),
    text('_found', { key: 'guild_raidFinds', right: 0, top: 2, width: 280, size: 17, color: color.dim }),
    column('_finds', { right: 0, top: 34, width: 280, height: 420, gap: 4, align: 'start', justify: 'start' }),
    placed('_flash', rewardFlash, { left: 160, top: 90 }),
  ]),
]);
