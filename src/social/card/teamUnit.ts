import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/itemInfoPrefab';
import type { EnemyQueueData } from '../../net/protocol';

export type ShownUnit = NonNullable<EnemyQueueData['heroList'][number]>;

const stepIn = { x: 60, seconds: 0.25, beat: 0.05 };

/** A machine of somebody's team, its level and stars under its feet. */
export class teamUnit extends Thor {
  static override readonly className: string = 'teamUnit';

  /** What a tap does; by itself it tells about the unit. */
  onTap: () => void = () => {
    if (this.unit) itemInfoPrefab.show({ id: this.unit.heroId });
  };

  private unit: ShownUnit | null = null;

  /** It walks in when its turn comes; an empty place stays empty. */
  setData(unit: ShownUnit | null, turn: number): void {
    this.unit = unit;
    this.node.active = Boolean(unit);
    if (!unit) return;
    const { _unit, _labLevel, _stars, _body } = this.$ui;
    const { heroId, level, syncLevel, star } = unit;
    _labLevel.$Label.string = `Lv.${syncLevel || level}`;
    _labLevel.$Label.color = syncLevel ? color.synced : color.text;
    _stars.$starsPrefab.setStar(star);
    tweens.stop(_body);
    Object.assign(_body, { x: stepIn.x, opacity: 0 });
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${heroId}`, _unit.$Sprite, () => {
      if (this.unit !== unit) return;
      tweens.stop(_body);
      tween(_body)
        .delay(turn * stepIn.beat)
        .to(stepIn.seconds, { x: 0, opacity: 255 }, 'cubicOut')
        .start();
    });
  }

  _onTouchEnd(): void {
    this.onTap();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    teamUnit: teamUnit;
  }
}
