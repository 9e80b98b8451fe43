/*
 * Plays a support robot's skill from its arrival to the moment the stage is lit again. play()
 * darkens the others, sets the robot level with its targets and starts its one animation, whose
 * events fire beams and strike. When the animation ends, either the outstanding hits are settled
 * at once or missiles carry them. Both ways finish in leave(), which passes done on to the
 * spotlight. Each callback first checks that the skill is still on.
 */
import type { SkeletonEvent } from '../../../engine/skeleton/TrackEntry';
import type { Point3 } from '../../../engine/space/matrix3d';
import { FormationCfg } from '../../../formation/FormationCfg';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import type { heroReinforce3dPfb } from '../unit/heroReinforce3dPfb';
import { HitLedger } from './HitLedger';
import { playLance } from './lance';
import { isHitEvent, tellOf } from './SkillEvents';
import { SkillPlay } from './SkillPlay';

const darkSeconds = 0.4;
const lightSeconds = 0.1;
const animation = 'skill0';
/** What it fires leaves from its shoulder, in stage units. */
const shoulder = 1.7;

/** A support robot comes, does the one thing that it can, and goes. */
export class RobotSkill extends SkillPlay {
  constructor(
    private readonly robot: heroReinforce3dPfb,
    ...play: ConstructorParameters<typeof SkillPlay>
  ) {
    super(...play);
  }

  play(): void {
    const { stage, payload, row, robot } = this;
    const { heroId, teamId } = robot.heroData;
    logger.log(`robot skill ${payload.skillId}, group ${row.id}, robot ${heroId}`);
    stage.spotlight.fadeOutOtherHero(payload, darkSeconds);
    stage.effects.playShipAttackEffect(payload, row);
    Event.emit(EventKeyEnum.battle3d_playReinforceSpine, teamId, heroId);
    robot.node.setPosition(0, 0, this.depth());
    // The base class made a ledger without a count of hits. This one knows how often the animation
    // strikes, and has to be in place before playback, because the events draw on it.
    this.ledger = new HitLedger(payload, tellOf(robot.skeleton, animation).hits);
    robot.playAnimation(
      animation,
      false,
      (_, event) => this.onEvent(event),
      () => this.endAnimation(),
    );
  }

  /** Level with the front-most target, never behind the field. */
  private depth(): number {
    // Without targets the limit of the field alone remains, as the empty list adds nothing to
    // Math.max.
    const { cast } = this.stage;
    const depths = cast.targetsOf(this.payload).map(({ teamId, pos }) => cast.placeOf(teamId, pos).z);
    return Math.max(FormationCfg.TEAM_POS_MAP[1][7].z, ...depths);
  }

  private onEvent({ name, text }: SkeletonEvent): void {
    if (!this.isOn) return;
    if (isHitEvent(name)) {
      this.fire();
      this.strikeByEvent(name);
    }
    this.stage.events.shakeByEvent(name, text, this.payload);
    this.stage.events.playSoundByEvent(name, text);
  }

  /** A beam to everybody whom it harms. */
  private fire(): void {
    const { stage, robot, ledger } = this;
    const eye = stage.camera3d;
    // Entries with hp above 0 are gains and get no beam; 0 and below do, if the unit is on the
    // stage.
    for (const { id, hp } of ledger.targets) {
      const target = hp > 0 ? null : stage.cast.getHero(id);
      if (target) playLance(stage.$ui._areaAtkRoot, robot.lance, this.gun(), target.aim.getHitWorldPosition(), eye);
    }
  }

  private gun(): Point3 {
    const { x, y, z } = this.robot.node;
    return { x, y: y + shoulder, z };
  }

  /**
   * strikeRest() does nothing if "hit_end" has already come. With a missile the closing steps wait
   * for the last landing, and isOn is asked again there, because a skip may fall into the flight.
   */
  private endAnimation(): void {
    if (!this.isOn) return;
    const { stage, row, ledger } = this;
    if (!row.missile) {
      this.strikeRest();
      this.leave();
      return;
    }
    stage.missiles.playReinforceMissileEffect(this.gun(), ledger, row, () => {
      if (!this.isOn) return;
      this.showTotal();
      this.endHits();
      this.leave();
    });
  }

  private leave(): void {
    this.stage.spotlight.fadeInOtherHero(lightSeconds, this.done);
  }
}
