import { delay } from 'es-toolkit';
import { game } from '../../engine/Game';
import type { ShipData } from '../../fleet/carrier/FleetRules';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { errorStack } from '../../foundation/errorLog';
import { logger } from '../../foundation/tools/logger';
import { TASDKManager } from '../../sdk/TASDKManager';
import { bringFeatures, features } from '../features';
import { netGameDataHelper } from '../netGameDataHelper';
import { netPayHelper } from '../pay/netPayHelper';
import type { PushBody, PushName } from '../protocol';
import { afterWaiting } from './afterWaiting';
import { type Account, connectorHelper, type LoginRequest, loginLimits, type Reply } from './connectorHelper';
import { FrameCode } from './frames';
import { checkPage } from './pageUpdate';
import { noReply } from './Requests';

/** A reconnect goes on trying for so long before it has failed: the few of them outlast a tunnel, and a server's restart. */
const reconnectTime = 15_000;
/** Between two tries, the first time; later ones wait longer. */
const [firstPause, longestPause] = [500, 2000];
/** The home screen can do without its lists for a while. */
const listTime = 3000;

type LoginOutcome = 'entered' | 'refused' | 'unreachable';

/** What every feature uses of the session: requests, pushes and the login. */
export class netHelper {
  private static bAddEvents = false;
  private static analyticsStarted = false;
  /** Settles when no login is under way. */
  static entering: Promise<unknown> = Promise.resolve();

  /** The callback always runs, also when the connection ends first (code 0). */
  static readonly request = connectorHelper.request;

  static on<P extends PushName>(name: P, cb: (msg: PushBody<P>) => void, target?: unknown): void {
    connectorHelper.on<PushName>(name, cb as (msg: PushBody<PushName>) => void, target);
  }

  static isLogin(): boolean {
    return connectorHelper.bLogin;
  }

  static getOnBattle(scene: number, cb?: (reply: Reply<'game.currencyHandler.getOnBattle'>) => void): void {
    netHelper.request('game.currencyHandler.getOnBattle', { scene }, cb);
  }

  static onCarrierData(carrier: ShipData): void {
    AppMain.Invoke.carrierData.setData(carrier);
  }

  /** A second login while one runs is refused. */
  static async login(request: LoginRequest, isReconnect = false, cb?: (err: boolean) => void): Promise<void> {
    if (connectorHelper.logging) return cb?.(true);
    connectorHelper.logging = true;
    const mask = Wait.show('login');
    const entering = isReconnect ? netHelper.comeBack(request) : netHelper.tryToEnter(request, false);
    netHelper.entering = entering;
    const outcome = await entering;
    Wait.hide(mask);
    connectorHelper.logging = false;
    if (outcome === 'entered') netHelper.completeLogin(request);
    else netHelper.abandonLogin(outcome, isReconnect);
    cb?.(outcome !== 'entered');
  }

  /** Nobody who is looking waits longer than the line is away. */
  private static async comeBack(request: LoginRequest): Promise<LoginOutcome> {
    const end = performance.now() + reconnectTime;
    for (let pause = firstPause; ; pause = Math.min(2 * pause, longestPause)) {
      const outcome = await netHelper.tryToEnter(request, true);
      if (outcome !== 'unreachable') return outcome;
      await delay(pause);
      if (performance.now() >= end || game.isHidden || !connectorHelper.isComingBack) return outcome;
    }
  }

  private static tryToEnter(request: LoginRequest, isReconnect: boolean): Promise<LoginOutcome> {
    return netHelper.enter(request, isReconnect).catch((error): LoginOutcome => {
      logger.error(`the login broke off: ${errorStack(error)}`);
      return 'unreachable';
    });
  }

