import { chunk } from 'es-toolkit';
import { vip } from '../../content/tables/recharge';
import type { UserInfo } from '../../src/net/protocol';

/** What a right is worth at the player's VIP level: 0 without it. */
export function vipRight({ vip: level = 0 }: UserInfo, right: number): number {
  const rights = chunk(vip.find(({ id }) => id === level)?.client_right ?? [], 3);
  return Number(rights.find(([id]) => id === right)?.[1] ?? 0);
}
