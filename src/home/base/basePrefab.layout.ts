/*
 * Declares the node tree of the home screen: the player's corner, combat power, purse, offers,
 * newcomer events, features, chat line, banner and the unit on its stand. The screen's class finds
 * these nodes by name and fills, shows or moves them, so a renamed node must be renamed there as
 * well. Most buttons are built by `door`, which ties a button to the screen behind it. The order
 * of the feature buttons matters beyond looks: the class fills up the last row with locked ones
 * from the front.
 */
import taskTorvikRoad from '../../activity/growthRoad/taskTorvikRoad';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import type { Node } from '../../engine/node/Node';
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { Button } from '../../engine/ui/Button';
import { dots, iconButton, progressBar, redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  column,
  fill,
  framed,
  grid,
  has,
  type Piece,
  picture,
  placed,
  richText,
  row,
  screen,
  text,
  whole,
  widget,
} from '../../foundation/layout/pieces';
import { ScrollViewLoop } from '../../foundation/widgets/lists/ScrollViewLoop';
import { TVRPageViewIndicator } from '../../foundation/widgets/lists/TVRPageViewIndicator';
import { UpdateLabelValue } from '../../foundation/widgets/UpdateLabelValue';
import { rechargeDots } from '../../shop/openShop';
import headPrefab from '../items/heads/headPrefab';
import itemNum from '../items/itemNum';
import { type MenuButtonLook, menuButton } from '../menuButton';
import { buildKinds } from '../navigation/areas';
import navigationPrefab from '../navigation/navigationPrefab';
import memo from '../notices/memo';
import noticeNewsPrefab from '../notices/noticeNewsPrefab';
import { basePrefab } from './basePrefab';
import { screenBehind } from './doors';
import { homeBanner } from './homeBanner';

/**
 * The social row builds on this: its lower edge is 104 + 14 = 118 above the bottom of the screen.
 */
const barHeight = 104;
/** Where the light falls on the hangar floor, from the middle of the screen. */
const spot = { centerX: -80, centerY: -246 };
/**
 * Offers, features and the banner share this width, so a change moves all three.
 */
const columnWidth = 286;
/**
 * Spread into the looks of the offer and event buttons, so that they keep one height and tint.
 */
const offer = { height: 76, tint: color.amber } as const;
/**
 * The name does two jobs: it names the node and finds the screen behind it. `screen` comes after
 * the spread, so a look can't override it.
 */
const door = (name: string, look: MenuButtonLook) => menuButton(name, { ...look, screen: screenBehind(name) });

/** A tap opens the own profile; a dot tells of new titles. */
const showsTitles = (node: Node) => {
  node.addComponent(Button);
  node.addComponent(Reminder).refreshReminder(Kind.PersonalHonor);
};

/**
 * The class's `updateUser` fills the name, level, progress, VIP level and head in here. The pieces
 * on the left stack by hand: this one covers 14 to 92 from the top, combat 100 to 152, the journey
 * 156 to 440 and the banner 460 to 524. A taller piece needs the ones below it moved.
 */
const player: Piece = framed(
  '_player',
  'ui/panel',
  { left: 16, top: 14, width: 328, height: 78, safe: true, with: showsTitles },
  [
    box('_headPrefab', { left: 8, width: 62, height: 62 }, [headPrefab]),
    redDot({ right: 254, top: 2 }),
    text('_nickName', { size: 21, weight: 600, left: 82, right: 14, top: 9 }),
    text('_level', { size: 18, weight: 600, color: color.cyan, left: 82, bottom: 14, width: 50 }),
    progressBar('_ProgressBar', { left: 134, bottom: 19, width: 108, height: 7 }),
    // Lit from the start, so that a new level doesn't begin with an empty track.
    fill('levelStart', color.cyan, { left: 134, bottom: 19, width: 4, height: 7 }),
    box('_imgVIPdengjidi', { right: 6, bottom: 2, width: 74, height: 44, with: has(Button) }, [
      framed('tag', 'ui/tag', { left: 4, right: 4, height: 26 }, [
        row('words', { gap: 4, justify: 'center', ...whole }, [
          text('word', { text: 'VIP', size: 18, bold: true, color: color.onAmber }),
          text('_vipLevel', { text: '0', size: 18, bold: true, color: color.onAmber }),
        ]),
      ]),
    ]),
  ],
);

/**
 * With this component on the label the class sets a number as its `value` instead of writing the
 * text.
 */
const rolling = has(UpdateLabelValue, { seconds: 0.5 });

/**
 * The 0 stands until the class sets the first total.
 */
