/*
 * Plays one unit's skill and calls back once the unit is home. play() starts the animation, whose
 * events then move the unit, lead the camera, and strike or launch the missiles. The animation and
 * the missiles' flight may overlap, so `open` counts them and endPart() sends the unit home when
 * the last one has ended. isLit and hasFired keep the camera's return and the launch from
 * happening twice. The ledger is made in play(), so nothing that strikes may run earlier.
 */
import type { SkeletonEvent, TrackEntry } from '../../../engine/skeleton/TrackEntry';
import type { Point3 } from '../../../engine/space/matrix3d';
import { FormationCfg } from '../../../formation/FormationCfg';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { logger } from '../../../foundation/tools/logger';
import { named } from '../skeletons/hitEffects';
import { stageLog } from '../stageLog';
import { battleDelay } from '../time/battleTime';
import type { hero3dPfb } from '../unit/hero3dPfb';
import type { MoveEvent } from '../unit/UnitMoves';
import { HitLedger } from './HitLedger';
import { ahead, framesToSeconds, isHitEvent, parseShake, tellOf } from './SkillEvents';
import { SkillPlay } from './SkillPlay';
import { animationOf, isGreat } from './skillRows';

/** How long the field takes between the two farthest places of the back columns. */
const crossSeconds = 0.4;
const lightSeconds = 0.2;
const closeSeconds = 0.25;
/** After the last hit of a great skill the camera stays for so long. */
const lingerSeconds = 0.35;
const homeSeconds = 0.45;
const returnSeconds = 0.18;
const tailSeconds = 0.15;
/** Whoever strikes stands a little before the row in which he strikes. */
const inFront = 0.1;

/** One unit's skill, from its first frame until the unit stands at its place again. */
export class UnitSkill extends SkillPlay {
  /** Where the unit stood before. */
  private readonly position: Point3;
  /**
   * What back1 takes for the way back: the time of the last move at field speed, even if move3
   * brought its own seconds. Before any move it is returnSeconds.
   */
  private moveTime = returnSeconds;
  private offset: [number, number] = [0, 0];
  private hasFired = false;
  private isLit = false;
  /** The animation, and the missiles if there are any. */
  private open = 1;

  constructor(
    private readonly unit: hero3dPfb,
    ...play: ConstructorParameters<typeof SkillPlay>
  ) {
    super(...play);
    const { x, y, z } = unit.node;
    // Kept as plain numbers, because the node itself moves during the skill.
    this.position = { x, y, z };
    if (this.row.missile) this.open++;
  }

  play(): void {
    const { stage, unit, payload, row } = this;
    const { pilotId } = unit.heroData;
    const animation = animationOf(row.action);
    const { heroId } = unit.heroData;
    logger.log(`skill ${payload.skillId}, group ${row.id}, unit ${heroId}, ${row.action}`);
    if (pilotId) this.callPilot(pilotId);
    const { hits, hasCamera } = tellOf(unit.skeleton, animation);
    // Must come before stepIntoLight(), which reads the ledger's targets, and before the animation
    // can send a hit.
    this.ledger = new HitLedger(payload, hits);
    if (isGreat(row.action)) this.stepIntoLight(hasCamera);
    stage.effects.playAttackEffect(payload, row);
    unit.playMechaSkill(
      animation,
      (entry, event) => this.onMechaSkillEvent(entry, event),
      () => this.endAnimation(),
    );
  }

  private callPilot(pilotId: number): void {
    const { action } = this.row;
    const column = ({ uniqueSkill: 'sound', exSkill: 'sound_ex' } as const)[action];
    if (!column) return;
    const voices = named(AppMain.Invoke.Config.getRowAttr('pilot', 'id', pilotId, column, true)).split(',');
    // Math.random() stays below 1, so the index stays in the list: of three voices, 0.5 gives
    // floor(1.5) = 1, the second. An empty entry plays nothing.
    const voice = voices[Math.floor(Math.random() * voices.length)].trim();
    if (voice) AppMain.Invoke.AudioMgr.playDubberSound(voice);
    if (isGreat(action)) Event.emit(EventKeyEnum.battle_playPilotSpine, this.payload.teamId, pilotId);
  }

