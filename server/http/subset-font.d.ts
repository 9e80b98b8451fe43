/** The package has no types of its own. */
declare module 'subset-font' {
  interface Cut {
    targetFormat: 'woff2' | 'truetype';
    keepAllGlyphs?: boolean;
    noHinting?: boolean;
    noLayoutClosure?: boolean;
  }

  export default function subsetFont(font: Buffer, letters: string | undefined, cut: Cut): Promise<Buffer>;
}
