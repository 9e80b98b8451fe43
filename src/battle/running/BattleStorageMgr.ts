/*
 * Keeps battles as JSON in the device archive, while StorageEx holds the small tables about them:
 * when each key was saved, and which key a scene saved last. Saving clears out old records before
 * it writes the new one; reading goes straight to the archive and doesn't look at the age.
 */
import { partition } from 'es-toolkit';
import { device } from '../../engine/device';
import { AppMain } from '../../foundation/AppMain';
import { errorText } from '../../foundation/errorLog';
import { logger } from '../../foundation/tools/logger';
import { StorageEx } from '../../foundation/tools/StorageEx';
import type { BattleInfo } from '../../net/protocol';
import { sceneOf } from '../BattleSceneMapIdMgr';

const lifetime = 3 * 24 * 3600 * 1000;
/**
 * Unlike the other keys it has no user in it, so one table covers the records of all users on the
 * device.
 */
const saveTimes = 'saveBattleTime';

const userKey = (rest: string) => `user_${AppMain.Invoke.userData.getUserInfo().userId}_${rest}`;
const recordKey = (mapId: string) => userKey(`battle_mapId_${mapId}`);
const lastKeyOf = (scene: number) => userKey(`sceneLastSaveKey_${scene}`);

/** Keeps the latest battle of each scene on the device, so that going back to it needs no download. */
export class BattleStorageMgr {
  static async saveBattleInfo(battle: BattleInfo): Promise<void> {
    const key = recordKey(battle.mapId);
    const scene = sceneOf(battle.mapId);
    BattleStorageMgr.removeExpired();
    BattleStorageMgr.delSaveBattleInfoByScene(scene);
    // The times are read again here, after the expired ones have gone, or the spread would bring
    // those back.
    StorageEx.set(saveTimes, JSON.stringify({ ...savedTimes(), [key]: device.now() }));
    StorageEx.set(lastKeyOf(scene), key);
    await device.archive.set(key, JSON.stringify(battle)).catch((error) => {
      logger.warn(`the battle ${battle.mapId} isn't kept: ${errorText(error)}`);
    });
  }

  static delSaveBattleInfoByScene(scene: number): void {
    const key = StorageEx.getString(lastKeyOf(scene));
    if (key) forget(key);
  }

  static async getSaveBattleInfo(mapId: string): Promise<BattleInfo | null> {
    try {
      // A missing record is parsed from 'null' and gives null, as a damaged one does through the
      // catch.
      return JSON.parse((await device.archive.get(recordKey(mapId))) ?? 'null');
    } catch (error) {
      logger.warn(`the kept battle ${mapId} can't be read: ${errorText(error)}`);
      return null;
    }
  }

  private static removeExpired(): void {
    const now = device.now();
    // A record exactly three days old still stays.
    const [old, young] = partition(Object.entries(savedTimes()), ([, time]) => now - time > lifetime);
    if (!old.length) return;
    for (const [key] of old) forget(key);
    StorageEx.set(saveTimes, JSON.stringify(Object.fromEntries(young)));
  }
}

const savedTimes = () => StorageEx.getObject<Record<string, number>>(saveTimes) ?? {};

function forget(key: string): void {
  device.archive.remove(key).catch((error) => logger.warn(`${key} stays: ${errorText(error)}`));
}
