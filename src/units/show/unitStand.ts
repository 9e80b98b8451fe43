import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { type Box, box, clipped, has, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';

const unitScale = 1.5;
/** From the feet to above the head. */
const unitHeight = 480;
const stepWidth = 60;

/** The bay with one unit alive on its stand, and the lights that show that it has grown. */
export class unitStand extends Thor {
  private heroId = 0;

  override start(): void {
    const { _halo, _ring, _spine, _mirror } = this.$ui;
    _spine.scale = unitScale;
    _mirror.scaleX = unitScale;
    _mirror.scaleY = -unitScale;
    for (const light of [_halo, _ring]) {
      tween(light).to(1.5, { scale: 1.1 }, 'sineInOut').to(1.5, { scale: 1 }, 'sineInOut').forever().start();
    }
  }

  /** Shows a type of unit; the new one comes in from the side that `step` tells, 0 for neither. */
  showUnit(heroId: number, step: -1 | 0 | 1 = 0): void {
    if (heroId === this.heroId) return;
    this.heroId = heroId;
    const { _unit, _sign, _halo, _spine, _mirror } = this.$ui;
    const { Card, Loader } = AppMain.Invoke;
    const camp = Card.GetRaceById(heroId);
    Loader.loadSpriteFrame(`ui/unit/sign${camp}`, _sign.$Sprite);
    _halo.$Sprite.color = color.camps[camp];
    tweens.stop(_unit);
    tween(_unit)
      .to(0.1, { opacity: 0, x: -step * stepWidth }, 'sineIn')
      .start();
    const path = `$bundleBattle/spine/heroSpine/${heroId}`;
    Loader.loadSpineSkeleton(path, _spine.$Skeleton, () => this.comeIn(heroId, step));
    Loader.loadSpineSkeleton(path, _mirror.$Skeleton, () => _mirror.$Skeleton.setAnimation(0, 'aim', true));
  }

  @isComponentValid
  private comeIn(heroId: number, step: number): void {
    if (heroId !== this.heroId) return;
    const { _unit, _spine } = this.$ui;
    _spine.$Skeleton.setAnimation(0, 'aim', true);
    tweens.stop(_unit);
    _unit.x = step * stepWidth;
    _unit.opacity = 0;
    tween(_unit).to(0.3, { opacity: 255, x: 0 }, 'cubicOut').start();
  }

  /** A ring of light runs from the stand over the head. */
  runRing(): void {
    for (const half of [this.$ui._farRing, this.$ui._nearRing]) {
      tweens.stop(half);
      Object.assign(half, { active: true, y: 0, opacity: 255, scale: 1 });
      tween(half)
        .to(0.35, { y: unitHeight, opacity: 0, scale: 0.55 }, 'sineIn')
        .call(() => {
          half.active = false;
        })
        .start();
    }
  }

  /** Amber light stands over the stand, and the armour is white for a moment. */
  lightUp(): void {
    const { _column, _spine } = this.$ui;
    tweens.stop(_column);
    Object.assign(_column, { active: true, opacity: 0, scaleX: 0.3 });
    tween(_column)
      .to(0.12, { opacity: 230, scaleX: 1 }, 'sineOut')
      .to(0.38, { opacity: 0, scaleX: 0.6 }, 'sineIn')
      .call(() => {
        _column.active = false;
      })
      .start();
    _spine.$Skeleton.setAnimation(1, 'shine', false, 0);
  }
}

const ringSize = { width: 430, height: 92 };

/** One half of a ring of light: the far one passes behind the unit, the near one before it. */
const halfRing = (name: string, isFar: boolean): Piece =>
  clipped(name, { width: ringSize.width, height: ringSize.height / 2, anchorY: isFar ? 0 : 1, active: false }, [
    picture('ring', 'ui/unit/standRing', { ...ringSize, [isFar ? 'top' : 'bottom']: 0 } as Box),
  ]);

/** Its middle is the point between the unit's feet. */
export default widget(unitStand, 0, 0, [
  picture('_bay', 'ui/bg/bay', { width: 2500, height: 1100, centerY: 350 }),
  picture('_sign', '', { width: 260, height: 260, centerY: 330, opacity: 50 }),
  picture('_halo', 'ui/glow', { width: 760, height: 700, centerY: 250, opacity: 110 }),
  picture('pool', 'ui/glow', { width: 860, height: 170, centerY: -12, color: color.cyan, opacity: 110 }),
  picture('stand', 'ui/unit/stand', { width: 530, height: 140, centerY: -12 }),
  picture('_ring', 'ui/unit/standRing', { ...ringSize, centerY: 4 }),
  box('_unit', {}, [
    box('_mirror', { opacity: 28, with: has(Skeleton) }),
    halfRing('_farRing', true),
    picture('_column', 'ui/glow', { width: 360, height: 900, centerY: 240, color: color.amber, active: false }),
    box('_spine', { with: has(Skeleton) }),
    halfRing('_nearRing', false),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitStand: unitStand;
  }
}
