import type { Node } from '../../../engine/node/Node';
import { battle3dSpine } from '../skeletons/battle3dSpine';
import { hitEffects } from '../skeletons/hitEffects';
import type { OnEvent } from '../skeletons/playAnimation';
import type { hero3dPfb } from './hero3dPfb';

const folder = '$bundleBattle/spine/effectSpine/';

/** Effects that play on a unit once. */
export class UnitEffects {
  constructor(private readonly unit: hero3dPfb) {}

  playAttackEffect(
    effect: string,
    animation: string,
    isSameSide: boolean,
    cbEvent?: OnEvent | null,
    cbEnd?: (() => void) | null,
  ): void {
    this.play(this.unit.$ui._nodeAtk, folder + effect, animation, isSameSide, cbEvent, cbEnd);
  }

  /** `index` chooses among the variants of successive hits. Names that end in "_B" play behind the unit. */
  playHitEffect(effects: string | null, index: number, isSameSide: boolean): void {
    const { _nodeHit, _nodeHit_B } = this.unit.$ui;
    for (const effect of hitEffects(effects, index)) {
      this.play(effect.endsWith('_B') ? _nodeHit_B : _nodeHit, folder + effect, 'skill0', isSameSide);
    }
  }

  /** At its feet, where it stops or is thrown back. */
  playDust(): void {
    this.play(this.unit.$ui._nodeAtk, `${folder}dust`, 'skill0', true);
  }

  playMechaSkillAdd(effect: string, animation: string): void {
    this.play(this.unit.$ui._rootSpineSkillAdd, `spine/skillAdd/${effect}/${effect}`, animation, true);
  }

  /** What comes from the other side is seen from there. */
  private play(
    layer: Node,
    spinePath: string,
    animation: string,
    isSameSide: boolean,
    cbEvent?: OnEvent | null,
    cbEnd?: (() => void) | null,
  ): void {
    const spine = battle3dSpine.create(battle3dSpine, layer);
    if (!isSameSide) spine.node.scaleX = -Math.abs(spine.node.scaleX);
    spine.setData({ spinePath });
    spine.playAndGo(animation, cbEvent, cbEnd);
  }
}
