/** The kinds of red dots, numbered in this order. The numbers are keys inside the process; nothing keeps or sends them. */
export enum ReminderProfessionType {
  // placeholders that nobody uses
  Demo0 = 1,
  NULL,
  Demo1,
  Demo2,

  // chip wearing
  CardWearChip,
  CardWearChipListItem,

  // workshop
  WorkshopResources,
  WorkshopUpgrade,
  WorkshopFreeSpeedUp,
  WorkshopFacilitiesUpgrade,
  WorkshopFacilitiesIdAddHero,
  WorkshopFacilitiesIdPosAddHero,
  WorkshopFacilitiesId1,
  WorkshopFacilitiesId2,
  WorkshopFacilitiesId3,
  WorkshopFacilitiesId4,
  WorkshopFacilitiesId5,
  Workshop,

  // sync links
  SyncDataBreachEnable,
  SyncDataBreachUpgrade,
  SyncDataLinkUpgrade,
  SyncDataLinkReward,

  // bag
  BagPieceEnableUse,
  BAGCHIPCOMPOUND,

  // recharge, monthly cards, VIP
  receiveMonthlyCard1,
  receiveMonthlyCard2,
  vipReceive,
  rechargeDaily,
  rechargeWeekly,
  rechargeMonthly,
  rechargeOpen,
  rechargeNew,

  // free shop items
  ShopExistFreeByShopIds,
  ShopExistFree,

  // build
  BuildFirendEnable10,
  BuildHighFree,
  BuildHigh10,
  BuildPilotNormal,
  BuildPilotAdvance,
  BuildPilotTenNormal,
  BuildPilotTenAdvance,
  buildLimit,
  buildWish,

  // mail
  MailServerRed,
  MailUnread,
  MailReceiveEnable,
  MailUnreadById,
  MailReceiveEnableById,

  // tasks
  TaskDay,
  TaskWeek,
  TaskAchievement,
  TaskById,
  TaskTorvikRoad,

  // formation
  EmbattleShip,
  EmbattleTactics,
  EmbattleSupport1,
  EmbattleSupport2,
  EmbattleQueue,

  // units, their equipment, chips and pilots
  MainHeroLevelUp,
  MainHeroLevelUpByHeroIdAlias,
  MainHeroStepUp,
  MainHeroStepUpByHeroIdAlias,
  MainHeroStarUp,
  MainHeroStarUpByHeroIdAlias,
  MainHeroEquip,
  MainHeroEquipByHeroIdAlias,
  MainHeroEquipByHeroIdAliasAndPos,
  MainHeroChip,
  MainHeroChipByHeroIdAlias,
  MainHeroChipByHeroIdAliasAndPos,
  MainHeroEquipByHeroIdAliasCostItem,
  MainHeroByHeroIdAliasHeroData,
  TORVIKHERORECYCLE,
  AddPilotByMainHero,
  AddPilotByMainHeroIdAlias,
  AddPilotByMainAllHeroIdAlias,
  MainHeroOneKeyUpStar,
  MainHeroStarUpByAllHeroIdAlias,
  MainHeroStarUpBySingleHeroIdAlias,

  // wish pool
  Wishing10Type1,
  Wishing10Type2,

  // PvP
  PvpIngServer,
  PvpIngFreeCount,
  PvpIngReceiveGift,
  pvpEliteMatch,
  pvpEliteTask,
  pvpQualifyingChallenge,
  pvpQualifyingReward,

  // PvE
  PveVirtualDrillReward,
  PveVirtualDrillRewardByType,
  PveVirtualDrillCombat,
  DimensionWar,
  FortSweepNum,
  PVEBATTLE,
  PVEFORTRESS,
  PVEMAWAR,
  PVESPACETIME,
  PVESPACETIMEREWARDS,
  PVESPACETIMEFINDSTAR,
  PVESPACETIMEQUICKREWARDS,

  // friends
  FriendServer,
  FriendReq,
  friendGive,
  friendSendGift,

  // carrier
  CarrierUnLockScience,
  CarrierUnLockSingleScience,
  CarrierUpgrade,
  CarrierUpgradeSkill,
  CarrierUpgradeSingleSkill,
  CarrierUseSingleSkill,
  CarrierTacticsPage,
  CarrierTacticsSingle,
  CarrierUpgradeTacticsSingle,
  CarrierSetingTacticsSingle,
  CarrierSetingSkillSingle,
  CarrierActiveOrSetingSkillSingle,
  CarrierCaptainUpgrade,
  CarrierCommander,
  CarrierReinforce,

