/*
 * Places the spine effects of skills and area buffs, either on single units or in the middle of a
 * side. The position numbers in a skill's row decide which of the two, and for which side. Effects
 * of sides run through place(), which positions, scales, mirrors and loads them under one of three
 * shared roots. Area buffs play an arrival first and then a loop, which is found again by its node
 * name when the buff goes.
 */
import type { Node } from '../../../engine/node/Node';
import { tween } from '../../../engine/time/Tween';
import { FormationCfg } from '../../../formation/FormationCfg';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import type { BattleSide } from '../../../net/protocol';
import { BattleInfoMgr } from '../../BattleInfoMgr';
import type { PlayedSkill, PlayedTarget } from '../../record/steps';
import { battleSpine } from '../skeletons/battleSpine';
import { hitEffects, inFamily, named } from '../skeletons/hitEffects';
import type { OnEvent } from '../skeletons/playAnimation';
import { startInBattle } from '../time/battleTime';
import { buffAttr } from '../unit/shownBuffs';
import type { Cast } from './Cast';
import { animationOf, type SkillShow } from './skillRows';

const folder = '$bundleBattle/spine/effectSpine/';
/** It lies on the ground, beneath everything else of its kind. */
const groundEffect = '5907';
const areaFadeSeconds = 0.4;

const other = (side: BattleSide): BattleSide => (side === 1 ? 2 : 1);

/**
 * centre tells on whose half the effect stands, isMirrored whether it is flipped along x. Without
 * an animation hang() plays 'skill0'.
 */
interface TeamEffect {
  root: Node;
  centre: BattleSide;
  effect: string;
  animation?: string;
  isMirrored: boolean;
  cbEvent?: OnEvent | null;
  cbEnd?: (() => void) | null;
}

/** The effects of skills and of area buffs, on units and on whole sides. */
export class StageEffects {
  constructor(
    private readonly cast: Cast,
    private readonly camera: Node,
    private readonly roots: Record<'_areaAtkRoot' | '_areaHitRoot' | '_areaBuffRoot', Node>,
  ) {}

  /**
   * Empties the three shared roots but keeps the roots themselves for later effects.
   */
  clear(): void {
    for (const root of Object.values(this.roots)) root.destroyAllChildren();
  }

  // --- of the one who acts

  playAttackEffect(payload: PlayedSkill, row: SkillShow, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    const effect = named(row.ani);
    // Without an effect neither callback runs, so a caller must not wait for cbEnd in that case.
    if (!effect) return;
    const { teamId } = payload;
    const animation = animationOf(row.action);
    if (row.ani_pos === 1) {
      this.cast.getHero(payload.id)?.effects.playAttackEffect(effect, animation, true, cbEvent, cbEnd);
    } else if (row.ani_pos === 5) {
      // Goes out as an event for the top layer and takes no callbacks along.
      Event.emit(EventKeyEnum.battleTopSpine, { path: folder + effect, animName: animation, loop: false });
    } else this.playShipAttackEffect(payload, row, cbEvent, cbEnd, teamId);
  }

  /** The same for whoever isn't on the field himself. */
  playShipAttackEffect(
    payload: PlayedSkill,
    row: SkillShow,
    cbEvent?: OnEvent | null,
    cbEnd?: (() => void) | null,
    side: BattleSide = payload.teamId,
  ): void {
    const effect = named(row.ani);
    const animation = animationOf(row.action);
    if (!effect) return;
    if (row.ani_pos === 2) this.playTeamAttackEffect(side, other(side), effect, animation, cbEvent, cbEnd);
    else if (row.ani_pos === 4) this.playTeamAttackEffect(side, side, effect, animation, cbEvent, cbEnd);
    else if (row.ani_pos === 3) {
      this.targetsOf(payload).forEach((id, i) => {
        const unit = this.cast.getHero(id);
        // The callbacks go with the first target alone; otherwise three targets would report each
        // event and the end three times.
        const [onEvent, onEnd] = i === 0 ? [cbEvent, cbEnd] : [null, null];
        unit?.effects.playAttackEffect(effect, animation, unit.heroData.teamId === side, onEvent, onEnd);
      });
    }
  }