const combat: Piece = box('combat', { left: 20, top: 100, width: 220, height: 52, safe: true }, [
  text('title', { key: 'ui_combatPower', size: 16, weight: 600, color: color.dim, left: 0, right: 0, top: 0 }),
  text('_txt_combat', { text: '0', size: 30, bold: true, left: 0, right: 0, bottom: 0, with: rolling }),
]);

/** What waits where diamonds, packs and cards are sold. */
const rechargeKinds = Object.values(rechargeDots).flat();

/**
 * The right side stacks by hand as well: the purse covers 14 to 58, the offers 70 to 230 and the
 * features 258 to 602. The recharge button starts hidden, and the class turns it on at the end of
 * its `start`.
 */
const purse: Piece = row('purse', { right: 16, top: 14, width: 520, height: 44, justify: 'end', safe: true }, [
  box('_itemNumGold', { width: 148, height: 36 }, [itemNum]),
  box('_itemNumDiamond', { width: 148, height: 36 }, [itemNum]),
  iconButton('_btn_chongzhi', 'ui/icon/recharge', { ink: color.amber, active: false, with: dots(rechargeKinds) }, [
    redDot({ right: -3, top: -5 }),
  ]),
  iconButton('_btnShezhi', 'ui/icon/gear', { width: 52, height: 44 }),
]);

/** For a while or for a price: these come and go, and the others close ranks. */
const offers: Piece = grid(
  'offers',
  { right: 16, top: 70, width: columnWidth, height: 160, justify: 'end', safe: true },
  [
    door('_btn_xianshihuodong', { icon: 'clock', key: 'ui_limitedEvents', ...offer }),
    door('_btn_jingcaihuodong', { icon: 'gift', key: 'ui_events', ...offer }),
    door('_btn_chaozhisouchong', { icon: 'star', key: 'ui_firstTopUp', kinds: Kind.FristPayRed, ...offer }),
    door('_btn_mrcz', { icon: 'calendar', key: 'ui_dailyTopUp', kinds: Kind.DailyRecharge, ...offer }),
    door('_btn_tehuilibao', { icon: 'ticket', key: 'ui_specialOffer', time: '_specialTime', ...offer }),
    door('_btn_tehuilibao1', { icon: 'rocket', key: 'ui_openingOffer', time: '_specialTime1', ...offer }),
  ],
);

/** What leads a new commander on. */
const journey: Piece = grid('journey', { left: 16, top: 156, width: 188, height: 284, safe: true }, [
  placed('_nodeTorvikRoad', taskTorvikRoad),
  door('_btn_seven', { icon: 'calendar', key: 'ui_sevenDays', kinds: Kind.ActivitySeven, ...offer }),
  door('_btnLimitTimeOpenServer', { icon: 'rocket', key: 'ui_openingEvents', ...offer }),
  door('_btn_xsjt', {
    icon: 'mech',
    key: 'ui_limitedUnit',
    kinds: Kind.ActivitLimittimeHero,
    time: '_xsjtTime',
    ...offer,
  }),
  door('_btn_zybj', {
    icon: 'addUser',
    key: '7_activity48',
    kinds: Kind.AccumulatedPointReward,
    ...offer,
  }),
  door('_btn_shengdan', { icon: 'star', key: '7_activity58', ...offer }),
]);

/** In the order in which they open. */
const features: Piece = grid('_features', { right: 16, top: 258, width: columnWidth, height: 344, safe: true }, [
  door('_btn_zhugongneng_niudan', {
    icon: 'build',
    key: 'ui_build',
    tint: color.amber,
    kinds: buildKinds,
  }),
  door('_btnTask', {
    icon: 'task',
    key: 'ui_tasks',
    kinds: [Kind.TaskDay, Kind.TaskWeek, Kind.TaskAchievement],
  }),
  door('_btnMail', {
    icon: 'mail',
    key: 'ui_mail',
    kinds: [Kind.MailServerRed, Kind.MailUnread, Kind.MailReceiveEnable],
  }),
  door('_btnWarehouse', {
    icon: 'bag',
    key: 'ui_bag',
    kinds: Kind.BagPieceEnableUse,
  }),
  door('_btnShop', { icon: 'shop', key: 'ui_shop', kinds: Kind.ShopExistFree }),
  door('_btnRecommendedLineup', { icon: 'team', key: '5_recommendedLineup9' }),
  door('_btn_tujian', {
    icon: 'book',
    key: 'ui_codex',
    unlock: Feature.codex,
    kinds: [Kind.HANDBOOKPREFABALLNEWHERO, Kind.FETTEROREFAB],
  }),
  door('_btnSyncData', {
    icon: 'sync',
    key: 'ui_sync',
    unlock: Feature.syncCentre,
    kinds: [Kind.SyncDataBreachEnable, Kind.SyncDataBreachUpgrade, Kind.SyncDataLinkUpgrade, Kind.SyncDataLinkReward],
  }),
  door('_btnRank', {
    icon: 'rank',
    key: '3_basePrefab12',
    unlock: Feature.ranks,
    kinds: [Kind.RANKSPACE, Kind.RANK_REWARD_ING, Kind.RANK_REWARD_VIR, Kind.RANK_REWARD_RACE],
  }),
  door('_btnPilot', {
    icon: 'pilot',
    key: 'ui_pilots',
    unlock: Feature.pilots,
    kinds: Kind.PILOTBAG_ALLREMINDER,
  }),
  door('_btnQiyuan', {
    icon: 'wish',
    key: 'ui_wishes',
    unlock: Feature.survey,
    kinds: [Kind.Wishing10Type1, Kind.Wishing10Type2],
  }),
  door('_btn_warOrder', {
    icon: 'medal',
    key: 'ui_seasonPass',
    unlock: Feature.seasonPass,
    kinds: [Kind.WarOrderDaily, Kind.WarOrderSummonPass, Kind.WarOrderMAPass],
  }),
]);

