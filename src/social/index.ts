import type { PrefabModule } from '../engine/assets/assets';

/** Mail, friends, chat, and what players see of each other. */
export const socialPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/chatPrefab/chatPrefab': () => import('./chat/chatPrefab.layout'),
  'mainScene/prefabs/chatPrefab/chatSysItem': () => import('./chat/chatSysItem'),
  'mainScene/prefabs/friendPrefab/friendPrefab': () => import('./friends/friendPrefab'),
  'mainScene/prefabs/mailPrefab/mailPrefab': () => import('./mail/mailPrefab'),
  'mainScene/prefabs/personalSetting/personalInfoPrefab': () => import('./profile/personalInfoPrefab'),
  'mainScene/prefabs/personalSetting/personalHeadPrefab': () => import('./profile/personalHeadPrefab'),
  'mainScene/prefabs/personalSetting/personalNamePrefab': () => import('./profile/personalNamePrefab'),
  'mainScene/prefabs/personalSetting/personalRobotSelPrefab': () => import('./profile/personalRobotSelPrefab'),
  'mainScene/prefabs/pvpPointsRaceUserInfo/pvpPointsRaceUserInfo': () => import('./card/pvpPointsRaceUserInfo.layout'),
};
