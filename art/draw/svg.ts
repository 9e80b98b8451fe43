export type Point = readonly [x: number, y: number];

/** At most two digits after the point: smaller files, no visible loss. */
export const short = (value: number) => String(Math.round(value * 100) / 100);

export interface Frame {
  width: number;
  height: number;
  /** Left, top, width and height of what is shown; the size itself when absent. */
  view?: readonly [number, number, number, number];
}

export function svg({ width, height, view = [0, 0, width, height] }: Frame, body: string): string {
  return `<svg xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}" viewBox="${view.map(short).join(' ')}">${body}</svg>`;
}

export const polygon = (points: readonly Point[], fill: string) =>
  `<polygon points="${points.map(([x, y]) => `${short(x)},${short(y)}`).join(' ')}" fill="${fill}"/>`;

export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}"${more && ` ${more}`}/>`;

export const line = (d: string, stroke: string, width = 1, more = '') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}"${more && ` ${more}`}/>`;

export const circle = (x: number, y: number, r: number, fill: string, more = '') =>
  `<circle cx="${short(x)}" cy="${short(y)}" r="${short(r)}" fill="${fill}"${more && ` ${more}`}/>`;

export const group = (transform: string, body: string) => `<g transform="${transform}">${body}</g>`;

/** The shape of every panel: a rectangle without its upper left and lower right corner. */
export const cutPath = (x: number, y: number, width: number, height: number, cut: number) =>
  `M${x + cut} ${y}H${x + width}V${y + height - cut}L${x + width - cut} ${y + height}H${x}V${y + cut}Z`;

export type Stop = readonly [offset: number, color: string, opacity?: number];

const stops = (list: readonly Stop[]) =>
  list
    .map(([offset, color, opacity = 1]) => {
      const see = opacity === 1 ? '' : ` stop-opacity="${opacity}"`;
      return `<stop offset="${offset}" stop-color="${color}"${see}/>`;
    })
    .join('');

/** A gradient from top to bottom, to be used as `url(#id)`. */
export const downGradient = (id: string, ...list: Stop[]) =>
  `<linearGradient id="${id}" x2="0" y2="1">${stops(list)}</linearGradient>`;

export const rightGradient = (id: string, ...list: Stop[]) =>
  `<linearGradient id="${id}">${stops(list)}</linearGradient>`;

export const roundGradient = (id: string, list: readonly Stop[], place = '') =>
  `<radialGradient id="${id}"${place && ` ${place}`}>${stops(list)}</radialGradient>`;
