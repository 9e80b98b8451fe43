/*
 * Shows typed text as it stands, and other words by their language key and params.
 */
import type { Node } from '../../engine/node/Node';
import type { Words } from './letterTexts';

/** Writes them on a label. */
export function showWords({ $i18nLabel }: Node, words: Words): void {
  if ('plain' in words) $i18nLabel.showPlain(words.plain);
  else $i18nLabel.init(words.key, words.params);
}
