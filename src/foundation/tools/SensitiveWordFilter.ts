import { once } from 'es-toolkit';

/** A step in the tree of blocked words. */
class WordNode {
  /** The path from the root to here spells a whole word. */
  isEnd = false;
  private children: Map<string, WordNode> | undefined;

  getChild(character: string): WordNode | undefined {
    return this.children?.get(plain(character));
  }

  addChild(character: string): WordNode {
    const child = new WordNode();
    this.children ??= new Map();
    this.children.set(plain(character), child);
    return child;
  }
}

/** Letters match in either case, and those as wide as a Chinese one. */
const plain = (character: string) => character.normalize('NFKC').toLowerCase();

/** Finds blocked words in what players write. */
export class SensitiveWordFilter {
  static readonly getInstance = once(() => new SensitiveWordFilter());

  readonly treeRoot = new WordNode();

  addWord(word: string): void {
    if (!word) return;
    let node = this.treeRoot;
    for (const character of word) node = node.getChild(character) ?? node.addChild(character);
    node.isEnd = true;
  }

  containsBadWords(text: string): boolean {
    const characters = [...text];
    return characters.some((_, start) => this.wordLength(characters, start) > 0);
  }

  /** Each character of a blocked word becomes "*". */
  replaceSensitiveWord(text: string): string {
    const characters = [...text];
    for (let start = 0; start < characters.length; ) {
      const length = this.wordLength(characters, start);
      characters.fill('*', start, start + length);
      start += length || 1;
    }
    return characters.join('');
  }

  /** Characters of the longest blocked word that begins at `start`, 0 for none. */
  private wordLength(characters: string[], start: number): number {
    let length = 0;
    let node: WordNode | undefined = this.treeRoot;
    for (let i = start; i < characters.length; i++) {
      node = node.getChild(characters[i]);
      if (!node) break;
      if (node.isEnd) length = i - start + 1;
    }
    return length;
  }
}
