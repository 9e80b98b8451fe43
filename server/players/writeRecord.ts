/** What was written of a part, such as all units, and of an entry, such as one of them. */
const parts = new WeakMap<object, Buffer>();
const entries = new WeakMap<object, string>();

/** A record as JSON: its sections have parts, and these have entries. Nobody changes one in place, so what is still the same isn't written out again. */
export function writeRecord(record: object): Uint8Array {
  const pieces: Buffer[] = [];
  let text = '';
  for (const [name, section] of Object.entries(record)) {
    text += `${text || pieces.length ? ',' : '{'}${JSON.stringify(name)}:{`;
    let comma = '';
    for (const [key, part] of Object.entries(section)) {
      if (part === undefined) continue;
      text += `${comma}${JSON.stringify(key)}:`;
      comma = ',';
      if (typeof part !== 'object' || part === null) text += JSON.stringify(part);
      else {
        pieces.push(Buffer.from(text), bytesOf(part));
        text = '';
      }
    }
    text += '}';
  }
  return Buffer.concat([...pieces, Buffer.from(`${text}}`)]);
}

function bytesOf(part: object): Buffer {
  let bytes = parts.get(part);
  if (!bytes) {
    bytes = Buffer.from(Array.isArray(part) ? JSON.stringify(part) : textOf(part));
    parts.set(part, bytes);
  }
  return bytes;
}

function textOf(part: object): string {
  const texts: string[] = [];
  for (const [key, entry] of Object.entries(part)) {
    if (entry !== undefined) texts.push(`${JSON.stringify(key)}:${entryText(entry)}`);
  }
  return `{${texts.join()}}`;
}

function entryText(entry: unknown): string {
  if (typeof entry !== 'object' || entry === null) return JSON.stringify(entry);
  let text = entries.get(entry);
  if (text === undefined) {
    text = JSON.stringify(entry);
    entries.set(entry, text);
  }
  return text;
}