  /** Everybody else fades, and unless the animation leads the camera itself it goes to where the blow falls. */
  private stepIntoLight(hasCamera: boolean): void {
    const { stage, payload, row } = this;
    this.isLit = true;
    stage.spotlight.fadeOutOtherHero(payload, lightSeconds);
    for (const [name, playLayer] of [
      [row.skillBG, 1],
      [row.skillLight, 2],
    ] as const) {
      if (!named(name)) continue;
      const spinePath = `$bundleBattle/spine/effectSpine/${name}`;
      Event.emit(EventKeyEnum.battle3dMask_PlaySpine, {
        spinePath,
        animName: 'skill0',
        playLayer,
        bFlip: payload.teamId === 2,
      });
    }
    if (hasCamera) return;
    // Targets that the cast doesn't find drop out here, since flatMap swallows the empty array.
    const struck = this.ledger.targets.flatMap(({ id }) => stage.cast.getHero(id)?.node ?? []);
    stage.camera.closeOn([this.goal() ?? this.position, ...struck], ahead(payload.teamId), closeSeconds);
  }

  // --- the events of its animation

  private onMechaSkillEvent(_entry: TrackEntry, event: SkeletonEvent): void {
    const { stage, payload, row } = this;
    const { name, text = '' } = event;
    if (!this.isOn) return;
    stage.events.setSpineCameraEvent(event, payload, row);
    stage.events.shakeByEvent(name, text, payload);
    stage.events.playSoundByEvent(name, text);
    if (isHitEvent(name)) this.onHit(name);
    else this.handlers[name]?.(text);
  }

  private readonly handlers: Record<string, ((text: string) => void) | undefined> = {
    offset: (text) => {
      // "12_-5" gives 12 and -5; a part that isn't a number counts as 0, and so does a missing
      // second one. It only affects goals worked out after this event.
      const [x, y] = text.split('_').map((part) => Number.parseInt(part, 10) || 0);
      this.offset = [x, y ?? 0];
    },
    move: () => this.playMove(),
    move3: (text) => this.playMove({ eventName: 'move3', stringValue: text }),
    back1: () => this.goBack(this.moveTime, 'back1'),
    back2: () => this.goBack(0, 'back2'),
    back3: (text) => this.goBack(framesToSeconds(text), 'back3'),
    shift: () => this.stage.advancePlayModifyPos(),
    shake3: (text) => {
      const shake = parseShake('shake3', text);
      if (shake) this.unit.moves.shake(shake.seconds, shake.minR, shake.maxR);
    },
    shoot_start: (text) => this.stage.aimer.start(this.unit, this.payload, framesToSeconds(text)),
    shoot_end: (text) => this.stage.aimer.end(this.unit, framesToSeconds(text)),
  };

  private onHit(name: string): void {
    // Missiles strike for themselves; the animation tells when they leave.
    if (this.row.missile) this.fire();
    else this.strikeByEvent(name);
  }

  protected override endHits(): void {
    super.endHits();
    // If the unit's last part ends within this time, endPart() has already put out the light and
    // the delayed call finds isLit false.
    if (this.isLit) battleDelay(this.stage.node, lingerSeconds, () => this.stepOutOfLight());
  }

  private stepOutOfLight(): void {
    if (!this.isLit || !this.isOn) return;
    this.isLit = false;
    this.stage.camera.goHome(homeSeconds);
    this.stage.spotlight.fadeInOtherHero(lightSeconds);
  }

  private fire(): void {
    // Each hit event comes here and so does the end of the animation; only the first call
    // launches.
    if (this.hasFired) return;
    this.hasFired = true;
    const { stage, unit, ledger, row } = this;
    stage.missiles.playMissileEffect(unit, ledger, row, () => {
      if (!this.isOn) return;
      this.showTotal();
      this.endHits();
      // What the last one brings upon the shooter follows it.
      stage.scheduleOnce(() => this.endPart(), tailSeconds);
    });
  }

  // --- moves