/**
 * On a screen 720 high this row spans 538 to 602, which leaves 14 below the banner. The chat line
 * stays hidden until a message arrives. Its window is 250 - 12 - 12 = 226 wide, and the class
 * slides a longer text to the left behind that edge.
 */
const social: Piece = row('social', { left: 16, bottom: barHeight + 14, width: 460, height: 64, safe: true }, [
  door('_btnLiaotian', { icon: 'chat', key: 'ui_chat', unlock: Feature.chat, height: 64 }),
  door('_btnHaoyou', {
    icon: 'friend',
    key: '5_friend',
    unlock: Feature.friends,
    height: 64,
    kinds: [Kind.FriendServer, Kind.FriendReq, Kind.friendGive, Kind.friendSendGift],
  }),
  framed('_chatLine', 'ui/row', { width: 250, height: 32, active: false }, [
    clipped('window', { left: 12, right: 12, top: 0, bottom: 0 }, [
      richText('_txt_chat', { left: 0, size: 16, color: color.dim }),
    ]),
  ]),
]);

/**
 * The class reaches the banner's component through the `_banner` box around it. The panel starts
 * inactive, as there may be nothing to show. Its caption starts at 122 and ends 12 before the
 * right edge, which leaves 286 - 122 - 12 = 152 for the words.
 */
const banner: Piece = widget(
  homeBanner,
  columnWidth,
  64,
  [
    framed('_btnActive', 'ui/panel', { ...whole, active: false }, [
      clipped('_pageView', { left: 1, right: 1, top: 1, bottom: 1, with: has(ScrollViewLoop) }, [box('content')]),
      text('_txt_label', { size: 16, weight: 600, left: 122, right: 12, top: 10 }),
      row('_node_dotList', {
        right: 12,
        bottom: 6,
        width: 90,
        height: 12,
        gap: 5,
        justify: 'end',
        with: has(TVRPageViewIndicator),
      }),
    ]),
  ],
  { left: 16, top: 460, safe: true },
);

/**
 * The stand lies outside both root widgets. The class can therefore hide every button and leave
 * the ground, and it switches the unit separately. The two roots are apart because the entrance
 * fades the first and slides the second up from below. The glow shares the stand's spot but isn't
 * its child, so it stays where it is when the unit steps aside for the chat. Picture and skeleton
 * both start inactive, until the class knows which of them it can show. At scale 0.62 the picture
 * of 640 by 760 takes about 397 by 471.
 */
export default screen(basePrefab, [
  picture('ground', 'ui/bg/hangar', { width: 1700, height: 960 }),
  picture('_UI_0068_zcjgx', 'ui/glow', { ...spot, width: 620, height: 130, color: color.cyan, opacity: 70 }),
  box('_stand', spot, [
    // Its feet stand 24 units above its lower edge.
    picture('_hero', '', { width: 640, height: 760, anchorY: 24 / 760, scale: 0.62, active: false }),
    box('_hero3d', { scale: 1.5, active: false, with: has(Skeleton) }),
  ]),
  box('_rootWidget', whole, [
    player,
    combat,
    column('_buildUp', { active: false }),
    journey,
    box('_banner', whole, [banner]),
    social,
    purse,
    offers,
    features,
    box('_noticeNews', whole, [noticeNewsPrefab]),
    box('_memo', whole, [memo]),
  ]),
  box('_rootWidgetB', whole, [placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 })]),
]);
