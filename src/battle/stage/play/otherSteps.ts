/*
 * Takes one recorded step at a time and passes it on by the key it carries: to a unit found by id
 * through the stage's cast, to the stage's effects for area buffs, or to the interface as an
 * event. The class keeps no state but the stage, so the shown values live in each unit's health
 * and buffs. Steps therefore have to come in the order of the record, since a change of hit points
 * is worked out against what the unit shows now.
 */
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import type { BattleBuff } from '../../../net/protocol';
import { BattleMgr } from '../../BattleMgr';
import type { PlayedBuffAdd, PlayedStep } from '../../record/steps';
import type { battle3dPlay } from './battle3dPlay';

const moveSeconds = 0.35;

/** Shows every step that is no skill and no summon: what it changes shows at once. */
export class OtherSteps {
  constructor(private readonly stage: battle3dPlay) {}

  playBuffAndOther(step: PlayedStep): void {
    // The key that is present tells the kind of step, and the first match wins: a step with two of
    // these keys would show only the earlier one. A step with none of them does nothing.
    if ('buffAdd' in step) this.addBuff(step.buffAdd);
    else if ('buffRemove' in step) this.removeBuff(step.buffRemove);
    else if ('addShield' in step) this.setShield(step.addShield);
    else if ('addArmor' in step) this.setArmor(step.addArmor);
    else if ('curShieldAndArmor' in step) {
      // Both setters get the same object and each picks its own field; a field that is left out
      // sets its value to 0.
      this.setShield(step.curShieldAndArmor);
      this.setArmor(step.curShieldAndArmor);
    } else if ('modifyHp' in step) this.modifyHp(step.modifyHp);
    else if ('modifyPos' in step) this.movePos(step.modifyPos.id);
    else if ('summonRemove' in step) this.stage.cast.delHero(step.summonRemove.id);
    else if ('changeEnergy' in step) {
      Event.emit(EventKeyEnum.motherShip_changeEnergy, { teamId: step.changeEnergy.teamId });
    } else if ('round' in step) {
      Event.emit(EventKeyEnum.battle_set_round, step.round);
      Event.emit(EventKeyEnum.updateReinforceCD);
    }
  }

  // --- buffs

  addBuff({ id, teamId, buffId, uniqueId, c_isSuperposeBuff = false }: PlayedBuffAdd): void {
    // An area buff goes by side, not by unit: it is handled before the lookup, and no
    // battle_buff_change is sent for it.
    if (BattleMgr.isAreaBuffByBuffId(buffId)) {
      this.stage.effects.playAreaBuffEffect(teamId, buffId, uniqueId, c_isSuperposeBuff);
      return;
    }
    const unit = this.stage.cast.getHero(id);
    if (!unit) return;
    unit.buffs.addBuff(buffId, uniqueId);
    unit.health.playBuffText(buffId);
    unit.buffs.playBuffEffect(buffId, uniqueId, c_isSuperposeBuff);
    Event.emit(EventKeyEnum.battle_buff_change, id);
  }

  private removeBuff({ id, teamId, buffId, uniqueId }: BattleBuff): void {
    if (BattleMgr.isAreaBuffByBuffId(buffId)) {
      this.stage.effects.delAreaBuff(teamId, buffId, uniqueId);
      return;
    }
    // Unlike in addBuff, a unit that is gone doesn't end the method: the event is still sent with
    // its id.
    this.stage.cast.getHero(id)?.buffs.delBuff(buffId, uniqueId);
    Event.emit(EventKeyEnum.battle_buff_change, id);
  }

  // --- values

  private setShield({ id, surplusHpShield = 0 }: { id: number; surplusHpShield?: number }): void {
    this.stage.cast.getHero(id)?.health.setSurplusHpShield(surplusHpShield);
  }

  private setArmor({ id, surplusHpArmor = 0 }: { id: number; surplusHpArmor?: number }): void {
    this.stage.cast.getHero(id)?.health.setSurplusHpArmor(surplusHpArmor);
  }

  /** What a buff does to its unit in a round. Dying and coming back follow by themselves. */
  private modifyHp({
    id,
    surplusHp = 0,
    surplusHpShield = 0,
    surplusHpArmor = 0,
    c_revive,
  }: Partial<Values> & { id: number; c_revive?: boolean }): void {
    const unit = this.stage.cast.getHero(id);
    // A unit that already counts as dead is left as it is, even by a step with c_revive.
    if (!unit || unit.isDie()) return;
    // It has come back before it fell, without what it had on it.
    if (c_revive) unit.buffs.delAllBuff();
    const { health } = unit;
    // The step gives totals, not differences, and a missing one counts as 0. With surplusHp 900,
    // owed 50 and hp 1000 the change is -150, and the total handed on below is 850.
    const change = surplusHp - health.owed - health.hp;
    const [shield, armor] = [surplusHpShield - health.surplusHpShield, surplusHpArmor - health.surplusHpArmor];
    // Only a loss plays as damage; a gain or an equal value is set silently. Armor from 300 to 120
    // plays -180, from 300 to 400 just sets 400.
    if (armor < 0) health.playDamage({ hp: armor, bArmor: true, surplusHpArmor });
    else health.setSurplusHpArmor(surplusHpArmor);
    if (shield < 0) health.playDamage({ hp: shield, bShield: true, surplusHpShield });
    else health.setSurplusHpShield(surplusHpShield);
    if (change) health.playDamage({ hp: change, isBuffDamage: true, surplusHp: surplusHp - health.owed });
  }

  // --- places

  /** A unit goes where the fight has it, and whoever follows it goes along. */
  movePos(id: number): void {
    const { cast } = this.stage;
    for (const unit of cast.units()) {
      const { heroData } = unit;
      // When unit 3 moves, unit 7 goes too if its c_summonerId is 3 and c_followSummoner is set.
      // This reaches one level: a follower of 7 stays.
      if (heroData.id === id || (heroData.c_followSummoner && heroData.c_summonerId === id)) {
        cast.moveToPlace(unit, moveSeconds);
      }
    }
  }
}

interface Values {
  surplusHp: number;
  surplusHpShield: number;
  surplusHpArmor: number;
}