  /**
   * Entries with values come first; the bare ids serve when there are none.
   */
  private targetsOf({ defHeroInfoArr, defIdArr = [] }: PlayedSkill): number[] {
    return defHeroInfoArr.length ? defHeroInfoArr.map(({ id }) => id) : defIdArr;
  }

  // --- of those who are hit

  /** `override` is the effect with which a missile strikes. */
  playHitEffect(payload: PlayedSkill, target: PlayedTarget, row: SkillShow, override: string, index: number): void {
    // An override beats both the row's effect and its placing, and is played with index 0
    // whichever shot it was. The family is the caster's, or empty if he isn't on the stage.
    if (override || row.hitAni_pos === 3) {
      const effects = inFamily(override || row.hitAni, this.cast.getHero(payload.id)?.family ?? '');
      this.playOn(payload, target.id, effects, override ? 0 : index);
      this.playShareHitEffect(payload, effects, override ? 0 : index, target);
    } else this.playPlacedHitEffect(payload, row, target.teamId, index);
  }

  /**
   * Units listed as sharing with the target get the same effect; without a list nothing happens.
   */
  playShareHitEffect(payload: PlayedSkill, effect: string, index: number, { shareDefHeroInfoArr }: PlayedTarget): void {
    for (const { id } of shareDefHeroInfoArr ?? []) this.playOn(payload, id, effect, index);
  }

  /** For skills that change nobody's values. */
  playHitEffectByDefIdArr(payload: PlayedSkill, row: SkillShow, index: number): void {
    const { defHeroInfoArr, defIdArr = [], teamId } = payload;
    // Stays silent as soon as there are target entries, which playHitEffect() takes one by one.
    if (defHeroInfoArr.length || !defIdArr.length) return;
    // No entry names a struck side here, so otherwise the side opposite the caster stands for it.
    if (row.hitAni_pos === 3) for (const id of defIdArr) this.playOn(payload, id, row.hitAni, index);
    else this.playPlacedHitEffect(payload, row, other(teamId), index);
  }

  private playPlacedHitEffect(payload: PlayedSkill, row: SkillShow, struckSide: BattleSide, index: number): void {
    const { teamId } = payload;
    if (row.hitAni_pos === 1) this.playOn(payload, payload.id, row.hitAni, index);
    // Position 1 has been served above and isn't in this table, so it stops at the next line, like
    // any value not listed.
    const centre = { 2: struckSide, 4: teamId }[row.hitAni_pos];
    if (!centre) return;
    for (const effect of hitEffects(row.hitAni, index)) this.playTeamHitEffect(teamId, centre, effect);
  }

  /**
   * The last argument tells whether the unit stands on the caster's own side. A unit that isn't on
   * the stage is skipped.
   */
  private playOn(payload: PlayedSkill, id: number, effects: string, index: number): void {
    const unit = this.cast.getHero(id);
    unit?.effects.playHitEffect(effects, index, unit.heroData.teamId === payload.teamId);
  }

  // --- of whole sides

  playTeamAttackEffect(
    attacker: BattleSide,
    centre: BattleSide,
    effect: string,
    animation: string,
    cbEvent?: OnEvent | null,
    cbEnd?: (() => void) | null,
  ): void {
    const root = this.roots._areaAtkRoot;
    this.hang({ root, centre, effect, animation, isMirrored: attacker === 2, cbEvent, cbEnd });
  }

  playTeamHitEffect(
    attacker: BattleSide,
    centre: BattleSide,
    effect: string,
    cbEvent?: OnEvent | null,
    cbEnd?: (() => void) | null,
  ): void {
    // Mirrored the other way round from attack effects: a hit by side 1 is flipped, an attack by
    // side 1 is not.
    this.hang({ root: this.roots._areaHitRoot, centre, effect, isMirrored: attacker === 1, cbEvent, cbEnd });
  }

