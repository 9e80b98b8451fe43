/*
 * Shows the damage done to a boss. For a guild boss show() stops after the score. For the world
 * boss it takes today's ranking and adds the next milestone and the place that the fight brought;
 * without a ranking it asks for one, and takeRanking() adds the milestone when the answer comes.
 * The panel starts at the height of the score and grows when showNext() has something to tell.
 */
import { AppMain } from '../../../foundation/AppMain';
import { rowsOf } from '../../../foundation/config/Tables';
import { panel, tag } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { box, fill, picture, placed, row, text, whole, widget } from '../../../foundation/layout/pieces';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import itemIcon from '../../../home/items/itemIconPrefab';
import type { ItemEntry } from '../../../net/protocol';
import { climb, type DamageRanking, keepRanking, rankingOfToday } from '../../../pve/mobileFortress/damageRanking';
import { pveMobileFortressHelper } from '../../../pve/mobileFortress/pveMobileFortressHelper';
import { RankListType } from '../../../rank/RankListType';
import type { RankListResult } from '../../../rank/records';
import { blockWidth } from '../EndScreen';
import { score, scoreHeight } from './scoreBlock';

/** The next milestone below the damage. */
const nextHeight = 94;
/**
 * Slots count from 1, as in the node names _icon1 and _icon2.
 */
const icons = [1, 2] as const;

interface BossResult {
  /** World boss: this fight, and the best one of today. */
  damage?: number;
  todayHurt?: number;
  /** Milestones that this fight has reached. */
  rewards?: ItemEntry[];
  /** Guild boss. */
  totalHurt?: number;
}

/** The damage done to a boss that nobody beats. For the world boss also the place that it brings, and what comes next. */
export class pveMFResulttPrefab extends DataThor<BossResult> {
  /**
   * Set by setData() and read by show(), which receives the result but not the scene.
   */
  private isGuildBoss = false;

  override setData(result: BossResult, scene?: number): void {
    // A given scene marks the guild boss, and even 0 counts as given. The flag has to be set
    // before super.setData(), so that show() finds the right one.
    this.isGuildBoss = scene !== undefined;
    super.setData(result);
  }

  protected override show({ damage = 0, totalHurt = 0 }: BossResult): void {
    this.$ui._record.active = this.$ui._next.active = false;
    // Back to the short form first; showNext() makes it taller again if needed.
    this.node.height = scoreHeight;
    // Fractions are dropped, not rounded: 1234.9 shows as 1234.
    this.$ui._labScore.$UpdateLabelValue.value = Math.trunc(this.isGuildBoss ? totalHurt : damage);
    if (this.isGuildBoss) return;
    const ranking = rankingOfToday();
    // This path ends without showClimb(), because the list that arrives already includes the fight
    // and would yield no climb to compare.
    if (!ranking) return this.askForRanking();
    this.showNext(ranking);
    this.showClimb(ranking);
  }

  private askForRanking(): void {
    // The answer goes through takeRanking() and not straight to showNext(), so that its
    // isComponentValid decorator applies.
    pveMobileFortressHelper.getLocalRankList({ type: RankListType.mobileFortress }, ({ result }) =>
      this.takeRanking(result),
    );
  }

  /** A fresh list holds this fight already. */
  @isComponentValid
  private takeRanking(board: RankListResult): void {
    this.showNext(keepRanking(board));
  }

  private showNext({ myRankData }: DamageRanking): void {
    const { rewards = [], todayHurt = 0 } = this.content;
    const marks = rowsOf(AppMain.Invoke.Config, 'fb_world_damage');
    // The first row in table order that lies above the own damage, so the rows are expected to
    // rise. A milestone equal to the damage counts as reached.
    const next = marks.find((row) => row.hurt > myRankData.integral);
    // Nothing is announced when this fight has just reached a milestone, or when none is left.
    if (rewards.length || !next) return;
    const { _next, _labNext, _labToday } = this.$ui;
    _next.active = true;
    this.node.height = scoreHeight + nextHeight;
    _labNext.$i18nLabel.init('4_FORTRESS20', [next.hurt]);
    _labToday.$i18nLabel.init('4_FORTRESS21', [Math.trunc(todayHurt)]);
    const items = next.show_items;
    // Slot 1 takes the item at index 0. A slot without an item is hidden, and items beyond the
    // second are not shown.
    for (const number of icons) {
      const icon = this.$ui[`_icon${number}`];
      const item = items[number - 1];
      icon.active = Boolean(item);
      if (item) icon.$itemIconPrefab.setData({ ...item, isClickShowInfo: true });
    }
  }

  private showClimb(ranking: DamageRanking): void {
    // Whoever has looked at the board since the fight began has seen it there.
    const climbed = climb(ranking, pveMobileFortressHelper.today().damage - ranking.myRankData.integral);
    if (!climbed) return;
    const { _record, _labPlace, _climb, _labClimb } = this.$ui;
    const { place, by = 0 } = climbed;
    _record.active = true;
    _labPlace.$i18nLabel.init('4_guild121', [place]);
    // A place that is told without a rise shows no arrow.
    _climb.active = by > 0;
    _labClimb.$Label.string = by;
  }
}

/**
 * Icon 1 stands 20 + 100 = 120 from the right edge and icon 2 stands 20, so 22 remain between
 * them. They are drawn half transparent, as these items are not yet earned.
 */
const reward = (number: (typeof icons)[number]) =>
  placed(`_icon${number}`, itemIcon, {
    right: 20 + (icons.length - number) * 100,
    width: 78,
    height: 78,
    opacity: 130,
    active: false,
  });

/**
 * _record, _next and the icons start hidden, and the names must match those that the class reads
 * from $ui. The full height is a starting value that show() replaces.
 */
export default widget(pveMFResulttPrefab, blockWidth, scoreHeight + nextHeight, [
  panel(whole),
  ...score('4_FORTRESS19'),
  box('_record', { right: 24, top: 14, width: 260, height: 80, active: false }, [
    tag('_imgNew', 'ui_newRecord', { right: 0, top: 0, width: 130, height: 28 }),
    row('standing', { right: 0, bottom: 2, width: 260, height: 30, gap: 10, justify: 'end' }, [
      text('_labPlace', { size: 24, bold: true }),
      row('_climb', { height: 28, gap: 4, fit: true }, [
        picture('up', '$bundleRes/public/preload/arrow_green', { width: 20, height: 20 }),
        text('_labClimb', { size: 20, bold: true, color: color.green }),
      ]),
    ]),
  ]),
  box('_next', { left: 0, right: 0, bottom: 0, height: nextHeight, active: false }, [
    fill('line', color.line, { left: 24, right: 24, top: 0, height: 1 }),
    text('soon', { key: '4_FORTRESS22', left: 24, top: 10, width: 400, size: 18, bold: true, color: color.cyan }),
    text('_labNext', { left: 24, top: 36, width: 370, size: 18 }),
    text('_labToday', { left: 24, top: 62, width: 370, size: 16, color: color.dim }),
    ...icons.map(reward),
  ]),
]);
