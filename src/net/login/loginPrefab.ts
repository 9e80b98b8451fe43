/*
 * Runs the first screen from finding the player to entering a server. With a channel, its login
 * supplies the account; otherwise the account comes from accountHere, and a name can be typed as
 * well. A known account leads to its server list, which picks a server and fills the server line.
 * Both login buttons end in the same login method, which hands the request to Net.login and acts
 * only on success. The account lives in userData and the chosen server in serverListHelper, so the
 * dialogs share them.
 */
import { device } from '../../engine/device';
import { tween } from '../../engine/time/Tween';
import { type EditBox, EditEvent } from '../../engine/ui/EditBox';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { Wait } from '../../foundation/dialogs/Wait';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { isComponentValid, throttle } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { channel } from '../../sdk/channels';
import { ZELIOSSDKHelper } from '../../sdk/ZELIOSSDKHelper';
import type { LoginRequest } from '../connection/connectorHelper';
import { serverListHelper } from '../serverListHelper';
import { accountHere, lastUid } from './account';
import { showServer } from './serverLine';

/** The first screen: who plays, on which server, and in. */
export class loginPrefab extends Thor {
  /** On phones the box for it says 1 before anybody has typed. */
  private typedGameId = '';

  /**
   * Listeners come first, so that no choice of a server or step of a login is missed once the
   * account is being looked up.
   */
  override start(): void {
    const { _labVersion, _testAccount, _btnPolicy, _btnPrivacy, _btnAccountReset, _btnGM } = this.$ui;
    Event.on(EventKeyEnum.ServerSelect, this.showServerLine, this);
    Event.on(EventKeyEnum.loginStep, this.showStep, this);
    _labVersion.$i18nLabel.init('3_loginVersion', [AppConst.VERSION]);
    _btnPolicy.active = AppConst.URL_USER_POLICY !== '';
    _btnPrivacy.active = AppConst.URL_PRIVACY_POLICY !== '';
    _btnAccountReset.active = AppConst.APP_PLATFORM_SDK && AppConst.PLATFORM_NAME.startsWith('ios');
    _btnGM.active = AppConst.ENABLE_GM;
    _testAccount.active = !AppConst.APP_PLATFORM_SDK;
    this.showServerLine();
    if (channel()) this.startSdkLogin();
    else this.startTestLogin();
    this.fadeIn();
  }

  private fadeIn(): void {
    const { _crew, _title, _way } = this.$ui;
    _title.opacity = 0;
    _way.opacity = 0;
    tween(_title).delay(0.1).to(0.4, { opacity: 255 }, 'sineOut').start();
    tween(_way).delay(0.3).to(0.3, { opacity: 255 }, 'sineOut').start();
    // The same gate as behind this screen, with everybody before it: the login doesn't wait for so big a picture.
    const enter = () => tween(_crew).to(0.4, { opacity: 255 }, 'sineOut').start();
    // The picture begins at opacity 0 in the layout and fades in whenever it arrives.
    AppMain.Invoke.Loader.loadSpriteFrame('ui/bg/login', _crew.$Sprite, enter);
  }

  // ---- the account

  private startTestLogin(): void {
    const { _editUid, _editGameId } = this.$ui;
    this.showLoginButton(true);
    // Setting the text by code isn't typing: typedGameId stays empty, so this 1 doesn't overrule
    // the server where the account played last.
    if (device.kind === 'browser' && device.os !== 'other') _editGameId.$EditBox.string = '1';
    _editUid.$EditBox.string = StorageEx.getString(lastUid);
    _editGameId.on(EditEvent.changed, this.onGameIdTyped, this);
    // Enter in either box does the same as the button beside them.
    for (const box of [_editUid, _editGameId]) box.on(EditEvent.entered, this._onBtnTestLoginTouchEnd, this);
    this.useAccount(accountHere());
  }

  private onGameIdTyped({ string }: EditBox): void {
    this.typedGameId = string;
  }

  private startSdkLogin(): void {
    this.showLoginButton(false);
    channel()!.login(this.onSdkLogin, this);
  }

  /** A failed login leaves the button for another try. */
  @isComponentValid
  private onSdkLogin(failed: boolean): void {
    // An empty uid counts as a failure, too. The sign-in button is still there in both cases, as
    // startSdkLogin has shown it.
    const uid = failed ? '' : channel()!.uid();
    if (!uid) return;
    this.showLoginButton(true);
    this.useAccount(uid);
  }

  /**
   * Exactly one of the two login buttons is visible, and the server line comes only with a known
   * account.
   */
  private showLoginButton(known: boolean): void {
    const { _btnSDKLogin, _btnLogin, _btnServer } = this.$ui;
    _btnSDKLogin.active = !known;
    _btnLogin.active = known;
    _btnServer.active = known;
  }

