/*
 * Raises a player's study levels for items and resets command types for a refund. Both kinds of
 * upgrade go through study, which reads the level, checks the tables, takes the cost and writes a
 * new user.commandKnowledgeData. Fields that the player doesn't have yet come from noStudies.
 */
import {
  isCommandOpen,
  noStudies,
  type Studies,
  type StudyTable,
  spentOnCommand,
  studyRow,
} from '../../src/fleet/carrier/study/studies';
import { Code, feature, refuse } from '../feature';
import type { Player } from '../players/Player';
import { give, take } from '../rules/inventory';
import { configTables } from '../rules/tables';

/** What the captain studies: knowledge for all units, command over each role. */
export const studies = feature({
  'game.commandKnowledgeHandler.getInfo': (player) => studiesOf(player),

  'game.commandKnowledgeHandler.upgradeKnowledge': (player, { type }) => {
    study(player, 'command_knowledge', 'knowledgeTypeMap', type);
    return {};
  },

  'game.commandKnowledgeHandler.upgradeCommand': (player, { type }) => {
    if (!isCommandOpen(configTables, studiesOf(player))) throw refuse(Code.notActive);
    study(player, 'command_upgrade', 'commandTypeMap', type);
    return {};
  },

  /** Gives back all that the levels have cost. */
  'game.commandKnowledgeHandler.resetCommand': (player, { type }) => {
    const known = studiesOf(player);
    const level = known.commandTypeMap[type] ?? 0;
    if (!level) throw refuse(Code.nothingToReset);
    // Zero counts as not studied, so a second reset of the same type is refused and nothing is
    // paid back twice.
    const commandTypeMap = { ...known.commandTypeMap, [type]: 0 };
    player.user.commandKnowledgeData = { ...known, commandTypeMap, resetNum: known.resetNum + 1 };
    return { rewards: give(player, spentOnCommand(configTables, type, level)) };
  },
});

const studiesOf = ({ user }: Player): Studies => ({ ...noStudies, ...user.commandKnowledgeData });

function study(player: Player, table: StudyTable, levels: 'knowledgeTypeMap' | 'commandTypeMap', type: number): void {
  const known = studiesOf(player);
  const level = known[levels][type] ?? 0;
  const row = studyRow(configTables, table, type, level);
  if (!row) throw refuse(Code.noSuchThing);
  // The row of the present level holds the price of the next one. Going from 3 to 4 pays the cost
  // of row 3, but row 4 must exist; the last row therefore marks the top level and its cost isn't
  // taken.
  if (!studyRow(configTables, table, type, level + 1)) throw refuse(Code.atItsLimit);
  take(player, row.cost);
  player.user.commandKnowledgeData = { ...known, [levels]: { ...known[levels], [type]: level + 1 } };
}
