/*
 * Joins the rows of passConfig and passRewardConfig with the player's passData into the Pass that
 * the screen draws, and sends the requests that change it. The Pass is built anew at each call and
 * carries its actions as closures over the id, so the widgets needn't know the request names. The
 * red dots are worked out from that same Pass, which keeps them in step with what the screen
 * shows. Nothing is cached here: after a change, callers have to ask again.
 */
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { day } from '../../foundation/tools/Calendar';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import { sends } from '../../net/requestOnce';
import { ladderOf, type PassLevel, type PassRecord } from './ladder';
import type { Pass } from './Pass';
import { hasRewards, hasTaskDone, isPackDue } from './passDots';

const dailyPass = 'dailyQuestPass';
const buildPass = 'summonPass';
const huntersPass = 'MAPass';
/**
 * Serves both registerReminder and the tabs. A further pass needs an entry here, or its tag
 * carries an undefined dot and no reminder is registered for it.
 */
const dots: Record<string, ReminderProfessionType> = {
  [dailyPass]: ReminderProfessionType.WarOrderDaily,
  [buildPass]: ReminderProfessionType.WarOrderSummonPass,
  [huntersPass]: ReminderProfessionType.WarOrderMAPass,
};

/**
 * A pass without an entry gets undefined tips.
 */
const tips: Record<string, readonly [string, string]> = {
  [dailyPass]: ['4_WARORDER4', '4_WARORDER5'],
  [buildPass]: ['4_WARORDER16', '4_WARORDER17'],
  [huntersPass]: ['4_WARORDER39', '4_WARORDER17'],
};

export interface WarOrderTag {
  id: string;
  title: string;
  dot: ReminderProfessionType;
}

/** The battle passes: what the record tells of them, their requests and their red dots. */
export class warOrderHelper {
  /** Whoever was here before the passes were gets theirs by it. */
  static readonly warMakesList = sends('game.warMakesHandler.warMakesList');
  /**
   * openFree sends this with groupIndex 0 once the player has confirmed the cost.
   */
  static readonly unLockWarMakes = sends('game.warMakesHandler.unLockWarMakes');
  static readonly receive = sends('game.warMakesHandler.receive');
  static readonly receiveWeekExp = sends('game.warMakesHandler.receiveWeekExp');
  static readonly buyPassLevel = sends('game.warMakesHandler.buyPassLevel');

  /**
   * Registers a dot for each known pass, whether the player has it or not. The callback looks the
   * pass up when it is run, so the records needn't be loaded yet.
   */
  static registerReminder(): void {
    for (const [id, dot] of Object.entries(dots)) {
      ReminderProxy.registerCommand(dot, () => warOrderHelper.getWarOrderRed(id));
    }
  }

  /** The passes that the player can see, in the order of their tabs. */
  static getWarOrderTagArr(): WarOrderTag[] {
    // Titles are numbered before the filter, so they belong to the row and not to the tab's place:
    // if the first row is hidden, the second still has 4_WARORDER2.
    return rowsOf(AppMain.Invoke.Config, 'passConfig')
      .map((row, index) => ({ id: row.id, title: `4_WARORDER${index + 1}` }))
      .filter(({ id }) => isListed(id))
      .map((tag) => ({ ...tag, dot: dots[tag.id] }));
  }

