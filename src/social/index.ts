import type { PrefabModule } from '../engine/assets/assets';

/** Mail, friends, chat, and what players see of each other. */
export const socialPrefabs: Record<string, () => Promise<PrefabModule>> = {
  'mainScene/prefabs/mailPrefab/mailPrefab': () => import('./mail/mailPrefab.layout'),
};
