/*
 * Turns a string with tags into a flat list of text and picture parts, each with the whole style
 * that holds there. parseRich keeps a stack of styles, in which an opened tag lays its values over
 * those around it. Neighbouring texts under the same tag share one style object, and addText in
 * richLines joins them by that identity, so styles must not be copied per part.
 */
import type { Weight } from './measure';

/** How a stretch of rich text looks and what a tap on it does. */
export interface RichStyle {
  color?: string;
  size?: number;
  weight?: Weight;
  outline?: { color: string; width: number };
  tap?: { handler: string; param: string };
}

export type RichPart =
  | { kind: 'text'; text: string; style: RichStyle }
  | { kind: 'image'; source: string; width: number; height: number; style: RichStyle };

const entities: Record<string, string> = { '&lt;': '<', '&gt;': '>', '&amp;': '&', '&quot;': '"', '&#35;': '#' };
/**
 * Replaces all in one pass, so an escaped ampersand followed by "lt;" stays a written entity and
 * is not decoded twice.
 */
const plain = (text: string) => text.replace(/&(?:lt|gt|amp|quot|#35);/g, (entity) => entities[entity]);

function attributes(text: string): Record<string, string> {
  const found: Record<string, string> = {};
  for (const [, name, a, b, c] of text.matchAll(/([\w-]+)\s*=\s*(?:"([^"]*)"|'([^']*)'|([^\s>]+))/g)) {
    found[name.toLowerCase()] = plain(a ?? b ?? c);
  }
  return found;
}

const styles: Record<string, (value: Record<string, string>) => RichStyle> = {
  b: () => ({ weight: 700 }),
  color: ({ color }) => ({ color: color?.startsWith('#') ? color : `#${color}` }),
  // A size of 0, or one that is no number, becomes undefined, and fillLines then takes the text's
  // own size.
  size: ({ size }) => ({ size: Number(size) || undefined }),
  outline: ({ color, width }) => ({ outline: { color: color ?? '#000000', width: Number(width ?? 2) } }),
  on: ({ click, param }) => ({ tap: { handler: click ?? '', param: param ?? '' } }),
};

/**
 * Tags: <b>, <color=#rrggbb>, <size=20>, <outline color=#000000 width=2>, <on click="handler" param="1">,
 * <img src="path" width=24 height=24 click="handler" param="1"/>, <br/>. Any closing tag ends the last one opened. What
 * looks like none of these is text.
 */
export function parseRich(markup: string): RichPart[] {
  const parts: RichPart[] = [];
  const open: RichStyle[] = [{}];
  const say = (text: string) => {
    if (text) parts.push({ kind: 'text', text: plain(text), style: open[open.length - 1] });
  };
  let from = 0;
  for (const match of markup.matchAll(/<(\/?)([a-z]+)((?:\s|=)[^<>]*?)?\s*(\/?)>/gi)) {
    const [tag, closing, rawName, rest = ''] = match;
    const name = rawName.toLowerCase();
    const known = closing || name === 'br' || name === 'img' || name in styles;
    // `from` stays where it was, so the unknown tag comes out as text with the next say.
    if (!known) continue;
    // Comes before the stack changes: the text in front of the tag still has the old style.
    say(markup.slice(from, match.index));
    from = match.index + tag.length;
    // The short form "=#ff0000" of a color tag becomes "color=#ff0000", an attribute named like
    // its tag.
    const values = attributes(rest.startsWith('=') ? `${name}${rest}` : rest);
    if (closing) {
      if (open.length > 1) open.pop();
    } else if (name === 'br') say('\n');
    else if (name === 'img') {
      const style = values.click ? { ...open[open.length - 1], ...styles.on(values) } : open[open.length - 1];
      // A picture with a width of 32 and no height is 32 by 32.
      const { src = '', width = 24, height = width } = values;
      parts.push({ kind: 'image', source: src, width: Number(width), height: Number(height), style });
    } else open.push({ ...open[open.length - 1], ...styles[name](values) });
  }
  say(markup.slice(from));
  return parts;
}