  /**
   * Gives undefined if the player has no record of the pass or the config has no row for it. The
   * optional parts are spread in under a condition, so a missing cost, offer or expPack means
   * there is none to show. Without a startTime the endTime is 0, which the screen takes as having
   * no end; otherwise it is the start plus `lasts` days.
   */
  static getWarOrderData(id: string): Pass | undefined {
    const record = recordOf(id);
    const config = AppMain.Invoke.Config.get('passConfig')?.getRowFromColName('id', id);
    if (!record || !config) return undefined;
    const levels = levelsOf(id);
    const [payId] = config.unlock_param_1;
    const { startTime = 0 } = record;
    // Only the first cost is used. With an empty list it is undefined, and the pass then has no
    // openFree, just as when the record is unlocked already.
    const [cost] = config.unlock_param_0;
    return {
      id,
      record,
      levels,
      ladder: ladderOf(levels, record),
      byExp: id === dailyPass,
      tips: tips[id],
      ...(!record.unLock && cost && { cost, openFree: () => openFree(id, cost) }),
      payId,
      unlockLevels: config.unlock_levels,
      ...(id !== dailyPass && { offer: '4_WARORDER23' }),
      tasks: config.quest_show,
      levelPrice: config.level_cost[0],
      ...(config.weekly_exp.length > 0 && { expPack: weeklyPack(id, record) }),
      endTime: startTime && startTime + config.lasts * day,
      // The belts send rewardType 0 for the free reward and 1 for the paid ones. The rewards shown
      // come from the answer, not from the config.
      claim: (rewardType, level) =>
        warOrderHelper.receive({ warMakesId: id, rewardType, level }, ({ result }) =>
          getItems.show({ getItemList: result.rewards }),
        ),
      // The caller's `done` goes along as the callback of the request, so the popup isn't closed
      // at the tap itself.
      buyLevels: (num, done) => warOrderHelper.buyPassLevel({ warMakesId: id, num }, done),
    };
  }

  /** Something can be claimed; the tasks count for the build pass alone. */
  static getWarOrderRed(id: string): boolean {
    // A pass without a record, or one whose feature is still locked, stops here before its Pass is
    // built. After that a claimable reward or a due pack is enough for each pass; a finished task
    // of the daily pass, for example, gives no dot by itself.
    if (!isListed(id) || !UnlockManager.getInstance().isUnlockByCfgId(Feature.seasonPass)) return false;
    const pass = warOrderHelper.getWarOrderData(id);
    return pass !== undefined && (hasRewards(pass) || (id === buildPass && warOrderHelper.getTaskRed(pass)));
  }

  /** The weekly pack of experience can be taken. */
  static getDataRed(id: string): boolean {
    // A pass with an empty weekly_exp has no expPack, so the answer for it is false.
    const pass = warOrderHelper.getWarOrderData(id);
    return pass !== undefined && isPackDue(pass);
  }

  /** A task of the pass can be claimed. */
  static getTaskRed({ tasks }: Pass): boolean {
    return hasTaskDone(tasks);
  }
}

/**
 * Read afresh from the user info each time; undefined when there is no passData at all or none
 * under this id.
 */
const recordOf = (id: string): PassRecord | undefined => AppMain.Invoke.userData.getUserInfo().passData?.[id];

/** The hunters' pass waits for a feature of its own. */
const isListed = (id: string) =>
  recordOf(id) !== undefined &&
  (id !== huntersPass || UnlockManager.getInstance().isUnlockByCfgId(Feature.annihilationPass));

/**
 * The table has many rows to one id, a row for each level.
 */
const levelsOf = (id: string): PassLevel[] => rowsOf(AppMain.Invoke.Config, 'passRewardConfig', 'id', id);

/**
 * A record without weekExpTime counts as 0, so the pack is still to be taken; a time above 0 marks
 * it as taken. The toast is the callback of the request.
 */
function weeklyPack(id: string, { weekExpTime = 0 }: PassRecord): NonNullable<Pass['expPack']> {
  const done = () => TooltipText.i18nShow('4_WARORDER32');
  const take = () => warOrderHelper.receiveWeekExp({ warMakesId: id }, done);
  return { title: '4_WARORDER12', isTaken: weekExpTime > 0, take };
}

/**
 * Opens the free belt for a cost. If checkCosts refuses, no question is asked; otherwise the
 * request goes out only from the callback of the dialog, which names the sum.
 */
function openFree(id: string, cost: { id: number; num: number }): void {
  if (!checkCosts([cost])) return;
  asToastPrefab.show('4_WARORDER15', ['rmbmoney', cost.num], null, () =>
    warOrderHelper.unLockWarMakes({ warMakesId: id, groupIndex: 0 }),
  );
}
