/*
 * Shows a player's profile and defence teams, and lets the viewer like, befriend, block or write
 * to them. show() sends two requests whose replies may come in either order: takeProfile() fills
 * in the person and leads to showDeeds(), while takeDefence() stores the lineups and draws one
 * through showTeam(). Neither path reads what the other has stored. The team tabs redraw from the
 * stored defence without a new request. Most actions need only the user id from the content, but a
 * private chat needs the stored profile.
 */
import { sortBy } from 'es-toolkit';
import { BATTLE_MODE, BATTLE_SCENE } from '../../battle/BattleGNS';
import { toggled } from '../../engine/ui/Toggle';
import type { TechMap } from '../../fleet/carrier/FleetRules';
import { netBattleHelper } from '../../formation/netBattleHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import type { CardInput } from '../../home/items/heads/openPlayerCard';
import type { PlayerProfile, Result } from '../../net/protocol';
import { requestOnce } from '../../net/requestOnce';
import { pvpPointsRaceHelper } from '../../pvp/race/pvpPointsRaceHelper';
import { RankListType } from '../../rank/RankListType';
import { isServerChatOpen, openPrivateChat } from '../chat/privateChats';
import { friendHelper, friendSetting } from '../friends/friendHelper';
import { shipSkill, tacticsSkill } from './cardSkills';
import { showGuild } from './showGuild';

type SkillInUse = { id: number; pos: number };
type Defence = Result<'game.currencyHandler.getOtherBattleData'>;

/**
 * Zero-based, as in defence.list; the nodes _tabTeam1 to _tabTeam3 count from 1.
 */
const teams = [0, 1, 2];
const places = [0, 1, 2, 3, 4, 5];
/**
 * Beside a title the name must end before _honor, which starts at 244: 28 + 210 = 238. Alone it
 * may use that room too, up to 28 + 360 = 388.
 */
const [nameBesideTitle, nameAlone] = [210, 360];

/** Whoever is looked up comes to the door, with everybody who guards it. */
export class pvpPointsRaceUserInfo extends DataThor<CardInput> {
  private profile: PlayerProfile | null = null;
  /**
   * Null until the reply comes; showTeam() then draws an empty team.
   */
  private defence: Defence | null = null;
  private team = 0;

  override start(): void {
    const { $ui } = this;
    for (const name of ['_guild', '_honor', '_tabs', '_tactics']) $ui[name].active = false;
    for (const team of teams) $ui[`_tabTeam${team + 1}`].on(toggled, () => this.chooseTeam(team));
    $ui._tabTeam1.$Toggle.isChecked = true;
    // Checked before its listener is added. The panels need no switching at this point: _fleet is
    // visible from the layout and _tactics was hidden above.
    $ui._tabFleet.$Toggle.isChecked = true;
    $ui._tabFleet.on(toggled, () => this.showPanel('_fleet'));
    $ui._tabTactics.on(toggled, () => this.showPanel('_tactics'));
    for (const place of places) $ui[`_unit${place}`].active = false;
    super.start();
  }

  /**
   * Made a number because it is compared by === with the ids of the player, of friends and of
   * refused requests.
   */
  private get userId(): number {
    return Number(this.content.userId);
  }

  protected override show({ scene }: CardInput): void {
    const { userId } = this;
    const { _btnAdd, _btnPractice, _btnChat, _btnBlock } = this.$ui;
    pvpPointsRaceHelper.getUserInfo({ userId }, ({ result }) => this.takeProfile(result));
    const asked = { userId, mode: BATTLE_MODE.DEFENSE, scene: scene || BATTLE_SCENE.PVP_ING };
    netBattleHelper.getOtherBattleData(asked, ({ result }) => this.takeDefence(result));
    const isOwn = userId === AppMain.Invoke.userData.getUserInfo().userId;
    const isInChat = isServerChatOpen();
    _btnChat.active = _btnBlock.active = !isOwn;
    // While server chat is open, another player's card still offers chat and block, but neither
    // add nor practice.
    _btnAdd.active = _btnPractice.active = !isOwn && !isInChat;
  }

