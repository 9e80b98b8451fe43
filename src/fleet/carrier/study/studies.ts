import { addedUp } from '../../../data/bag/addedUp';
import type { TableRow, Tables } from '../../../foundation/config/Tables';
import type { ItemEntry } from '../../../net/protocol';

/** What was studied, as the player record's "commandKnowledgeData" has it: a level for each type. */
export interface Studies {
  commandTypeMap: Record<string, number>;
  knowledgeTypeMap: Record<string, number>;
  resetNum: number;
}

export const noStudies: Studies = { commandTypeMap: {}, knowledgeTypeMap: {}, resetNum: 0 };

export type StudyTable = 'command_upgrade' | 'command_knowledge';
export type StudyRow = TableRow<StudyTable>;

export const studyRow = (tables: Tables, table: StudyTable, type: number, lev: number): StudyRow | null =>
  tables.get(table)?.getRowFrom2ColName('type', type, 'lev', lev) ?? null;

/** The rows of each type, in the order of the table. */
export function rowsByType(tables: Tables, table: StudyTable): Map<number, StudyRow[]> {
  const types = new Map<number, StudyRow[]>();
  const rows = tables.get(table);
  for (let index = 0; index < (rows?.size() ?? 0); index++) {
    const row = rows!.getRow(index);
    const type = row.type;
    types.set(type, [...(types.get(type) ?? []), row]);
  }
  return types;
}

/** Command opens once every knowledge is at its top. */
export const isCommandOpen = (tables: Tables, { knowledgeTypeMap }: Studies): boolean =>
  [...rowsByType(tables, 'command_knowledge')].every(
    ([type, rows]) => (knowledgeTypeMap[type] ?? 0) >= (rows.at(-1)?.lev ?? 0),
  );

/** Everything that the levels of a command have cost. */
export const spentOnCommand = (tables: Tables, type: number, level: number): ItemEntry[] =>
  addedUp(
    (rowsByType(tables, 'command_upgrade').get(type) ?? []).filter((row) => row.lev < level).flatMap((row) => row.cost),
  );
