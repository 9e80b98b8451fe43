import * as v from 'valibot';

/** An object with these fields. Further fields pass through unharmed, so that a newer peer stays understood. */
export function shape<const Fields extends v.ObjectEntries>(fields: Fields) {
  return v.looseObject(fields) as unknown as v.ObjectSchema<Fields, undefined>;
}

/** A request: what the client sends and what the `result` of a successful reply holds. */
export function route<const M extends v.ObjectEntries, const R extends v.ObjectEntries>(message: M, result: R) {
  return { message: shape(message), result: shape(result) };
}

/** A request whose result is not an object of named fields. */
export function routeOf<M extends v.GenericSchema, R extends v.GenericSchema>(message: M, result: R) {
  return { message, result };
}

export const num = v.number();
export const int = v.pipe(num, v.safeInteger());
export const text = v.string();
export const flag = v.boolean();
export const any = v.unknown();
/** Booleans that travel as 0 and 1. */
export const bit = v.union([v.literal(0), v.literal(1)]);
export const maybe = v.optional;
export const list = v.array;
/** A list of limited length, where each entry costs the server work. */
export const upTo = <S extends v.GenericSchema>(most: number, entry: S) => v.pipe(list(entry), v.maxLength(most));
export const mapOf = <S extends v.GenericSchema>(value: S) => v.record(text, value);
export const map = mapOf(any);
export const tuple = v.tuple;
export const nullable = v.nullable;
export const either = v.union;

/** Data whose own type tells its form; a peer only has to bring some object. */
export const formOf = <Form extends object>() => v.custom<Form>((value) => typeof value === 'object' && value !== null);

/** Numbers by name, as stored records hold them: older servers never checked them. */
export const counts = formOf<Record<string, number>>();

/** Ids that some callers hold as text and others as a number. */
export const id = either([int, text]);
export const between = (least: number, most: number) => v.pipe(int, v.minValue(least), v.maxValue(most));
/** How many of something the player asks for: never none, never a fraction. */
export const amount = between(1, 1e9);
/** A time to wait: parts of an hour count. */
export const span = v.pipe(num, v.minValue(0), v.maxValue(1e6));

export const item = shape({ id: int, num: num });
export const items = list(item);
export type ItemEntry = v.InferOutput<typeof item>;

export const rewards = { rewards: items };
export const noFields = {};
