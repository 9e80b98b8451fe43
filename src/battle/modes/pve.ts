/*
 * Defines the seven sortie modes: how their battles are joined, settled and shown, and how the hub
 * leads to them. Sub type and floor travel inside the map id from the join to the settlement and
 * the progress reports, so the order of the parts given to mapIdOf matters. Most modes ask the
 * server and pass its answer through settledBy, either with byWinner or with a function that picks
 * victory and rewards. The fortress assault departs from this, since its join brings only a
 * preview, and the virtual drill can go straight on to the next floor.
 */
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Feature } from '../../data/unlocks/Feature';
import { EmbattleSession } from '../../formation/EmbattleSession';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { answerOf } from '../../net/askServer';
import type { BattleInfo, NetReply } from '../../net/protocol';
import { pveMAHelper } from '../../pve/annihilation/pveMAHelper';
import { DimensionWarHelper } from '../../pve/dimensionWar/DimensionWarHelper';
import { pveVirtualDrillHelper } from '../../pve/drill/pveVirtualDrillHelper';
import { pveBattleHelper } from '../../pve/everyday/pveBattleHelper';
import { pveFortHelper } from '../../pve/fortressAssault/pveFortHelper';
import { ENUM_PVE_TYPE } from '../../pve/hub/modeTypes';
import { pveMobileFortressHelper } from '../../pve/mobileFortress/pveMobileFortressHelper';
import { pveSpaceTimeHelper } from '../../pve/rifts/pveSpaceTimeHelper';
import { TASDKManager } from '../../sdk/TASDKManager';
import { BattleSceneMapIdMgr, type MapIdInfo } from '../BattleSceneMapIdMgr';
import { type BattleMode, byWinner, joinBy, settledBy } from './BattleMode';

const { parseMapId } = BattleSceneMapIdMgr;
/**
 * Shared by all modes below as the screen behind their own.
 */
const behind = 'mainScene/prefabs/pvePrefab/pvePrefab';
/**
 * One condition for both the virtual drill and the annihilation: a change here affects the two
 * together.
 */
const vip3 = { vip: 3, tip: '5_skip2' };

/**
 * Progress reports take their type and floor from the parsed map id. Both are undefined if the
 * place has no pveInfo.
 */
const floorOf = ({ pveInfo }: MapIdInfo) => ({ type: pveInfo?.pveSubType, floor: pveInfo?.pveFloor });

/**
 * The first battle and the following ones use the same request, joinDrill, so a change to its
 * parameters reaches both paths.
 */
export const virtualDrill: BattleMode = {
  title: ({ pveInfo }) => [
    AppMain.Invoke.Config.getRowAttr('Virtual_drill_type', 'type', pveInfo?.pveSubType ?? 0, 'name') ?? '',
  ],
  join: joinBy('pveSceneParam', ({ pveSubType = 1, pveFloor }, mapIdOf) =>
    joinDrill(mapIdOf(pveSubType, pveFloor), pveSubType),
  ),
  // The sub type falls back to 1 just as in the join, so that the lineup is stored for the same
  // drill that is fought.
  keepLineup: ({ pveSceneParam, battleData = [] }) =>
    EmbattleSession.setStoragePveVirEmbattle(pveSceneParam?.pveSubType ?? 1, battleData),
  next: ({ pveInfo }, mapIdOf) => {
    // The floor after the one just won: 7 leads to 8. A missing floor counts as 0, so the next is
    // 1.
    const [drill, floor] = [pveInfo?.pveSubType ?? 0, (pveInfo?.pveFloor || 0) + 1];
    // Nothing is asked yet. The caller gets a function that sends the join when called, or null if
    // the helper doesn't allow that floor.
    return pveVirtualDrillHelper.isEnableNextChallenge(drill, floor)
      ? () => joinDrill(mapIdOf(drill, floor), drill)
      : null;
  },
  settle: async (mapId) => {
    const { pveSubType = 1 } = parseMapId(mapId).pveInfo!;
    // The sub type has to match the one sent on joining, which is why it is read from the map id
    // rather than from the current screen.
    const reply = await answerOf(pveVirtualDrillHelper.exit, { mapId, pveType: 1, pveSubType });
    return settledBy(reply, (answer) => ({
      bWin: answer.bWin === 1,
      rewards: answer.rewards ?? [],
      settlementInfo: answer,
    }));
  },
  // Only victories are reported as progress; a defeat ends at the first operand.
  report: ({ place, bWin }) => bWin && TASDKManager.Ta_track_fb_virtual_drill_progress(floorOf(place)),
  screens: { behind, screen: 'mainScene/prefabs/pveVirtualDrill/pveVirtualDrill' },
  hub: {
    type: ENUM_PVE_TYPE.VIR,
    name: '3_spaceStation3',
    icon: 'tower',
    dots: [Kind.PveVirtualDrillReward, Kind.PveVirtualDrillCombat],
    state: pveVirtualDrillHelper.hubState,
  },
  skip: vip3,
};

/** Asks for the battle of a floor. */
const joinDrill = (mapId: string, pveSubType: number) =>
  answerOf(pveVirtualDrillHelper.join, { mapId, pveType: 1, pveSubType });

