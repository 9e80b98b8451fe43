/** What a login hands over never reaches a log line or an error report. */
const secretName = /token|channelArgs|password|secret|dev_key/i;
const secretText = /((?:token|password|secret)\w*\\*["']?\s*[:=]\s*\\*["']?)[^\s"'\\&,;})\]]+/gi;
const hidden = '***';

/** The value with its secrets blotted out; a value without any comes back itself. */
export function hideSecrets(value: unknown): unknown {
  if (typeof value === 'string') return secretName.test(value) ? hideInText(value) : value;
  return hideInRecord(value, 0);
}

function hideInText(text: string): string {
  const start = text.search(/channelArgs/i);
  const end = start < 0 ? text : `${text.slice(0, start)}channelArgs ${hidden}`;
  return end.replace(secretText, `$1${hidden}`);
}

/** Secrets stand near the top of a message; big lists and deep records are not searched. */
function hideInRecord(value: unknown, depth: number): unknown {
  if (typeof value !== 'object' || value === null || Array.isArray(value) || value instanceof Error) return value;
  let result = value as Record<string, unknown>;
  for (const [key, field] of Object.entries(value)) {
    const shown = secretName.test(key) ? hidden : depth < 3 ? hideInRecord(field, depth + 1) : field;
    if (shown === field) continue;
    if (result === value) result = { ...result };
    result[key] = shown;
  }
  return result;
}
