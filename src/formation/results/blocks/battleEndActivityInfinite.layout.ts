/*
 * Builds the score block of battleEndActivityInfinite under the key '5_infiniteChallenge14'.
 */
import { battleEndActivityInfinite } from './battleEndActivityInfinite';
import { scoreBlock } from './scoreBlock';

export default scoreBlock(battleEndActivityInfinite, '5_infiniteChallenge14');
