import { login } from '../../src/foundation/i18n/compiled/login';
import type { LanguageTable } from '../../src/foundation/i18n/LanguageTable';
import { arena } from './arena';
import { attributes } from './attributes';
import { camps } from './camps';
import { chapters } from './chapters';
import { dimension } from './dimension';
import { draws } from './draws';
import { events } from './events';
import { fleet } from './fleet';
import { games } from './games';
import { guild } from './guild';
import { help } from './help';
import { items } from './items';
import { lore } from './lore';
import { offers } from './offers';
import { pilots } from './pilots';
import { places } from './places';
import { port } from './port';
import { research } from './research';
import { rifts } from './rifts';
import { robots } from './robots';
import { shouts } from './shouts';
import { skills } from './skills';
import { social } from './social';
import { sorties } from './sorties';
import { story } from './story';
import { sync } from './sync';
import { table1 } from './table1';
import { table2 } from './table2';
import { table3 } from './table3';
import { table4 } from './table4';
import { table5 } from './table5';
import { table6 } from './table6';
import { table7 } from './table7';
import { table8 } from './table8';
import { table9 } from './table9';
import { talk } from './talk';
import type { Text } from './texts';
import { ui } from './ui';
import { units } from './units';

/** Every file of texts in this folder; the names of units, items and the like follow at the end. */
export const textTables: Record<string, Record<string, Text>> = {
  login,
  table1,
  table2,
  table3,
  table4,
  table5,
  table6,
  table7,
  table8,
  table9,
  attributes,
  help,
  ui,
  units,
  chapters,
  lore,
  pilots,
  skills,
  items,
  places,
  rifts,
  dimension,
  port,
  fleet,
  offers,
  events,
  research,
  draws,
  robots,
  story,
  games,
  sync,
  talk,
  camps,
  sorties,
  social,
  guild,
  arena,
  shouts,
};

/** All texts by key, for tests and tools. */
export const texts: Record<string, Text> = Object.assign({}, ...Object.values(textTables));

const columns = ['CN', 'EN', 'VI'] as const;

/** All texts as the client loads them: each table once in each language. */
export const languages: LanguageTable[] = Object.entries(textTables).flatMap(([name, rows]) =>
  columns.map((column, index) => ({
    topName: 'Y-语言配置表',
    twoName: name,
    head: ['id', column],
    data: Object.entries(rows).map(([key, text]): [string, string] => [key, text[index]]),
  })),
);
