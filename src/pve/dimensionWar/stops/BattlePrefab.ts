import { Sprite } from '../../../engine/draw/Sprite';
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { progressBar } from '../../../foundation/layout/controls';
import { color } from '../../../foundation/layout/look';
import { picture, text, widget } from '../../../foundation/layout/pieces';
import { Thor } from '../../../foundation/ui/Thor';
import { DimensionWarHelper, type InvaderTeam } from '../DimensionWarHelper';
import { inLight } from '../map/runLight';

type EnemyEntry = InvaderTeam['heroDataArr'][number];

const OWN = 1;
const ENEMY = 2;
const pictures = '$bundleRes/public/heroPicture/';

/** One of a side's places before a battle of the dimension war, with whoever stands there and what is left of it. */
export class BattlePrefab extends Thor {
  private type: typeof OWN | typeof ENEMY | undefined;
  private unit: string | EnemyEntry | null = null;

  /** An own unit by its key, or an enemy's entry; null for a free place. */
  setData(type: 1, idAlias: string | null): void;
  setData(type: 2, unit: EnemyEntry | null): void;
  setData(type: 1 | 2, unit: string | EnemyEntry | null): void {
    Object.assign(this, { type, unit });
    this.updateUI();
  }

  override start(): void {
    const breath = tween(this.$ui._figure);
    breath.to(1.3, { scaleY: 1.008 }, 'sineInOut').to(1.3, { scaleY: 1 }, 'sineInOut').forever().start();
    this.updateUI();
  }

  private updateUI(): void {
    if (!this.started || !this.type) return;
    const { _ring, _figure } = this.$ui;
    const own = typeof this.unit === 'string' ? DimensionWarHelper.getHeroInfoByIdAlias(this.unit) : undefined;
    const id = own?.id ?? (typeof this.unit === 'object' ? this.unit?.heroId : undefined);
    const ring = this.type === ENEMY ? 'ringFoe' : id ? 'ringOwn' : 'ringFree';
    AppMain.Invoke.Loader.loadSpriteFrame(inLight(ring), _ring.$Sprite);
    _figure.active = id !== undefined;
    if (id) AppMain.Invoke.Loader.loadSpriteFrame(pictures + id, _figure.$Sprite);
    _figure.scaleX = this.type === ENEMY ? -1 : 1;
    this.showHealth(own?.hpRate);
  }

  private showHealth(rate?: number): void {
    const { _bar, _labHealth } = this.$ui;
    _bar.active = rate !== undefined;
    _labHealth.active = rate !== undefined && rate < 1;
    if (rate === undefined) return;
    const tint = rate < 0.5 ? '#ff8a5a' : '#7be89a';
    _bar.$ProgressBar.progress = rate;
    _bar.getChildByName('bar')!.getComponent(Sprite)!.color = tint;
    _labHealth.$Label.string = `${Math.floor(rate * 100)}%`;
    _labHealth.$Label.color = tint;
  }
}

/** Its node stands where the unit's feet are. */
export default widget(
  BattlePrefab,
  178,
  250,
  [
    picture('_ring', '', { bottom: 22, width: 112, height: 36 }),
    picture('_figure', '', { bottom: 32, width: 172, height: 204, active: false }),
    progressBar('_bar', { bottom: 12, width: 76, height: 7, tint: color.green, active: false }),
    text('_labHealth', {
      bottom: -12,
      width: 80,
      size: 16,
      bold: true,
      align: 'center',
      outline: { color: color.ink, width: 4 },
    }),
  ],
  { anchorY: 0.16 },
);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    BattlePrefab: BattlePrefab;
  }
}
