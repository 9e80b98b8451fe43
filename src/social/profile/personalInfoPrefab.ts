/*
 * Shows the player's own profile and keeps it current while it is open. Data comes from three
 * sides: the local user record for name, level and title, a server reply for rank, guild and
 * likes, and the showcase for the units in the photograph. The panel stays hidden until the server
 * reply arrives, after which show fills it and asks for the showcase. Later changes come in as
 * events, one for the user record and one for the chosen units. Replies may come after the window
 * has closed, so the code that touches nodes from a callback checks for that. The popup's node
 * tree follows the class.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { UnlockManager } from '../../data/unlocks/UnlockManager';
import { inThousands } from '../../engine/text/inThousands';
import { tween, tweens } from '../../engine/time/Tween';
import { Touch } from '../../engine/touch/TouchEvent';
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { rowsOf } from '../../foundation/config/Tables';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { button, dots, iconButton, popup, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  localPicture,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import type { HeroData, ItemEntry, PlayerProfile } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { RankListType } from '../../rank/RankListType';
import bustFigure from '../card/bustFigure';
import { showGuild } from '../card/showGuild';
import { type Spot, unitAt } from '../card/teamUnit';
import { loadShowcase, mostShown } from './showcase';
import { isWorn } from './titles';

const folder = 'mainScene/prefabs/personalSetting/';
/**
 * The place numbers from 0 up to mostShown - 1. Every one needs its _unit, _btnAdd and _sign node,
 * and the spots below provide for 0 to 5, so raising mostShown means adding spots too.
 */
const places = Array.from({ length: mostShown }, (_, place) => place);
/**
 * Captions for the last figure, in the order of the corridor types, which count from 1.
 */
const corridors = ['1_personalSet_100017', '1_personalSet_100018', '1_personalSet_100019', '1_personalSet_100020'];
const firstDrill = 1;
const firstThread = 1;
/** The answer to a second like on one day. */
const alreadyLiked = 509;

/** The own profile is a photograph on the wall: the commander, and whoever held still. */
export class personalInfoPrefab extends Thor {
  private like = 0;
  /**
   * Turns true when the server's count has arrived. Until then a tap on the like button does
   * nothing, since there is no count to add to.
   */
  private isSetLike = false;
  /**
   * What the photograph shows at the moment; the selection popup receives it as its starting
   * point.
   */
  private units: HeroData[] = [];

  /**
   * Listeners come before the requests, so no change is missed while a reply is on its way. The
   * figures are written straight away, without waiting for the profile.
   */
  override start(): void {
    this.$ui._panel.active = false;
    Event.on(EventKeyEnum.CHANGE_USERINFO, this.showPlayer, this);
    Event.on(EventKeyEnum.CHANGE_USERINFOROBOT, this.takePhoto, this);
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    for (const place of places) {
      // Units and free places lead to the same selection, so a tap anywhere on a place opens it.
      this.$ui[`_unit${place}`].$teamUnit.onTap = () => this.choose();
      this.$ui[`_btnAdd${place}`].on(Touch.end, this.choose, this);
    }
    pvpPointsRaceHelper.getUserInfo({ userId: this.userId }, ({ result }) => this.show(result));
    this.showFigures();
  }

  private get userId(): number {
    return AppMain.Invoke.userData.getUserInfo().userId ?? 0;
  }