  private static async enter(request: LoginRequest, isReconnect: boolean): Promise<LoginOutcome> {
    // Whoever still waits on the old socket is answered first.
    if (isReconnect) connectorHelper.disconnect();
    else connectorHelper.reset();
    connectorHelper.loginRequestData = request;
    connectorHelper.isReconnected = isReconnect;
    netHelper.addEvents();
    netGameDataHelper.expectLogin();
    const stateIsMerged = loginData();

    showStep('ui_loginConnect');
    await bringFeatures();
    // An old page has been told why.
    if (!(await connect(request))) return connectorHelper.isKick ? 'refused' : 'unreachable';
    let timer: ReturnType<typeof afterWaiting> | undefined;
    const ended = new Promise<LoginOutcome>((resolve) => {
      connectorHelper.cbLost = () => resolve('unreachable');
      timer = afterWaiting(loginLimits.data, () => resolve('unreachable'));
    });
    const outcome = await Promise.race([netHelper.exchange(request, stateIsMerged), ended]);
    connectorHelper.cbLost = undefined;
    clearInterval(timer);
    return outcome;
  }

  /** Once per process and before any socket opens: the login data may be the first thing that it brings. */
  private static addEvents(): void {
    netGameDataHelper.addEvents();
    netPayHelper.addEvents();
    if (!netHelper.bAddEvents) netHelper.on('on_battle', (battle) => features.notifyBattle(battle), netHelper);
    netHelper.bAddEvents = true;
  }

  private static async exchange(request: LoginRequest, stateIsMerged: Promise<unknown>): Promise<LoginOutcome> {
    showStep('ui_loginEnter');
    const code = await sendLogin(request);
    if (code !== FrameCode.ok) return code === noReply.code ? 'unreachable' : 'refused';
    showStep('ui_loginData');
    await stateIsMerged;
    AppMain.Invoke.userData.setGameId(request.gameId);
    connectorHelper.admit();
    const lists = features.loadLists();
    // A new player names himself first; the home screen comes later.
    const isNew = !AppMain.Invoke.userData.getUserInfo().bCreateRole && !connectorHelper.isReconnected;
    if (!isNew) await Promise.race([lists, delay(listTime)]);
    return 'entered';
  }

  private static completeLogin({ uid }: LoginRequest): void {
    // Not before: the login screen keeps the own account while a guest's login may still fail.
    AppMain.Invoke.userData.setUid(uid);
    connectorHelper.bLogin = true;
    connectorHelper.reconnectTimes = 0;
    AppMain.Invoke.Loader.bringMissing();
    features.registerReminder();
    if (!netHelper.analyticsStarted) TASDKManager.init();
    netHelper.analyticsStarted = true;
    Event.emit(EventKeyEnum.login_succ);
    netGameDataHelper.announceLogin(connectorHelper.isReconnected);
  }

  /** A failed reconnect is tried again by the watcher; after a failed first login the player decides. */
  private static abandonLogin(outcome: LoginOutcome, isReconnect: boolean): void {
    if (isReconnect) {
      connectorHelper.tryReconnect = true;
      return connectorHelper.disconnect();
    }
    connectorHelper.reset();
    // A refusal has shown the text of its code.
    if (outcome !== 'unreachable') return;
    TooltipText.i18nShow('ui_loginFailed');
    // An updated server no longer has the script that the login of an old page asks for.
    void checkPage();
  }
}

const showStep = (key: string) => Event.emit(EventKeyEnum.loginStep, key);

const connect = (account: Account) =>
  new Promise<boolean>((resolve) => connectorHelper.connect(account, (err) => resolve(!err)));

const sendLogin = (request: LoginRequest) =>
  new Promise<number>((resolve) =>
    connectorHelper.request('connector.entryHandler.login', request, ({ code }) => resolve(code), true),
  );

/** Settles once both parts of the player's state are in the stores. They may come before the login's reply. */
const loginData = () =>
  Promise.all([
    new Promise<void>((resolve) => netGameDataHelper.setNotifyLoginDataCb(resolve)),
    new Promise<void>((resolve) => netGameDataHelper.setNotifyLoginOtherDataCb(resolve)),
  ]);
