import { mapValues } from 'es-toolkit';
import * as v from 'valibot';
import { DELETE_MARKER } from '../../data/mergeData';
import { either, mapOf, maybe } from './shapes';

const deleted = v.literal(DELETE_MARKER);

type Schema = v.GenericSchema & {
  type: string;
  entries: Record<string, Schema>;
  value: Schema;
  wrapped: Schema;
};

/** A change of data that its own type describes: at every depth a part may be missing. */
export type ChangeOf<Form> = Form extends readonly unknown[] | string | number | boolean
  ? Form
  : { [Key in keyof Form]?: ChangeOf<Form[Key]> };

/** A change of such data: at every depth a part may be missing, or carry the mark of what is gone. */
export function changeOf<S extends v.GenericSchema>(schema: S): v.GenericSchema<Partial<v.InferOutput<S>>> {
  return partOf(schema as never) as never;
}

/** A map of such records as a change. */
export function changesOf<S extends v.GenericSchema>(schema: S) {
  return mapOf(either([deleted, changeOf(schema)]));
}

function partOf(schema: Schema): v.GenericSchema {
  const changed = (part: Schema) => either([deleted, partOf(part)]);
  switch (schema.type) {
    case 'loose_object':
      return v.looseObject(mapValues(schema.entries, (part) => maybe(changed(part))));
    case 'record':
      return mapOf(changed(schema.value));
    case 'optional':
      return maybe(partOf(schema.wrapped));
    default:
      return schema;
  }
}
