/** The colours of the look. A colour that means something on every screen stands here, once. */
export const colors = {
  ink: '#0b121b',
  panelTop: '#1a2838',
  panelEnd: '#0f1824',
  steel: '#21374a',
  cell: '#1a2736',
  line: '#34495e',
  text: '#e8eef4',
  dim: '#8fa3b5',
  cyan: '#4fd1e8',
  amber: '#ffb52e',
  amberTop: '#ffc858',
  amberEnd: '#f39a12',
  red: '#ff4d4f',
} as const;

/** Tiers 0 to 5; a seventh, rarer than all, is used by a few frames. */
const tierColors = ['#8fa3b5', '#5fbf77', '#4a9fe8', '#a877e8', '#ffb52e', '#ff6a4d', '#ff5fa2'] as const;

export const tierColor = (tier: number) =>
  tierColors[Math.min(tierColors.length - 1, Math.max(0, Math.trunc(tier) || 0))];

/** Three tones of one surface: turned away from the light, plain, and lit. */
export interface Tones {
  dark: string;
  mid: string;
  light: string;
}

export const joints: Tones = { dark: '#1b222c', mid: '#2d3744', light: '#4b5a6b' };
export const armour: Tones = { dark: '#aab6c2', mid: '#d5dde5', light: '#f6f9fb' };

/** A colour as #rrggbb from hue (degrees), saturation and lightness (percent). */
export function hsl(hue: number, saturation: number, lightness: number): string {
  const l = Math.min(97, Math.max(3, lightness)) / 100;
  const strength = (Math.min(100, Math.max(0, saturation)) / 100) * Math.min(l, 1 - l);
  const channel = (n: number) => {
    const k = (n + hue / 30) % 12;
    const value = l - strength * Math.max(-1, Math.min(k - 3, 9 - k, 1));
    return Math.round(value * 255)
      .toString(16)
      .padStart(2, '0');
  };
  return `#${channel(0)}${channel(8)}${channel(4)}`;
}

/** What `hsl` would be asked for to give a colour of the form #rrggbb. */
export function toHsl(color: string): { hue: number; saturation: number; lightness: number } {
  const [r, g, b] = channels(color).map((value) => value / 255);
  const [most, least] = [Math.max(r, g, b), Math.min(r, g, b)];
  const [lightness, range] = [(most + least) / 2, most - least];
  if (!range) return { hue: 0, saturation: 0, lightness: lightness * 100 };
  const side = most === r ? (g - b) / range : most === g ? 2 + (b - r) / range : 4 + (r - g) / range;
  const saturation = range / (1 - Math.abs(2 * lightness - 1));
  return { hue: (side * 60 + 360) % 360, saturation: saturation * 100, lightness: lightness * 100 };
}

export const tones = (hue: number, saturation: number, lightness: number, spread = 12): Tones => ({
  dark: hsl(hue, saturation, lightness - spread * 0.85),
  mid: hsl(hue, saturation, lightness),
  light: hsl(hue, saturation, lightness + spread),
});

const channels = (color: string) => [1, 3, 5].map((at) => Number.parseInt(color.slice(at, at + 2), 16));

/** A colour between two of the form #rrggbb. */
export function mixColors(from: string, to: string, share: number): string {
  const end = channels(to);
  return `#${channels(from)
    .map((value, i) =>
      Math.round(value + (end[i] - value) * share)
        .toString(16)
        .padStart(2, '0'),
    )
    .join('')}`;
}