  // guild
  GuildServer,
  Guild,
  GuildGifts,
  GuildSendLuchetGifts,
  GuildBossChallenge,
  GuildBuildDonate,
  GuildWar,
  GuildWarSignUp,
  GuildWaring,
  GuildInterior,
  GuildInteriorUpLevel,
  GuildInteriorGo,
  GuildActiveBox,

  // dispatch
  DispatchIsCanRed,
  DispatchIsReceiveRed,
  DispatchIsLevelRed,

  // research
  ReserchComplete,
  ReserchLock,
  ReserchCan,
  ReserchTask,

  // trade
  Trade,
  TradeServer,

  // fixed activities and gift packs
  ActivitySeven,
  ActivitySevenByDay,
  PersonalHonor,
  FristPayRed,
  ActivitiesRed,
  MonthSignRed,
  dailyDealRed,
  royalSupplyRed,
  dailySavingsRed,
  pilotgiftRed,
  openServerSignRed,
  upStarGiftRed,
  buildRed,
  spaceChallengeRed,

  // campaign chapters
  PRINCIPALBACKCHAPTER,
  PRINCIPALBACKCHAPTERBYBIGCHAPTERID,
  PRINCIPALBACKCHAPTERBYSMALLCHAPTERID,
  PRINCIPALBACKCHAPTERING,
  PRINCIPALBACKCHAPTERBYBIGCHAPTERIDING,
  PRINCIPALBACKCHAPTERBYSMALLCHAPTERIDING,
  PRINCIPALBACKCHAPTERSPACETIME,
  PRINCIPALBACKCHAPTERSHOP,
  MAINLINECHAPTEREVENTS,
  MAINLINECHAPTERSHOP,
  MAINLINECHAPTERREWARD,

  // handbook and bonds
  HANDBOOKPREFABALLNEWHERO,
  HANDBOOKPREFABBYNEWHEROID,
  FETTEROREFAB,
  FETTEROREFABBYHEROS,

  // rank rewards
  RANKSPACE,
  RANK_REWARD_ING,
  RANK_REWARD_ING_LOCAL,
  RANK_REWARD_ING_CROSS,
  RANK_REWARD_VIR,
  RANK_REWARD_RACE,
  RANK_REWARD_RACE1,
  RANK_REWARD_RACE2,
  RANK_REWARD_RACE3,
  RANK_REWARD_RACE6,

  // activities
  ActivityTurnCard,
  ActivityLimitTimeGift,
  ActivityExchangeGift,
  ActivitySevenGift,
  PlotChallengeGift,
  UpStarGift,
  bossChallenge,
  halfMonthRed,
  infiniteChallengeRed,
  ActivitLimittimeHero,

  // daily recharge
  DailyRecharge,

  // battle pass
  WarOrderDaily,
  WarOrderSummonPass,
  WarOrderMAPass,
  WarOrderActivityPass,

  // pilot bag
  PILOTBAG_ALLREMINDER,
  PILOTBAG_UPLEVUPSTARUNLOCK,
  PILOTBAG_UPGRADE,
  PILOTBAG_UPSTAR,
  PILOTBAG_UNLOCK,

  // unit reform
  TORVIKREFORMBYHERO,
  TORVIKREFORMBYHEROSKILL,
  TORVIKREFORMBYHEROALLSKILL,

  // guild lab reform
  GUILDLABREFORMBYTYPEATTR,
  GUILDLABREFORMBYTYPESKILLUP,
  GUILDLABREFORMBYTYPEALL,
  GUILDLABREFORMBYTYPESINGLE,

  // limited recharge, open-server level-up, accumulated points
  LimitTimeRecharge,
  OpenServerLvUp,
  AccumulatedPointReward,

  // guild adventure
  GuildAdventureBox,
  GuildAdventureChallenge,

  // chat
  CHATALLREDPOINT,
  CHATSINGLECHATREDPOINT,
  CHATSINGLECHATPEOREDPOINT,
}

/** How a badge may look and what may refresh it; the engine reads neither. */
export enum ReminderShowType {
  Default,
  RedPoint,
  RedPointWithNumber,
}

export enum ReminderTriggerType {
  Manual,
  Timer,
  Event,
}