  /**
   * Called with a network reply, possibly when the window is already gone. Showing the panel, the
   * local data and the profile happens in one go; only the units follow later, through their own
   * callback.
   */
  @isComponentValid
  private show(profile: PlayerProfile): void {
    const { $ui } = this;
    const { Carrier, Loader } = AppMain.Invoke;
    $ui._panel.active = true;
    this.showPlayer();
    const step = String(profile.userStep);
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(step), $ui._rank.$Sprite);
    $ui._labRank.$i18nLabel.init(Carrier.GetDatasByStepTitle(step));
    // The counterpart of what showGuild fills in: this line of text appears only for a player
    // without a guild.
    $ui._labNoGuild.active = !profile.guildInfo;
    showGuild($ui, profile);
    this.like = profile.clickNum;
    // Set after the count is stored, because it opens the way for likes, which add to that count.
    this.isSetLike = true;
    this.showLikes();
    loadShowcase((units) => this.showUnits(units));
  }

  /**
   * Reads nothing but the local record, so it can run again on CHANGE_USERINFO without a request.
   * That is how a look saved in personalHeadPrefab appears here: the record is updated first, then
   * the event is sent.
   */
  private showPlayer(): void {
    const { userData } = AppMain.Invoke;
    const { $ui } = this;
    const { nickname = '', levelExp = 0, bust, title } = userData.getUserInfo();
    const level = userData.getLevel();
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labServer.$Label.string = String(userData.getGameId());
    $ui._labLevel.$Label.string = `Lv.${level}`;
    $ui._exp.$ProgressBar.progress = userData.getCurLevelProgress();
    const needed = userData.getExpmaxByLevel(level);
    // The last level asks for nothing more.
    $ui._labExp.$Label.string = needed ? `${inThousands(levelExp)}/${inThousands(needed)}` : '';
    $ui._person.$bustFigure.setData(String(bust || 1));
    $ui._honor.active = isWorn(title);
    if (isWorn(title)) $ui._honor.$i18nSprite.string = `heroHonor/${title}`;
  }

  // ---- how far the player is

  private showFigures(): void {
    // Fills the five figures from local data, except the arena points, which need a request. A
    // player without a story thread counts as being on thread 1, and a thread with no known
    // chapter gives [0, 0].
    const { Config, handbookData, PrincipalLineMgr, userData } = AppMain.Invoke;
    const thread = userData.getUserInfo().threadData?.threadId ?? firstThread;
    const [chapter, lev] = PrincipalLineMgr.GetChapterLev(thread) ?? [0, 0];
    const hasCorridors = Object.keys(pveFortHelper.getPveFortData().progressMap ?? {}).length > 0;
    // The open type is asked for only if there is some progress; otherwise corridor is 0. That 0
    // also serves as the value of figure 4 and keeps the caption from the layout.
    const corridor = (hasCorridors && pveFortHelper.getCurOpenType()) || 0;
    this.write(0, `${handbookData.getHaveRobotNumber()}/${rowsOf(Config, 'heroIndex').length}`);
    this.write(1, PrincipalLineMgr.GetChapterNameLevShow(chapter, lev).join('-'));
    this.write(3, pveVirtualDrillHelper.getPveProgress(firstDrill));
    this.write(4, corridor && pveFortHelper.getCurWaveByType(corridor));
    // Types start at 1 and the array at 0, so type 2 takes corridors[1], '1_personalSet_100018'.
    if (corridor) this.$ui._labCaption4.$i18nLabel.init(corridors[corridor - 1]);
    // With the arena locked the figure is 0 and no request goes out. This returns from the whole
    // method, so a figure added below it would be left out for such players.
    if (!UnlockManager.getInstance().isUnlockByCfgId(Feature.arena)) return this.write(2, 0);
    pvpPointsRaceHelper.requestMyData(({ result }) => {
      // The points can arrive after the window has closed, when there is no label left to write
      // to.
      if (this.isValid) this.write(2, result.myIntegral);
    });
  }

  private write(figure: number, value: string | number): void {
    this.$ui[`_labFigure${figure}`].$Label.string = value;
  }

  // ---- the photograph

  /** A flash, and there they stand. */
  private takePhoto(units: HeroData[]): void {
    this.showUnits(units);
    const { _flash } = this.$ui;
    // A second photograph during the flash would otherwise leave two tweens working on the same
    // opacity. After the stop the new one starts again from full white.
    tweens.stop(_flash);
    tween(_flash).set({ opacity: 255 }).to(0.35, { opacity: 0 }, 'cubicOut').start();
  }

  /**
   * Goes through all the places, not just the units given, so that a smaller selection also clears
   * the places it no longer fills.
   */
  @isComponentValid
  private showUnits(units: HeroData[]): void {
    this.units = units;
    for (const place of places) {
      const unit = units[place];
      // The figure is given the id under the name heroId as well. The spread makes a new object,
      // so the entry in units stays unchanged; past the end of the list unit is undefined and
      // setData receives null.
      const shown = unit && { ...unit, heroId: unit.id };
      this.$ui[`_unit${place}`].$teamUnit.setData(shown ?? null, place);
      // With two units, places 0 and 1 hide their buttons and 2 to 5 can be tapped, but only place
      // 2, the first free one, carries the plus sign. When all places are taken no button remains.
      this.$ui[`_btnAdd${place}`].active = place >= units.length;
      // All free places ask the same question: one sign is enough.
      this.$ui[`_sign${place}`].active = place === units.length;
    }
  }

  private choose(): void {
    openPopup(`${folder}personalRobotSelPrefab`, this.units);
  }

  // ---- what can be done

  private showLikes(): void {
    this.$ui._labLikes.$Label.string = this.like;
  }

  /**
   * Counts the like locally once the server has granted it, instead of asking for the profile
   * again.
   */
  _onBtnLikeTouchEnd(): void {
    if (!this.isSetLike) return;
    const message = { type: RankListType.profile, userId: this.userId };
    // Reports the amount of the first reward only, and stays silent if there is none.
    const thank = (rewards?: ItemEntry[]) => {
      if (rewards?.length) TooltipText.i18nShow('5_likeGold', [rewards[0].num]);
    };
    requestOnce(
      'game.rankHandler.rankClick',
      message,
      ({ rewards }) => {
        // The thanks come before the check because the tooltip doesn't need this window: the
        // reward is announced even if the player has closed it. The count, its label and the sound
        // belong to the open window.
        thank(rewards);
        if (!this.isValid) return;
        this.like++;
        this.showLikes();
        AppMain.Invoke.AudioMgr.playSound('like');
      },
      ({ code, result }) => {
        // A repeated like is not treated as a success: the reward in the answer is announced, if
        // there is one, but the count stays the same. Other codes are passed over here.
        if (code === alreadyLiked) thank(result?.rewards);
      },
      { isQuiet: true },
    );
  }

  _onBtnNameTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}personalNamePrefab`, 'Canvas');
  }

  _onBtnLookTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}personalHeadPrefab`, 'TopFullScreen');
  }
}

