/** Chinese or Latin letters and digits; the middle dot stands between them, as in "铁·Fox7". */
const allowedName = /^(?=.*[^·])[\u4e00-\u9fa5·\p{Script=Latin}0-9]{1,32}$/u;
const narrow = /[\p{ASCII}\p{Script=Latin}·]/u;

/** What players and guilds may be called. */
export const isAllowedName = (name: string): boolean => allowedName.test(name);

/** Some keyboards write accents as letters, letters as wide as Chinese ones, and a space behind each word that they suggest. */
export const typedName = (typed: string): string => typed.normalize('NFKC').trim();

/** A character outside the Latin ones counts double. */
export const widthOfName = (name: string): number =>
  name.split('').reduce((sum, character) => sum + (narrow.test(character) ? 1 : 2), 0);

/** What the fields for a captain's name take: no more than cards and podiums can show. */
export const captainName = { kind: 'name', maxLength: 18, lengthOf: widthOfName } as const;
