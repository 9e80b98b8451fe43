import { sumBy } from 'es-toolkit';
import { scoreForUnit } from '../../equipment/powerScore';
import { getSinglePilotAttr, mergeMaps } from '../../fleet/pilots/pilotAttributes';
import type { PilotSpecialBonus } from '../../fleet/pilots/specialBonus';
import type { ConfigRow } from '../../foundation/config/ConfigTable';
import { numberIn, numberOf, type TableRow, type Tables } from '../../foundation/config/Tables';
import type { Column, RowOf } from '../../foundation/config/tableTypes';
import type { ChipData, EquipData, PilotData } from '../../net/protocol';
import { type AttrMap, addAttributes, getPropertyAddThousand } from './attributes';

/** The fields of the player record that strengthen units. */
interface AccountRecord {
  /** Title to its end in server ms, or to another number for one without end. */
  titleMap?: Record<string, number>;
  /** Reform group to its level. */
  reformData?: Record<string, { groupId: number; level?: number }>;
  /** The handbook's data level, and by unit type how many of each training item were used. */
  atlasData?: { level?: number; data?: Record<string, { userProMap?: Record<string, number> }> };
  commandKnowledgeData?: { commandTypeMap?: Record<string, number>; knowledgeTypeMap?: Record<string, number> };
}

/** What a player's account brings into the attributes of every unit. */
export interface Account extends AccountRecord {
  serverTime: number;
  guildLevel: number;
  syncLinkLevel: number;
  /** Pilots count only once their feature is open. */
  isPilotOpen: boolean;
  pilotMap: Record<string, PilotData>;
  pilotBonus: (pilot: PilotData) => PilotSpecialBonus;
  equipMap: Record<string, EquipData & { attr?: { id: string; value: number }[] }>;
  chipMap: Record<string, ChipData>;
  /** Bond to how many times it is active. */
  bonds: Record<string, number>;
}

/** The bonuses that units share. Each is worked out once, however many units a calculation goes through. */
export class AccountBonuses {
  private readonly firstByJob = new Map<number, AttrMap>();
  private second?: AttrMap;
  private combatOfPilots?: number;

  constructor(
    private readonly tables: Tables,
    private readonly account: Account,
  ) {}

  /** What joins a unit's own attributes in the first stage; the role matters. */
  firstStage(job: number): AttrMap {
    let sum = this.firstByJob.get(job);
    if (!sum) {
      sum = {};
      addAttributes(sum, this.getGuildAdded());
      addAttributes(sum, this.getDataCollectAdded());
      addAttributes(sum, this.getStudyProAdded(job));
      addAttributes(sum, this.getFetterAdded());
      addAttributes(sum, this.getHonorAdded());
      this.firstByJob.set(job, sum);
    }
    return sum;
  }

  /** What comes on top in the second stage. */
  secondStage(): AttrMap {
    if (!this.second) {
      this.second = this.getSyncAdded();
      addAttributes(this.second, this.getAllPilotAdded());
      addAttributes(this.second, this.getReformAttrAdded());
    }
    return this.second;
  }

  getGuildAdded(): AttrMap {
    return bonusOf(this.rowAt('guildLevel', this.account.guildLevel)?.stats_bonus);
  }

  getDataCollectAdded(): AttrMap {
    const level = this.account.atlasData?.level ?? 0;
    const row = this.rowAt('heroDataLevel', level);
    return addAttributes(bonusOf(row?.add_stats), bonusOf(row?.add_hpper));
  }

  getStudyProAdded(job: number): AttrMap {
    const { knowledgeTypeMap = {}, commandTypeMap = {} } = this.account.commandKnowledgeData ?? {};
    const sum: AttrMap = {};
    for (const [type, level] of Object.entries(knowledgeTypeMap)) {
      addAttributes(sum, this.studied('command_knowledge', type, level));
    }
    addAttributes(sum, this.studied('command_upgrade', job, commandTypeMap[job] ?? 0));
    return getPropertyAddThousand(sum);
  }

  getFetterAdded(): AttrMap {
    const sum: AttrMap = {};
    for (const [bond, count] of Object.entries(this.account.bonds)) {
      const row = this.tables.get('heroFettersattr')?.getRowFromColName('id', bond);
      addAttributes(sum, columnsOf(row, 'hp_max', 'atk', 'speed', 'def'), count);
    }
    return sum;
  }

