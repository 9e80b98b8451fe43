/*
 * Plays a mother ship's skill, or just its order and its damage when there is no ship. play() sets
 * light and camera, then lets the ship's animation lead: its events move the camera, shake, sound,
 * fire beams and strike. end() settles what is left, by missiles if the row has one and a ship can
 * launch them. leave() sends the camera home, relights the stage and reports done.
 */
import type { SkeletonEvent } from '../../../engine/skeleton/TrackEntry';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import type { BattleSide } from '../../../net/protocol';
import { battleDelay } from '../time/battleTime';
import type { battle3dShip } from './battle3dShip';
import { HitLedger } from './HitLedger';
import { playLance } from './lance';
import { ahead, isHitEvent, tellOf } from './SkillEvents';
import { SkillPlay } from './SkillPlay';
import { animationOf } from './skillRows';

const lightSeconds = 0.2;
const leanSeconds = 0.4;
const homeSeconds = 0.5;
/** Without a ship only the order is heard. */
const orderSeconds = 0.7;

/** A mother ship's skill, played by its guns over the far corner of the field. */
export class ShipSkill extends SkillPlay {
  constructor(
    private readonly ship: battle3dShip | null,
    private readonly side: BattleSide,
    ...play: ConstructorParameters<typeof SkillPlay>
  ) {
    super(...play);
  }

  play(): void {
    const { stage, payload, row, ship, side } = this;
    logger.log(`ship skill ${payload.skillId}, group ${row.id}, ${row.action}`);
    Event.emit(EventKeyEnum.battle3d_playCaptainSpine, side, payload.skillId);
    stage.spotlight.fadeOutOtherHero(payload, lightSeconds);
    // Has to follow the spotlight, which has just darkened the ships of both sides.
    ship?.fade(lightSeconds, true);
    const animation = animationOf(row.action);
    if (!ship) {
      // No animation will strike here, so end() shows the whole damage in one hit, with the ledger
      // that the base class made.
      battleDelay(stage.node, orderSeconds, () => this.end());
      return;
    }
    const { hits, hasCamera } = tellOf(ship.skeleton, animation);
    this.ledger = new HitLedger(payload, hits);
    const struck = payload.defHeroInfoArr[0]?.teamId ?? side;
    // A struck side 2 gives a lean of 1, side 1 gives -1. Without targets the ship's own side
    // counts as struck.
    if (!hasCamera) stage.camera.leanTo(ahead(struck) === 1 ? -1 : 1, leanSeconds);
    stage.effects.playShipAttackEffect(payload, row);
    ship.playSkill(
      animation,
      (event) => this.onEvent(event),
      () => this.end(),
    );
  }

  private onEvent(event: SkeletonEvent): void {
    if (!this.isOn) return;
    const { name, text } = event;
    const { events } = this.stage;
    events.setSpineShipCameraEvent(event, this.payload, this.side);
    events.shakeByEvent(name, text, this.payload);
    events.playSoundByEvent(name, text);
    if (name === 'lance') this.fire();
    // With a missile the landings bring the damage, so the hit events must not strike as well.
    if (isHitEvent(name) && !this.row.missile) this.strikeByEvent(name);
  }

  private fire(): void {
    const { stage, side, row, ship } = this;
    const { x, y, z } = stage.camera3d;
    const gun = ship!.getSkillRootNodeWorld(side, row.action);
    // One beam per unit, however many entries the ledger holds for it.
    for (const id of new Set(this.ledger.targets.map((target) => target.id))) {
      const target = stage.cast.getHero(id);
      if (target) playLance(stage.$ui._areaAtkRoot, ship!.lance, gun, target.aim.getHitWorldPosition(), { x, y, z });
    }
  }

  private end(): void {
    if (!this.isOn) return;
    const { stage, row, ledger, ship, side } = this;
    ship?.idle();
    // A missile needs a ship to leave from; without one the damage is shown directly.
    if (!row.missile || !ship) {
      this.strikeRest();
      this.leave();
      return;
    }
    stage.missiles.playShipMissileEffect(side, ledger, row, () => {
      if (!this.isOn) return;
      this.showTotal();
      this.endHits();
      this.leave();
    });
  }

  /**
   * done waits for the 0.2 seconds of light, not for the camera, which is given 0.5 seconds for
   * its way home.
   */
  private leave(): void {
    this.stage.camera.goHome(homeSeconds);
    this.stage.spotlight.fadeInOtherHero(lightSeconds, this.done);
  }
}