const paper = { sheet: '#efe7d2', text: '#4a4434', dim: '#7a6f56' };

/** Three stand in front, three behind; between them the commander. */
const spots: Spot[] = [
  [244, 386, 0.36],
  [534, 386, 0.36],
  [392, 296, 0.35],
  [128, 320, 0.35],
  [652, 320, 0.35],
  [690, 378, 0.36],
];
const behind = [2, 3, 4];

/** Whoever stands behind the commander looks over their head, and so does the sign of the free place. */
const behindCommander = 2;

/**
 * The bottom edge is 14 below the feet whatever the height, so only the sign moves up. Place 2 has
 * feet at 296 and height 164: top is 146 and the sign ends at 198, above the commander's box,
 * which starts at 212. Place 0, with height 96, spans 304 to 400.
 */
const freePlace = (place: number): Piece => {
  const [x, feet] = spots[place];
  const height = place === behindCommander ? 164 : 96;
  const spot = { left: x - 62, top: feet + 14 - height, width: 124, height };
  // Inactive at first, so no free place shows before showUnits knows how many there are.
  return box(`_btnAdd${place}`, { ...spot, active: false, with: has(Button) }, [
    picture('ring', 'ui/people/place', { bottom: 0, width: 124, height: 30 }),
    framed(`_sign${place}`, 'ui/button', { top: 0, width: 52, height: 52 }, [
      picture('plus', 'ui/icon/plus', { width: 28, height: 28, color: color.cyan }),
    ]),
  ]);
};
const unit = (place: number) => unitAt(`_unit${place}`, spots[place], behind.includes(place), false);

/**
 * The flash is active but has opacity 0, so takePhoto needs to change nothing but the opacity. It
 * stands last in the picture to lie over units and commander alike.
 */
const photo = fill('photo', paper.sheet, { left: -4, top: 5, width: 800, height: 462 }, [
  clipped('picture', { left: 12, top: 12, width: 776, height: 400 }, [
    picture('wall', 'ui/people/studio', whole),
    ...behind.map(unit),
    ...behind.map(freePlace),
    ...[0, 1, 5].map(unit),
    ...[0, 1, 5].map(freePlace),
    placed('_person', bustFigure, { left: 255, top: 212, width: 264, height: 382 }),
    fill('_flash', '#ffffff', { ...whole, opacity: 0 }),
  ]),
  text('caption', { key: 'social_photo', left: 16, bottom: 11, width: 420, size: 22, weight: 600, color: paper.text }),
  text('hint', { key: 'social_photoHint', right: 16, bottom: 13, width: 330, size: 17, color: paper.dim }),
]);

