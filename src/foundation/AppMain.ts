import type { ActivityHelper } from '../activity/ActivityHelper';
import type { taskData } from '../activity/tasks/taskData';
import type { mainLineData } from '../campaign/state/mainLineData';
import type { principalLineData } from '../campaign/state/principalLineData';
import type { MainLineManager } from '../campaign/tables/MainLineManager';
import type { principalLineManager } from '../campaign/tables/principalLineManager';
import type { PropertyManager } from '../data/attributes/PropertyManager';
import type { BagManager } from '../data/bag/BagManager';
import type { bagData } from '../data/bag/bagData';
import type { propertyData } from '../data/bag/propertyData';
import type { serverRedData } from '../data/reminders/serverRedData';
import type { userData } from '../data/userData';
import { application, device } from '../engine/device';
import { keys } from '../engine/keys';
import type { ChipManager } from '../equipment/chips/ChipManager';
import type { chipData } from '../equipment/chips/chipData';
import type { equipData } from '../equipment/equipData';
import type { CarrierManager } from '../fleet/carrier/CarrierManager';
import type { carrierData } from '../fleet/carrier/carrierData';
import type { pilotData } from '../fleet/pilots/pilotData';
import type { syncData } from '../fleet/sync/syncData';
import type { guildData } from '../guild/guildData';
import type { netHelper } from '../net/connection/netHelper';
import type { HttpHelper } from '../net/http/HttpHelper';
import type { ZELIOSSDKHelper } from '../sdk/ZELIOSSDKHelper';
import type { ZELSDKHelper } from '../sdk/ZELSDKHelper';
import type { chatData } from '../social/chat/chatData';
import type { friendData } from '../social/friends/friendData';
import type { fetterData } from '../units/bonds/fetterData';
import type { CardManager } from '../units/CardManager';
import type { handbookData } from '../units/handbook/handbookData';
import type { heroData } from '../units/heroData';
import type { AudioManager } from './AudioManager';
import type { ConfigManager } from './config/ConfigManager';
import { settingsOf } from './config/Tables';
import { EventKeyEnum } from './EventKeyEnum';
import type { EventManager } from './EventManager';
import { captureErrors, type ErrorEntry, errorText, sendErrors } from './errorLog';
import type { i18nMgr } from './i18n/i18nMgr';
import type { LoaderManager } from './loader/LoaderManager';
import { AppConst } from './settings/AppConst';
import { logger } from './tools/logger';
import type { SensitiveWordFilter } from './tools/SensitiveWordFilter';
import { hideSecrets } from './tools/secrets';
import type { TimeTool } from './tools/TimeTool';

/** How fields of the service locator are made, in this order. */
export type ServiceMakers = { [Name in keyof AppMain]?: () => AppMain[Name] };

/** What the application's own behaviour asks of the session, the battles and the dialogs. */
export interface AppHooks {
  isLoggedIn(): boolean;
  reconnect(): void;
  /** Starts the application anew. */
  restart(): void;
  /** Watches a battle, or reads how it ended. */
  isInBattle(): boolean;
  /** Shows the new-day dialog; its button calls `onConfirm`. */
  showNewDay(onConfirm: () => void): void;
  /** What code outside the client, such as a channel's native callbacks, finds on the page. */
  globals: PageGlobals;
}

interface PageGlobals {
  netHelper: typeof netHelper;
  ActivityHelper: typeof ActivityHelper;
  i18nMgr: typeof i18nMgr;
  AppConst: typeof AppConst;
  TimeTool: typeof TimeTool;
  AudioManager: typeof AudioManager;
  ZELSDKHelper: typeof ZELSDKHelper;
  ZELIOSSDKHelper: typeof ZELIOSSDKHelper;
}

const longestAbsence = 180_000;
const checkLimit = 5000;
/** The new-day dialog is offered in the first two minutes of the refresh hour: a look each second never misses them. */
const dayCheckInterval = 1000;
const newDayMinutes = 2;
const longestErrorText = 1300;
const mostErrors = 50;

