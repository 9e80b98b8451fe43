import { ReminderProfessionType as Kind } from '../../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../../data/reminders/ReminderProxy';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { askServer } from '../../../net/askServer';
import type { ItemEntry, Message, NetReply, Result } from '../../../net/protocol';
import { requestEach } from '../../../net/requestEach';
import { requestOnce } from '../../../net/requestOnce';
import { CombatChange } from '../../../units/CombatChange';
import type { AttrMap } from '../../../units/power/attributes';
import { mergeMaps } from '../../pilots/pilotAttributes';
import { noStudies, rowsByType, type Studies, type StudyRow } from './studies';

export interface KnowledgeListEntry {
  type: number;
  /** The row of the player's level. */
  element: StudyRow;
  /** The next level's row; none at the top. */
  element1?: StudyRow;
  /** The one to study next. */
  select: boolean;
  lev: number;
}

export interface CommandListEntry extends KnowledgeListEntry {
  /** The levels that share the next one's display level. */
  element2?: StudyRow[];
  /** Its place on the command page. */
  pos: { x: number; y: number };
}

const places = [
  { x: -74, y: 252.5 },
  { x: 34, y: 152.5 },
  { x: 96, y: 9 },
  { x: 91, y: -135.5 },
  { x: 31, y: -266 },
];

type StudyRoute = 'upgradeKnowledge' | 'upgradeCommand' | 'resetCommand';
type Asked<R extends StudyRoute | 'getInfo'> = Message<`game.commandKnowledgeHandler.${R}`>;
type Heard<R extends StudyRoute | 'getInfo'> = (reply: NetReply<Result<`game.commandKnowledgeHandler.${R}`>>) => void;

/** Command and knowledge: what the player has studied, what comes next, and the requests. */
export class commanderHelper {
  private static commands: CommandListEntry[] = [];
  private static knowledge: KnowledgeListEntry[] = [];
  private static knowledgeIndex = 0;

  static registerReminder(): void {
    ReminderProxy.registerCommand(Kind.CarrierCommander, commanderHelper.count);
  }

  /** The live record. */
  static getKnowledgeSerDatas(): Studies {
    return { ...noStudies, ...AppMain.Invoke.userData.getUserInfo().commandKnowledgeData };
  }

  static getCommanderListData(): CommandListEntry[] {
    return commanderHelper.commands;
  }

  static getCommanderListDataByType(index: number): CommandListEntry | undefined {
    return commanderHelper.commands[index];
  }

  /** What the player's level of each command gives, by its type. */
  static getCommanderAtrDatas(): Map<number, AttrMap> {
    return new Map(commanderHelper.commands.map(({ type, element }) => [type, mergeMaps(element.atr)]));
  }

  static getKnowledgeListData(): KnowledgeListEntry[] {
    return commanderHelper.knowledge;
  }

  static getKnowledgeListDataByType(index: number): KnowledgeListEntry | undefined {
    return commanderHelper.knowledge[index];
  }

  /** The place in the list of the knowledge to study next. */
  static getKnowledgeListDataById(): number {
    return commanderHelper.knowledgeIndex;
  }

  /** The rows of each type, in the order of the table. */
  static getCommanderConfigureDatas(): Map<number, StudyRow[]> {
    return rowsByType(AppMain.Invoke.Config, 'command_upgrade');
  }

  static getKnowledgeConfigureDatas(): Map<number, StudyRow[]> {
    return rowsByType(AppMain.Invoke.Config, 'command_knowledge');
  }

  // ---- lists

  static buildLists({ commandTypeMap, knowledgeTypeMap } = commanderHelper.getKnowledgeSerDatas()): void {
    const commands = entriesOf(commanderHelper.getCommanderConfigureDatas(), commandTypeMap);
    const next = commands.findIndex(({ element1 }) => element1);
    commanderHelper.commands = commands.map((entry, index) => ({
      ...entry,
      // With nothing left to study the last one stays chosen.
      select: index === (next < 0 ? commands.length - 1 : next),
      element2: entry.element1 && sharedLevels(entry.type, entry.element1),
      pos: places[index],
    }));
    const knowledge = entriesOf(commanderHelper.getKnowledgeConfigureDatas(), knowledgeTypeMap);
    const first = knowledge.findIndex(({ element1 }) => element1);
    commanderHelper.knowledge = knowledge.map((entry, index) => ({ ...entry, select: index === first }));
    if (first >= 0) commanderHelper.knowledgeIndex = first;
  }

  /** 1 when what comes next is paid by the bag. */
  private static count(): number {
    commanderHelper.buildLists();
    const { knowledge, commands } = commanderHelper;
    const isLearning = knowledge.some(({ element1 }) => element1);
    const next = (isLearning ? knowledge : commands).find(({ select }) => select);
    const cost: ItemEntry[] = next?.element.cost ?? [];
    return cost.length && AppMain.Invoke.Bag.covers(...cost) ? 1 : 0;
  }

  // ---- requests

  static commandKnowledgeHandler(message: Asked<'getInfo'>, callback?: Heard<'getInfo'>): void {
    askServer('game.commandKnowledgeHandler.getInfo', message, (reply) => {
      commanderHelper.buildLists(reply.result);
      callback?.(reply);
    });
  }

  static upgradeKnowledge(message: Asked<'upgradeKnowledge'>, callback?: Heard<'upgradeKnowledge'>): void {
    commanderHelper.send('upgradeKnowledge', message, callback);
  }

  static upgradeCommand(message: Asked<'upgradeCommand'>, callback?: Heard<'upgradeCommand'>): void {
    commanderHelper.send('upgradeCommand', message, callback);
  }

  static resetCommand(message: Asked<'resetCommand'>, callback?: Heard<'resetCommand'>): void {
    commanderHelper.send('resetCommand', message, callback);
  }

  /** Every study counts for all units at once. A refusal leaves all as it was, which the open screen draws again. */
  private static send<R extends StudyRoute>(route: R, message: Asked<R>, callback?: Heard<R>): void {
    const { heroData, userData } = AppMain.Invoke;
    const settle = (reply: Parameters<Heard<R>>[0]) => {
      // The units don't have it yet.
      const combatOld = userData.getPlayerTotalCombat();
      commanderHelper.buildLists();
      if (reply.code === 200 || (route === 'resetCommand' && reply.code === nothingToReset)) callback?.(reply);
      if (reply.code === 200) {
        heroData.upateAllHeroAttr();
        CombatChange.show({ combatOld, combatNew: userData.getPlayerTotalCombat() });
      }
      Event.emit(EventKeyEnum.CARRIERTEAMDETAIL, 'updateStudies');
    };
    const request = route === 'resetCommand' ? requestOnce : requestEach;
    request(`game.commandKnowledgeHandler.${route}`, message, (_, reply) => settle(reply), settle);
  }
}

const nothingToReset = 2208;

const levOf = (row: StudyRow) => row.lev;

function entriesOf(types: Map<number, StudyRow[]>, levels: Record<string, number>): KnowledgeListEntry[] {
  return [...types].map(([type, rows]) => {
    const at = Math.max(
      0,
      rows.findIndex((row) => levOf(row) === levels[type]),
    );
    return { type, element: rows[at], element1: rows[at + 1], select: false, lev: levOf(rows[at]) };
  });
}

function sharedLevels(type: number, next: StudyRow): StudyRow[] {
  const rows = commanderHelper.getCommanderConfigureDatas().get(type) ?? [];
  const shown = (row: StudyRow) => ('lev_show' in row ? row.lev_show : 0);
  return rows.filter((row) => shown(row) === shown(next));
}
