import type { Label } from '../../engine/text/Label';
import { font } from '../../engine/text/measure';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';

/** The room that a name has to fill. */
export const nameWidth = 490;
const tallest = 216;
/** How large two lines may be, and how far apart: Vietnamese letters wear accents, which need air over the second one. */
const pairs = { cn: [120, 120], en: [128, 104], vi: [100, 112] } as const;

interface Fit {
  lines: string[];
  size: number;
  /** From one line to the next, as a share of the size. */
  leading: number;
}

const widthOf = (text: string) => font.measure(text, { size: 100, weight: 700 }) / 100;

/** In one line or in two, whichever lets it be larger. */
export function fitName(name: string, [most, apart]: readonly [number, number]): Fit {
  const leading = apart / most;
  const alone = { lines: [name], size: Math.min(tallest, nameWidth / widthOf(name)), leading };
  const breaks = [...name.matchAll(/ /g)].map(({ index }) => [name.slice(0, index), name.slice(index + 1)]);
  const sizes = breaks.map((lines) => Math.min(most, nameWidth / Math.max(...lines.map(widthOf))));
  const size = Math.max(...sizes);
  return breaks.length && size * 1.3 >= alone.size ? { lines: breaks[sizes.indexOf(size)], size, leading } : alone;
}

/** Shows the name of whoever arrives as large as it goes, with a hard edge below. */
export function showName(label: Label, key: string, edge: string): void {
  const language = i18nMgr.checkInit();
  const name = i18nMgr._getLabel(key).toLocaleUpperCase(language === 'vi' ? 'vi' : 'en');
  const { lines, size, leading } = fitName(name, pairs[language]);
  label.leading = leading;
  label.fontSize = size;
  label.shadow = { color: edge, x: 0, y: -5 };
  label.string = lines.join('\n');
}
