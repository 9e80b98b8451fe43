/** What was written of a part, such as all units. */
const parts = new WeakMap<object, Buffer>();

/** A record as JSON: its sections have parts. Nobody changes one in place, so what is still the same isn't written out again. */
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
    bytes = Buffer.from(JSON.stringify(part));
    parts.set(part, bytes);
  }
  return bytes;
}
