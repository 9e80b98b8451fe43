import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, placed, text, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

const stepIn = 60;

/** One of two who face each other. */
export class duelist extends Thor {
  private unit = 0;

  /** Somebody else comes in from the own side. */
  setData(side: 'left' | 'right', unit: number): void {
    if (unit === this.unit) return;
    this.unit = unit;
    const { _unit } = this.$ui;
    _unit.active = unit > 0;
    if (!unit) return;
    tweens.stop(_unit);
    Object.assign(_unit, { x: side === 'left' ? -stepIn : stepIn, opacity: 0 });
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/arena/${side}/${unit}`, _unit.$Sprite, () => {
      if (this.unit === unit && this.isValid) tween(_unit).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
    });
  }
}

export type Side = 'left' | 'right';

export const tints = { left: color.cyan, right: '#ff9a6a' } as const;
const size = { width: 706, height: 890 };
/** Between the two, from the middle of the screen. */
const apart = 416;

/** The unit that leads one of two teams, in the light of its side. */
export const duelistAt = (name: string, side: Side): Piece =>
  placed(name, widget(duelist, size.width, size.height, [picture('_unit', '', size)]), {
    centerX: side === 'left' ? -apart : apart + 4,
    bottom: 4,
  });

/** Who leads the team, and how strong it is: `_labName` and `_labPower` with the side behind them. */
export const duelistWords = (side: Side): Piece[] => {
  const end = side === 'left' ? 'Left' : 'Right';
  return [
    text(`_labName${end}`, { [side]: 0, top: 0, width: 360, size: 34, bold: true, align: side, outline: 4 }),
    text(`_labPower${end}`, {
      [side]: 0,
      top: 42,
      width: 360,
      size: 22,
      bold: true,
      align: side,
      color: tints[side],
      outline: 4,
    }),
  ];
};

declare module '../../engine/node/Component' {
  interface ComponentNames {
    duelist: duelist;
  }
}
