import { compact } from 'es-toolkit';
import { CurEmbattleMgr } from '../formation/CurEmbattleMgr';
import { unitsOf } from '../formation/lineups';
import { AppMain } from '../foundation/AppMain';
import type { BattleInfo } from '../net/protocol';
import { TASDKManager } from '../sdk/TASDKManager';
import { BATTLE_SCENE } from './BattleGNS';
import { BattleSceneMapIdMgr } from './BattleSceneMapIdMgr';

/** The campaign's name in analytics. */
const screen = '主线';

/** Tells analytics of a campaign battle and the units that were sent. */
export function reportBattleStart(threadId: number): void {
  const { heroData } = AppMain.Invoke;
  const queues = CurEmbattleMgr.getCurEmbattleParam()?.battleData ?? [];
  const card_detail = compact(queues.flatMap(unitsOf).map((idAlias) => heroData.getDataByIdAlias(idAlias))).map(
    ({ id, level, star }) => ({ card_id: id, card_level: level, card_star: star }),
  );
  TASDKManager.Ta_track_battle_start({ battle_id: threadId, card_detail, screen });
}

/** Tells analytics how a battle ended, in the modes that it follows. */
export function reportBattleEnd(mapId: string, bWin: boolean, battle: BattleInfo | null): void {
  const { battleScene, mainInfo, pveInfo, fortInfo } = BattleSceneMapIdMgr.parseMapId(mapId);
  const { pveSubType: type, pveFloor: floor } = pveInfo ?? {};
  if (battleScene === BATTLE_SCENE.MAIN && battle) {
    const report = bWin ? TASDKManager.Ta_track_battle_win : TASDKManager.Ta_track_battle_lost;
    report({ battle_id: mainInfo?.threadId, card_detail: unitsIn(battle), screen });
  } else if (battleScene === BATTLE_SCENE.PVE_FORT) {
    const { pveSubType, fbId = 0 } = fortInfo ?? {};
    const row = AppMain.Invoke.Config.get('fb_fort_floor')?.getRowFromColName('fb_id', fbId);
    const [wave, level] = [row?.wave, row?.floor];
    TASDKManager.Ta_track_fb_fort_progress({ type: pveSubType, floor: level, wave });
  } else if (battleScene === BATTLE_SCENE.PVP_QUALIFYING) TASDKManager.Ta_track_pvpQualifying({ win: bWin });
  else if (!bWin) return;
  else if (battleScene === BATTLE_SCENE.PVE_PLANE)
    TASDKManager.Ta_track_fb_cracks_progress({ chapter_id: type, floor });
  else if (battleScene === BATTLE_SCENE.PVE_ANNI) TASDKManager.Ta_track_fb_madestroy_progress({ type, floor });
  else if (battleScene === BATTLE_SCENE.PVE_VIR) TASDKManager.Ta_track_fb_virtual_drill_progress({ type, floor });
}

const unitsIn = ({ result }: BattleInfo) =>
  compact(result.flatMap(({ heroDataArr1 }) => heroDataArr1)).map(({ heroId, level, star }) => ({
    card_id: heroId,
    card_level: level,
    card_star: star,
  }));