  private playMove(event?: MoveEvent): void {
    const goal = this.goal();
    if (!goal) return;
    const { unit } = this;
    unit.health.setHeadBarActive(false);
    const { x, y } = unit.node;
    // Only moveTo 1 measures the way to the goal itself. Otherwise the unit's distance from the
    // origin in x and y counts, so (-3, 4) gives 5.
    const distance =
      this.row.moveTo === 1 ? Math.hypot(goal.x - x, goal.y - y, goal.z - unit.node.z) : Math.hypot(x, y);
    this.moveTime = distance / speed();
    const seconds = event ? framesToSeconds(event.stringValue) : this.moveTime;
    unit.moves.playMove(seconds, goal, null, event);
  }

  /** Where the row sends the unit; null: it stays. */
  private goal(): Point3 | null {
    const { stage, unit, payload, row } = this;
    const { moveTo, offsetXY } = row;
    if (!moveTo) return null;
    const scale = FormationCfg.SCALE_TO_3D * unit.getSpineScale();
    // The row's offset and that of the last offset event add up before scaling: 10 and 5 give 15
    // times the scale. A row without offsetXY counts as 0.
    const [ox, oy] = [0, 1].map((axis) => ((offsetXY?.[axis] ?? 0) + this.offset[axis]) * scale);
    // Only x is mirrored by the direction; y and the step in front are the same for both sides.
    const shift = ({ x, y, z }: Point3, direction: number) => ({ x: x + ox * direction, y: y + oy, z: z + inFront });
    if (moveTo === 2) {
      const { y, z } = FormationCfg.TEAM_POS_MAP[1][2];
      return shift({ x: 0, y, z }, ahead(payload.teamId));
    }
    const target = stage.cast.getHero(payload.defHeroInfoArr[0]?.id ?? payload.defIdArr?.[0] ?? 0);
    if (!target) {
      stageLog.error(`skill ${payload.skillId} moves to nobody`);
      return null;
    }
    const { heroData, node } = target;
    // Takes the row of the place the target is assigned to, not where its node happens to be, and
    // x in the middle of the field.
    if (moveTo === 3) {
      const { y, z } = stage.cast.placeOf(heroData.teamId, heroData.pos);
      return shift({ x: 0, y, z }, ahead(payload.teamId));
    }
    // The offset is mirrored by the side from which the unit comes, not by its team. With a target
    // at x = 2 and ox = -0.5, a unit at -3 goes to 1.5 and one at 6 goes to 2.5.
    return shift({ x: node.x, y: node.y, z: node.z }, unit.node.x <= node.x ? 1 : -1);
  }

  private goBack(seconds: number, eventName: string): void {
    // With missiles the back events do nothing; endPart() alone brings such a unit home.
    if (this.row.missile || this.isAt(this.position)) return;
    this.unit.moves.playBack(seconds, this.position, () => this.unit.health.setHeadBarActive(true), eventName);
  }

  private isAt({ x, y, z }: Point3): boolean {
    const { node } = this.unit;
    // Exact equality could fail on rounding after a move, and the unit would walk back to where it
    // already stands.
    return Math.hypot(node.x - x, node.y - y, node.z - z) < 0.01;
  }

  // --- the end

  private endAnimation(): void {
    if (!this.isOn) return;
    // An animation without a hit event still launches its missiles here.
    if (this.row.missile) this.fire();
    else this.strikeRest();
    this.endPart();
  }

  private endPart(): void {
    // Counts down first, whether or not the skill is still on. With missiles the first call takes
    // 2 to 1 and returns; the second goes on.
    if (--this.open > 0 || !this.isOn) return;
    const { stage, unit } = this;
    if (this.isLit) this.stepOutOfLight();
    // Asked for anew instead of using `position`, since a shift event may have given the unit
    // another place during the skill.
    const home = stage.cast.getPositionById(unit.heroData.id);
    if (!home || unit.isDie() || this.isAt(home)) this.done();
    else {
      unit.moves.playBack(returnSeconds, home, () => {
        unit.health.setHeadBarActive(true);
        this.done();
      });
    }
  }
}

/** Fast enough to cross the whole field within a moment. */
function speed(): number {
  const { TEAM_POS_MAP } = FormationCfg;
  // With those places at x = -4 and 4 this is 8 / 0.4 = 20 a second, so a way of 5 takes 0.25
  // seconds.
  return (TEAM_POS_MAP[2][8].x - TEAM_POS_MAP[1][8].x) / crossSeconds;
}
