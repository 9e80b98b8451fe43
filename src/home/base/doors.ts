/*
 * Turns one table of home buttons into touch handlers. Each entry pairs a prefab path with the
 * layer it is loaded into, and the handler's name is derived from the button's node name, so a new
 * button needs only a new entry. screenBehind reads the same table for the path alone, and looks
 * it up only when the function it returns is called, so it needs a name that the table holds.
 */
import { AppMain } from '../../foundation/AppMain';
import type { ParentName } from '../../foundation/loader/LoaderManager';
import { shopPath, shopPrefab } from '../../shop/openShop';
import { ShopId } from '../../shop/ShopId';

/**
 * Table paths are relative to this folder, apart from the shop's, which comes complete from
 * shopPath.
 */
const folder = 'mainScene/prefabs/';
const fullScreen = (path: string): [string, ParentName] => [folder + path, 'TopFullScreen'];
const popup = (path: string): [string, ParentName] => [folder + path, 'Canvas'];

/** What the home screen's buttons open. */
const screens: Record<string, [path: string, layer: ParentName]> = {
  _nodeTorvikRoad: fullScreen('torvikRoad/torvikRoad'),
  _btnPilot: fullScreen('pilotPrefab/pilotPrefab'),
  _btn_zhugongneng_niudan: fullScreen('buildPrefab/buildPrefab'),
  _btn_tujian: fullScreen('handbookPrefab/handbookPrefab'),
  _btnSyncData: fullScreen('syncDataPrefab/syncDataPrefab'),
  _btnQiyuan: fullScreen('wishPrefab/wishPrefab'),
  _btnWarehouse: fullScreen('bagPrefab/bagPrefab'),
  _btnTask: fullScreen('taskPrefab/taskPrefab'),
  _btnMail: fullScreen('mailPrefab/mailPrefab'),
  _btnRank: fullScreen('rankPrefab/rankPrefab'),
  _btnLiaotian: popup('chatPrefab/chatPrefab'),
  _btnHaoyou: popup('friendPrefab/friendPrefab'),
  _btnRecommendedLineup: popup('recommendedLineup/recommendedLineup'),
  _player: popup('personalSetting/personalInfoPrefab'),
  _btnShezhi: popup('settingPrefab/settingPrefab'),
  _btn_seven: fullScreen('ActivityPrefab/activity_seven/activity_seven'),
  _btn_xsjt: popup('ActivityPrefab/limitTimeHero/limitTimeHeroPrefab'),
  _btn_zybj: fullScreen('ActivityPrefab/reinforcement/reinforcementPrefab'),
  _btn_xianshihuodong: fullScreen('ActivityPrefab/limitTimeActivities/limitTimeActivities'),
  _btn_jingcaihuodong: fullScreen('ActivityPrefab/wonderfulActivities/wonderfulActivities'),
  _btnLimitTimeOpenServer: fullScreen('ActivityPrefab/limitTimeOpenServerActivities/limitTimeOpenServerActivities'),
  _btn_chaozhisouchong: popup('ActivityPrefab/firstPay/firstPay'),
  _btn_mrcz: popup('ActivityPrefab/dailyRechargePrefab/dailyRechargePrefab'),
  _btn_chongzhi: fullScreen('rechargePrefab/rechargePrefab'),
  _btn_tehuilibao: popup('ActivityPrefab/specialGift/specialGift'),
  _btn_tehuilibao1: popup('ActivityPrefab/openspecialGift/openspecialGift'),
  _btn_warOrder: fullScreen('warOrderPrefab/warOrderPrefab'),
  _btn_shengdan: fullScreen('ActivityPrefab/christmas/christmasPrefab'),
  _btnShop: [shopPath, 'TopFullScreen'],
};

/** For a button that looks closed while this build lacks its screen. */
export const screenBehind = (button: string) => () => screens[button][0];

/**
 * Drops the leading underscore and raises the next letter: '_btnShop' gives '_onBtnShopTouchEnd',
 * '_btn_seven' gives '_onBtn_sevenTouchEnd'. Renaming a button in the table therefore renames its
 * handler too.
 */
const handlerOf = (button: string) => `_on${button.charAt(1).toUpperCase()}${button.slice(2)}TouchEnd`;
const open = ([path, layer]: [string, ParentName]) => AppMain.Invoke.Loader.loadPrefab(path, layer);

/** The touch handlers of those buttons. */
export const doors: Record<string, () => void> = {
  ...Object.fromEntries(Object.entries(screens).map(([button, screen]) => [handlerOf(button), () => open(screen)])),
  // Must come after the spread, where the later key wins. Before it, the generated handler would
  // replace this one and load the shop's prefab directly, without ShopId.system. The table still
  // lists the shop so that screenBehind can find its path.
  _onBtnShopTouchEnd: () => shopPrefab.show(ShopId.system),
};
