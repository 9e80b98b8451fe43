export class CharTool {
  /** A random whole number from min to max, both included. */
  static selectFrom(min: number, max: number): number {
    return min + Math.floor(Math.random() * (max - min + 1));
  }

  /** True for a list or record that holds nothing, and for none at all. */
  static isEmptyObject(value: object | null | undefined): boolean {
    return Object.keys(value ?? {}).length === 0;
  }

  static pad(value: number, width: number): string {
    return String(value).padStart(width, '0');
  }
}