  // ---- who it is

  @isComponentValid
  private takeProfile(profile: PlayerProfile): void {
    this.profile = profile;
    const { $ui } = this;
    const { gameId, nickname, level, clickNum, shipLevel, userStep, bust, title } = profile;
    const { Carrier, Loader, friendData } = AppMain.Invoke;
    $ui._labName.$i18nLabel.showPlain(nickname);
    $ui._labName.width = title ? nameBesideTitle : nameAlone;
    $ui._labLevel.$Label.string = `Lv.${level}`;
    $ui._labServer.$Label.string = String(gameId);
    $ui._labLikes.$Label.string = clickNum;
    $ui._labShip.$Label.string = `Lv.${shipLevel}`;
    Loader.loadSpriteFrame(Carrier.GetDatasByStepIcon(String(userStep)), $ui._rank.$Sprite);
    $ui._labRank.$i18nLabel.init(Carrier.GetDatasByStepTitle(String(userStep)));
    $ui._person.$bustFigure.setData(String(bust));
    $ui._honor.active = Boolean(title);
    if (title) $ui._honor.$i18nSprite.string = `heroHonor/${title}`;
    showGuild($ui, profile);
    // The friend list may not be there yet; showDeeds() then runs as the callback of the request
    // for it.
    if (friendData.getFriendInfo().friendList) this.showDeeds();
    else friendHelper.friendList(this.showDeeds, this);
  }

  /** Nobody becomes a friend twice, or is blocked twice. */
  @isComponentValid
  private showDeeds(): void {
    const { friendData } = AppMain.Invoke;
    const isFriend = friendData.getFriendInfo().friendList?.some(({ userId }) => userId === this.userId);
    for (const [button, isOver] of [
      [this.$ui._btnAdd, isFriend],
      [this.$ui._btnBlock, friendData.isBlocked(this.userId)],
    ] as const) {
      button.$Button.interactable = !isOver;
      button.opacity = isOver ? 110 : 255;
    }
  }

  // ---- the team

  @isComponentValid
  private takeDefence(defence: Defence): void {
    this.defence = defence;
    const count = defence.list.length;
    // Three teams give three tabs; one team or none gives the plain label instead.
    this.$ui._tabs.active = count > 1;
    this.$ui._labTeam.active = count < 2;
    for (const team of teams) this.$ui[`_tabTeam${team + 1}`].active = team < count;
    this.showTeam();
  }

  private chooseTeam(team: number): void {
    this.team = team;
    this.showTeam();
  }

  private showTeam(): void {
    // Undefined before the reply, or when the list has no such team. Each place is then cleared
    // and the empty label appears.
    const queue = this.defence?.list[this.team];
    for (const place of places) {
      // The place is also the unit's turn to walk in, so place 5 starts 5 * 0.05 = 0.25 seconds
      // after place 0 if their pictures load together.
      this.$ui[`_unit${place}`].$teamUnit.setData(queue?.heroList[place] ?? null, place);
    }
    const isEmpty = !queue?.heroList.some(Boolean);
    this.$ui._labEmpty.active = isEmpty;
    if (!isEmpty) AppMain.Invoke.AudioMgr.playSound('heroStep');
    this.showShip(queue?.techId ?? 0);
    this.showTactics(queue?.tacticsType ?? 0, queue?.tacticsLevel ?? 0);
  }

