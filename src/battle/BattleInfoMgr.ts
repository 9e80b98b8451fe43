/*
 * Keeps the one battle that is on the stage and derives from it what others ask for: its map and
 * scene, the halo of a side, the title, the fortress waves and the effects and skeletons worth
 * loading early. setCurPlayBattleInfo has to come first; until then the getters for the battle,
 * its data and its map answer null. Preloading has two halves: getBattlePreloadList turns the
 * fight's record and the config tables into small entries, and preloadBattleRes turns one such
 * entry into paths for stageSkeletons. The functions below the class do the table lookups for
 * both.
 */
import { compact, uniq } from 'es-toolkit';
import { AppMain } from '../foundation/AppMain';
import type { i18nLabel } from '../foundation/i18n/i18nLabel';
import type { BattleInfo, BattleResult, BattleSide, BattleUnitEntry } from '../net/protocol';
import { pveFortHelper } from '../pve/fortressAssault/pveFortHelper';
import { BattleSceneMapIdMgr, sceneOf } from './BattleSceneMapIdMgr';
import { getHaloByRaceArr } from './halo';
import { modeOf, modeOfMapId } from './modes';
import type { PlayBattleData } from './record/PlayBattleData';
import type { PlayBattleInfo } from './record/PlayBattleInfo';
import { skillOf } from './record/steps';
import { inFamily, named } from './stage/skeletons/hitEffects';
import { stageSkeletons } from './stage/skeletons/stageSkeletons';
import { buffAttr } from './stage/unit/shownBuffs';

/** What a skill, or a monster of the next wave, needs on the stage. */
export interface PreloadEntry {
  skillBG?: string;
  skillLight?: string;
  ani?: string;
  /** Names joined by "," in parts joined by "|". */
  hitAni?: string;
  missile?: number;
  monsterId?: number;
  pilotId?: number;
}

const effectFolder = '$bundleBattle/spine/effectSpine/';
const unitFolder = '$bundleBattle/spine/heroSpine/';
/** Whatever the skills are. */
const inEveryFight = 'dust,missile_trail,unit_boom,unit_revive';
export const pilotStrip = (pilotId: number) => `$bundleBattle/spine/pilotSpine/${pilotId}`;

/** The battle on the stage, and what screens and stage derive from it. */
export class BattleInfoMgr {
  /**
   * Nothing here sets it back to null, so the battle in this field may be over. Whether one is
   * still playing is for BattleMgr.isPlayingBattle to say.
   */
  private static curPlayBattleInfo: PlayBattleInfo | null = null;

  static setCurPlayBattleInfo(battle: PlayBattleInfo): void {
    BattleInfoMgr.curPlayBattleInfo = battle;
  }

  static getCurPlayBattleInfo(): PlayBattleInfo | null {
    return BattleInfoMgr.curPlayBattleInfo;
  }

  /** The reader of the fight being played. */
  static getCurPlayBattleData(): PlayBattleData | null {
    return BattleInfoMgr.curPlayBattleInfo?.getCurPlayBattleData() ?? null;
  }

  static getCurBattleData(): BattleResult | null {
    return BattleInfoMgr.curPlayBattleInfo?.getCurBattleData() ?? null;
  }

  static getCurBattleSceneMapId(): string | null {
    return BattleInfoMgr.curPlayBattleInfo?.getMapId() ?? null;
  }

  static getCurBattleScene(): number | null {
    const mapId = BattleInfoMgr.getCurBattleSceneMapId();
    return mapId === null ? null : BattleInfoMgr.getSceneByMapId(mapId);
  }

  static getSceneByMapId(mapId: string): number {
    return sceneOf(mapId);
  }

  // --- what the fight shows

  static getHaloByCurBattleDataTeamId(side: BattleSide): number {
    const fight = BattleInfoMgr.getCurBattleData();
    if (!fight) return 0;
    const lineup = side === 1 ? fight.heroDataArr1 : fight.heroDataArr2;
    // Empty places and units without a race are dropped first, so the halo is worked out from
    // fewer races and never sees a null.
    return getHaloByRaceArr(AppMain.Invoke.Config, compact(lineup.map(raceOf)));
  }

  /** Writes the battle's title, the name of its mode and of the place in it. */
  static setBattleNameByMapId(label: i18nLabel, mapId: string): void {
    const place = BattleSceneMapIdMgr.parseMapId(mapId);
    const title = modeOf(place.battleScene)?.title(place);
    // Without a title the label is left as it was.
    if (!title) return;
    // An array is spread over the arguments of init; anything else is an object whose text is
    // shown as it stands.
    if (Array.isArray(title)) label.init(...title);
    else label.showPlain(title.text);
  }

