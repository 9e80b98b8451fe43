/**
 * Attributes have two names: "dam_pvp_per" in tables, texts and pictures, "damPVPPer" in the maps that the server sends
 * and the unit calculator keeps.
 */
const camelNames = new Map<string, string>();
const snakeNames = new Map<string, string>();

export function toCamelCase(key: string): string {
  return remembered(camelNames, key, (snake) =>
    snake.replace(/_+(.?)/g, (_, next: string) => next.toUpperCase()).replace('Pvp', 'PVP'),
  );
}

export function toSnakeCase(key: string): string {
  return remembered(snakeNames, key, (camel) =>
    camel.replace(/[A-Z]/g, (capital) => `_${capital.toLowerCase()}`).replace('p_v_p', 'pvp'),
  );
}

/** There are some forty attributes, and a login converts them a hundred thousand times. */
function remembered(names: Map<string, string>, key: string, convert: (key: string) => string): string {
  let name = names.get(key);
  if (name === undefined) {
    name = convert(key);
    names.set(key, name);
  }
  return name;
}

/** What most screens show of a unit. */
export const mainAttributes = ['hp_max', 'atk', 'def', 'speed'] as const;

/** The attributes of a unit and the main attributes that an equipment can have, in the order in which they show. */
export const unitAttributes = [
  'hp_max',
  'speed',
  'atk',
  'def',
  'crit_rate',
  'crit_ratio',
  'hit_magic',
  'dodge_magic',
  'res',
  'dam',
  'res_p',
  'res_s',
  'dam_p',
  'dam_s',
  'block_per',
  'hit_rate',
  'be_cure',
  'cure',
  'crit_res',
] as const;
export const equipAttributes = [
  'atk',
  'hp_max',
  'crit_rate',
  'crit_ratio',
  'dam',
  'res',
  'res_s',
  'res_p',
  'hit_magic',
  'dodge_magic',
  'crit_res',
  'def_per',
  'def',
  'speed',
  'atk_per',
  'hp_max_per',
] as const;
