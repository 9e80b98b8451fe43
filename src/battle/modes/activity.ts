/*
 * Defines how three kinds of activity battle are titled, joined and settled. Joining packs the ids
 * of the boss or stage into a map id, and settling unpacks that same map id, so nothing has to be
 * remembered between the two. The server's answer to the end request is then turned into victory,
 * rewards and settlement info. The modes differ in who counts as the winner: a boss battle is won
 * in any case, while the other two look at the winning team.
 */
import { compact, sortBy } from 'es-toolkit';
import { ActivityHelper } from '../../activity/ActivityHelper';
import { bossChallengeData } from '../../activity/challenges/bossChallengeData';
import { addedUp } from '../../data/bag/addedUp';
import { EmbattleSession } from '../../formation/EmbattleSession';
import { unitsOf } from '../../formation/lineups';
import { AppMain } from '../../foundation/AppMain';
import { answerOf } from '../../net/askServer';
import type { ItemEntry } from '../../net/protocol';
import { BattleSceneMapIdMgr } from '../BattleSceneMapIdMgr';
import { type BattleMode, joinBy, settledBy } from './BattleMode';

const { parseMapId } = BattleSceneMapIdMgr;
/** In a story or an infinite challenge: the battle begins, or ends. */
const mode = { start: 1, end: 2 } as const;
const untilDefeat = 2;

/** One entry for each item, by rising id. */
function merged(rewards: Partial<ItemEntry>[] = []): ItemEntry[] {
  // Entries without an id or with a count of zero go before the adding up. Of {id: 7, num: 0} and
  // {id: 3, num: 2} only the second is left. A missing list gives an empty one.
  const sound = rewards.filter((entry): entry is ItemEntry => Boolean(entry?.id && entry.num));
  return sortBy(addedUp(sound), ['id']);
}

/** Whoever hurts the boss has won. */
export const bossChallenge: BattleMode = {
  title: ({ activityBossInfo }) => {
    // An unknown activity falls back to an empty object, so the title becomes empty text instead
    // of an error.
    const { i18nTab, name = '' } = ActivityHelper.getActivityInfoById(activityBossInfo?.activityId ?? 0) ?? {};
    return i18nTab ? [i18nTab] : { text: name };
  },
  join: joinBy('activityBossInfo', async ({ bossType, activityId }, mapIdOf) => {
    const mapId = mapIdOf(bossType, activityId);
    const reply = await answerOf(ActivityHelper.ActivityBossJoinBattle, { bossType, mapId });
    // Only an accepted join changes the saved time; after a refusal the old one stands.
    if (reply.code === 200) bossChallengeData.saveLastBattleTime(activityId);
    return reply;
  }),
  settle: async (mapId) => {
    const { bossType } = parseMapId(mapId).activityBossInfo!;
    return settledBy(await answerOf(ActivityHelper.ActivityBossEndBattle, { bossType, mapId, del: 1 }), (answer) => ({
      bWin: true,
      rewards: merged(answer.rewards),
      settlementInfo: answer,
    }));
  },
  screens: null,
  activityOf: ({ activityBossInfo }) => activityBossInfo!.activityId,
  hudPart: 'battle3dScene/prefabs/battle3dUI/battleHpActivityBoss',
  hitEvent: 'battle_damage_activity_boss',
};

/** The units go along with the join. */
export const storyChallenge: BattleMode = {
  title: ({ activityStory }) => ['5_battleStory', [`LAN.${storyRow(activityStory)?.name}`]],
  lendsUnits: true,
  hint: ({ activityStory }) => storyRow(activityStory)?.hint_text ?? '',
  join: joinBy('activityStory', ({ activityId, id, order }, mapIdOf) => {
    const [queue] = EmbattleSession.getCurBattleData();
    // A unit without hero info yields undefined, which compact removes below, so the list sent can
    // be shorter than the lineup.
    const units = unitsOf(queue).map((idAlias) => EmbattleSession.getEmbattleHeroInfoByIdAlias(idAlias)?.id);
    return answerOf(ActivityHelper.ActivityStoryJoinBattle, {
      activityId,
      id,
      order,
      mode: mode.start,
      battleList: compact(units),
      formationId: queue?.formationId,
      mapId: mapIdOf(activityId, id, order),
    });
  }),
  settle: async (mapId) => {
    const story = parseMapId(mapId).activityStory!;
    // The spread comes first, so that mode and mapId set here win over fields of the same name.
    const reply = await answerOf(ActivityHelper.ActivityStoryEndBattle, { ...story, mode: mode.end, mapId });
    return settledBy(reply, ({ winTeamId, rewards = [] }) => {
      const bWin = winTeamId === 1;
      // After a defeat the rewards are left out, even if the answer holds some.
      return { bWin, rewards: bWin ? rewards : [], settlementInfo: {} };
    });
  },
  screens: null,
  activityOf: ({ activityStory }) => activityStory!.activityId,
};

export const infiniteChallenge: BattleMode = {
  title: ({ activityInfinite }) => [stageRow(activityInfinite)?.name ?? ''],
  join: joinBy('activityInfinite', ({ activityId, id, order }, mapIdOf) => {
    const mapId = mapIdOf(activityId, id, order);
    return answerOf(ActivityHelper.ActivityInfiniteJoinBattle, { activityId, mapId, order, mode: mode.start });
  }),
  settle: async (mapId) => {
    const stage = parseMapId(mapId).activityInfinite!;
    const { activityId, order } = stage;
    const end = { activityId, mapId, order, mode: mode.end };
    const reply = await answerOf(ActivityHelper.ActivityInfiniteEndBattle, end);
    return settledBy(reply, (answer) => {
      // On a stage of type 2 the winner doesn't matter: with winTeamId 2 the battle still counts
      // as won and keeps its rewards.
      const bWin = answer.winTeamId === 1 || stageRow(stage)?.type === untilDefeat;
      return { bWin, rewards: bWin ? (answer.rewards ?? []) : [], settlementInfo: answer };
    });
  },
  screens: null,
  activityOf: ({ activityInfinite }) => activityInfinite!.activityId,
};

/**
 * Without a place the lookup runs with id 0 and order 0. The result can be undefined, so callers
 * read it with a question mark.
 */
function storyRow({ id, order } = { id: 0, order: 0 }) {
  return AppMain.Invoke.Config.get('story_challenge')?.getRowFrom2ColName('id', id, 'order', order);
}

function stageRow({ id, order } = { id: 0, order: 0 }) {
  return AppMain.Invoke.Config.get('infi_challenge_stage')?.getRowFrom2ColName('id', id, 'order', order);
}
