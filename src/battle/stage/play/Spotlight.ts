/*
 * Darkens the stage around a skill and lights it again afterwards. fadeOutOtherHero() works out
 * who takes part, and remembers the rest in dimmed; fadeInOtherHero() lights just those and then
 * forgets them. The two are meant as a pair, with done called once the light is back.
 */
import type { Node } from '../../../engine/node/Node';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { type PlayedSkill, targetsOf } from '../../record/steps';
import { battleDelay } from '../time/battleTime';
import type { hero3dPfb } from '../unit/hero3dPfb';
import type { Cast } from './Cast';

/** While somebody does something great, the stage and all who take no part lie in the dark. */
export class Spotlight {
  private dimmed: hero3dPfb[] = [];

  constructor(
    private readonly stage: Node,
    private readonly cast: Cast,
  ) {}

  fadeOutOtherHero(payload: PlayedSkill, seconds: number): void {
    Event.emit(EventKeyEnum.battle3dMask_fadeInMask, seconds);
    const involved = new Set([payload.id, ...(payload.defIdArr ?? [])]);
    for (const { id, shareDefHeroInfoArr = [] } of targetsOf(payload)) {
      involved.add(id);
      for (const share of shareDefHeroInfoArr) involved.add(share.id);
    }
    this.dimmed = this.cast.units().filter(({ heroData }) => !involved.has(heroData.id));
    this.lightShips(seconds, false);
    // The involved unit with the smallest z sets the mark, and one not on the stage counts as 0.
    // With involved units at -2 and 1 the mark is -2: a dimmed unit at 0 is flagged, one at -3 is
    // not.
    const depth = Math.min(...[...involved].map((one) => this.cast.getHero(one)?.node.z ?? 0));
    for (const unit of this.dimmed) unit.shade.fadeOutHero(seconds, unit.node.z > depth);
  }

  fadeInOtherHero(seconds: number, done?: () => void): void {
    Event.emit(EventKeyEnum.battle3dMask_fadeOutMask, seconds);
    // A unit may have been destroyed while it lay in the dark, so it is checked before it is
    // touched.
    for (const unit of this.dimmed) if (unit.isValid) unit.shade.fadeInHero(seconds);
    this.lightShips(seconds, true);
    this.dimmed = [];
    if (done) battleDelay(this.stage, seconds, done);
  }

  private lightShips(seconds: number, isLit: boolean): void {
    for (const side of [1, 2] as const) this.cast.getShip(side)?.fade(seconds, isLit);
  }
}
