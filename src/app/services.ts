/*
 * Connects the parts of the client to the foundation, which reaches them through `AppMain`.
 * `services` maps each name under `AppMain.Invoke` to a function that supplies the service, and
 * `hooks` holds the questions and actions that depend on connection, battle and session.
 * `startClient` hands both to `AppMain.use` before it builds the scene. Features that arrive later
 * with the session are called through `features`, so their code needn't be imported here.
 */
import { ActivityHelper } from '../activity/ActivityHelper';
import { taskData } from '../activity/tasks/taskData';
import { BattleMgr } from '../battle/BattleMgr';
import { mainLineData } from '../campaign/state/mainLineData';
import { principalLineData } from '../campaign/state/principalLineData';
import { MainLineManager } from '../campaign/tables/MainLineManager';
import { principalLineManager } from '../campaign/tables/principalLineManager';
import { PropertyManager } from '../data/attributes/PropertyManager';
import { BagManager } from '../data/bag/BagManager';
import { bagData } from '../data/bag/bagData';
import { propertyData } from '../data/bag/propertyData';
import { ReminderProxy } from '../data/reminders/ReminderProxy';
import { serverRedData } from '../data/reminders/serverRedData';
import { userData } from '../data/userData';
import { ChipManager } from '../equipment/chips/ChipManager';
import { chipData } from '../equipment/chips/chipData';
import { equipData } from '../equipment/equipData';
import { CarrierManager } from '../fleet/carrier/CarrierManager';
import { carrierData } from '../fleet/carrier/carrierData';
import { pilotData } from '../fleet/pilots/pilotData';
import { syncData } from '../fleet/sync/syncData';
import type { AppHooks, ServiceMakers } from '../foundation/AppMain';
import { AudioManager } from '../foundation/AudioManager';
import { ConfigManager } from '../foundation/config/ConfigManager';
import { Confirm } from '../foundation/dialogs/Confirm';
import { Event } from '../foundation/EventManager';
import { i18nMgr } from '../foundation/i18n/i18nMgr';
import { LoaderManager } from '../foundation/loader/LoaderManager';
import { AppConst } from '../foundation/settings/AppConst';
import { SensitiveWordFilter } from '../foundation/tools/SensitiveWordFilter';
import { TimeTool } from '../foundation/tools/TimeTool';
import { guildData } from '../guild/guildData';
import { connectorHelper } from '../net/connection/connectorHelper';
import { netHelper } from '../net/connection/netHelper';
import { checkPage } from '../net/connection/pageUpdate';
import { features } from '../net/features';
import { HttpHelper } from '../net/http/HttpHelper';
import { restart } from '../sdk/restart';
import { ZELIOSSDKHelper } from '../sdk/ZELIOSSDKHelper';
import { ZELSDKHelper } from '../sdk/ZELSDKHelper';
import { chatData } from '../social/chat/chatData';
import { friendData } from '../social/friends/friendData';
import { fetterData } from '../units/bonds/fetterData';
import { CardManager } from '../units/CardManager';
import { handbookData } from '../units/handbook/handbookData';
import { heroData } from '../units/heroData';

/** Every service of the client, in the order in which they are made. `AppMain.use(services, hooks)` starts them. */
export const services: ServiceMakers = {
  // An object that exists as soon as its module is loaded; the function merely hands it over, as
  // with `Net` and `Event`.
  i18n: () => i18nMgr,
  Net: () => netHelper,
  // `Object.assign` writes `checkNet` onto the very manager that `getInstance` returns, not onto a
  // copy, so whoever holds that manager has the method too.
  Loader: () => Object.assign(LoaderManager.getInstance(), { checkNet }),
  Config: () => ConfigManager.getInstance(),
  Chip: () => ChipManager.getInstance(),
  Carrier: () => CarrierManager.getInstance(),
  Bag: () => BagManager.getInstance(),
  PrincipalLineMgr: () => principalLineManager.getInstance(),
  MainLineManager: () => MainLineManager.getInstance(),
  AudioMgr: () => AudioManager.getInstance(),
  // Made with `new`, as is `Card`: every call of this function gives another object. Code that
  // needs the shared one has to take it from `AppMain.Invoke`.
  Http: () => new HttpHelper(),
  // The same object that other modules import directly, so listeners and senders meet whichever
  // way they reach it.
  Event: () => Event,
  PropertyMgr: () => PropertyManager.getInstance(),
  Card: () => new CardManager(),
  bagData: () => bagData.getInstance(),
  propertyData: () => propertyData.getInstance(),
  equipData: () => equipData.getInstance(),
  heroData: () => heroData.getInstance(),
  pilotData: () => pilotData.getInstance(),
  userData: () => userData.getInstance(),
  chipData: () => chipData.getInstance(),
  taskData: () => taskData.getInstance(),
  syncData: () => syncData.getInstance(),
  carrierData: () => carrierData.getInstance(),
  principalLineData: () => principalLineData.getInstance(),
  mainLineData: () => mainLineData.getInstance(),
  guildData: () => guildData.getInstance(),
  friendData: () => friendData.getInstance(),
  chatData: () => chatData.getInstance(),
  serverRedData: () => serverRedData.getInstance(),
  fetterData: () => fetterData.getInstance(),
  handbookData: () => handbookData.getInstance(),
  SensitiveWordFilter: () => SensitiveWordFilter.getInstance(),
};

/**
 * Functions rather than values, so each answer is formed when it is asked for. A login after the
 * start therefore shows in `isLoggedIn`, where a copied flag would keep its first value.
 */
export const hooks: AppHooks = {
  isLoggedIn: () => connectorHelper.bLogin,
  // Wrapped in a function so that `reconnect` is called on `connectorHelper` and keeps its `this`.
  reconnect: () => connectorHelper.reconnect(),
  restart,
  isInBattle: () => BattleMgr.isWatched(),
  // Showing the dialog changes nothing yet. The work hangs on its one button: first the caller's
  // `onConfirm`, then the friends, then the red dots.
  showNewDay: (onConfirm) => {
    const begin = () => {
      onConfirm();
      // The session's `new_day` listener leaves the friend list out, because it is asked for here
      // once the player has confirmed.
      features.renewFriends();
      // What could be claimed once a day can be claimed again.
      ReminderProxy.changeAllReminder();
    };
    // With `bOneBtn` there is no second way out to handle, so `cbClickR` is the only callback
    // given.
    Confirm.show({ strTip: '3_common7', bOneBtn: true, isModal: true, cbClickR: begin });
  },
  globals: {
    netHelper,
    ActivityHelper,
    i18nMgr,
    AppConst,
    TimeTool,
    AudioManager,
    ZELSDKHelper,
    ZELIOSSDKHelper,
  },
};

/**
 * Added to the loader above. It returns without a result, so a caller can't learn from it how
 * either check ended.
 */
function checkNet(): void {
  connectorHelper.checkNet();
  // The page check goes on by itself; `void` marks that its outcome is not waited for.
  void checkPage();
}
