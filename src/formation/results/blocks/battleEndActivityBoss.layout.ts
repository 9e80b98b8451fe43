/*
 * Builds the score block of battleEndActivityBoss under the key '4_FORTRESS19'.
 */
import { battleEndActivityBoss } from './battleEndActivityBoss';
import { scoreBlock } from './scoreBlock';

export default scoreBlock(battleEndActivityBoss, '4_FORTRESS19');
