/*
 * Takes the sample battle with the longest JSON text out of 40 and times how a playback of it is
 * set to its end.
 */
import { maxBy } from 'es-toolkit';
import { tables } from '../../content/index';
import { sampleBattle } from '../../server/battle/sampleBattle';
import { PlayBattleInfo } from '../../src/battle/record/PlayBattleInfo';
import { AppMain } from '../../src/foundation/AppMain';
import { ConfigManager } from '../../src/foundation/config/ConfigManager';
import { atMost, type Figure, timeEach } from './figures';

/** What it costs to come back to the end of a long battle. */
export function records(): Figure[] {
  ConfigManager.getInstance().take({ tables });
  AppMain.use({ Config: () => ConfigManager.getInstance() });
  const texts = Array.from({ length: 40 }, (_, seed) => JSON.stringify(sampleBattle(seed)));
  const text = maxBy(texts, ({ length }) => length)!;
  const battle = JSON.parse(text);
  const atEnd = { battleDataIndex: 0, battleSkillCount: battle.result[0].skillCount, bEnd: false };
  // Each timed call builds its own object, so none starts from the progress of an earlier one; the
  // figure therefore includes the constructor.
  const [resuming] = timeEach(15, 20, () => new PlayBattleInfo(battle).setPlayProgress(atEnd));
  return [atMost(8, ' ms', 'resuming a long battle at its end', resuming)];
}
