/*
 * Fills the short ranking beside the boss: the best players, the own place and the rewards it
 * would bring. The boss screen calls updateUI on each of its own updates; the places come from
 * bossState and the reward bands from bossBandsOf. Between two updates the class remembers the own
 * row, so that it can slide when the place changes. The two links lead to the full ranking and to
 * all reward bands.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { textLink } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { placed, text, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { Thor } from '../../foundation/ui/Thor';
import { rewards } from '../../home/items/rewards/rewardRow';
import { isOwn } from '../../rank/records';
import { bossBandsOf } from '../../rank/rewards/bandsOf';
import damageRow, { rowHeight } from '../../rank/rows/damagePlace';
import { bossPlaces, currentBoss } from './bossState';
import { bossBands } from './guildBossRanksPrefab';

/**
 * Has to match the number of _row nodes in the layout below.
 */
const shown = 4;
const ranksPath = 'mainScene/prefabs/guildPrefab/guildBossRanksPrefab';

/** Who has hurt the boss most: the best, always with the player, and what their place will bring. */
export class guildBossRankPrefab extends Thor {
  /**
   * Row of the player at the last update, or -1 when they had none.
   */
  private ownSlot = -1;

  updateUI(): void {
    const { $ui } = this;
    const all = bossPlaces();
    const own = all.find(isOwn);
    // A player beyond the fourth place takes the last row: with rank 9 the rows show the first
    // three and then the ninth. This relies on the list being sorted by rank.
    const rows = own && own.rank > shown ? [...all.slice(0, shown - 1), own] : all.slice(0, shown);
    for (let slot = 0; slot < shown; slot++) {
      const entry = rows[slot];
      // The bar is measured against the first entry. Rows without an entry get a share of 0, and
      // the 1 prevents a division by zero when the list is empty or the best has 0.
      $ui[`_row${slot}`].$damagePlace.setData({ entry, share: (entry?.integral ?? 0) / (all[0]?.integral || 1) });
    }
    // Searches by identity, which works because own is the very object placed in rows.
    this.climb(own ? rows.indexOf(own) : -1);
    const bands = bossBandsOf('boss', currentBoss()?.bossId);
    // Both ends of a band belong to it. Without an own place no band fits, and the rewards of the
    // first band are shown.
    const band = bands.find(({ minRank, maxRank }) => own && own.rank >= minRank && own.rank <= maxRank);
    $ui._labBand.$i18nLabel.init('4_guild122');
    $ui._rewards.$rewardRow.setData((band ?? bands[0])?.reward ?? []);
    if (own) $ui._labOwn.$i18nLabel.init('4_guild121', [own.rank]);
    else $ui._labOwn.$i18nLabel.init('guild_bossFirst');
  }

  /** The own row comes up to its new place. */
  private climb(slot: number): void {
    const before = this.ownSlot;
    // Stored before the checks, so the next update compares with this one even when nothing moves.
    this.ownSlot = slot;
    // No slide on the first update, without an own row, or when the row is unchanged.
    if (before < 0 || slot < 0 || before === slot) return;
    const [from, to] = [this.$ui[`_row${before}`], this.$ui[`_row${slot}`]];
    const y = to.y;
    tweens.stop(to);
    // Only the new row moves: it starts at the height of the old one and returns to its own within
    // 0.4 seconds, upwards or downwards.
    tween(to).set({ y: from.y }).to(0.4, { y }, 'cubicOut').start();
  }

  _onBtnDetailsTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(ranksPath, 'TopFullScreen');
  }

  /**
   * Passes the current bossId along, so the popup can show the bands of this boss.
   */
  _onBtnAllTouchEnd(): void {
    openPopup(bossBands, 'boss', currentBoss()?.bossId);
  }
}

const caption = { left: 0, size: 17, weight: 600, color: color.dim } as const;

export default widget(guildBossRankPrefab, 354, 372, [
  text('caption', { key: '4_guild120', top: 0, width: 230, ...caption }),
  textLink('_btnDetails', '4_guild123', { right: 0, top: -12, width: 120 }),
  ...[0, 1, 2, 3].map((slot) => placed(`_row${slot}`, damageRow, { left: 0, top: 30 + slot * rowHeight })),
  text('_labBand', { top: 246, width: 130, ...caption }),
  text('_labOwn', { left: 130, top: 246, width: 164, size: 17, align: 'right' }),
  textLink('_btnAll', '3_syncTargetSelect0', { right: 0, top: 234, width: 60 }),
  rewards('_rewards', { left: 0, right: 0, top: 276, size: 64, most: 5, justify: 'start' }),
]);

/**
 * Declaration merging makes the class known as a component name to the type checker; it has no
 * effect at run time.
 */
declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildBossRankPrefab: guildBossRankPrefab;
  }
}