  /** Whether the fortress on the stage sends another wave after this one. */
  static isExistFortNextWave(): boolean {
    const battle = BattleInfoMgr.curPlayBattleInfo;
    if (!battle || !modeOfMapId(battle.getMapId())?.comesInWaves) return false;
    // A preview counts as having another wave whatever its result. In a real fight side 1 must
    // have won and a wave must be left.
    if (isFortPreview(battle.getBattleInfo())) return true;
    return battle.getWinTeamId() === 1 && BattleInfoMgr.hasWaveAfter(battle.getMapId());
  }

  /** Which of its floor's waves is on the stage. */
  static getFortWave(): number {
    return waveOf(fbIdOf(BattleInfoMgr.getCurBattleSceneMapId() ?? ''));
  }

  static hasWaveAfter(mapId: string): boolean {
    const fbId = fbIdOf(mapId);
    // On wave 2 of 3 this is 2 < 3, so another comes; on wave 3 it is 3 < 3 and the floor is done.
    return waveOf(fbId) < pveFortHelper.getMaxWave(fbId);
  }

  // --- what the stage loads before it is needed

  static getBattlePreloadList(): PreloadEntry[] | undefined {
    const reader = BattleInfoMgr.getCurPlayBattleData();
    if (!reader) return undefined;
    // Ships and robots have theirs, too.
    const others = reader.getRecordArr().flatMap((step) => skillOf(step)?.skillId ?? []);
    // Made unique before the lookups, so a skill used in twenty steps is read from the tables once
    // and gives one entry.
    const skills = uniq([...reader.getAllSkillId(), ...others]).map(entryOfSkill);
    const pilots = uniq(Object.values(reader.getMechaMap()).map(({ heroData }) => heroData.pilotId)).filter(Boolean);
    // A skill entry whose fields are all '' or 0 has nothing to load and is left out. One effect
    // may still turn up in several entries, as names are made unique only within their own group.
    return [
      ...skills.filter((entry) => Object.values(entry).some(Boolean)),
      { hitAni: inEveryFight },
      ...effectsOfBuffs(reader),
      ...pilots.map((pilotId) => ({ pilotId })),
      ...enemyBlows(reader),
      ...nextWave(),
    ];
  }

  /**
   * Starts the loads and returns at once, without waiting for them or telling when they end.
   */
  static preloadBattleRes(entry: PreloadEntry): void {
    const { skillBG, skillLight, ani, hitAni, missile, monsterId, pilotId } = entry;
    // "a, b|c" becomes a, b and c; the division into parts makes no difference to loading.
    const hits = hitAni?.split('|').flatMap((part) => part.split(',').map((name) => name.trim())) ?? [];
    const names = [skillBG, skillLight, ani, ...hits, ...(missile ? missileEffects(missile) : [])];
    // Empty names go before the folder is put in front, or '' would become the path of the folder
    // itself.
    const paths = compact(names).map((name) => effectFolder + name);
    if (monsterId) paths.push(...monsterSkeleton(monsterId));
    if (pilotId) paths.push(pilotStrip(pilotId));
    for (const path of paths) void stageSkeletons.load(path);
  }

  static preloadSummon(done: () => void): void {
    const kinds = BattleInfoMgr.getCurPlayBattleData()?.getSummonHeroIds() ?? [];
    // With no summons the list is empty and done still runs, though never before this method has
    // returned.
    void Promise.all(kinds.flatMap(monsterSkeleton).map((path) => stageSkeletons.load(path))).then(done);
  }
}

/** The preview of a fortress is a battle of the client's own making. */
export const isFortPreview = (battle: BattleInfo & { c_fortBeforeBattle?: boolean }) =>
  Boolean(battle.c_fortBeforeBattle);

/**
 * 0 stands for a map without fortress info.
 */
const fbIdOf = (mapId: string) => BattleSceneMapIdMgr.parseMapId(mapId).fortInfo?.fbId ?? 0;
const waveOf = (fbId: number) => AppMain.Invoke.Config.getRowAttr('fb_fort_floor', 'fb_id', fbId, 'wave') ?? 0;

/**
 * Units of type 0 are looked up in the hero table by id, those of other types in the monster table
 * by bid. An empty place gives null.
 */
function raceOf(unit: BattleUnitEntry | null): number | null {
  if (!unit?.heroId) return null;
  const { Config } = AppMain.Invoke;
  return unit.type === 0
    ? Config.getRowAttr('hero', 'id', unit.heroId, 'race')
    : Config.getRowAttr('monster', 'bid', unit.heroId, 'race');
}

