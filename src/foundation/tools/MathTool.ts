export class MathTool {
  /** A colour text as the engine's colour. "#" and six hexadecimal digits of either case; anything else is white. */
  static hexToRgb(color: string): string {
    return /^#[0-9a-f]{6}$/i.test(color) ? color.toLowerCase() : '#ffffff';
  }
}
