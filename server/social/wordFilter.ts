import { SensitiveWordFilter } from '../../src/foundation/tools/SensitiveWordFilter';
import { blockedWords } from '../http/blockedWords';

/** The client's own filter, for names and for whatever else others will read. */
export const wordFilter = new SensitiveWordFilter();
for (const word of blockedWords) wordFilter.addWord(word);
