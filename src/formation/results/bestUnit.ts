import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { BattleInfo, BattleSide, BattleUnitEntry } from '../../net/protocol';

/** Seconds for a whole turn of the beams. */
const beamsTurn = 90;
const fromSide = 60;

/** Who did most for a side in the first fight; healing and taking hits count too. Nobody who did nothing. */
export function bestOf(battle: BattleInfo | null | undefined, side: BattleSide = 1): BattleUnitEntry | null {
  const [fight] = battle?.result ?? [];
  let best: BattleUnitEntry | null = null;
  let most = 0;
  for (const unit of (side === 1 ? fight?.heroDataArr1 : fight?.heroDataArr2) ?? []) {
    if (!unit?.heroId) continue;
    const score = Math.abs(unit.atkHurt) + Math.abs(unit.atkAddHp) + 2 * Math.abs(unit.defHurt);
    if (score > most) [best, most] = [unit, score];
  }
  return best;
}

export function figureOf({ heroId, type }: BattleUnitEntry): string {
  const name = type === 3 ? AppMain.Invoke.Config.getRowAttr('monster', 'bid', heroId, 'spine') : heroId;
  return `$bundleBattle/spine/heroSpine/${name}`;
}

/** Shows the best unit of a team: it comes in from the side, then its sign is stamped beside it. */
export class bestUnit extends DataThor<BattleUnitEntry> {
  override start(): void {
    tween(this.$ui._beams).by(beamsTurn, { angle: -360 }).forever().start();
    tween(this.$ui._beams).to(0.8, { opacity: 255 }, 'sineOut').start();
    super.start();
  }

  protected override show(best: BattleUnitEntry): void {
    const { _unit, _spine } = this.$ui;
    _unit.opacity = 0;
    AppMain.Invoke.Loader.loadSpineSkeleton(figureOf(best), _spine.$Skeleton, () => {
      _spine.$Skeleton.setAnimation(0, best.type === 3 ? 'idle' : 'aim', true);
      this.comeIn();
    });
  }

  private comeIn(): void {
    const { _unit, _imgSvp } = this.$ui;
    _unit.x = -fromSide;
    tween(_unit).delay(0.3).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
    Object.assign(_imgSvp, { opacity: 0, scale: 2 });
    tween(_imgSvp).delay(0.5).to(0.4, { opacity: 255, scale: 1 }, 'fade').start();
  }
}

/** How a battle ended for whoever looks at the screen. */
export type Outcome = 'won' | 'lost';

/** The scale of a unit whose feet stand below the screen. */
const unitScale = 2.5;
const feet = -560;

const lights = {
  won: {
    haze: '#ff9a3c',
    beams: '#ffc46a',
    rims: ['#ffe3a6', '#ffb04a'],
    badge: 'mvp',
    shade: 0.4,
    rim: 2.4,
    brightness: 255,
  },
  lost: {
    haze: '#35597a',
    beams: '#4d7697',
    rims: ['#8fb4cc', '#5f86a3'],
    badge: 'svp',
    shade: 0.75,
    rim: 1.6,
    brightness: 170,
  },
};

/** The best unit of a team in its light. The widget takes the left part of a screen. */
export function bestUnitOf(outcome: Outcome): Piece {
  const { haze, beams, rims, badge, shade, rim, brightness } = lights[outcome];
  const lighting = {
    rims: rims.map((tint, index) => ({ color: tint, x: index ? rim : -rim, y: rim * 0.7 })),
    shade: { color: color.ink, amount: 255 * shade, from: 20, to: 240 },
  };
  return widget(bestUnit, 580, 720, [
    picture('haze', 'ui/glow', { width: 1500, height: 1400, centerY: 40, color: haze, opacity: 190 }),
    picture('_beams', 'ui/result/beams', { width: 1900, height: 1900, centerY: 60, color: beams, opacity: 0 }),
    box('_unit', { centerY: feet }, [
      box('_spine', { scale: unitScale, with: has(Skeleton, { lighting, brightness }) }),
    ]),
    picture('low', 'ui/result/low', { left: -400, right: -700, bottom: 0, height: 300 }),
    picture('_imgSvp', `ui/result/${badge}`, {
      centerX: -146,
      bottom: 74,
      width: 236,
      height: 46,
      opacity: 0,
    }),
  ]);
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bestUnit: bestUnit;
  }
}
