import * as v from 'valibot';
import { activityRoutes } from './protocol/activityRoutes';
import { battleRoutes } from './protocol/battleRoutes';
import { campaignRoutes } from './protocol/campaignRoutes';
import { drawRoutes } from './protocol/drawRoutes';
import { eventGameRoutes } from './protocol/eventGameRoutes';
import { growthRoutes } from './protocol/growthRoutes';
import { guildRoutes } from './protocol/guildRoutes';
import { playerRoutes } from './protocol/playerRoutes';
import { portRoutes } from './protocol/portRoutes';
import { pushes } from './protocol/pushes';
import { rivalRoutes } from './protocol/rivalRoutes';
import { socialRoutes } from './protocol/socialRoutes';

export type { ActivityData, ActivityInfo } from './protocol/activityRoutes';
export type * from './protocol/battleRecord';
export type { BattlingData, EmbattleQueueData, EnemyQueueData, TopClear } from './protocol/battleRoutes';
export type { BuildData, WishingInfo, WishSlot } from './protocol/drawRoutes';
export type { AccountAnswer, EntryAnswer, Notice, NoticeBoard, ServerData, ServerRow } from './protocol/http';
export { ServerStatus } from './protocol/http';
export * from './protocol/records';
export type {
  EliteLobby,
  EliteMatch,
  EliteRecord,
  EliteResult,
  EliteSupport,
  PvpBattleRecord,
  QualifyingState,
  RaceRival,
  RaceSettlement,
  RaceStatistics,
  Rung,
} from './protocol/rivalRoutes';
export type { ItemEntry } from './protocol/shapes';
export type { ChatMessage, FriendEntry, MailRecord, PlayerBrief, PlayerProfile } from './protocol/socialRoutes';
export { pushes };

/** Every request of the game, for both sides: the type of its message and of its reply's `result`. */
export const routes = {
  ...playerRoutes,
  ...battleRoutes,
  ...growthRoutes,
  ...campaignRoutes,
  ...portRoutes,
  ...drawRoutes,
  ...eventGameRoutes,
  ...rivalRoutes,
  ...socialRoutes,
  ...guildRoutes,
  ...activityRoutes,
};

const mostDepth = 32;

export type RouteName = keyof typeof routes;
export type Message<R extends RouteName> = v.InferInput<(typeof routes)[R]['message']>;
export type Result<R extends RouteName> = v.InferOutput<(typeof routes)[R]['result']>;
export type PushName = keyof typeof pushes;
export type PushBody<P extends PushName> = v.InferOutput<(typeof pushes)[P]>;
export type Announcement = PushBody<'on_announcement'>['list'][number];

/** The envelope of every reply; a code other than 200 is a refusal and has no result. */
export interface NetReply<Body = unknown> {
  code: number;
  result?: Body;
}

export const isRoute = (name: string): name is RouteName => Object.hasOwn(routes, name);
const isPush = (name: string): name is PushName => Object.hasOwn(pushes, name);

/** What is wrong with a request's message; undefined when it fits its route. */
export function checkMessage(route: RouteName, message: unknown): string | undefined {
  if (isDeeperThan(mostDepth, message)) return 'message: nested too deeply';
  return fault(routes[route].message, message);
}

/** What is wrong with a reply; undefined when it fits its route. A refusal always fits. */
export function checkReply(route: RouteName, reply: NetReply): string | undefined {
  return reply.code === 200 ? fault(routes[route].result, reply.result) : undefined;
}

/** What is wrong with a push; undefined when it fits, or when this peer doesn't know its name. */
export function checkPush(name: string, body: unknown): string | undefined {
  return isPush(name) ? fault(pushes[name], body) : undefined;
}

/** What is copied and compared later must not reach the limits of that. */
function isDeeperThan(depth: number, value: unknown): boolean {
  if (typeof value !== 'object' || value === null) return false;
  return depth === 0 || Object.values(value).some((part) => isDeeperThan(depth - 1, part));
}

function fault(schema: v.GenericSchema, value: unknown): string | undefined {
  const { issues } = v.safeParse(schema, value, { abortEarly: true });
  return issues && `${v.getDotPath(issues[0]) ?? 'message'}: ${issues[0].message}`;
}
