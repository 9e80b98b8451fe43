import { uniq } from 'es-toolkit';
import type { BattleResult, BattleSide, BattleSkill } from '../../net/protocol';

/** What the HUD and the stage ask of a fight or of a skill in it. */
export class ParseBattleData {
  static isExistShip1(fight: BattleResult): boolean {
    return Boolean(fight.shipData1);
  }

  static isExistShip2(fight: BattleResult): boolean {
    return Boolean(fight.shipData2);
  }

  /** The record lists no skills of a ship: those that it uses, in the order of their first use. */
  static getShip1SkillGroupIds(fight: BattleResult): number[] {
    return shipSkillsOf(fight, 1);
  }

  static getShip2SkillGroupIds(fight: BattleResult): number[] {
    return shipSkillsOf(fight, 2);
  }

  static getShipSkillReleaserSkillId(shipSkill: BattleSkill): number {
    return shipSkill.skillId;
  }

  static getShipSkillReleaserTeamId(shipSkill: BattleSkill): BattleSide {
    return shipSkill.teamId;
  }

  static getSkillTargetId({ defHeroInfoArr, defIdArr }: BattleSkill, index: number): number | undefined {
    return defHeroInfoArr.length ? defHeroInfoArr[index]?.id : defIdArr?.[index];
  }
}

const shipSkillsOf = ({ recordArr }: BattleResult, side: BattleSide) =>
  uniq(
    recordArr.flatMap((step) => ('shipSkill' in step && step.shipSkill.teamId === side ? step.shipSkill.skillId : [])),
  );
