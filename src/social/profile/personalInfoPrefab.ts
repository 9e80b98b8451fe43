import { Feature } from '../../data/Feature';
import { UnlockManager } from '../../data/UnlockManager';
import type { Node } from '../../engine/node/Node';
import { tween, tweens } from '../../engine/time/Tween';
import { Touch } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { HeroData, PlayerProfile } from '../../net/protocol';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { pveFortHelper } from '../../pve/fortress/pveFortHelper';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { RankListType } from '../../rank/RankListType';
import { showGuild } from '../card/showGuild';
import { loadShowcase, mostShown } from './showcase';
import { isWorn } from './titles';

const folder = 'mainScene/prefabs/personalSetting/';
const places = Array.from({ length: mostShown }, (_, place) => place);
const corridors = ['1_personalSet_100017', '1_personalSet_100018', '1_personalSet_100019', '1_personalSet_100020'];
const firstDrill = 1;
const likedAlready = 509;
const firstThread = 1;

/** The own profile is a photograph on the wall: the commander, and whoever held still. */
export class personalInfoPrefab extends Thor {
  static override readonly className: string = 'personalInfoPrefab';

  private like = 0;
  private isSetLike = false;
  private units: HeroData[] = [];

  override start(): void {
    this.$ui._popup.active = false;
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.showPlayer, this);
    Event.on(EventKeyEnum.CHANGE_USERINFOROBOT, this.takePhoto, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    for (const place of places) {
      this.$ui[`_unit${place}`].$teamUnit.onTap = () => this.choose();
      this.$ui[`_btnAdd${place}`].on(Touch.end, this.choose, this);
    }
    pvpPointsRaceHelper.getUserInfo({ userId: this.userId }, (profile) => this.show(profile));
    this.showFigures();
  }

  private get userId(): number {
    return AppMain.Invoke.userData.getUserInfo().userId ?? 0;
  }

  @isComponentValid
  private show(profile: PlayerProfile): void {
    const { $ui } = this;
    const { Carrier, Loader } = AppMain.Invoke;
    $ui._popup.active = true;
    this.showPlayer();
    const step = String(profile.userStep);
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._rank.$Sprite);
    $ui._labRank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    $ui._labNoGuild.active = !profile.guildInfo;
    showGuild($ui, profile);
    this.like = profile.clickNum;
    this.isSetLike = true;
    this.showLikes();
    loadShowcase((units) => this.showUnits(units));
  }

  private showPlayer(): void {
    const { userData } = AppMain.Invoke;
    const { $ui } = this;
    const { nickname = '', levelExp = 0, bust, title } = userData.getUserInfo();
    const level = userData.getLevel();
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labServer.$Label.string = String(userData.getGameId());
    $ui._labLevel.$Label.string = `Lv.${level}`;
    $ui._exp.$ProgressBar.progress = userData.getCurLevelProgress();
    $ui._labExp.$Label.string = `${levelExp}/${userData.getExpmaxByLevel(level)}`;
    $ui._person.$bustFigure.setData(String(bust || 1));
    $ui._honor.active = isWorn(title);
    if (isWorn(title)) $ui._honor.$i18nSprite.string = `heroHonor/${title}`;
  }

  // ---- how far the player is

  private showFigures(): void {
    const { Config, handbookData, PrincipalLineMgr, userData } = AppMain.Invoke;
    const thread = userData.getUserInfo().threadData?.threadId ?? firstThread;
    const [chapter, lev] = PrincipalLineMgr.GetChapterLev(thread) ?? [0, 0];
    const hasCorridors = Object.keys(pveFortHelper.getPveFortData().progressMap ?? {}).length > 0;
    const corridor = (hasCorridors && pveFortHelper.getCurOpenType()) || 0;
    this.write(0, `${handbookData.getHaveRobotNumber()}/${rowsOf(Config, 'heroIndex').length}`);
    this.write(1, PrincipalLineMgr.GetChapterNameLevShow(chapter, lev).join('-'));
    this.write(2, '0');
    this.write(3, String(pveVirtualDrillHelper.getPveProgress(firstDrill)));
    this.write(4, String(corridor && pveFortHelper.getCurWaveByType(corridor)));
    if (corridor) this.$ui._labCaption4.$i18nLabel.init(corridors[corridor - 1]);
    if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.arena)) return;
    pvpPointsRaceHelper.requestMyData(({ result }) => {
      if (this.isValid) this.write(2, String(result!.myIntegral));
    }, true);
  }

  private write(figure: number, value: string): void {
    this.$ui[`_labFigure${figure}`].$Label.string = value;
  }

  // ---- the photograph

  /** A flash, and there they stand. */
  private takePhoto(units: HeroData[]): void {
    this.showUnits(units);
    const { _flash } = this.$ui;
    tweens.stop(_flash);
    tween<Node>(_flash).set({ active: true, opacity: 255 }).to(0.35, { opacity: 0 }, 'cubicOut').start();
  }

  @isComponentValid
  private showUnits(units: HeroData[]): void {
    this.units = units;
    for (const place of places) {
      const unit = units[place];
      const shown = unit && { ...unit, heroId: unit.id };
      this.$ui[`_unit${place}`].$teamUnit.setData(shown ?? null, place);
      this.$ui[`_btnAdd${place}`].active = place >= units.length;
    }
  }

  private choose(): void {
    openPopup(`${folder}personalRobotSelPrefab`, this.units);
  }

  // ---- what can be done

  private showLikes(): void {
    this.$ui._labLikes.$Label.string = this.like.toLocaleString('en-US');
  }

  _onBtnLikeTouchEnd(): void {
    if (!this.isSetLike) return;
    const message = { type: RankListType.profile, userId: this.userId };
    AppMain.Invoke.Net.request('game.rankHandler.rankClick', message, ({ code, result }) => {
      if (code !== 200 && code !== likedAlready) return;
      if (result?.rewards?.length) TooltipText.i18nShow('5_likeGold', [result.rewards[0].num]);
      if (code !== 200 || !this.isValid) return;
      this.like++;
      this.showLikes();
      AppMain.Invoke.AudioMgr.playSound('like');
    });
  }

  _onBtnNameTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}personalNamePrefab`, 'Canvas');
  }

  _onBtnLookTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}personalHeadPrefab`, 'TopFullScreen');
  }
}