/** A look at both sides comes first; then `FortressWaves` leads from wave to wave. */
export const fortressAssault: BattleMode = {
  title: ({ fortInfo }) => [
    AppMain.Invoke.Config.getRowAttr('fb_fort_type', 'type', fortInfo?.pveSubType ?? 0, 'name') ?? '',
  ],
  join: joinBy('fortInfo', async ({ pveSubType }) => {
    // This asks only for the look at both sides and hands it on as preview. When the request
    // brings no result, preview stays undefined and the code alone tells what happened.
    const { code, result } = await answerOf(pveFortHelper.beforeChallenge, { pveType: pveSubType });
    return { code, preview: result && fortPreview(result.battleData) };
  }),
  comesInWaves: true,
  settle: async (mapId) => {
    // The end request names the sub type and no map id, so the sub type is taken out of the map id
    // first.
    const { pveSubType } = parseMapId(mapId).fortInfo!;
    const reply = await answerOf(pveFortHelper.endChallenge, { pveType: pveSubType, giveUp: false });
    return settledBy(reply, (answer) => ({
      bWin: answer.isBattleWin,
      rewards: answer.rewards ?? [],
      settlementInfo: answer,
    }));
  },
  // Unlike the drill's report, this one goes out after a defeat too.
  report: ({ place }) => {
    const { pveSubType: type, fbId } = place.fortInfo!;
    // Without a row for this fbId, floor and wave are undefined and the report still goes out with
    // the type.
    const { floor, wave } = pveFortHelper.waveRow(fbId) ?? {};
    TASDKManager.Ta_track_fb_fort_progress({ type, floor, wave });
  },
  screens: { behind, screen: 'mainScene/prefabs/pveFortressAssault/pveFortressAssaultPrefab' },
  hub: {
    type: ENUM_PVE_TYPE.FORT,
    name: '4_wish117',
    icon: 'base',
    dotsUnlock: Feature.fortressDots,
    dots: [Kind.FortSweepNum],
    state: pveFortHelper.hubState,
  },
  skip: 'never',
  hudPart: 'mainScene/prefabs/pveFortressAssault/pveFABattleWave',
};

/** The fight without a blow. */
function fortPreview({ result, ...battle }: BattleInfo): BattleInfo & { c_fortBeforeBattle: true } {
  // Only the first entry is changed: its records shrink to one bare round, so both sides can be
  // shown without any action. Of three entries, the other two stay as they are; an empty result
  // stays empty. The entry is copied, so the reply itself keeps its records.
  const [first, ...others] = result;
  const still = first ? [{ ...first, recordArr: [{ round: 1 }] }, ...others] : [];
  return { ...battle, result: still, c_fortBeforeBattle: true };
}

export const annihilation: BattleMode = {
  title: ({ pveInfo }) => {
    const boss = AppMain.Invoke.Config.getRowAttr('fb_madestroy_lev', 'type', pveInfo?.pveSubType ?? 0, 'boss_name');
    return ['3_battleEnd16', [`LAN.${boss}`]];
  },
  join: joinBy('pveSceneParam', ({ pveSubType = 1, pveFloor }, mapIdOf) => {
    // The floor goes to the server only within the map id; the separate type field carries just
    // the sub type.
    const mapId = mapIdOf(pveSubType, pveFloor);
    return answerOf(pveMAHelper.battleStart, { mapId, type: pveSubType });
  }),
  // Victory and rewards are left to byWinner, which the dimension war and the everyday battle use
  // as well.
  settle: async (mapId) => settledBy(await answerOf(pveMAHelper.battleEnd, { mapId }), byWinner),
  report: ({ place, bWin }) => bWin && TASDKManager.Ta_track_fb_madestroy_progress(floorOf(place)),
  screens: { behind, screen: 'mainScene/prefabs/pveMAwarPrefab/pveMAwarPrefab' },
  hub: {
    type: ENUM_PVE_TYPE.ANNI,
    name: 'jump_22',
    icon: 'target',
    dotsUnlock: Feature.annihilation,
    dots: [Kind.PVEMAWAR],
    state: pveMAHelper.hubState,
  },
  skip: vip3,
  hudPart: 'mainScene/prefabs/pveMAwarPrefab/pveMACurrentScore',
};

