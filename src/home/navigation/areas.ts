/*
 * Holds one table that ties each toggle of the bar to its icon, text, unlock condition, screen and
 * red dots. The bar builds its buttons from the table, asks it for a path when one is tapped, and
 * binds the reminders listed there. Screens are functions, so a path can depend on the player at
 * the moment of asking. The list of screens at the end names what has to be closed when another
 * one opens.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { AppMain } from '../../foundation/AppMain';

/**
 * What the bar may rely on for an entry. The optional fields decide its shape: without a screen a
 * toggle gets neither lock nor cover.
 */
interface Area {
  /**
   * The last part of a picture path: `carrier` is drawn from `ui/icon/carrier`.
   */
  icon: string;
  key: string;
  /**
   * Left out where no condition of the player applies; the lock then gets 0 as its id.
   */
  unlock?: number;
  /** The screen that the toggle opens; the home toggle opens none. */
  screen?: () => string;
  /**
   * One red dot stands for all of these together. The home toggle adds the kinds of running
   * activities to its own when the bar binds them.
   */
  kinds: Kind[];
}

const folder = 'mainScene/prefabs/';
/**
 * Both guild screens have names of their own because they are used twice: to choose one for a tap,
 * and to list both among the screens to close.
 */
const guildList = `${folder}guildPrefab/guildListPrefab`;
const guildHall = `${folder}guildPrefab/guildPrefab`;
/**
 * Gives back a function and not the path, to fit `screen`: `at('pvpPrefab/pvpPrefab')()` is
 * `mainScene/prefabs/pvpPrefab/pvpPrefab`.
 */
const at = (path: string) => () => folder + path;

/** What waits where units are built and pilots recruited. */
export const buildKinds = [
  Kind.BuildFirendEnable10,
  Kind.BuildHighFree,
  Kind.BuildHigh10,
  Kind.buildLimit,
  Kind.BuildPilotNormal,
  Kind.BuildPilotAdvance,
  Kind.buildWish,
];

