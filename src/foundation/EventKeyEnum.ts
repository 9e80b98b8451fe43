import type { UserInfo } from '../net/protocol';
import { ownNames } from './tools/ownNames';

/** Keys of the event bus, by the part of the client that announces them; each is its own text. */
export const EventKeyEnum = {
  /** Application, launch scene, loader. */
  ...ownNames(
    'basePrefab_playAnim',
    'GM_battle_ship_skill_frame',
    'GM_battle_skill_frame',
    'hero3d_active',
    'loadGameSucc',
    'login_succ',
    'new_day',
    'switch_main',
    'UPDATEPLAYERTOTALCOMBAT',
  ),
  /** Session with the server: pushed data has been merged. */
  ...ownNames(
    'change_bag',
    'change_bag_chipList',
    'change_bag_equipList',
    'change_bag_heroList',
    'change_bag_propertyList',
    'change_userData',
    'CHANGE_USERINFO',
    'CHANGE_WARORDER',
    'GUILD_REFRESH_MEMBER',
    'GUILD_UPDATE_FLAG',
    'GUILD_WAR_UPDATE',
    'loginStep',
    'notify_updateThreadProgress',
    'recharge_succ',
    'ServerSelect',
    'TORVIKUPDATE',
  ),
  /** Player data, items, home screen. */
  ...ownNames(
    'bagItemSales_addSales',
    'basePrefab_onlyShowBg',
    'CHATTYPEDATA_UPDATE',
    'itemInfoOther_close',
    'itemUse_showItemInfo',
    'MAINPAGECHATNEWS',
    'NOTICE_NEWS',
    'open_firstPay',
    'open_Special',
    'OpenEquipDetails',
    'PRINCIPALLINEUPGRADE',
    'progress_reinforce',
    'QUICKENTRYPREFAB',
    'QUICKJUMPPREFAB',
    'unlock_cfgids',
  ),
  /** Battle playback. */
  ...ownNames(
    'battle3d_bossHpChange',
    'battle3d_playCaptainSpine',
    'battle3d_playReinforceSpine',
    'battle3d_playStartSpine',
    'battle3d_playStartSpine_end',
    'battle3dAddBuffText',
    'battle3dAddHpChange',
    'battle3dBuffList_heightChange',
    'battle3dMask_fadeInMask',
    'battle3dMask_fadeOutMask',
    'battle3dMask_PlaySpine',
    'battle3dStart',
    'battle_buff_change',
    'battle_damage_activity_boss',
    'battle_damage_pve_fortress',
    'battle_end',
    'battle_hero_die_change',
    'battle_pause',
    'battle_playPilotSpine',
    'battle_resume',
    'battle_set_round',
    'battle_skip',
    'battle_timeScale',
    'battle_update_halo',
    'battleMain_destroy',
    'battleShowDamageTotal',
    'battleStartScene',
    'battleSwitch',
    'battleTopSpine',
    'camera3d_shake',
    'endBattle_callback',
    'fortChallenge',
    'guide_pve_battle_win',
    'motherShip_changeEnergy',
    'newBattleReset',
    'start_battle',
    'switch_principalLine',
    'updateReinforceCD',
    'virNextBattle',
  ),
  /** Formation and battle results. */
  ...ownNames(
    'annihilationWin_openCards',
    'annihilationWin_openOtherCards',
    'battle_add_mecha_to_null_pos',
    'battle_del_mecha_by_idAlias',
    'battle_del_mecha_by_pos',
    'battle_drag_add_mecha_end',
    'battle_drag_add_mecha_move',
    'battle_drag_add_mecha_start',
    'battle_drag_mecha_pos_end',
    'battle_drag_mecha_pos_move',
    'battle_drag_mecha_pos_start',
    'battleCarrierSupport',
    'battleCarrierSupportRemove',
    'battleCfg_close',
    'battleCfgCarrierTacticsItem_updateUI',
    'clearBattlefield',
    'embattle_begin',
    'embattle_changeHeros',
    'embattle_PosIdAliasList',
    'motherShip_setTechId',
    'update_battle_id_alias_list',
  ),
  /** Unit roster and growth. */
  ...ownNames(
    'guide_torvik_select_hero',
    'HANDBOOKPREFAB',
    'HANDBOOKPREFABITEMSSELECT',
    'OpenCardDetails',
    'PILOT_SELECT',
    'TORVIKHEROUPGRADEEFFECT',
    'TORVIKREFORMUPDATE',
    'TORVIKUPDATEACROSSPAGE',
    'TORVIKUPDATEDATAPREFAB',
    'TORVIKUPDATEGETLISTDATA',
    'TORVIKUPDATELISTSEL',
    'TORVIKUPDATEUPDATERESOURCE',
    'TORVIKUPDATEUPSTAR',
    'UPDATEALLHEROATTR',
    'UPDATEHEROSTEPS',
    'UPDATESINGLEHEROATTR',
  ),
  /** Equipment, chips, support robots. */
  ...ownNames(
    'bagPrefab_CloseEvent',
    'battleCarrierSupportlist',
    'closeCardChipDetailsUI',
    'drop_chip',
    'equip_reduce',
    'equip_strong',
    'EQUIPPREFAB_TOGGLE_EVENT',
    'industry_uper',
    'reinforce_upStar',
    'TORVIK_EQUIP_STRONG_EQUIP_SELECT',
    'TORVIKUPDATEUPDATEEQUIP',
    'update_card_equip',
  ),
  /** Carrier, pilots, sync links. */
  ...ownNames(
    'ASSEMBLING_DISASSEMBLE_NUM',
    'ASSEMBLING_ONEKEY_SELECT',
    'ASSEMBLING_REDUCTION_TAG',
    'ASSEMBLING_UPDATE_TYPE',
    'CARRIERTEAMCAPTAIN',
    'CARRIERTEAMDETAIL',
    'PILOT_LIST_SELECT',
    'PILOTBAGSELECT',
    'sync_breach_level',
    'syncTarget_ListDown',
    'syncTarget_updateUI',
  ),
  /** Campaign and space port. */
  ...ownNames(
    'DISPATCH_ENERGE',
    'DispatchItem_Refresh',
    'DispatchItem_show',
    'DispatchPrefab_update_list',
    'DPLINE_CHECK_WIN',
    'DPLINE_HELP',
    'DPLINE_SHIELD_CLICK',
    'GUIDEPRINCIPALLINEALLOWCLICK',
    'GUIDEPRINCIPALLINEALLOWCLICKEVENT',
    'GUIDEPRINCIPALLINENEXTCHAPTER',
    'GUIDEPRINCIPALLINESTARWAY',
    'MAINLINECHAPTERREWARD',
    'MAINLINEEVENTSELECT',
    'MAINLINEGUIDEMOVEMAP',
    'MAINLINESCROLLVIEWSELECT',
    'MAINLINETASKUPDATE',
    'MAINLINEUPDATEMAP',
    'MAINLINEUPDATEMAPSELECT',
    'open_principalLinePrefabUI',
    'PRINCIPALLINE_BACKCHAPTER',
    'PRINCIPALLINE_LINEDATA',
    'PRINCIPALLINE_UNLOCK',
    'PRINCIPALLINECHAPTERINFOITEM',
    'principalLineItem_click',
    'progress_principal_line_level',
    'TRADE_TIPS',
    'workshop_updateCumulativeResourcesList',
    'workshopSpeedUp_update',
  ),
  /** PvE modes. */
  ...ownNames(
    'ACTIVITY_SPACE_CHALLENGE',
    'DimensionWarBox',
    'DimensionWarInfo',
    'DimensionWarMove',
    'DimensionWarShowStarReward',
    'DimensionWarSpoils',
    'DimensionWarUpdate_scrollview',
    'DimensionWarUpdateMap',
    'progress_virtual_drill_level',
    'pveBattleSweepnum',
    'pveBattleUpdate',
    'PVEFORTR_SELECT_LEV',
    'PVEMF_CLOSE_REWARD',
    'PVESP_STARREWARDS',
    'PVEST_CLICK_ITEM',
    'PVEST_CLOSE_REWARD',
    'PVEST_RED',
    'pveVirtualDrill_updateUI',
    'REFRESH_PVEFALAYER',
    'REFRESH_PVEFORTRESSASSAULT',
    'REFRESH_PVEST',
    'SHOW_STSWEEPNUM',
    'SHOW_SWEEPNUM',
    'update_pveSTCurrentStar',
    'VirtualDrill_receiveRewardSucc',
  ),
  /** PvP and rankings. */
  ...ownNames(
    'notify_updateTaskProgress',
    'PVEFORTRANK',
    'PVEFORTRANK_LIMITNUM',
    'pvePointsRace_update_boxList',
    'pvpEliteInteract_update',
    'pvpPointsRace_updateUI',
    'pvpPointsRaceBox_close_other_reward_info',
    'pvpPointsRaceRank_leftClick',
    'pvpPointsRaceRank_selfClick',
    'switch_friend',
    'UPDATERANKREWARD',
    'UPDATERANKZAN',
  ),
  /** Guild, chat, mail, personal info. */
  ...ownNames(
    'CHANGE_USERINFOROBOT',
    'GUILD_EXIT',
    'GUILD_INTERIOR',
    'GUILD_JOIN_FLAG',
    'GUILD_JOIN_LEVEL',
    'GUILD_JOIN_TYPE',
    'GUILD_MANAGE',
    'notify_mail_event',
    'PERSONAL_INFORMATION',
  ),
  /** Activities and tasks. */
  ...ownNames(
    'activitie_showmoney',
    'ACTIVITY_LIMITTIME_HERO',
    'ACTIVITYSHOPBUY',
    'activityTurnCardClick',
    'change_activityData',
    'endBattle_ActivityStory',
    'limitTimeActivities_selectTab',
    'LIMITTIMERECHARGE_REFRESH',
    'monthSignPrefab_update',
    'OPENSERVERLVUP_REFRESH',
    'royalSupplyPrefab_update',
    'TASK_ACTION',
    'taskAchievement_update_list',
    'taskAchievement_update_total_Progress',
    'taskBox_reward',
    'taskDayWeek_update_active',
    'taskDayWeek_update_list',
    'taskDayWeek_update_total_Progress',
    'torvikRoad_update',
    'update_activity_bigReward',
    'update_activity_seven_list',
    'upStarGiftItem_update',
    'wonderfulActivities_selectTab',
  ),
  /** Shop, recharge, battle pass. */
  ...ownNames(
    'change_fristRechargeData',
    'firstPay_close',
    'firstPay_update',
    'progress_vip_level',
    'rechargePrefab_select',
    'REFRESH_WARORDER',
    'ShopInfoChange',
    'TASK_WARORDER',
    'UPDATE_WARORDER',
  ),
  /** Draws and wishes. */
  ...ownNames(
    'ACTIVITY_BUILD_CARD',
    'BUILD_PILOT',
    'BUILD_PILOTREFRESH',
    'BUILD_SELECT',
    'BUILD_UPDATE_MONEY',
    'build_wish_drop',
    'build_wish_race',
    'build_wish_set_hero',
    'BUILD_WISHLIST',
    'BUILDSHADERPASSEVENT',
    'updateData',
    'WISH_SELECT',
  ),
} as const;

