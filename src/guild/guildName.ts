/** Chinese characters, the middle dot, letters and digits. */
const allowed = /^[\u4e00-\u9fa5·a-zA-Z0-9]+$/;
const lastNarrow = 0xff;

/** A character outside the Latin ones counts double. */
export const lengthOfName = (name: string): number =>
  Array.from({ length: name.length }, (_, index) => (name.charCodeAt(index) > lastNarrow ? 2 : 1)).reduce<number>(
    (sum, width) => sum + width,
    0,
  );

export const isGuildName = (name: string): boolean => allowed.test(name);