/**
 * The service locator: every shared manager and store is a field of `AppMain.Invoke`. It also looks after what belongs
 * to no screen: return from the background, the start of a game day, the error log, developer keys.
 */
export class AppMain {
  private static instance: AppMain | undefined;
  private static makers: ServiceMakers = {};
  private static hooks: AppHooks | undefined;

  i18n!: typeof i18nMgr;
  Net!: typeof netHelper;

  Loader!: LoaderManager;
  Config!: ConfigManager;
  Chip!: ChipManager;
  Carrier!: CarrierManager;
  Bag!: BagManager;
  PrincipalLineMgr!: principalLineManager;
  MainLineManager!: MainLineManager;
  AudioMgr!: AudioManager;
  Http!: HttpHelper;
  Event!: EventManager;
  PropertyMgr!: PropertyManager;
  Card!: CardManager;
  bagData!: bagData;
  propertyData!: propertyData;
  equipData!: equipData;
  heroData!: heroData;
  pilotData!: pilotData;
  userData!: userData;
  chipData!: chipData;
  taskData!: taskData;
  syncData!: syncData;
  carrierData!: carrierData;
  principalLineData!: principalLineData;
  mainLineData!: mainLineData;
  guildData!: guildData;
  friendData!: friendData;
  chatData!: chatData;
  serverRedData!: serverRedData;
  fetterData!: fetterData;
  handbookData!: handbookData;
  SensitiveWordFilter!: SensitiveWordFilter;

  curSceneName = '';
  /** When the application last went to the background; 0 for never. */
  lastEventHideTime = 0;
  /** Weekday of the server's date when a game day was last noticed. */
  lastRefreshDay = -1;
  /** A game day has begun, and the player hasn't been told. */
  hasMissedDay = false;
  /** Its dialog is open: a page that is left for days asks once. */
  private isDayAsked = false;
  idDayRefreshTimer: ReturnType<typeof setInterval> | 0 = 0;
  /** Errors that wait to be sent, oldest first. */
  readonly errLogList: ErrorEntry[] = [];

  /** Hour of the server's day at which a game day starts. */
  get refreshTimeDelay(): number {
    const [hour = 0] = settingsOf(this.Config, 'public').refreshTimeDelay ?? [];
    return hour;
  }

  static get Invoke(): AppMain {
    if (!AppMain.instance) {
      AppMain.instance = new AppMain();
      AppMain.instance.Init();
    }
    AppMain.publish(AppMain.instance);
    return AppMain.instance;
  }

  /**
   * Says how services are made. Called before the first `Invoke`; later, as tests do, it replaces the services that it
   * names.
   */
  static use(makers: ServiceMakers, hooks?: AppHooks): void {
    AppMain.makers = { ...AppMain.makers, ...makers };
    AppMain.hooks = hooks ?? AppMain.hooks;
    AppMain.instance?.make(makers);
  }

  private static publish(app: AppMain): void {
    const page = globalThis as Partial<PageGlobals> & { AppMain?: AppMain };
    page.AppMain = app;
    const globals = AppMain.hooks?.globals;
    if (!globals) return;
    // One by one: this runs at every use of a service, and Object.assign takes a hundred times as long.
    page.netHelper = globals.netHelper;
    page.ActivityHelper = globals.ActivityHelper;
    page.i18nMgr = globals.i18nMgr;
    page.AppConst = globals.AppConst;
    page.TimeTool = globals.TimeTool;
    page.AudioManager = globals.AudioManager;
    page.ZELSDKHelper = globals.ZELSDKHelper;
    page.ZELIOSSDKHelper = globals.ZELIOSSDKHelper;
  }

  Init(): void {
    this.make(AppMain.makers);
    keys.on('down', this.onKeyDown, this);
    application.on('hide', () => this.onHide());
    application.on('show', () => this.onShow());
    const logUrl = AppConst.CLIENT_ERROR_LOG_URL;
    if (logUrl) {
      sendErrors(this.errLogList, (body) => this.Http.postRequest(logUrl, body, () => {}, undefined, false, true));
    }
    captureErrors((error) => this.addError(error));
  }

