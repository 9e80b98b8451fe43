import type { PrefabModule } from '../engine/assets/assets';

/** Mail, friends, chat, and what players see of each other. */
export const socialPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/chatPrefab/chatPrefab': () => import('./chat/chatPrefab.layout'),
  'mainScene/prefabs/chatPrefab/chatSysItem': () => import('./chat/chatSysItem.layout'),
  'mainScene/prefabs/friendPrefab/friendPrefab': () => import('./friends/friendPrefab.layout'),
  'mainScene/prefabs/mailPrefab/mailPrefab': () => import('./mail/mailPrefab.layout'),
  'mainScene/prefabs/personalSetting/personalInfoPrefab': () => import('./profile/personalInfoPrefab.layout'),
  'mainScene/prefabs/personalSetting/personalHeadPrefab': () => import('./profile/personalHeadPrefab.layout'),
  'mainScene/prefabs/personalSetting/personalNamePrefab': () => import('./profile/personalNamePrefab.layout'),
  'mainScene/prefabs/personalSetting/personalRobotSelPrefab': () => import('./profile/personalRobotSelPrefab.layout'),
  'mainScene/prefabs/pvpPointsRaceUserInfo/pvpPointsRaceUserInfo': () => import('./card/pvpPointsRaceUserInfo.layout'),
};
