/*
 * Runs the guild hall: it draws the card, the boss in the cellar and the plates of the rooms from
 * the shared guild data, and leads the player into the rooms. Events about the user data, the bag,
 * the war and the interior come in through start, and most drawing goes through updateUI, which
 * can run many times; the fields remember what was already shown or told. The office is the
 * exception, since its badge waits for a reply of the server. A press on a room goes through enter
 * to the table `ways`, and the view only moves if that answers true.
 */
import { BattleMgr } from '../../battle/BattleMgr';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { asToastPrefab } from '../../foundation/dialogs/asToastPrefab';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { showDot } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { lookUp } from '../../net/lookUp';
import { shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';
import { isAdventureOpen } from '../adventure/adventureState';
import { guildAdventureData } from '../adventure/guildAdventureData';
import { unitOf } from '../boss/bossState';
import type { guildBuildPrefab } from '../council/guildBuildPrefab';
import { followGuild } from '../followGuild';
import type { GuildRecord } from '../GuildRecord';
import { guildHelper } from '../guildHelper';
import { openApplications } from '../members/GuildMembers';
import { breathe } from '../pieces/breathe';
import { partsOfFlag, platePicture } from '../pieces/guildFlag';
import { enterWar, showPreview } from '../war/gate';
import type { guildRoom } from './guildRoom';
import { showNotices } from './notices';
import { places, type RoomName } from './places';
import { roomStates } from './roomStates';

/**
 * Prefix of the screens that are opened by path here. Closing the folder after the loss of the
 * guild uses the same prefix, so a screen under another path wouldn't be closed with it.
 */
const folder = 'mainScene/prefabs/guildPrefab/';
/** One after the other the ships pass by. */
const freighterSeconds = 40;

/** The home of everybody who has a guild: a house with a room for each thing that members do together. */
export class guildPrefab extends Thor {
  /**
   * The leader whose name is on the card; 0 while no name has arrived.
   */
  private leaderId = 0;
  /**
   * Id of the boss whose picture stands in the cellar.
   */
  private resident = 0;
  private isLost = false;
  /**
   * Handed to showNotices on each update, so that one visit doesn't repeat a notice. It lives as
   * long as this instance.
   */
  private readonly told = new Set<string>();

  override start(): void {
    followGuild(this);
    Event.on(EventKeyEnum.GUILD_WAR_UPDATE, this.showWar, this);
    Event.on(EventKeyEnum.GUILD_INTERIOR, this.showInterior, this);
    Event.on(EventKeyEnum.change_userData, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag, this.updateUI, this);
    Event.on(EventKeyEnum.GUILD_EXIT, this.close, this);
    this.updateUI();
    // What waits in there is known with the reply.
    this.showRoom('office', { ...roomStates.office(), badge: null });
    showPreview();
    guildHelper.getMyGuildMsg();
    guildHelper.enterInterior({}, () => {
      // Only from this reply on does a change of the bag redraw the office. Registered earlier, it
      // could bring back the badge that was left out above.
      Event.on(EventKeyEnum.change_bag, this.showInterior, this);
      this.showInterior();
    });
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnGuild');
    this.letShipsPass();
  }

  /**
   * Draws the hall anew from the current guild data. Without a guild it leaves the screen as it
   * is.
   */
  @isComponentValid
  updateUI(): void {
    const { guildData } = AppMain.Invoke;
    if (guildData.getChange() === 2) return this.tellLoss();
    const guild = guildData.getData();
    if (!guild) return;
    this.showCard(guild);
    this.showResident(guild);
    // The office is left out: drawn here, its badge would show before the reply is in.
    // showInterior draws it instead.
    for (const name of Object.keys(places) as RoomName[]) if (name !== 'office') this.showRoom(name);
    if (!BattleMgr.isWatched()) showNotices(guild, this.told);
  }

  /** Somebody has put the player out, or the guild is over. However much changes with that: it is told once. */
  private tellLoss(): void {
    if (this.isLost) return;
    // The way back may lead to a room: the hall beneath it isn't drawn then.
    if (BattleMgr.isWatched()) return this.scheduleOnce(this.updateUI, 1);
    // Set before the dialog opens, so further updates that arrive while it is up return at the
    // top. While a battle is watched it stays false, and updateUI comes back a little later to
    // look at the guild data again.
    this.isLost = true;
    const { guildData, Loader } = AppMain.Invoke;
    // On the answer the stored guild level is cleared first, then GUILD_EXIT closes this hall
    // through its own listener, and last the other screens of the folder go.
    asToastPrefab.show('4_guild137', [], null, () => {
      guildData.clearUserGuildLevel();
      Event.emit(EventKeyEnum.GUILD_EXIT);
      Loader.closeFolder(folder);
    });
  }

  // ---- whose house it is

  private showCard(guild: GuildRecord): void {
    // Name and notice are words of the guild itself and go through showPlain; the default notice
    // is a language key and goes through init.
    const { $ui } = this;
    const { guildData, Loader } = AppMain.Invoke;
    $ui._labName.$i18nLabel.showPlain(guild.name);
    $ui._labLevel.$Label.string = guild.level;
    $ui._labMembers.$Label.string = `${Object.keys(guild.userMap).length} / ${guild.member_max}`;
    if (guild.guildNotice) $ui._labNotice.$i18nLabel.showPlain(guild.guildNotice);
    else $ui._labNotice.$i18nLabel.init(guildData.getGuildConfigureData('guild_default_in')[0]);
    $ui._flag.$guildFlag.show(guild.flag);
    $ui._hallFlag.$guildFlag.show(guild.flag);
    // The first part of the flag selects the plate; a guild without a flag gets plate 1.
    Loader.loadSpriteFrame(platePicture(guild.flag ? partsOfFlag(guild.flag)[0] : 1), $ui._plate.$Sprite);
    showDot($ui._btnApplications, guildData.getRed() > 0);
    this.askForLeader();
  }

  /**
   * The guild data supplies only the leader's id here, the nickname has to be asked for. No
   * request goes out without a leader or when that leader's name is already shown.
   */
  private askForLeader(): void {
    const userId = AppMain.Invoke.guildData.getLeader()?.userId ?? 0;
    if (!userId || userId === this.leaderId) return;
    const show = ({ nickname = '' }) => this.showLeader(userId, nickname);
    lookUp('game.currencyHandler.getUserInfo', { userId }, show);
  }

  @isComponentValid
  private showLeader(userId: number, nickname: string): void {
    // Remembered only now that the name is here. If a request brings no answer, the next update
    // asks again.
    this.leaderId = userId;
    this.$ui._labLeader.$i18nLabel.showPlain(nickname);
  }

  // ---- rooms

  /** Whoever the guild fights lives in the cellar, and breathes. */
  private showResident({ boss }: GuildRecord): void {
    // Updates come often; without this check each would load the picture again and restart the
    // breathing from the beginning.
    if (this.resident === boss.bossId) return;
    this.resident = boss.bossId;
    const { _resident } = this.$ui;
    AppMain.Invoke.Loader.loadSpriteFrame(`ui/guild/boss${unitOf(boss)}`, _resident.$Sprite);
    tweens.stop(_resident);
    breathe(_resident);
  }

  /**
   * Unless the caller passes a state, as start does for the office, it is worked out afresh at
   * each call. The room must stand in the layout under the name that roomAt gives it: a name in
   * `places` without its node would throw here.
   */
  private showRoom(name: RoomName, state = roomStates[name]()): void {
    const room = this.$ui._house.getChildByName(`_room_${name}`)!.getComponent<guildRoom>('Thor')!;
    room.setData({ ...state, enter: () => this.enter(name) });
  }

  private showWar(): void {
    this.showRoom('war');
  }

  /**
   * Also called from the reply to enterInterior, which can arrive after the player has left the
   * hall.
   */
  @isComponentValid
  private showInterior(): void {
    this.showRoom('office');
  }

  /** The view goes into the room while its screen comes, and out again on the way back. */
  private enter(name: RoomName): void {
    if (ways[name]()) this.flyTo(name);
  }

  private flyTo(name: RoomName): void {
    const { _house } = this.$ui;
    const [left, top, width, height] = places[name].room;
    // How far the house must shift to bring the room's middle to the middle of 1280 by 720. For
    // the council, 506 + 165 = 671 across and 86 + 88 = 174 down give x = -31 and y = -186. The
    // tween multiplies both by 1.5 because the house grows by that factor at the same time.
    const [x, y] = [640 - left - width / 2, top + height / 2 - 360];
    const home = { x: _house.x, y: _house.y, scale: 1 };
    tweens.stop(_house);
    // In and out take 0.3 seconds each. The tween has set the position by hand, so at the end the
    // widget aligns the house again.
    tween(_house)
      .to(0.3, { scale: 1.5, x: home.x + x * 1.5, y: home.y + y * 1.5 }, 'cubicOut')
      .to(0.3, home, 'cubicOut')
      .call(() => _house.$Widget.align())
      .start();
  }

  private letShipsPass(): void {
    const { _freighter } = this.$ui;
    const { x, y } = _freighter;
    // Each round jumps back to the start and then covers 560 units in 40 seconds, 14 a second. The
    // resting place is read once beforehand, so the rounds don't drift.
    tween(_freighter)
      .set({ x: x - 260, y: y - 20 })
      .to(freighterSeconds, { x: x + 300, y: y + 30 })
      .forever()
      .start();
  }

  // ---- members

  _onBtnManageTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(`${folder}guildManagePrefab`, 'Canvas');
  }

  _onBtnApplicationsTouchEnd(): void {
    openApplications();
  }

  _onBtnSettingsTouchEnd(): void {
    openCouncil(2);
  }
}