  setCurSceneName(name: string): void {
    this.curSceneName = name;
  }

  getCurSceneName(): string {
    return this.curSceneName;
  }

  /** (Re)starts the watch for the next game day; called at every login. */
  setDayRefreshTimer(): void {
    clearInterval(this.idDayRefreshTimer || undefined);
    this.idDayRefreshTimer = setInterval(() => this.checkNewDay(), dayCheckInterval);
  }

  /** Queues an error for the log endpoint. */
  addError(error: unknown): void {
    if (!AppConst.CLIENT_ERROR_LOG_URL) return;
    const { userData } = this;
    const { uid = '', userId } = userData?.getUserInfo() ?? {};
    const shown = hideSecrets(errorText(error));
    this.errLogList.push({
      uid,
      userId,
      gid: userData?.getGameId(),
      t: userData?.getServerMoment().format('YYYY/MM/DD HH:mm:ss'),
      logger: typeof shown === 'string' ? shown.slice(0, longestErrorText) : shown,
      ...(!uid && { cid: userData?.getClientSaveId() }),
    });
    if (this.errLogList.length > mostErrors) this.errLogList.shift();
  }

  /** Developer panels of test pages. */
  onKeyDown(key: string): void {
    if (!AppConst.isWebTest()) return;
    if (key === '`') this.Loader.loadPrefab('testScene/prefabs/GM', 'Canvas');
    if (key.toLowerCase() === 'h') this.Loader.loadPrefab('testScene/prefabs/listDebug', 'Canvas');
  }

  private make(makers: ServiceMakers): void {
    for (const [name, maker] of Object.entries(makers)) Object.assign(this, { [name]: maker() });
  }

  private onHide(): void {
    this.lastEventHideTime = device.now();
  }

  private onShow(): void {
    logger.log('## EVENT_SHOW check network ##');
    if (this.lastEventHideTime && device.now() - this.lastEventHideTime > longestAbsence) {
      if (!(AppConst.isWebTest() && AppConst.getUrlParamValue('pvpDebug') === '1')) AppMain.hooks?.restart();
    } else if (this.userData.getUserInfo().userId) {
      this.checkSession();
    }
  }

  /** A session that doesn't answer in time, or with a refusal, logs in again. */
  private checkSession(): void {
    const reconnect = () => AppMain.hooks?.reconnect();
    const timer = setTimeout(reconnect, checkLimit);
    const onReply = ({ code }: { code: number }) => {
      clearTimeout(timer);
      if (code !== 200) reconnect();
    };
    this.Net.request('game.userHandler.getClientData', { key: ['checkNet'] }, onReply, true);
  }

  /** The player record tells of another day. Within its first minutes the watch sees to the dialog. */
  hearOfNewDay(): void {
    // The server may tell of it a moment before the clock here does.
    const now = this.userData.getServerRefreshMoment().add(1, 'minute');
    this.hasMissedDay ||= now.hour() > 0 || now.minute() > newDayMinutes;
  }

  /** Whether a game day has begun within the last minutes. */
  private get hasDayBegun(): boolean {
    const now = this.userData.getServerMoment();
    return now.hour() === this.refreshTimeDelay && now.minute() < newDayMinutes;
  }

  private checkNewDay(): void {
    const today = this.userData.getServerMoment().day();
    if (this.hasDayBegun && today !== this.lastRefreshDay) {
      this.lastRefreshDay = today;
      this.hasMissedDay = true;
    }
    const { hooks } = AppMain;
    if (!this.hasMissedDay || this.isDayAsked || !hooks?.isLoggedIn() || hooks.isInBattle()) return;
    this.isDayAsked = true;
    hooks.showNewDay(() => {
      this.hasMissedDay = this.isDayAsked = false;
      this.friendData.cleanFriendInfo();
      this.Event.emit(EventKeyEnum.switch_main, 'home');
    });
  }
}
