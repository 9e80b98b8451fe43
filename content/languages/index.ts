/*
 * Gathers the text tables of the content, kept apart by topic, and turns them into one table per
 * language. Data flows one way while the module loads: textTables holds the topics, texts flattens
 * them into a single map by key, and languages cuts that map into columns. The flattening copies
 * the tables in the order listed in textTables, so a key that occurs in two of them silently keeps
 * the text of the later one. A new topic needs both an import and an entry in textTables; without
 * the entry its texts reach neither texts nor languages.
 */
import { login } from '../../src/foundation/i18n/compiled/login';
import type { LanguageTable } from '../../src/foundation/i18n/LanguageTable';
import { answers } from './answers';
import { arena } from './arena';
import { assembly } from './assembly';
import { attributes } from './attributes';
import { bag } from './bag';
import { battle } from './battle';
import { campaign } from './campaign';
import { camps } from './camps';
import { challenges } from './challenges';
import { chapters } from './chapters';
import { chips } from './chips';
import { codex } from './codex';
import { common } from './common';
import { dimension } from './dimension';
import { draws } from './draws';
import { equipment } from './equipment';
import { eventPanels } from './eventPanels';
import { events } from './events';
import { fleet } from './fleet';
import { formation } from './formation';
import { games } from './games';
import { growth } from './growth';
import { guide } from './guide';
import { guild } from './guild';
import { guildAdventure } from './guildAdventure';
import { guildBoss } from './guildBoss';
import { guildWar } from './guildWar';
import { help } from './help';
import { home } from './home';
import { items } from './items';
import { lore } from './lore';
import { mails } from './mails';
import { pilots } from './pilots';
import { places } from './places';
import { port } from './port';
import { rankings } from './rankings';
import { research } from './research';
import { rifts } from './rifts';
import { robots } from './robots';
import { settings } from './settings';
import { shop } from './shop';
import { shouts } from './shouts';
import { skills } from './skills';
import { social } from './social';
import { sorties } from './sorties';
import { story } from './story';
import { sync } from './sync';
import { talk } from './talk';
import { tasks } from './tasks';
import type { Text } from './texts';
import { tips } from './tips';
import { units } from './units';

/** Every file of texts in this folder; the names of units, items and the like follow at the end. */
export const textTables: Record<string, Record<string, Text>> = {
  answers,
  arena,
  assembly,
  attributes,
  bag,
  battle,
  campaign,
  camps,
  challenges,
  chapters,
  chips,
  codex,
  common,
  dimension,
  draws,
  equipment,
  eventPanels,
  events,
  fleet,
  formation,
  games,
  growth,
  guide,
  guild,
  guildAdventure,
  guildBoss,
  guildWar,
  help,
  home,
  items,
  login,
  lore,
  mails,
  pilots,
  places,
  port,
  rankings,
  research,
  rifts,
  robots,
  settings,
  shop,
  shouts,
  skills,
  social,
  sorties,
  story,
  sync,
  talk,
  tasks,
  tips,
  units,
};

/** All texts by key, for tests and tools. */
export const texts: Record<string, Text> = Object.assign({}, ...Object.values(textTables));

/**
 * The order has to match the positions inside a Text: Chinese first, then English, then
 * Vietnamese. The index of the map callback picks the text, so reordering this list alone would
 * file one language under the name of another. The entry ui_bag from home.ts, for instance, gives
 * the row ['ui_bag', 'Bag'] under EN and ['ui_bag', 'Kho đồ'] under VI.
 */
const columns = ['CN', 'EN', 'VI'] as const;

/** All texts as the client loads them: one table for each language. Keys of one kind stand together, which packs well. */
export const languages: LanguageTable[] = columns.map((column, index) => ({
  topName: 'Y-语言配置表',
  twoName: 'texts',
  head: ['id', column],
  data: Object.keys(texts)
    .sort()
    .map((key) => [key, texts[key][index]]),
}));
