/*
 * Shows a single unit of either side as a coloured frame with an icon. `setData` and `start` may
 * come in either order: each calls `updateUI`, which draws nothing until both have happened. The
 * unit itself is looked up anew at each drawing.
 */
import { Thor } from '../../foundation/ui/Thor';
import { DimensionWarHelper } from '../../pve/dimension/DimensionWarHelper';

interface EnemyEntry {
  heroId: number;
  level: number;
  syncLevel: number;
  star: number;
}

const OWN = 1;
const ENEMY = 2;
const starsDown = { x: 0, y: -14 };

/** One of the ten places of a side, as the look at a dimension-war battle shows them. */
export class BattlePrefab extends Thor {
  static override readonly className: string = 'BattlePrefab';

  private type: typeof OWN | typeof ENEMY | undefined;
  private idAlias: string | EnemyEntry | null = null;
  private is_start = false;

  /** An own unit by its key, or an enemy's entry. */
  setData(type: 1, idAlias: string): void;
  /**
   * Null stands for an empty enemy place: its frame is shown, its icon is not.
   */
  setData(type: 2, unit: EnemyEntry | null): void;
  setData(type: 1 | 2, unit: string | EnemyEntry | null): void {
    this.type = type;
    this.idAlias = unit;
    this.updateUI();
  }

  override start(): void {
    this.is_start = true;
    this.updateUI();
  }

  private updateUI(): void {
    if (!this.is_start || !this.type) return;
    const { _own, _enemy, _icon } = this.$ui;
    _own.active = this.type === OWN;
    _enemy.active = this.type === ENEMY;
    const unit = this.unit;
    // Switched before the return below, so that a place that becomes empty doesn't keep the icon
    // of its former unit.
    _icon.active = unit !== null;
    if (!unit) return;
    const { id, level, syncLevel, star } = unit;
    _icon.$itemIconPrefab.setData({
      ...{ id, heroLevel: level, heroSyncLevel: syncLevel },
      ...{ fixedStar: star, starPosOffset: starsDown },
    });
  }

  private get unit() {
    const { idAlias } = this;
    // A key that finds no unit gives null, which `updateUI` treats like an empty place.
    if (typeof idAlias === 'string') return DimensionWarHelper.getHeroInfoByIdAlias(idAlias) ?? null;
    return idAlias && { ...idAlias, id: idAlias.heroId };
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    BattlePrefab: BattlePrefab;
  }
}
