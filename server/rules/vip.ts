import { vipRight as rightOf } from '../../src/data/vipRight';
import type { UserInfo } from '../../src/net/protocol';
import { configTables } from './tables';

/** What a right is worth at the player's VIP level: 0 without it. */
export const vipRight = ({ vip = 0 }: UserInfo, right: number): number => rightOf(configTables, vip, right);