/** Texts built where they are emitted: network and screen channels, and the guide's hooks with ids in their names. */
type EventChannel =
  | `netMsg://${string}`
  | `netResponse://${string}`
  | `openUIComplete://${string}`
  | `closeUI://${string}`
  | 'mainScene_start'
  | `guide_${string}`
  | `battleEndWin_End${number}`
  | `embattle_add_hero_${string}`
  | `${typeof EventKeyEnum.GUIDEPRINCIPALLINESTARWAY}_${string}`;

export type EventKey = keyof typeof EventKeyEnum | EventChannel;

/** What a change of a unit asks of the screens that show it. */
export type UnitChange =
  | 'onToggle1TouchEnd'
  | 'refreshReminderBtnDevelop'
  | 'refreshReminderBtnHandbookData'
  | 'refreshReminderBtnReform'
  | 'refreshReminderHandler'
  | 'updateBaseInfo'
  | 'updateDataSelectHeroScollView'
  | 'updateHero3dModel'
  | 'updateHeroData'
  | 'updateHeroDataToHeroStarUp'
  | 'updateHeroLockState'
  | 'updateReformSkill'
  | 'updateResetShowUI'
  | 'updateScrollviewMechaInfo'
  | 'updateScrollviewMechaRedPoint'
  | 'updateSelectHeroScollView';

