/*
 * Decides when the formation shows a red dot, by comparing what the player owns with what the
 * stored teams use. Each check gives up at once if its place in the team is filled, then looks for
 * something that no team has. The check for units is told its queue, while the others read the
 * shown team and have to be asked again after a switch.
 */
import { ReminderProfessionType as Kind } from '../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { reinforceHelper } from '../equipment/robots/reinforceHelper';
import { carrierHelper } from '../fleet/carrier/carrierHelper';
import { AppMain } from '../foundation/AppMain';
import { CurEmbattleMgr } from './CurEmbattleMgr';
import { teamSize, unitsOf } from './lineups';

/** Red dots of the formation: something could come along that stands in no team. */
export class embattleReminder {
  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.EmbattleQueue, (queue) => couldTakeUnit(Number(queue)));
    ReminderProxy.registerCommand(Kind.EmbattleShip, couldTakeTech);
    ReminderProxy.registerCommand(Kind.EmbattleTactics, couldTakeTactic);
    ReminderProxy.registerCommand(Kind.EmbattleSupport1, () => couldTakeRobot(0));
    ReminderProxy.registerCommand(Kind.EmbattleSupport2, () => couldTakeRobot(1));
  }
}

const shownTeam = () => CurEmbattleMgr.getCurBattleDataByQueueId(CurEmbattleMgr.getCurEmbattleQueueId());

function couldTakeUnit(queue: number): boolean {
  if (unitsOf(CurEmbattleMgr.getCurBattleDataByQueueId(queue)).length >= teamSize) return false;
  // A unit marked in another team doesn't count, nor does one that shares its id with a marked
  // unit.
  return CurEmbattleMgr.getEmbattleHeroList(true).some(
    ({ id, idAlias }) =>
      !CurEmbattleMgr.isExistHeroEmbattleHeroIdMap(id) && !CurEmbattleMgr.isExistHeroEmbattleIdAliasMap(idAlias),
  );
}

function couldTakeTech(): boolean {
  if (shownTeam().techId) return false;
  const techs = Object.keys(AppMain.Invoke.carrierData.getCarrierInfo().techMap ?? {}).map(Number);
  // A tech without skills gives length 0 and raises no dot.
  return techs.some((tech) => carrierHelper.skillsOf(tech).length && !CurEmbattleMgr.getQueueIdByTechId(tech));
}

function couldTakeTactic(): boolean {
  if (shownTeam().tacticsType) return false;
  const { tacticsList } = AppMain.Invoke.carrierData.getCarrierTacticsInfo();
  return tacticsList.some(({ id }) => !CurEmbattleMgr.getQueueIdByTacticsType(id));
}

function couldTakeRobot(place: number): boolean {
  // The place is an index, 0 or 1, for the first and second support; an empty entry there counts
  // as free.
  if (shownTeam().reinforceIdList[place]) return false;
  const { robotArr } = reinforceHelper.getReinforceData();
  return robotArr.some(({ id, unlock }) => unlock && !CurEmbattleMgr.getQueueIdByReinforceId(id));
}
