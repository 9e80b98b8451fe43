/** The entry of a table by a name that anybody may ask for, "constructor" too. */
export const named = <T>(table: Record<string, T>, name: string): T | undefined =>
  Object.hasOwn(table, name) ? table[name] : undefined;