export const spaceTimeRifts: BattleMode = {
  title: () => ['4_SPACE1'],
  join: joinBy('pveSceneParam', ({ pveSubType = 1, pveFloor }, mapIdOf) => {
    // Here the sub type is the chapter and the floor is the level: sub type 2 with floor 5 is sent
    // as chapterId 2 and lev 5.
    const mapId = mapIdOf(pveSubType, pveFloor);
    return answerOf(pveSpaceTimeHelper.battleStart, { mapId, chapterId: pveSubType, lev: pveFloor });
  }),
  settle: async (mapId) =>
    settledBy(await answerOf(pveSpaceTimeHelper.battleEnd, { mapId }), (answer) => ({
      bWin: answer.winTeamId === 1,
      rewards: answer.rewardData ?? [],
      settlementInfo: answer,
    })),
  report: ({ place, bWin }) => {
    // The report wants the sub type under the name chapter_id, hence the renaming before it is
    // sent.
    const { type: chapter_id, floor } = floorOf(place);
    if (bWin) TASDKManager.Ta_track_fb_cracks_progress({ chapter_id, floor });
  },
  screens: { behind, screen: 'mainScene/prefabs/pveSpaceTimePrefab/pveSpaceTimePrefab' },
  hub: {
    type: ENUM_PVE_TYPE.PLANE,
    name: '4_SPACE1',
    icon: 'time',
    dotsUnlock: Feature.rifts,
    dots: [Kind.PVESPACETIME, Kind.PVESPACETIMEREWARDS, Kind.PVESPACETIMEFINDSTAR, Kind.PVESPACETIMEQUICKREWARDS],
    state: pveSpaceTimeHelper.hubState,
  },
  formationPart: 'mainScene/prefabs/pveSpaceTimePrefab/pveSTDetailEmbattle',
  skip: { level: 30, tip: '5_skip13' },
};

/**
 * Despite the similar names, this mode and not spaceTimeRifts uses riftInfo and the hub type RIFT.
 * Its map id has three parts, of which index is also sent separately.
 */
export const dimensionWar: BattleMode = {
  title: () => ['3_battleEnd19'],
  join: joinBy('riftInfo', ({ id, floorId, index }, mapIdOf) =>
    answerOf(DimensionWarHelper.battle, { mapId: mapIdOf(id, floorId, index), index }),
  ),
  settle: async (mapId) => {
    const { index } = parseMapId(mapId).riftInfo!;
    return new Promise((answer) => {
      // The helper works with callbacks. A refusal also resolves the promise, with the code but no
      // result, so the caller never waits on a refused finish.
      const refused = ({ code }: NetReply) => answer({ code });
      DimensionWarHelper.finish({ mapId, index }, (result) => answer({ code: 200, result: byWinner(result) }), refused);
    });
  },
  screens: { behind, screen: 'mainScene/prefabs/pveDimensionWar/pveDimensionWar1' },
  hub: {
    type: ENUM_PVE_TYPE.RIFT,
    name: '3_battleEnd19',
    icon: 'swap',
    dots: [Kind.DimensionWar],
    // This mode gives the hub an empty list on every call.
    state: () => [],
  },
  skip: { level: 55, tip: '5_skip14' },
};

/** A boss for everybody: whoever hurts it has won. */
export const mobileFortress: BattleMode = {
  title: () => ['4_FORTRESS5'],
  join: joinBy('pveSceneParam', ({ pveSubType = 1, pveFloor }, mapIdOf) => {
    // Sub type 1 applies when none is given, and the map id and the request must carry the same
    // one.
    const mapId = mapIdOf(pveSubType, pveFloor);
    return answerOf(pveMobileFortressHelper.battleStart, { mapId, type: pveSubType });
  }),
  settle: async (mapId) =>
    settledBy(await answerOf(pveMobileFortressHelper.battleEnd, { mapId }), (answer) => ({
      bWin: true,
      rewards: answer.rewards ?? [],
      settlementInfo: answer,
    })),
  screens: { behind, screen: 'mainScene/prefabs/pveMobileFortressPrefab/pveMobileFortressPrefab' },
  hub: {
    type: ENUM_PVE_TYPE.FORTRESS,
    name: '4_FORTRESS5',
    icon: 'boss',
    dotsUnlock: Feature.mobileFortress,
    dots: [Kind.PVEFORTRESS],
    state: pveMobileFortressHelper.hubState,
  },
  skip: 'never',
  hudPart: 'mainScene/prefabs/pveMobileFortressPrefab/pveMFHurtsPrefab',
  hitEvent: 'battle_damage_pve_fortress',
};

export const everydayBattle: BattleMode = {
  title: () => ['3_battleEnd20'],
  join: joinBy('pveSceneParam', ({ pveFloor }, mapIdOf) => {
    // There is no sub type in this mode: the map id is made from the floor alone.
    const mapId = mapIdOf(pveFloor);
    return answerOf(pveBattleHelper.battleStart, { mapId, lev: pveFloor });
  }),
  settle: async (mapId) => {
    const settled = settledBy(await answerOf(pveBattleHelper.battleEnd, { mapId }), byWinner);
    // The guide hears only of a settled victory. A failed request may leave no result, so the
    // question mark keeps that case from throwing, and the reply is still returned.
    if (settled.result?.bWin) Event.emit(EventKeyEnum.guide_pve_battle_win);
    return settled;
  },
  screens: { behind, screen: 'mainScene/prefabs/pveBattlePrefab/pveBattlePrefab' },
  hub: {
    type: ENUM_PVE_TYPE.BATTLE,
    name: '4_battle3',
    icon: 'fight',
    dotsUnlock: Feature.sortieDots,
    dots: [Kind.PVEBATTLE],
    state: pveBattleHelper.hubState,
  },
  skip: { level: 25, tip: '5_skip16' },
};