  /** The best valid title of each group counts. */
  getHonorAdded(carrierOnly = false): AttrMap {
    const { titleMap = {}, serverTime } = this.account;
    const sum: AttrMap = {};
    const groups = new Set<number>();
    for (const id of Object.keys(titleMap).sort((a, b) => Number(b) - Number(a))) {
      const row = this.tables.get('honorConfig')?.getRowFromColName('id', id);
      const end = titleMap[id];
      if (!row || typeof end !== 'number' || groups.has(row.group)) continue;
      if (row.time && end <= serverTime) continue;
      groups.add(row.group);
      if (carrierOnly && !row.is_add_leader_attr) continue;
      addAttributes(sum, columnsOf(row, 'hp_max', 'hp_max_per', 'atk', 'atk_per', 'speed'));
    }
    return getPropertyAddThousand(sum);
  }

  getSyncAdded(): AttrMap {
    const row = this.tables.get('syncBonus')?.getRowFromColName('id', this.account.syncLinkLevel);
    return getPropertyAddThousand(addAttributes({}, row?.add_stats));
  }

  /** Every owned pilot counts for every unit, aboard or not. */
  getAllPilotAdded(): AttrMap {
    const { isPilotOpen, pilotMap, pilotBonus } = this.account;
    const sum: AttrMap = {};
    if (!isPilotOpen) return sum;
    for (const pilot of Object.values(pilotMap)) {
      const { haveNum, maxNum, attrMap } = pilotBonus(pilot);
      addAttributes(sum, getSinglePilotAttr(this.tables, pilot, pilotMap));
      addAttributes(sum, attrMap, Math.min(haveNum, maxNum));
    }
    return getPropertyAddThousand(sum);
  }

  getReformAttrAdded(): AttrMap {
    const sum: AttrMap = {};
    for (const { groupId, level } of Object.values(this.account.reformData ?? {})) {
      const row = this.tables.get('reform')?.getRowFrom2ColName('group', groupId, 'lev', level ?? 0);
      addAttributes(sum, columnsOf(row, 'atk', 'hp_max', 'def', 'speed'));
    }
    return sum;
  }

  /** The training of one unit type; items used past their limit add nothing. */
  getAtlasGiftAdded(heroId: number): AttrMap {
    const used = this.account.atlasData?.data?.[heroId]?.userProMap ?? {};
    const sum: AttrMap = {};
    for (const [item, count] of Object.entries(used)) {
      const row = this.tables.get('heroDataItem')?.getRowFromColName('item_id', item);
      const limit = numberIn(row, 'add_limit') || Number.POSITIVE_INFINITY;
      addAttributes(sum, mergeMaps(row?.add_stats), Math.min(count, limit));
    }
    return getPropertyAddThousand(sum);
  }

  /** What all owned pilots add to the combat power of each unit, and the one aboard to its own. */
  pilotCombat(aboard: string): number {
    const { isPilotOpen, pilotMap } = this.account;
    if (!isPilotOpen) return 0;
    const own = pilotMap[aboard];
    this.combatOfPilots ??= sumBy(Object.values(pilotMap), ({ id, star }) =>
      scoreForUnit(this.tables.get('pilot_star')?.getRowFrom2ColName('id', id, 'star', star || 1), 'score'),
    );
    return this.combatOfPilots + (own ? numberOf(this.tables, 'pilot', 'id', own.id, 'score') : 0);
  }

  /** Nothing at level 0. */
  private rowAt<Table extends 'guildLevel' | 'heroDataLevel'>(table: Table, level: number): TableRow<Table> | null {
    return (level && this.tables.get(table)?.getRowFromColName('id' as Column<RowOf<Table>>, level)) || null;
  }

  private studied(
    table: 'command_knowledge' | 'command_upgrade',
    type: string | number,
    level: number,
  ): AttrMap | undefined {
    if (!level) return undefined;
    const row = this.tables.get(table)?.getRowFrom2ColName('type', type, 'lev', level);
    return row?.atr?.[0];
  }
}

/** The one attribute map that a cell holds, as a list. */
function bonusOf(cell: AttrMap[] | null | undefined): AttrMap {
  return getPropertyAddThousand(addAttributes({}, cell?.[0]));
}

/** Attributes that stand in columns of their own. */
function columnsOf<Row>(row: ConfigRow<Row> | null | undefined, ...attributes: Column<Row>[]): AttrMap {
  return Object.fromEntries(attributes.map((attr) => [attr, numberIn(row, attr)]));
}