/** The big screens by the toggle that leads to each, in the order of the bar. */
export const areas = {
  _btnMujian: {
    icon: 'carrier',
    key: 'ui_carrier',
    unlock: Feature.carrier,
    screen: at('carrierPrefab/carrierTeamPrefab'),
    kinds: [
      Kind.CarrierUnLockScience,
      Kind.CarrierTacticsPage,
      Kind.CarrierCaptainUpgrade,
      Kind.CarrierCommander,
      Kind.CarrierReinforce,
      Kind.CarrierUpgrade,
    ],
  },
  _btnJijia: {
    icon: 'units',
    key: 'ui_units',
    screen: at('torvikPrefab/torvikPrefab'),
    kinds: [
      Kind.MainHeroLevelUp,
      Kind.MainHeroStepUp,
      Kind.MainHeroStarUp,
      Kind.MainHeroEquip,
      Kind.MainHeroChip,
      Kind.AddPilotByMainHero,
      Kind.PILOTBAG_ALLREMINDER,
    ],
  },
  _btnGuild: {
    icon: 'guild',
    key: 'ui_guild',
    unlock: Feature.guild,
    // A missing id and an id of 0, as number or text, lead to the list; another number, such as
    // 12, leads to the hall. This needs the player's data, so it must not run while the module
    // loads, and the list of all screens leaves this entry out and names both paths itself.
    screen: () => (Number(AppMain.Invoke.userData.getUserInfo().guildId ?? 0) ? guildHall : guildList),
    kinds: [
      Kind.Guild,
      Kind.GuildGifts,
      Kind.GuildSendLuchetGifts,
      Kind.GuildBossChallenge,
      Kind.GuildBuildDonate,
      Kind.GuildServer,
      Kind.GuildWar,
      Kind.GuildWarSignUp,
      Kind.GuildInterior,
      Kind.GuildInteriorUpLevel,
      Kind.GuildInteriorGo,
      Kind.GuildActiveBox,
      Kind.GuildAdventureBox,
      Kind.GuildAdventureChallenge,
    ],
  },
  _btnKongjianzhan: {
    icon: 'port',
    key: 'ui_spacePort',
    unlock: Feature.spacePort,
    screen: at('spacePortPrefab/spacePortPrefab'),
    kinds: [
      Kind.DispatchIsCanRed,
      Kind.DispatchIsReceiveRed,
      Kind.DispatchIsLevelRed,
      Kind.ReserchComplete,
      Kind.ReserchLock,
      Kind.ReserchCan,
      Kind.ReserchTask,
      Kind.Trade,
      Kind.Workshop,
      Kind.WorkshopUpgrade,
      Kind.WorkshopFacilitiesUpgrade,
      Kind.TradeServer,
    ],
  },
  _btnHall: {
    icon: 'home',
    key: 'ui_home',
    kinds: [
      Kind.SyncDataBreachEnable,
      Kind.SyncDataBreachUpgrade,
      Kind.SyncDataLinkUpgrade,
      Kind.SyncDataLinkReward,
      ...buildKinds,
      Kind.Wishing10Type1,
      Kind.Wishing10Type2,
      Kind.BagPieceEnableUse,
      Kind.TaskDay,
      Kind.TaskWeek,
      Kind.TaskAchievement,
      Kind.HANDBOOKPREFABALLNEWHERO,
      Kind.FETTEROREFAB,
      Kind.RANKSPACE,
      Kind.RANK_REWARD_ING,
      Kind.RANK_REWARD_VIR,
      Kind.RANK_REWARD_RACE,
      Kind.FriendServer,
      Kind.FriendReq,
      Kind.friendGive,
      Kind.friendSendGift,
      Kind.MailServerRed,
      Kind.MailUnread,
      Kind.MailReceiveEnable,
      Kind.PersonalHonor,
      Kind.dailyDealRed,
      Kind.receiveMonthlyCard1,
      Kind.receiveMonthlyCard2,
      Kind.vipReceive,
      Kind.rechargeDaily,
      Kind.rechargeWeekly,
      Kind.rechargeMonthly,
      Kind.WarOrderDaily,
      Kind.WarOrderSummonPass,
      Kind.WarOrderMAPass,
      Kind.ActivitySeven,
      Kind.FristPayRed,
      Kind.DailyRecharge,
      Kind.AccumulatedPointReward,
    ],
  },
  _btnPvp: {
    icon: 'pvp',
    key: 'ui_arena',
    unlock: Feature.arena,
    screen: at('pvpPrefab/pvpPrefab'),
    kinds: [
      Kind.PvpIngFreeCount,
      Kind.PvpIngReceiveGift,
      Kind.PvpIngServer,
      Kind.pvpEliteMatch,
      Kind.pvpEliteTask,
      Kind.pvpQualifyingChallenge,
      Kind.pvpQualifyingReward,
    ],
  },
  _btnPve: {
    icon: 'pve',
    key: 'ui_sorties',
    unlock: Feature.sorties,
    screen: at('pvePrefab/pvePrefab'),
    kinds: [
      Kind.DimensionWar,
      Kind.PveVirtualDrillReward,
      Kind.FortSweepNum,
      Kind.PVEBATTLE,
      Kind.PVEMAWAR,
      Kind.PVEFORTRESS,
      Kind.PVESPACETIME,
      Kind.PveVirtualDrillCombat,
      Kind.PVESPACETIMEREWARDS,
    ],
  },
  _btnReversi: {
    icon: 'campaign',
    key: 'ui_campaign',
    screen: at('mainLinePrefab/mainLinePrefab'),
    kinds: [Kind.MAINLINECHAPTEREVENTS],
  },
} satisfies Record<string, Area>;

/**
 * The keys are also the names of the nodes in the bar, so renaming one means renaming what looks
 * the node up and its tap handler too.
 */
export type AreaName = keyof typeof areas;
/**
 * Keeps the order in which the entries are written, which becomes the order of the toggles from
 * left to right. The cast is needed because `Object.keys` promises only strings.
 */
export const areaNames = Object.keys(areas) as AreaName[];
/**
 * Widens an entry to `Area`, so that `unlock` and `screen` can be read for any name. Reading
 * `areas` directly keeps the exact type, where the campaign is known to have a screen.
 */
export const areaOf = (name: AreaName): Area => areas[name];

/** Every screen that a bar opens. */
export const areaScreens = [
  ...areaNames.filter((name) => name !== '_btnGuild').flatMap((name) => areaOf(name).screen?.() ?? []),
  guildList,
  guildHall,
];
