import { ActivityHelper } from '../activity/ActivityHelper';
import { activityKinds } from '../activity/activityKinds';
import { activityBuildHelper } from '../activity/recruitment/activityBuildHelper';
import { activity_sevenHelper } from '../activity/sevenDays/activity_sevenHelper';
import { netTaskHelper } from '../activity/tasks/netTaskHelper';
import { taskData } from '../activity/tasks/taskData';
import { BattleSceneStartMgr } from '../battle/BattleSceneStartMgr';
import { mainLineHelper } from '../campaign/state/mainLineHelper';
import { principalLineHelper } from '../campaign/state/principalLineHelper';
import { ReminderManager } from '../data/reminders/ReminderManager';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { reinforceHelper } from '../equipment/robots/reinforceHelper';
import { carrierHelper } from '../fleet/carrier/carrierHelper';
import { pilotHelper } from '../fleet/pilots/pilotHelper';
import { reserchHelper } from '../fleet/research/reserchHelper';
import { syncData } from '../fleet/sync/syncData';
import { embattleReminder } from '../formation/embattleReminder';
import { netBattleHelper } from '../formation/netBattleHelper';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { buildHelper } from '../gacha/buildHelper';
import { buildReminders } from '../gacha/buildReminders';
import { wishHelper } from '../gacha/survey/wishHelper';
import { guildData } from '../guild/guildData';
import { guildHelper } from '../guild/guildHelper';
import { nextReturn } from '../guild/interior/errands';
import { labDots } from '../guild/lab/groups';
import { getItems } from '../home/items/rewards/getItems';
import { netHelper } from '../net/connection/netHelper';
import type { RecordParts, SessionFeatures } from '../net/features';
import { netPayHelper } from '../net/pay/netPayHelper';
import { checkPush, checkReply } from '../net/protocol';
import { dispatchHelper } from '../port/dispatch/dispatchHelper';
import { tradeHelper } from '../port/trade/tradeHelper';
import { checkLoginTip } from '../port/workshop/checkLoginTip';
import { workshopDots } from '../port/workshop/workshopDots';
import { workshopHelper } from '../port/workshop/workshopHelper';
import { pveMAHelper } from '../pve/annihilation/pveMAHelper';
import { DimensionWarHelper } from '../pve/dimensionWar/DimensionWarHelper';
import { pveVirtualDrillHelper } from '../pve/drill/pveVirtualDrillHelper';
import { pveFortHelper } from '../pve/fortressAssault/pveFortHelper';
import { modesWithDots } from '../pve/modesWithDots';
import { pveHelper } from '../pve/pveHelper';
import { pveSpaceTimeHelper } from '../pve/rifts/pveSpaceTimeHelper';
import { pvpEliteHelper } from '../pvp/elite/pvpEliteHelper';
import { pvpQualifyingHelper } from '../pvp/qualifying/pvpQualifyingHelper';
import { pvpPointsRaceHelper } from '../pvp/race/pvpPointsRaceHelper';
import { rankHelper } from '../rank/rankHelper';
import { firstPayHelper } from '../shop/firstPay/firstPayHelper';
import { warOrderHelper } from '../shop/pass/warOrderHelper';
import { ShopId } from '../shop/ShopId';
import { shopHelper } from '../shop/shopHelper';
import { chatHelper } from '../social/chat/chatHelper';
import { friendHelper } from '../social/friends/friendHelper';
import { mailHelper } from '../social/mail/mailHelper';
import { personalHelper } from '../social/profile/personalHelper';
import { noteTitles } from '../social/profile/titles';
import { cardHelper } from '../units/cardHelper';
import { cardRedManager } from '../units/cardRedManager';
import { handbookHelper } from '../units/handbook/handbookHelper';

/** They come with the session. */
export { prefabs } from './prefabs';

ActivityHelper.kinds = activityKinds;

