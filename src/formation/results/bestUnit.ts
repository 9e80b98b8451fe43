import type { Node } from '../../engine/node/Node';
import { tween } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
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

/** Shows the best unit of a team: it comes in from the side, then its sign is stamped beside it. */
export class bestUnit extends DataThor<BattleUnitEntry> {
  static override readonly className: string = 'bestUnit';

  override start(): void {
    tween<Node>(this.$ui._beams).by(beamsTurn, { angle: -360 }).forever().start();
    tween<Node>(this.$ui._beams).to(0.8, { opacity: 255 }, 'sineOut').start();
    super.start();
  }

  protected override show({ heroId, type }: BattleUnitEntry): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _unit, _spine } = this.$ui;
    const name = type === 3 ? Config.getRowAttr('monster', 'bid', heroId, 'spine') : heroId;
    _unit.opacity = 0;
    Loader.loadSpineSkeleton(`$bundleBattle/spine/heroSpine/${name}`, _spine.$Skeleton, () => {
      _spine.$Skeleton.setAnimation(0, type === 3 ? 'idle' : 'aim', true);
      this.comeIn();
    });
  }

  private comeIn(): void {
    const { _unit, _imgSvp } = this.$ui;
    _unit.x = -fromSide;
    tween<Node>(_unit).delay(0.3).to(0.3, { x: 0, opacity: 255 }, 'cubicOut').start();
    Object.assign(_imgSvp, { opacity: 0, scale: 2 });
    tween<Node>(_imgSvp).delay(0.5).to(0.4, { opacity: 255, scale: 1 }, 'fade').start();
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    bestUnit: bestUnit;
  }
}