  /**
   * An empty uid is stored as well, but no list is asked for: there is nobody yet to pick a server
   * for.
   */
  private useAccount(uid: string): void {
    AppMain.Invoke.userData.setUid(uid);
    if (uid) this.findServer();
  }

  private findServer(found?: () => void): void {
    serverListHelper.requestServerList(AppMain.Invoke.userData.getUid(), () => {
      // The choice belongs to the helper and not to this screen, so it is made even if the screen
      // has gone meanwhile; only the drawing below needs the screen.
      serverListHelper.setCurSelectGameId(serverListHelper.getAutoSelectGameId());
      if (!this.isValid) return;
      this.showServerLine();
      found?.();
    });
  }

  // ---- the server line and the step of the login

  private showServerLine(): void {
    const server = serverListHelper.getServerInfoByGameId(serverListHelper.getCurSelectGameId());
    showServer(this.$ui, server);
  }

  private showStep(key: string): void {
    this.$ui._labStep.$i18nLabel.init(key);
  }

  // ---- logging in

  @throttle(1000)
  @isComponentValid
  _onBtnLoginTouchEnd(): void {
    const uid = AppMain.Invoke.userData.getUid();
    const gameId = serverListHelper.getCurSelectGameId();
    // Without a channel the arguments are simply undefined. The screen closes only after the
    // server has let the player in.
    if (gameId) return this.login({ uid, gameId, channelArgs: channel()?.channelArgs() }, () => this.close());
    TooltipText.i18nShow('3_login5');
    // The list was lost on its way: it comes for the next tap.
    this.useAccount(uid);
  }

  @throttle(1000)
  @isComponentValid
  _onBtnSDKLoginTouchEnd(): void {
    this.startSdkLogin();
  }

  /** Whoever types no number plays on where the account has played last; a new one begins on server 1. */
  @throttle(1000)
  @isComponentValid
  _onBtnTestLoginTouchEnd(): void {
    // ' ann ' becomes 'ann'; a box with nothing but spaces does nothing.
    const uid = this.$ui._editUid.$EditBox.string.trim();
    if (!uid) return;
    const login = () => {
      const last = serverListHelper.getAutoSelectGameId();
      // A typed 7 gives '7'. With nothing typed, an account that has a role on 101 gives 101, and
      // one without a role gives '1'.
      const gameId = this.typedGameId || (serverListHelper.isCreateRole(last) ? last : '1');
      this.login({ uid, gameId }, () => {
        // Stored only now, so a name whose login failed doesn't greet the player next time.
        StorageEx.set(lastUid, uid);
        this.node.active = false;
      });
    };
    // The list has to be that of the typed name, which may differ from the account in userData;
    // the server is worked out from it afterwards.
    serverListHelper.requestServerList(uid, login);
  }

  /**
   * Shared by both ways in. On failure the screen stays as it is, with the step text cleared, so
   * that the player can try again.
   */
  private login(request: LoginRequest, onSuccess: () => void): void {
    AppMain.Invoke.Net.login(request, false, (failed) => {
      // The answer may come after the screen was removed, and its label would be gone.
      if (!this.isValid) return;
      this.$ui._labStep.$Label.string = '';
      if (!failed) onSuccess();
    });
  }

  // ---- beside it

  _onBtnServerTouchEnd(): void {
    // Without an account there is no list to show.
    if (!AppMain.Invoke.userData.getUid()) return;
    const open = () => this.open('serverListPrefab');
    // A lost list is fetched first, and the dialog opens once it has arrived.
    if (serverListHelper.serverList.length) open();
    else this.findServer(open);
  }

  _onBtnNoticeTouchEnd(): void {
    this.open('noticePrefab');
  }

  _onBtnAgeTipTouchEnd(): void {
    this.open('ageTipPrefab');
  }

  _onBtnPolicyTouchEnd(): void {
    device.openAddress(AppConst.URL_USER_POLICY);
  }

  _onBtnPrivacyTouchEnd(): void {
    device.openAddress(AppConst.URL_PRIVACY_POLICY);
  }

  _onBtnAccountResetTouchEnd(): void {
    ZELIOSSDKHelper.accountReset();
  }

  _onBtnGMTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab('testScene/prefabs/GM', 'Canvas');
  }

  /**
   * Opens a dialog over this screen by the last part of its path. One that is already open isn't
   * loaded twice.
   */
  private open(name: string): void {
    const path = `mainScene/prefabs/login/${name}`;
    if (AppMain.Invoke.Loader.isOpenPrefab(path)) return;
    const waitId = Wait.show(path);
    // Both outcomes have to take the waiting sign away, or it would stay after a failed load.
    const done = () => Wait.hide(waitId);
    AppMain.Invoke.Loader.loadPrefab(path, this.node, done, () => {
      done();
      TooltipText.i18nShow('ui_loginFailed');
    });
  }
}
