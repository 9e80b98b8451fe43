import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { itemInfoPrefab } from '../../home/items/info/itemInfoPrefab';
import stars from '../../home/items/starsPrefab';
import type { EnemyQueueData } from '../../net/protocol';

type ShownUnit = NonNullable<EnemyQueueData['heroList'][number]>;

const stepIn = { x: 60, seconds: 0.25, beat: 0.05 };

/** A machine of somebody's team, its level and stars under its feet. */
export class teamUnit extends Thor {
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

/** Where a machine stands in a picture: its feet, and how large it is drawn. */
export type Spot = readonly [x: number, feet: number, scale: number];

const picturesSize = { width: 640, height: 760 };
/** Feet stand so far above a picture's lower edge. */
const sole = 24;

export function unitAt(name: string, [x, feet, scale]: Spot, isBehind: boolean, hasPlate = true): Piece {
  const [width, height] = [picturesSize.width * scale, picturesSize.height * scale];
  const unit = widget(teamUnit, width * 0.6, height, [
    box('_body', { width, height }, [
      picture('shadow', 'ui/people/shadow', { bottom: sole * scale - 13, width: 440 * scale, height: 26 }),
      picture('_unit', '', { width, height, color: isBehind ? '#b4bfca' : '#ffffff' }),
      box('plate', { bottom: 0, width: 120, height: 20, active: hasPlate }, [
        text('_labLevel', { bottom: sole * scale - 34, size: 17, bold: true, outline: 4 }),
        placed('_stars', stars, { bottom: sole * scale - 52 }),
      ]),
    ]),
  ]);
  return placed(name, unit, { left: x - width * 0.3, top: feet - height + sole * scale });
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    teamUnit: teamUnit;
  }
}