/**
 * Goes from skill to group to effects: skill_lev gives the group id, and C_skillActive is read by
 * that group, not by the skill. Two skills of one group therefore give equal entries.
 */
function entryOfSkill(skillId: number): PreloadEntry {
  const { Config } = AppMain.Invoke;
  const group = Config.getRowAttr('skill_lev', 'skill_id', skillId, 'skill_group_id') ?? 0;
  const name = (column: 'skillBG' | 'skillLight' | 'ani' | 'hitAni') => {
    // The string '0' means no effect here. It is truthy, so left alone it would pass the filter in
    // getBattlePreloadList and be loaded as an effect named 0.
    const value = Config.getRowAttr('C_skillActive', 'id', group, column, true);
    return value && value !== '0' ? value : '';
  };
  return {
    skillBG: name('skillBG'),
    skillLight: name('skillLight'),
    ani: name('ani'),
    hitAni: name('hitAni'),
    missile: Config.getRowAttr('C_skillActive', 'id', group, 'missile', true) ?? 0,
  };
}

/** Missiles with a model of their own are there before the stage. */
function missileEffects(missile: number): string[] {
  const { Config } = AppMain.Invoke;
  // For other types than 0 this is false, which compact removes below, so that just the hit
  // effects remain. A missile of type 0 with the hitEffect "a,b" gives three names: its res, a and
  // b.
  const isSkeleton = Config.getRowAttr('missile', 'id', missile, 'type') === 0;
  const effects = Config.getRowAttr('missile', 'id', missile, 'hitEffect')?.split(',') ?? [];
  return compact([isSkeleton && Config.getRowAttr('missile', 'id', missile, 'res'), ...effects]);
}

/**
 * A list of one path or none, so callers can spread or flatten it without a check.
 */
function monsterSkeleton(bid: number): string[] {
  const spine = AppMain.Invoke.Config.getRowAttr('monster', 'bid', bid, 'spine');
  return spine ? [unitFolder + spine] : [];
}

/** The buffs that the fight brings, as they arrive and as they last. */
function effectsOfBuffs(reader: PlayBattleData): PreloadEntry[] {
  const columns = ['effect', 'effect_B', 'loop_effect', 'loop_effect_B'] as const;
  const names = reader.getAllBuffId().flatMap((buffId) => columns.map((column) => buffAttr(buffId, column)));
  // Each name travels as hitAni, which preloadBattleRes looks for in the effect folder.
  return uniq(compact(names)).map((hitAni) => ({ hitAni }));
}

/** What the enemies' blows leave: of each skill in the manner of whoever uses it. */
function enemyBlows(reader: PlayBattleData): PreloadEntry[] {
  const { Config } = AppMain.Invoke;
  const enemies = Object.values(reader.getMechaMap()).filter(({ heroData }) => heroData.type === 3);
  const blows = enemies.flatMap(({ heroData: { heroId } }) => {
    const family = Config.getRowAttr('monster', 'bid', heroId, 'family', true) ?? '';
    // skill_show holds group ids already, so the way through skill_lev that entryOfSkill takes
    // isn't needed.
    return (Config.getRowAttr('monster', 'bid', heroId, 'skill_show', true) ?? []).map((group) => {
      // With a missile it is the missile's hit effect that counts; the skill's own hitAni is read
      // only without one.
      const missile = Config.getRowAttr('C_skillActive', 'id', group, 'missile', true);
      const hits = missile
        ? Config.getRowAttr('missile', 'id', missile, 'hitEffect')
        : Config.getRowAttr('C_skillActive', 'id', group, 'hitAni', true);
      return inFamily(named(hits), family);
    });
  });
  return uniq(compact(blows)).map((hitAni) => ({ hitAni }));
}

function nextWave(): PreloadEntry[] {
  const { Config } = AppMain.Invoke;
  const { fortInfo } = BattleSceneMapIdMgr.parseMapId(BattleInfoMgr.getCurBattleSceneMapId() ?? '');
  // The wave after fb_id 41 is looked up as 42, so successive waves need successive ids in the
  // table. Without fortInfo there is no group and nothing is added.
  const group = fortInfo && Config.getRowAttr('fb_fort_floor', 'fb_id', fortInfo.fbId + 1, 'unit_id', true);
  if (!group) return [];
  // Each of the six places has a column of its own, monster1 to monster6, whose first value is the
  // monster's bid. Places without one are filtered out.
  return ([1, 2, 3, 4, 5, 6] as const)
    .map((place) => ({ monsterId: Config.getRowAttr('npc', 'group', group, `monster${place}`, true)?.[0] }))
    .filter(({ monsterId }) => monsterId);
}
