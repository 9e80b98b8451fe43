/** Which build a page is of: the bundler writes it into its head. */
export function buildOf(page: string): string {
  return /<meta name="build" content="(\w+)">/.exec(page)?.[1] ?? '';
}