  private hang({ root, centre, effect, animation = 'skill0', isMirrored, cbEvent, cbEnd }: TeamEffect): Node {
    const spine = this.place(root, centre, effect, isMirrored);
    spine.playAndGo(animation, cbEvent, cbEnd);
    return spine.node;
  }

  private place(root: Node, centre: BattleSide, effect: string, isMirrored: boolean): battleSpine {
    const spine = battleSpine.create(battleSpine, root);
    const { x, y, z } = FormationCfg.getTeamCenter3DPos(centre);
    const scale = FormationCfg.SCALE_TO_3D;
    spine.node.setPosition(x, y, z);
    // The negative x scale does the flipping; y and z keep their sign, so the effect stays
    // upright.
    spine.node.setScale(isMirrored ? -scale : scale, scale, scale);
    spine.setData({ spinePath: folder + effect });
    spine.facingCamera(this.camera);
    return spine;
  }

  // --- area buffs

  playAreaBuffEffect(side: BattleSide, buffId: number, uniqueId: number, isRepeated: boolean): void {
    // A repeated buff with a loop adds nothing, as the loop stands for it already; one without a
    // loop plays its arrival again.
    if (isRepeated && buffAttr(buffId, 'loop_effect')) return;
    const effect = buffAttr(buffId, 'effect');
    if (!effect) {
      this.playAreaBuffLoopEffect(side, buffId, uniqueId);
      return;
    }
    const spine = this.place(this.roots._areaBuffRoot, side, effect, side === 1);
    if (effect === groundEffect) spine.node.siblingIndex = 0;
    spine.playAndGo('skill0', null, () => this.playAreaBuffLoopEffect(side, buffId, uniqueId));
  }

  playAreaBuffLoopEffect(side: BattleSide, buffId: number, uniqueId: number): void {
    const effect = buffAttr(buffId, 'loop_effect');
    // The buff may have gone while its arrival played.
    const held = BattleInfoMgr.getCurPlayBattleData()?.getAreaBuffIdListByTeamId(side) ?? [];
    // The uniqueId has to match; the same buffId alone is not enough. Without current battle data
    // nothing counts as held, and no loop starts.
    if (!effect || !held.some((buff) => buff.uniqueId === uniqueId)) return;
    const spine = this.place(this.roots._areaBuffRoot, side, effect, side === 1);
    // fadeAreaBuffs() and delAreaBuff() find the loop by this name. The arrival is given no such
    // name, so neither of them reaches it.
    spine.node.name = areaBuffName(side, buffId, uniqueId);
    if (effect === `${groundEffect}_loop`) spine.node.siblingIndex = 0;
    spine.playAnimation('skill0', true);
  }

  /** Nobody is left whom they could protect. */
  fadeAreaBuffs(side: BattleSide): void {
    // Picks the loops by the side at the front of their names. Each is destroyed after its 0.4
    // seconds of fading, so until then it can still be found.
    for (const node of this.roots._areaBuffRoot.children.filter(({ name }) => name.startsWith(`${side}_`)))
      startInBattle(
        tween(node)
          .to(areaFadeSeconds, { opacity: 0 })
          .call(() => node.destroy()),
      );
  }

  /**
   * Finds nothing while the arrival still plays. The check in playAreaBuffLoopEffect() then keeps
   * the loop from starting, provided the buff has left the battle data by that time.
   */
  delAreaBuff(side: BattleSide, buffId: number, uniqueId: number): void {
    this.roots._areaBuffRoot.getChildByName(areaBuffName(side, buffId, uniqueId))?.destroy();
  }
}

/**
 * Side 1, buff 30 and uniqueId 7 give "1_30_7". The side must stay in front, because
 * fadeAreaBuffs() looks for names that start with "1_" or "2_".
 */
const areaBuffName = (side: BattleSide, buffId: number, uniqueId: number) => `${side}_${buffId}_${uniqueId}`;