/** A kind of red dot whose feature isn't here has none. */
const featuresWithDots = [
  buildReminders,
  wishHelper,
  ActivityHelper,
  taskData.getInstance(),
  activity_sevenHelper,
  netPayHelper,
  cardHelper,
  cardRedManager,
  handbookHelper,
  pilotHelper,
  embattleReminder,
  carrierHelper,
  reserchHelper,
  syncData,
  dispatchHelper,
  tradeHelper,
  workshopDots,
  mainLineHelper,
  principalLineHelper,
  ...modesWithDots,
  pvpPointsRaceHelper,
  pvpQualifyingHelper,
  pvpEliteHelper,
  rankHelper,
  mailHelper,
  friendHelper,
  shopHelper,
  firstPayHelper,
  warOrderHelper,
  guildData.getInstance(),
  labDots,
  chatHelper,
  personalHelper,
];

/** Some features count their dots by what they ask for once they have opened, and anew each day. */
function askOpenFeatures(): void {
  rankHelper.lookForReached();
  pvpPointsRaceHelper.lookForVisitors();
  pvpQualifyingHelper.load();
}

/** What the record doesn't hold is asked for anew when a game day begins. */
function renewLists(): void {
  // Draws for diamonds, wishes that came, free goods and the sorties' fights count anew; other events run. The friends come
  // when the player has read of the day.
  buildHelper.getMsg();
  shopHelper.getshoplist(ShopId.system);
  pveHelper.getList();
  ActivityHelper.renewList();
}

/** What happens when a part of the player record has come; red dots count again by themselves. */
const recordParts: RecordParts = {
  workShopData: (delta) => workshopHelper.onWorkShopChange(delta),
  virtualDrillData: (delta) => pveVirtualDrillHelper.mergeBattleData(delta),
  pveFortData: (delta) => pveFortHelper.mergePveFortData(delta),
  pveRiftData: (delta) => pveSpaceTimeHelper.mergePveFortData(delta),
  planeData: (delta) => DimensionWarHelper.mergePveFortData(delta),
  annihilationData: (delta) => pveMAHelper.mergePveFortData(delta),
  tradeData: (delta) => tradeHelper.onTradeChange(delta),
  experimentData: (delta) => reserchHelper.onResearchChange(delta),
  dispatchData: (delta) => dispatchHelper.mergePveFortData(delta),
  guildWork: () => nextReturn.watch(),
  activityBuildData: (delta) => activityBuildHelper.mergePveFortData(delta),
  pvpIngData: ({ attackedAt }, isChange) => pvpPointsRaceHelper.onAttack(isChange && attackedAt !== undefined),
  titleMap: (_, isChange) => noteTitles(isChange),
};

/** What the session hands to the features; `setFeatures` of `src/net/features.ts` takes it before the first login. */
export const sessionFeatures: Partial<SessionFeatures> = {
  checkPush,
  checkReply,
  recordParts,
  registerReminder: () => {
    ReminderManager.getInstance().registerReminder(featuresWithDots);
    Event.on(EventKeyEnum.login_succ, checkLoginTip);
    Event.on(EventKeyEnum.unlock_cfgids, askOpenFeatures);
    Event.on(EventKeyEnum.new_day, renewLists);
  },
  notifyBattle: (battle) => BattleSceneStartMgr.notifyBattle(battle),
  loadLists: async () => {
    const events = ActivityHelper.requestAllActivity(() => {
      // A late list finds the home screen without its events.
      if (netHelper.isLogin()) Event.emit(EventKeyEnum.unlock_cfgids);
    });
    reinforceHelper.getList({});
    mainLineHelper.getList();
    netTaskHelper.getList();
    pveHelper.getList(() => ReminderProxy.changeAllReminder());
    // From the first login on the station makes things.
    workshopHelper.getList();
    // The home screen tells of rewards that wait in it.
    handbookHelper.load();
    askOpenFeatures();
    buildHelper.getMsg();
    mailHelper.getMail();
    friendHelper.friendList();
    // Some goods are free.
    shopHelper.renew();
    warOrderHelper.warMakesList({});
    guildHelper.loadGuild();
    chatHelper.getPrivateList();
    const battles = new Promise((resolve) => netBattleHelper.getBattlingDataList(resolve, resolve));
    await Promise.all([events, battles]);
  },
  renewFriends: () => friendHelper.friendList(),
  showItems: (options) => getItems.show(options),
  getPveProgress: (subMode) => pveVirtualDrillHelper.getPveProgress(subMode),
};
