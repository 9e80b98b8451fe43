/** Constants that are each their own name: `ownNames('atk', 'def')` is `{ atk: 'atk', def: 'def' }`. */
export function ownNames<const Name extends string>(...names: Name[]): { readonly [Key in Name]: Key } {
  return Object.fromEntries(names.map((name) => [name, name])) as { readonly [Key in Name]: Key };
}
