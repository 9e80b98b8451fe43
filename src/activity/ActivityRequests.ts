import { AppMain } from '../foundation/AppMain';
import { EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { askServer, type Heard, type Refused } from '../net/askServer';
import type { Message } from '../net/protocol';
import { requestOnce } from '../net/requestOnce';
import { ActivityType } from './activities';
import type { Deeds } from './deeds';

const { boosChallenge, infiniteChallenge, plotChallenge } = ActivityType;

type Deed = 'game.activityHandler.activitySendMsg';
export type ActivityReply = Parameters<Heard<Deed>>[0];

/** A battle that begins or ends: the server answers alike when the line makes it come again. */
const battle =
  <Type extends keyof Deeds>(type: Type, isQuiet = false) =>
  (args: Deeds[Type], done?: Heard<Deed>, refused?: Refused<Deed>): void =>
    askServer('game.activityHandler.activitySendMsg', { type, args }, done, refused, isQuiet);

const endStory = battle(plotChallenge);

/** What the client asks of the activities, and what the player does in them. */
export class ActivityRequests {
  static ActivityHelper_getListByType(
    message: Message<'game.activityHandler.getActivityList'>,
    callback: Heard<'game.activityHandler.getActivityList'>,
  ): void {
    askServer('game.activityHandler.getActivityList', message, callback);
  }

  /** The one request in which a player does something in an activity; what that changed is in the stores when it ends. */
  static ActivityHelper_sendMsg<Type extends number>(
    type: Type,
    args: Type extends keyof Deeds ? Deeds[Type] : object,
    done?: Heard<Deed>,
    refused?: Refused<Deed>,
    isQuiet = false,
  ): void {
    const hear = (_: unknown, reply: ActivityReply) => done?.(reply);
    requestOnce('game.activityHandler.activitySendMsg', { type, args: { ...args } }, hear, refused, { isQuiet });
  }

  /** Brings the player's state in an activity up to date. */
  static ActivityHelper_activityData(key: string, callback?: Heard<'game.activityHandler.getActivityData'>): void {
    askServer('game.activityHandler.getActivityData', { key }, (reply) => {
      ActivityRequests.keepState(key, reply.result.activityData);
      callback?.(reply);
    });
  }

  static getActivityRank(
    rankType: Message<'game.activityHandler.getActivityRank'>['rankType'],
    callback: Heard<'game.activityHandler.getActivityRank'>,
  ): void {
    askServer('game.activityHandler.getActivityRank', { rankType }, callback);
  }

  static receiveDrawReward(
    message: Message<'game.activityHandler.receiveDrawReward'>,
    callback?: Heard<'game.activityHandler.receiveDrawReward'>,
  ): void {
    askServer('game.activityHandler.receiveDrawReward', message, callback);
  }

  static readonly ActivityBossJoinBattle = battle(boosChallenge, true);
  static readonly ActivityBossEndBattle = battle(boosChallenge);
  static readonly ActivityInfiniteJoinBattle = battle(infiniteChallenge, true);
  static readonly ActivityInfiniteEndBattle = battle(infiniteChallenge);
  static readonly ActivityStoryJoinBattle = battle(plotChallenge, true);

  static ActivityStoryEndBattle(args: Deeds[typeof plotChallenge], done?: Heard<Deed>, refused?: Refused<Deed>): void {
    const hear = (reply: ActivityReply) => {
      Event.emit(EventKeyEnum.endBattle_ActivityStory);
      done?.(reply);
    };
    endStory(args, hear, refused);
  }

  /** What the server keeps of the player in one activity, in the player record. */
  protected static keepState(key: string, state: object): void {
    const userInfo = AppMain.Invoke.userData.getUserInfo();
    userInfo.activityData = { ...userInfo.activityData, [key]: state };
  }
}
