import { AppMain } from '../../foundation/AppMain';
import type { ParentName } from '../../foundation/loader/LoaderManager';
import { shopPrefab } from '../../shop/openShop';

const door = (path: string, layer: ParentName) => () =>
  AppMain.Invoke.Loader.loadPrefab(`mainScene/prefabs/${path}`, layer);
const fullScreen = (path: string) => door(path, 'TopFullScreen');
const popup = (path: string) => door(path, 'Canvas');

/** The touch handlers of the home screen's buttons that only open something. */
export const doors: Record<`_on${string}TouchEnd`, () => void> = {
  _onNodeTorvikRoadTouchEnd: fullScreen('torvikRoad/torvikRoad'),
  _onBtnPilotTouchEnd: fullScreen('pilotPrefab/pilotPrefab'),
  _onBtn_zhugongneng_niudanTouchEnd: fullScreen('buildPrefab/buildPrefab'),
  _onBtn_tujianTouchEnd: fullScreen('handbookPrefab/handbookPrefab'),
  _onBtnSyncDataTouchEnd: fullScreen('syncDataPrefab/syncDataPrefab'),
  _onBtnShopTouchEnd: () => shopPrefab.show(1),
  _onBtnQiyuanTouchEnd: fullScreen('wishPrefab/wishPrefab'),
  _onBtnWarehouseTouchEnd: fullScreen('bagPrefab/bagPrefab'),
  _onBtnTaskTouchEnd: fullScreen('taskPrefab/taskPrefab'),
  _onBtnMailTouchEnd: fullScreen('mailPrefab/mailPrefab'),
  _onBtnRankTouchEnd: fullScreen('rankPrefab/rankPrefab'),
  _onBtnLiaotianTouchEnd: popup('chatPrefab/chatPrefab'),
  _onBtnHaoyouTouchEnd: popup('friendPrefab/friendPrefab'),
  _onBtnRecommendedLineupTouchEnd: popup('recommendedLineup/recommendedLineup'),
  _onBtnShezhiTouchEnd: popup('settingPrefab/settingPrefab'),
  _onBtn_sevenTouchEnd: fullScreen('ActivityPrefab/activity_seven/activity_seven'),
  _onBtn_xsjtTouchEnd: popup('ActivityPrefab/limitTimeHero/limitTimeHeroPrefab'),
  _onBtn_zybjTouchEnd: popup('ActivityPrefab/reinforcement/reinforcementPrefab'),
  _onBtn_xianshihuodongTouchEnd: fullScreen('ActivityPrefab/limitTimeActivities/limitTimeActivities'),
  _onBtn_jingcaihuodongTouchEnd: fullScreen('ActivityPrefab/wonderfulActivities/wonderfulActivities'),
  _onBtnLimitTimeOpenServerTouchEnd: fullScreen(
    'ActivityPrefab/limitTimeOpenServerActivities/limitTimeOpenServerActivities',
  ),
  _onBtn_chaozhisouchongTouchEnd: popup('ActivityPrefab/firstPay/firstPay'),
  _onBtn_mrczTouchEnd: popup('ActivityPrefab/dailyRechargePrefab/dailyRechargePrefab'),
  _onBtn_chongzhiTouchEnd: fullScreen('rechargePrefab/rechargePrefab'),
  _onBtn_tehuilibaoTouchEnd: popup('ActivityPrefab/specialGift/specialGift'),
  _onBtn_tehuilibao1TouchEnd: popup('ActivityPrefab/openspecialGift/openspecialGift'),
  _onBtn_warOrderTouchEnd: fullScreen('warOrderPrefab/warOrderPrefab'),
  _onBtn_shengdanTouchEnd: popup('ActivityPrefab/christmas/christmasPrefab'),
};
