import { tab } from '../layout/controls';
import { has } from '../layout/pieces';
import { comTab } from './comTab';

/** A tab of a screen. */
export default tab('comTab1', { with: has(comTab) });
