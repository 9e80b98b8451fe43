/** One text in every language of the game. */
export type Text = [chinese: string, english: string, vietnamese: string];

/** Rows of texts by language key. */
export const texts = <Key extends string>(rows: Record<Key, Text>) => rows;
