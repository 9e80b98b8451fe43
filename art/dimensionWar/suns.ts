import { hsl, toHsl } from '../draw/palette';

/** Behind each gate the same city lies under another sun: green, amber, red. */
const suns: Record<string, number> = { 2: 40, 3: 350 };
/** Hues of the place itself, from leaves to cold stone. What glows or is painted otherwise keeps its colour. */
const [leaves, green, stone] = [58, 85, 215];

/** A picture of the place as it looks on a harder run. */
export function underSun(picture: string, run: string): string {
  const sun = suns[run];
  return picture.replace(/#[\da-f]{6}/g, (color) => {
    const { hue, saturation, lightness } = toHsl(color);
    if (hue < leaves || hue > stone) return color;
    return hsl((sun + (green - hue) * 0.25 + 360) % 360, saturation * 1.3, lightness);
  });
}
