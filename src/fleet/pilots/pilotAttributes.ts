import { mapKeys, sumBy } from 'es-toolkit';
import { toCamelCase, toSnakeCase } from '../../data/attributes/attrKeys';
import { numberIn, numberOf, rowsOf, type Tables } from '../../foundation/config/Tables';
import type { PilotData } from '../../net/protocol';
import { type AttrMap, addAttributes } from '../../units/power/attributes';

/** Owned pilots are keyed by who they are. */
export const pilotKey = (pilotId: number) => `js_${pilotId}`;

/** One line of a pilot's bond: `desc` is its text, active once every partner is owned and has the stars. */
interface PilotFetter {
  desc: string;
  isFetterUp: boolean;
}

/** The attributes of one pilot, as the tables name and count them. */
export function getSinglePilotAttr(tables: Tables, pilot: PilotData, owned: Record<string, PilotData>): AttrMap {
  const { id, level = 0 } = pilot;
  const ofStar = tables.get('pilot_star')?.getRowFrom2ColName('id', id, 'star', pilot.star || 1);
  const growth = milestoneGrowth(tables, numberOf(tables, 'pilot', 'id', id, 'step_type'), level);
  const { fetterAttr } = getPilotFetterInfos(tables, id, owned);
  const attributes = addAttributes({}, mergeMaps(ofStar?.pram));
  for (const attr in attributes) attributes[attr] *= 1 + ((fetterAttr[attr] ?? 0) + growth) / 10_000;

  const levType = numberOf(tables, 'pilot', 'id', id, 'lev_type');
  const ofLevel = tables.get('pilot_lev')?.getRowFrom2ColName('type', levType, 'lev', level);
  addAttributes(attributes, mergeMaps(ofLevel?.base_attr));
  return mapKeys(attributes, (_, attr) => toSnakeCase(attr));
}

/** A pilot's bond with its partners: what it raises, in ten-thousandths, and its lines. */
export function getPilotFetterInfos(tables: Tables, pilotId: number, owned: Record<string, PilotData>) {
  const fetterAttr: AttrMap = {};
  const fetterDescArr: PilotFetter[] = [];
  const row = tables.get('pilot')?.getRowFromColName('id', pilotId);
  const group = row?.fetter_pilot_id ?? [];
  const partners = group.filter((id) => id !== pilotId).map((id) => owned[pilotKey(id)]);
  const lowestStar = Math.min(...partners.map((partner) => (partner ? partner.star || 1 : 0)));
  const bond = row?.fetterid;
  for (const line of (bond && tables.get('pilot_fetter')?.getRowsFromColName('id', bond)) || []) {
    const isFetterUp = partners.every(Boolean) && lowestStar >= line.star;
    fetterDescArr.push({ desc: line.desc, isFetterUp });
    const [attr, value] = String(line.attr_up ?? '').split(',');
    // A later line of an attribute takes the place of the earlier one.
    if (isFetterUp && attr) fetterAttr[toCamelCase(attr)] = Number(value);
  }
  return { fetterAttr, fetterDescArr };
}

/** What a pilot's attributes are worth, as combat power. */
export function getSinglePilotCombat(tables: Tables, attributes: AttrMap): number {
  const weightOf = (attr: string) => numberOf(tables, 'attrConfigBase', 'name', attr, 'scoreEquip');
  return Math.round(sumBy(Object.entries(attributes), ([attr, value]) => value * weightOf(attr)));
}

/** Cells that spell a map as a list of one-attribute maps. */
export function mergeMaps(cellValue: AttrMap[] | null | undefined): AttrMap {
  return Object.assign({}, ...(cellValue || []));
}

/** The last milestone that the level has reached. */
function milestoneGrowth(tables: Tables, stepType: number, level: number): number {
  const steps = rowsOf(tables, 'pilot_lev_step', 'id', stepType);
  const reached = steps.findLast((step) => numberIn(step, 'lev') <= level);
  return numberIn(reached, 'percent');
}