const right = { left: 820, width: 336 };

/**
 * The index is the number that write and showFigures use: 0 is the collection, 1 the story, 2 the
 * arena, 3 the drill and 4 the corridor. Reordering the calls below means changing those numbers
 * too.
 */
const figure = (index: number, sign: string, key: string): Piece =>
  box(`figure${index}`, { left: 4 + index * 234, bottom: -6, width: 226, height: 72 }, [
    picture('sign', `ui/icon/${sign}`, { left: 0, width: 34, height: 34, color: color.cyan }),
    text(`_labFigure${index}`, { left: 48, right: 0, top: 8, size: 26, bold: true }),
    text(`_labCaption${index}`, { key, left: 48, right: 0, bottom: 8, size: 17, color: color.dim }),
  ]);

/**
 * Sized so that two buttons and a gap of 8 fill the column: 164 + 8 + 164 = 336.
 */
const bigButton = { height: 96, width: 164 };

/**
 * The look button carries a dot for PersonalHonor, the same reminder that the title tab refreshes,
 * so new titles are announced here and lead the player on to the wardrobe.
 */
export default screen(personalInfoPrefab, [
  popup('1_personalSet_100001', { width: 1200, height: 640 }, [
    photo,
    text('_labName', { ...right, width: 148, top: 6, height: 46, size: 38, bold: true }),
    iconButton('_btnName', 'ui/icon/edit', { left: 820 + 156, top: 7, width: 44, height: 44, ink: color.cyan }),
    localPicture('_honor', '', { right: -4, top: 12, width: 128, height: 34 }),
    row('facts', { ...right, top: 58, height: 30, gap: 8 }, [
      text('_labLevel', { size: 24, bold: true }),
      text('caption', { key: '3_pvpPointsRaceUserInfo2', size: 17, color: color.dim }),
      text('_labServer', { size: 17, color: color.dim }),
    ]),
    text('_labExp', { right: -4, top: 62, width: 160, size: 17, color: color.dim }),
    progressBar('_exp', { ...right, top: 94, height: 6 }),
    framed('rank', 'ui/well', { ...right, top: 114, height: 100 }, [
      picture('_rank', '', { left: 12, width: 84, height: 84 }),
      text('caption', { key: 'social_rank', left: 112, right: 10, top: 20, size: 17, color: color.dim }),
      text('_labRank', { left: 112, right: 10, bottom: 20, size: 24, bold: true }),
    ]),
    framed('guild', 'ui/well', { ...right, top: 224, height: 100 }, [
      box('_guild', whole, [
        picture('_cloth', '', { left: 20, width: 64, height: 86 }),
        picture('_emblem', '', { left: 31, top: 18, width: 42, height: 42 }),
        text('_labGuild', { left: 112, right: 10, top: 20, size: 24, bold: true }),
        text('_labPosition', { left: 112, right: 10, bottom: 20, size: 17, color: color.dim }),
      ]),
      text('_labNoGuild', { key: '1_chat_100007', left: 12, right: 12, size: 17, align: 'center', color: color.dim }),
    ]),
    framed('_btnLike', 'ui/button', { ...bigButton, left: 820, top: 340, with: has(Button) }, [
      picture('heart', 'ui/icon/heart', { top: 14, width: 34, height: 34, color: '#ff8aa0' }),
      text('_labLikes', { left: 8, right: 8, bottom: 12, size: 24, bold: true, align: 'center' }),
    ]),
    button('_btnLook', '', { ...bigButton, left: 992, top: 340, with: dots(Kind.PersonalHonor) }, [
      picture('sign', 'ui/icon/pilot', { top: 14, width: 34, height: 34 }),
      text('word', { key: '6_personal_10018', left: 8, right: 8, bottom: 13, size: 19, bold: true, align: 'center' }),
      redDot({ right: -4, top: -6 }),
    ]),
    fill('line', color.line, { left: -23, right: -23, bottom: 72, height: 1 }),
    figure(0, 'book', '1_personalSet_100002'),
    figure(1, 'map', '1_personalSet_100003'),
    figure(2, 'pvp', '1_personalSet_100004'),
    figure(3, 'target', '1_personalSet_100005'),
    figure(4, 'tower', '1_personalSet_100006'),
  ]),
]);
