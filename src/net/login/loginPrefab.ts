import { randomInt as random } from 'es-toolkit';
import { device } from '../../engine/device';
import { tween } from '../../engine/time/Tween';
import { EditEvent } from '../../engine/ui/EditBox';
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
import { showServer } from './serverLine';

const lastUid = 'save_last_login_uid';

/** The first screen: who plays, on which server, and in. */
export class loginPrefab extends Thor {
  private isUidTyped = false;
  /** The account whose server list is on its way. */
  private askedFor = '';
  /** The mask of a login that begins as soon as the list is there; 0 stands for none. */
  private hasteMask = 0;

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
    AppMain.Invoke.Loader.loadSpriteFrame('ui/bg/login', _crew.$Sprite, enter);
  }

  // ---- the account

  private startTestLogin(): void {
    const { _editUid, _editGameId } = this.$ui;
    this.showLoginButton(true);
    if (device.kind === 'browser' && device.os !== 'other') _editGameId.$EditBox.string = '1';
    const uid = AppConst.getUrlParamValue('uid') || StorageEx.getString(lastUid) || proposedUid();
    _editUid.$EditBox.string = uid;
    _editUid.on(EditEvent.changed, this.onUidTyped, this);
    _editUid.on(EditEvent.ended, this.onUidEntered, this);
    this.useAccount(uid);
  }

  private onUidTyped(): void {
    this.isUidTyped = true;
  }

  /** Another name is another account, with servers of its own. */
  private onUidEntered(): void {
    const uid = this.$ui._editUid.$EditBox.string.trim();
    if (uid && this.isUidTyped) {
      // The tap that left the box may be one on a button: it logs this account in, and no waiting mask comes before it.
      AppMain.Invoke.userData.setUid(uid);
      this.scheduleOnce(() => this.useAccount(uid));
    }
    this.isUidTyped = false;
  }

  private startSdkLogin(): void {
    this.showLoginButton(false);
    channel()!.login(this.onSdkLogin, this);
  }

  /** A failed login leaves the button for another try. */
  @isComponentValid
  private onSdkLogin(failed: boolean): void {
    const uid = failed ? '' : channel()!.uid();
    if (!uid) return;
    this.showLoginButton(true);
    this.useAccount(uid);
  }

  private showLoginButton(known: boolean): void {
    const { _btnSDKLogin, _btnLogin, _btnServer } = this.$ui;
    _btnSDKLogin.active = !known;
    _btnLogin.active = known;
    _btnServer.active = known;
  }

  private useAccount(uid: string, ok?: () => void, fail?: () => void): void {
    AppMain.Invoke.userData.setUid(uid);
    this.askedFor = uid;
    const onList = () => {
      if (!this.isValid) this.endHaste();
      if (!this.isValid || uid !== AppMain.Invoke.userData.getUid()) return;
      this.askedFor = '';
      serverListHelper.setCurSelectGameId(serverListHelper.getAutoSelectGameId());
      this.showServerLine();
      if (this.endHaste()) this.enter(uid);
      ok?.();
    };
    const onFail = () => {
      if (this.askedFor === uid) this.askedFor = '';
      if (!this.askedFor && this.endHaste()) TooltipText.i18nShow('ui_loginFailed');
      fail?.();
    };
    // When nobody waits for it, without a mask: that would take the first tap.
    serverListHelper.requestServerList(uid, onList, onFail, !ok);
  }

  /** Whether somebody was in haste. */
  private endHaste(): boolean {
    const mask = this.hasteMask;
    Wait.hide(mask);
    this.hasteMask = 0;
    return mask !== 0;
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
    if (serverListHelper.getCurSelectGameId()) return this.enter(uid);
    this.hasteMask ||= Wait.show('server list');
    if (this.askedFor !== uid) this.useAccount(uid);
  }

  private enter(uid: string): void {
    const gameId = serverListHelper.getCurSelectGameId();
    if (gameId) this.login({ uid, gameId, channelArgs: channel()?.channelArgs() }, () => this.close());
    else TooltipText.i18nShow('3_login5');
  }

  @throttle(1000)
  @isComponentValid
  _onBtnSDKLoginTouchEnd(): void {
    this.startSdkLogin();
  }

  /** The account and server as typed, whatever the server line says. */
  @throttle(1000)
  @isComponentValid
  _onBtnTestLoginTouchEnd(): void {
    const { _editUid, _editGameId } = this.$ui;
    const uid = _editUid.$EditBox.string.trim();
    if (!uid) return;
    const gameId = _editGameId.$EditBox.string.trim() || '1';
    const login = () =>
      this.login({ uid, gameId }, () => {
        this.node.active = false;
      });
    serverListHelper.requestServerList(uid, login, () => TooltipText.i18nShow('ui_loginFailed'));
  }

  private login(request: LoginRequest, onSuccess: () => void): void {
    AppMain.Invoke.Net.login(request, false, (failed) => {
      if (!this.isValid) return;
      this.$ui._labStep.$Label.string = '';
      if (failed) return;
      if (!channel()) StorageEx.set(lastUid, request.uid);
      onSuccess();
    });
  }

  // ---- beside it

  _onBtnServerTouchEnd(): void {
    const uid = AppMain.Invoke.userData.getUid();
    const open = () => this.open('serverListPrefab');
    if (serverListHelper.serverList.length) open();
    else if (uid) this.useAccount(uid, open, () => TooltipText.i18nShow('ui_loginFailed'));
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

  private open(name: string): void {
    const path = `mainScene/prefabs/login/${name}`;
    if (AppMain.Invoke.Loader.isOpenPrefab(path)) return;
    const waitId = Wait.show(path);
    const done = () => Wait.hide(waitId);
    AppMain.Invoke.Loader.loadPrefab(path, this.node, done, () => {
      done();
      TooltipText.i18nShow('ui_loginFailed');
    });
  }
}

/** A first visitor may start at once; the name can be changed before. */
const proposedUid = () => `pilot${random(1000, 9999)}`;
