import { PlayBattleData } from '../../battle/record/PlayBattleData';
import type { BattleInfo } from '../../net/protocol';

/** The rounds after which a lost battle was over with own units still on their feet; 0 when it ended otherwise. */
export function roundsRunOut(battle: BattleInfo | null): number {
  const fight = battle?.result.at(-1);
  if (!fight || fight.winTeamId === 1 || fight.round < fight.maxRound) return 0;
  const reader = new PlayBattleData(structuredClone(fight));
  while (reader.getNextStepRecord());
  const stands = fight.heroDataArr1.some((unit) => unit?.id && !reader.isDieMecha(unit.id));
  return stands ? fight.maxRound : 0;
}