  private showShip(techId: number): void {
    const { _ship, _shipSkills } = this.$ui;
    _ship.active = techId > 0;
    if (techId) AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/img/mothershipMin/${techId}`, _ship.$Sprite);
    // fillRows is called with an empty list too; without that call the skills of the team shown
    // before would stay.
    fillRows(_shipSkills, shipSkill, techId ? this.skillsOf(techId) : []);
  }

  /** In the order that the player has put them, or by their slots. */
  private skillsOf(techId: number): SkillInUse[] {
    // showShip() calls this only for a techId other than 0, which can come only from a stored
    // defence, so the assertion holds.
    const { shipData, battleLineup } = this.defence!;
    const { skillSort } = battleLineup;
    const { useSkillMap = {} } = (shipData.techMap as TechMap)[techId] ?? {};
    const { Carrier } = AppMain.Invoke;
    const active = Object.values(useSkillMap).filter((skill) => Carrier.getDatasByMothershipSkillActive(skill));
    // With skillSort [2, 0, 1] the slots come out as 2, 0, 1, and a slot that is not listed yields
    // -1 and goes first. Without skillSort the slot number itself decides.
    return sortBy(active, [({ pos }) => skillSort?.indexOf(pos) ?? pos]);
  }

  private showTactics(type: number, level: number): void {
    const { _tacticsIcon, _labTactics, _tacticsSkills } = this.$ui;
    _tacticsIcon.active = _labTactics.active = type > 0;
    const { Config, Loader } = AppMain.Invoke;
    if (type) Loader.loadSpriteFrame(`$bundleRes/public/img/tacticsIcon/tactics${type}`, _tacticsIcon.$Sprite);
    _labTactics.$Label.string = `Lv.${level}`;
    // Type 0 or level 0 skips the lookup and leaves the row empty.
    const skills = type && level ? Config.getRowAttrByKey2('tactics_lev', 'type', type, 'lev', level, 'skill_id') : [];
    fillRows(_tacticsSkills, tacticsSkill, skills ?? []);
  }

  private showPanel(name: '_fleet' | '_tactics'): void {
    this.$ui._fleet.active = name === '_fleet';
    this.$ui._tactics.active = name === '_tactics';
  }

  // ---- what can be done

  _onBtnLikeTouchEnd(): void {
    const message = { type: RankListType.profile, userId: this.userId };
    const onLiked = ({ rewards }: Result<'game.rankHandler.rankClick'>) => {
      // The reward is announced even if the card has closed meanwhile; the sound and the new count
      // are only for an open card.
      if (rewards?.length) TooltipText.i18nShow('5_likeGold', [rewards[0].num]);
      if (!this.isValid) return;
      AppMain.Invoke.AudioMgr.playSound('like');
      pvpPointsRaceHelper.getUserInfo({ userId: this.userId }, ({ result }) => this.takeProfile(result));
    };
    requestOnce('game.rankHandler.rankClick', message, onLiked, undefined, { isQuiet: true });
  }

  _onBtnAddTouchEnd(): void {
    const { userId } = this;
    // showDeeds() locks this button for friends only, so a tap on a blocked player's card still
    // gets here and is answered with a message.
    if (AppMain.Invoke.friendData.isBlocked(userId)) return TooltipText.i18nShow('1_friend_100030');
    friendHelper.friendAddFriend([userId], ({ blockList = [] }) => {
      // The request can be answered and still turn this player down, by naming them in blockList.
      const isRefused = blockList.some((one) => one.userId === userId);
      TooltipText.i18nShow(isRefused ? '1_friend_100025' : '1_friend_100019');
    });
  }

  _onBtnBlockTouchEnd(): void {
    const { friendData } = AppMain.Invoke;
    const most = friendSetting('blacklist_limit');
    // Reaching the limit already counts as full: with a limit of 50, the 50th block goes through
    // and the 51st is refused.
    if (friendData.getBlockedIds().length >= most) return TooltipText.i18nShow('1_friend_100031', [most]);
    friendHelper.friendAddBlack([this.userId], () => {
      TooltipText.i18nShow('1_friend_100020');
      Event.emit(EventKeyEnum.switch_friend, 'update_friendList');
      this.close();
    });
  }

  _onBtnChatTouchEnd(): void {
    // Nothing happens until the profile has come, and the card stays open if openPrivateChat()
    // declines.
    if (this.profile && openPrivateChat(this.profile)) this.close();
  }

  _onBtnPracticeTouchEnd(): void {
    TooltipText.i18nShow('3_common3');
  }
}
