/*
 * Downloads a recorded battle, unpacks and checks it, and hands it to the stage. playBattleVideo
 * first stores what the end screen will ask for, then getBattleRecordByUuid fetches the file
 * behind a wait mask and reports through a callback. Whatever goes wrong in the download ends as a
 * warning in the log and a null battle.
 */
import { strFromU8, unzipSync } from 'fflate';
import { device } from '../engine/device';
import { TooltipText } from '../foundation/dialogs/TooltipText';
import { Wait } from '../foundation/dialogs/Wait';
import { errorText } from '../foundation/errorLog';
import { AppConst } from '../foundation/settings/AppConst';
import { logger } from '../foundation/tools/logger';
import type { BattleInfo } from '../net/protocol';
import { checkPush } from '../net/protocol';
import { BATTLE_PROCESS } from './BattleGNS';
import { BattleMgr } from './BattleMgr';
import { playOnNewStage } from './playOnNewStage';

/**
 * In milliseconds; after that the signal aborts the request and the replay counts as failed.
 */
const longestDownload = 15_000;

/** Replays: whole battles in files of their own, named after their last fight. */
export class BattleRecordMgr {
  private static visualAngleUserId: number | null = null;
  private static bShowVideoEndDlg = false;

  /** Whose victory it is that the end screen shows. */
  static getVisualAngleUserId(): number | null {
    return BattleRecordMgr.visualAngleUserId;
  }

  static isShowVideoEndDlg(): boolean {
    return BattleRecordMgr.bShowVideoEndDlg;
  }

  /** Does nothing while a battle plays, also when that has begun during the download. */
  static playBattleVideo(uuid: string, logRecord = false, showEndDialog = false, viewer: number | null = null): void {
    if (BattleMgr.isPlayingBattle()) return;
    BattleRecordMgr.visualAngleUserId = viewer;
    BattleRecordMgr.bShowVideoEndDlg = showEndDialog;
    void BattleRecordMgr.getBattleRecordByUuid(uuid, (failed, battle) => {
      if (failed || !battle) return;
      if (logRecord) logger.log(battle);
      if (!BattleMgr.isPlayingBattle()) playOnNewStage(battle, BATTLE_PROCESS.battleVideo);
    });
  }

  static async getBattleRecordByUuid(
    uuid: string,
    onDone: (failed: boolean, battle: BattleInfo | null) => void,
  ): Promise<void> {
    // Nobody is taken to a replay from elsewhere.
    const mask = Wait.show(`replay ${uuid}`);
    // The error is caught before the mask is hidden, so a failed download also takes the mask away
    // and still calls onDone, with true and null.
    const battle = await download(uuid).catch((error) => {
      logger.warn(`no replay ${uuid}: ${errorText(error)}`);
      return null;
    });
    Wait.hide(mask);
    onDone(!battle, battle);
  }
}

async function download(uuid: string): Promise<BattleInfo> {
  const address = `${AppConst.BATTLE_VIDEO_URL_BASE}${encodeURIComponent(uuid)}.bin`;
  logger.log(address);
  const answer = await device.fetch(address, { signal: AbortSignal.timeout(longestDownload) });
  // A 404 gets a message for the player and then throws below like other bad statuses.
  if (answer.status === 404) TooltipText.i18nShow('ui_replayGone');
  if (!answer.ok) throw new Error(`${answer.status}`);
  const file = `${uuid}.json`;
  // Only the entry named after the replay is unpacked. If the archive lacks it, the next line
  // throws and the replay counts as failed.
  const files = unzipSync(new Uint8Array(await answer.arrayBuffer()), { filter: ({ name }) => name === file });
  const battle = JSON.parse(strFromU8(files[file]));
  // The file must have the shape of a battle pushed by the server; a fault stops it before it
  // reaches the stage.
  const fault = checkPush('on_battle', battle);
  if (fault) throw new Error(fault);
  return battle;
}