/**
 * Tab 1 is what the council room opens, tab 2 what the settings button opens.
 */
function openCouncil(tab: 1 | 2): void {
  openPopup<guildBuildPrefab>(`${folder}guildBuildPrefab`, tab);
}

/**
 * Returns a function, so that the table below can name a screen without opening it. The answer
 * true lets the view fly into the room.
 */
const open = (screen: string, layer: 'Canvas' | 'TopFullScreen') => () => {
  AppMain.Invoke.Loader.loadPrefab(folder + screen, layer);
  return true;
};
/**
 * Answers false, so the hall stays still and only the tooltip appears.
 */
const toCome = () => {
  TooltipText.i18nShow('7_guild17');
  return false;
};

/** Where each room leads; whether somebody goes in. */
const ways: Record<RoomName, () => boolean> = {
  council: () => {
    openCouncil(1);
    return true;
  },
  gifts: open('guildWelfarePrefab', 'Canvas'),
  office: open('guildInterior/guildInteriorPrefab', 'Canvas'),
  lab: open('guildReformLabPrefab', 'TopFullScreen'),
  cellar: open('guildBossPrefab', 'TopFullScreen'),
  shop: () => {
    shopPrefab.show(ShopId.guild);
    return true;
  },
  dock: () => {
    // `open` only builds the opener; the second pair of brackets runs it.
    if (isAdventureOpen()) return open('guildAdventure/guildAdventurePrefab', 'Canvas')();
    TooltipText.i18nShow('9_guild_41', [String(guildAdventureData.getInstance().getAdventureUnlockLv())]);
    return false;
  },
  war: enterWar,
  twisted: toCome,
  bounties: toCome,
};
