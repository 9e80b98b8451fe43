import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { errorStack } from '../../foundation/errorLog';
import { logger } from '../../foundation/tools/logger';
import type { ReminderProfessionType } from './ReminderProfessionType';

/** What a count is asked for: a unit's key, a task id, an activity id, a small record; empty for the kind as a whole. */
export type ReminderParam = unknown;

/** 0, false or nothing means no dot. */
export type ReminderCount = (param?: ReminderParam) => number | boolean | undefined;

export interface ReminderLink {
  type: ReminderProfessionType;
  params?: ReminderParam;
}

/** The count source of one kind: a function, or other kinds whose counts are added up. */
type ReminderCommand = ReminderCount | ReminderLink[];

export type ReminderKinds = ReminderProfessionType | ReminderKinds[];

/** Called with the mark's parameter and kind in a batch, with nothing on a full refresh. */
export type BadgeCallback = (param?: ReminderParam, kind?: ReminderProfessionType) => void;

const BATCH_DELAY = 0.5;
/** In ms: what one deed changes has come by then. */
const SETTLE_DELAY = 100;

/**
 * The red-dot tree. Features register how each kind is counted, and badges subscribe to kinds. When what the server tells
 * of the player has changed, all badges count again. Other changes mark kinds; a moment later the badges of these, and no
 * others, count again in one batch.
 */
export class ReminderProxy {
  private static readonly $registeredCmds = new Map<ReminderProfessionType, ReminderCommand>();
  private static readonly $badgeParentDic = new Map<ReminderProfessionType, ReminderProfessionType[]>();
  private static readonly $badgeDic = new Map<ReminderProfessionType, Map<object, BadgeCallback | undefined>>();
  private static $readyUpdateDic = new Map<ReminderProfessionType, ReminderParam>();
  private static readonly $registeredCmdsCount = new Map<string, number>();
  private static readonly $redCountCache = new Map<ReminderProfessionType, number>();
  private static $enaleRedCountCache = false;
  private static settling: ReturnType<typeof setTimeout> | undefined;

  static registerCommand(kind: ReminderProfessionType, command: ReminderCommand): void {
    ReminderProxy.$registeredCmds.set(kind, command);
    if (typeof command === 'function') return;
    for (const { type } of command) {
      const parents = ReminderProxy.$badgeParentDic.get(type);
      if (parents) parents.push(kind);
      else ReminderProxy.$badgeParentDic.set(type, [kind]);
    }
  }

  static removeEventReminder(kind: ReminderProfessionType): void {
    ReminderProxy.$registeredCmds.delete(kind);
  }

  static registerReminder(badge: object, kinds: ReminderKinds, callback?: BadgeCallback): void {
    if (Array.isArray(kinds)) {
      for (const kind of kinds) ReminderProxy.registerReminder(badge, kind, callback);
      return;
    }
    const badges = ReminderProxy.$badgeDic.get(kinds);
    if (badges) badges.set(badge, callback);
    else ReminderProxy.$badgeDic.set(kinds, new Map([[badge, callback]]));
  }

  static removeReminder(badge: object): void {
    for (const badges of ReminderProxy.$badgeDic.values()) badges.delete(badge);
  }

  /** Marks the kind and its direct parents; their badges count again in the next batch. */
  static changeValue(kind: ReminderProfessionType, param?: ReminderParam): void {
    const marks = ReminderProxy.$readyUpdateDic;
    marks.set(kind, param);
    for (const parent of ReminderProxy.$badgeParentDic.get(kind) ?? []) marks.set(parent, undefined);
    setTimeout(ReminderProxy.runBatch, BATCH_DELAY);
  }

  static changeValues(kinds: readonly ReminderProfessionType[]): void {
    for (const kind of kinds) ReminderProxy.changeValue(kind);
  }

  /** Every badge counts again, once. */
  static changeAllReminder(): void {
    const done = new Set<object>();
    ReminderProxy.countTogether(() => {
      for (const kind of [...ReminderProxy.$badgeDic.keys()]) {
        ReminderProxy.runBadges(kind, (callback) => callback(), done);
      }
    });
  }

  /** A moment later every badge counts again, once for all that asks for it until then. */
  static changeAllSoon(): void {
    ReminderProxy.settling ??= setTimeout(() => {
      ReminderProxy.settling = undefined;
      ReminderProxy.changeAllReminder();
    }, SETTLE_DELAY);
  }

  /** With `stopAtFirst`, the kinds after the first one that counts keep the counts they had. */
  static getReminderCount(kinds: ReminderKinds, param?: ReminderParam, stopAtFirst = false): number {
    let count = 0;
    if (Array.isArray(kinds)) {
      for (const kind of kinds) {
        count += ReminderProxy.getReminderCount(kind, param, stopAtFirst);
        if (stopAtFirst && count > 0) break;
      }
    } else {
      count = ReminderProxy.handlerCommand(kinds, param);
    }
    ReminderProxy.$registeredCmdsCount.set(String(kinds), count);
    return count;
  }

  /** The count that a badge computed last. */
  static getRegisteredCmdsCount(kind: ReminderProfessionType): number {
    return ReminderProxy.$registeredCmdsCount.get(String(kind)) ?? 0;
  }

  static handlerCommand(kind: ReminderProfessionType, param?: ReminderParam): number {
    const command = ReminderProxy.$registeredCmds.get(kind);
    if (!command) return 0;
    if (typeof command !== 'function') {
      return command.reduce((sum, child) => sum + ReminderProxy.handlerCommand(child.type, child.params), 0);
    }
    if (param || !ReminderProxy.$enaleRedCountCache) return count(kind, command, param);
    const cached = ReminderProxy.$redCountCache.get(kind);
    if (cached !== undefined) return cached;
    const fresh = count(kind, command, param);
    ReminderProxy.$redCountCache.set(kind, fresh);
    return fresh;
  }

  private static readonly runBatch = (): void => {
    // What the callbacks mark belongs to the next batch.
    const marks = ReminderProxy.$readyUpdateDic;
    ReminderProxy.$readyUpdateDic = new Map();
    ReminderProxy.countTogether(() => {
      for (const [kind, param] of marks) ReminderProxy.runBadges(kind, (callback) => callback(param, kind));
    });
  };

  /** However many badges show a kind, it is counted once. */
  private static countTogether(run: () => void): void {
    ReminderProxy.$enaleRedCountCache = true;
    run();
    ReminderProxy.$redCountCache.clear();
    ReminderProxy.$enaleRedCountCache = false;
    Event.emit(EventKeyEnum.QUICKENTRYPREFAB);
  }

  /** Badges that are `done` don't run again. */
  private static runBadges(
    kind: ReminderProfessionType,
    run: (callback: BadgeCallback) => void,
    done?: Set<object>,
  ): void {
    const badges = ReminderProxy.$badgeDic.get(kind);
    if (!badges) return;
    for (const [badge, callback] of [...badges]) {
      if (!callback || !badges.has(badge) || done?.has(badge)) continue;
      done?.add(badge);
      try {
        run(callback);
      } catch (error) {
        logger.error(`a badge of red-dot kind ${kind} failed: ${errorStack(error)}`);
      }
    }
  }
}

/** A count function that fails, or answers nothing, shows no dot. */
function count(kind: ReminderProfessionType, command: ReminderCount, param: ReminderParam): number {
  try {
    return Number(command(param)) || 0;
  } catch (error) {
    logger.error(`the count of red-dot kind ${kind} failed: ${errorStack(error)}`);
    return 0;
  }
}
