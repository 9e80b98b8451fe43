import { unlock } from '../../content/tables/jumps';
import type { UserInfo } from '../../src/net/protocol';

const levels = new Map(unlock.map(({ id, level }) => [id, level]));

/** Whether the player's level has opened a feature, by its number in the table `unlock`. */
export const isUnlocked = ({ level = 1 }: UserInfo, feature: number): boolean => level >= (levels.get(feature) ?? 0);
