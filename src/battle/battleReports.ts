/*
 * Sends analytics the start and the end of a campaign battle, each with a card list of id, level
 * and star. The start reads its units from the current formation, the end from the battle's own
 * record.
 */
import { compact } from 'es-toolkit';
import { EmbattleSession } from '../formation/EmbattleSession';
import { unitsOf } from '../formation/lineups';
import { AppMain } from '../foundation/AppMain';
import type { BattleInfo } from '../net/protocol';
import { TASDKManager } from '../sdk/TASDKManager';

/** The campaign's name in analytics. */
const screen = '主线';

/** Tells analytics of a campaign battle and the units that were sent. */
export function reportBattleStart(threadId: number): void {
  const { heroData } = AppMain.Invoke;
  const queues = EmbattleSession.getCurEmbattleParam()?.battleData ?? [];
  // Units without hero data are dropped, and without a formation the list is empty.
  const card_detail = compact(queues.flatMap(unitsOf).map((idAlias) => heroData.getDataByIdAlias(idAlias))).map(
    ({ id, level, star }) => ({ card_id: id, card_level: level, card_star: star }),
  );
  TASDKManager.Ta_track_battle_start({ battle_id: threadId, card_detail, screen });
}

/** And of how it ended. */
export function reportBattleEnd(threadId: number, bWin: boolean, battle: BattleInfo): void {
  const report = bWin ? TASDKManager.Ta_track_battle_win : TASDKManager.Ta_track_battle_lost;
  report({ battle_id: threadId, card_detail: unitsIn(battle), screen });
}

/**
 * A hero who took part in several fights is listed once for each of them.
 */
const unitsIn = ({ result }: BattleInfo) =>
  compact(result.flatMap(({ heroDataArr1 }) => heroDataArr1)).map(({ heroId, level, star }) => ({
    card_id: heroId,
    card_level: level,
    card_star: star,
  }));