/** What has happened in the story, or is to happen there. */
export type CampaignCommand =
  'closeEventUIAnimate' | 'finishMainEvent' | 'storyWentOn' | 'updatePrincipalLineShopRight' | 'updateSpaceTime';

/** What travels with the keys that many features hear; keys that are not listed carry whatever their feature agrees on. */
export interface EventArguments {
  switch_main: [
    command:
      | 'home'
      /** A full screen now covers the home root, or none does any more. */
      | 'basePrefab_opacity_0'
      | 'basePrefab_opacity_255'
      | 'load_battle3d',
  ];
  login_succ: [];
  /** The player record tells of a game day that hasn't been seen here. */
  new_day: [];
  loadGameSucc: [];
  /** The home root shows (true) or is covered. */
  hero3d_active: [shown: boolean];
  basePrefab_playAnim: [];
  UPDATEPLAYERTOTALCOMBAT: [];
  /** What has changed of the player record, which has it already. */
  change_userData: [delta: Partial<UserInfo>];
  /** What has just opened; without it, look at everything again. */
  unlock_cfgids: [opened?: number[]];
  /** With the outcome of an event that ends, and whether the player has seen it already. */
  switch_principalLine: [command: CampaignCommand, outcome?: unknown, isShown?: boolean];
  /** With the unit that it is about. */
  TORVIKUPDATE: [change: UnitChange, idAlias?: string];
  change_bag: [];
  /** Ids of the changed items, as texts. */
  change_bag_propertyList: [ids: string[]];
  change_bag_equipList: [idAliases: string[]];
  change_bag_chipList: [idAliases: string[]];
  change_bag_heroList: [idAliases: string[]];
  /** What an activity keeps beside the player record has come anew. */
  change_activityData: [];
  notify_updateThreadProgress: [];
  battleMain_destroy: [];
  battleStartScene: [battleScene: number];
  endBattle_callback: [battleScene: number];
  GUILD_REFRESH_MEMBER: [];
  GUILD_UPDATE_FLAG: [];
  CHANGE_USERINFO: [];
  open_Special: [];
  open_firstPay: [];
  firstPay_update: [];
}
