import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { day } from '../../foundation/tools/Calendar';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import { requestOnce } from '../../net/requestOnce';
import { ladderOf, type PassLevel, type PassRecord } from './ladder';
import type { Pass } from './Pass';
import { hasRewards } from './passDots';

const dailyPass = 'dailyQuestPass';
const huntersPass = 'MAPass';
const dots: Record<string, ReminderProfessionType> = {
  [dailyPass]: ReminderProfessionType.WarOrderDaily,
  summonPass: ReminderProfessionType.WarOrderSummonPass,
  [huntersPass]: ReminderProfessionType.WarOrderMAPass,
};

const tips: Record<string, readonly [string, string]> = {
  [dailyPass]: ['4_WARORDER4', '4_WARORDER5'],
  summonPass: ['4_WARORDER16', '4_WARORDER17'],
  [huntersPass]: ['4_WARORDER39', '4_WARORDER17'],
};

export interface WarOrderTag {
  id: string;
  title: string;
  dot: ReminderProfessionType;
}

/** The battle passes: what the record tells of them, their requests and their red dots. */
export class warOrderHelper {
  static registerReminder(): void {
    for (const [id, dot] of Object.entries(dots)) {
      ReminderProxy.registerCommand(dot, () => warOrderHelper.getWarOrderRed(id));
    }
    // The pass of an event has tasks, too.
    const all = [...Object.values(dots), ReminderProfessionType.WarOrderActivityPass];
    const recount = () => {
      for (const dot of all) ReminderProxy.changeValue(dot);
    };
    Event.on(EventKeyEnum.CHANGE_WARORDER, recount, warOrderHelper);
    Event.on(EventKeyEnum.notify_updateTaskProgress, recount, warOrderHelper);
  }

  /** Whoever was here before the passes were gets theirs by it. */
  static warMakesList(): void {
    AppMain.Invoke.Net.request('game.warMakesHandler.warMakesList', {}, () => {});
  }

  /** The passes that the player can see, in the order of their tabs. */
  static getWarOrderTagArr(): WarOrderTag[] {
    return rowsOf(AppMain.Invoke.Config, 'passConfig')
      .map((row, index) => ({ id: row.id, title: `4_WARORDER${index + 1}` }))
      .filter(({ id }) => isListed(id))
      .map((tag) => ({ ...tag, dot: dots[tag.id] }));
  }

  static getWarOrderData(id: string): Pass | undefined {
    const record = recordOf(id);
    const config = AppMain.Invoke.Config.get('passConfig')?.getRowFromColName('id', id);
    if (!record || !config) return undefined;
    const levels = levelsOf(id);
    const [payId] = config.unlock_param_1;
    const { startTime = 0 } = record;
    const [cost] = config.unlock_param_0;
    const ladder = ladderOf(levels, record);
    const [first, second] = tips[id];
    return {
      record,
      levels,
      ladder,
      byExp: id === dailyPass,
      tips: [first, ladder.maxExp ? second : 'shop_passNext'],
      ...(!record.unLock && cost && { cost, openFree: () => openFree(id, cost) }),
      payId,
      unlockLevels: config.unlock_levels,
      ...(id !== dailyPass && { offer: '4_WARORDER23' }),
      tasks: config.quest_show,
      levelPrice: config.level_cost[0],
      ...(config.weekly_exp.length > 0 && { expPack: weeklyPack(id, record) }),
      endTime: startTime && startTime + config.lasts * day,
      claim: () =>
        requestOnce('game.warMakesHandler.receive', { warMakesId: id, rewardType: 0, level: 0 }, ({ rewards }) =>
          getItems.show({ getItemList: rewards }),
        ),
      buyLevels: (num, done) => requestOnce('game.warMakesHandler.buyPassLevel', { warMakesId: id, num }, done),
    };
  }

  /** Something can be claimed. */
  static getWarOrderRed(id: string): boolean {
    if (!isListed(id) || !isOpen(id, Feature.seasonPass)) return false;
    const pass = warOrderHelper.getWarOrderData(id);
    return pass !== undefined && hasRewards(pass);
  }
}

const recordOf = (id: string): PassRecord | undefined => AppMain.Invoke.userData.getUserInfo().passData?.[id];

/** Only the hunters' pass waits for a feature. */
const isOpen = (id: string, feature: number) =>
  id !== huntersPass || UnlockManager.getInstance().isUnlockByCfgId(feature);

const isListed = (id: string) => recordOf(id) !== undefined && isOpen(id, Feature.annihilationPass);

const levelsOf = (id: string): PassLevel[] => rowsOf(AppMain.Invoke.Config, 'passRewardConfig', 'id', id);

function weeklyPack(id: string, { weekExpTime = 0 }: PassRecord): NonNullable<Pass['expPack']> {
  const done = () => TooltipText.i18nShow('4_WARORDER32');
  const take = () => requestOnce('game.warMakesHandler.receiveWeekExp', { warMakesId: id }, done);
  return { title: '4_WARORDER12', isTaken: weekExpTime > 0, take };
}

function openFree(id: string, cost: { id: number; num: number }): void {
  if (!checkCosts([cost])) return;
  asToastPrefab.show('4_WARORDER15', ['rmbmoney', cost.num], null, () =>
    requestOnce('game.warMakesHandler.unLockWarMakes', { warMakesId: id, groupIndex: 0 }),
  );
}
