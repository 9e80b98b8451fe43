import { tab } from '../layout/controls';
import { has } from '../layout/pieces';
import { comTab } from './comTab';

/** A tab below a tab. */
export default tab('comTab2', { width: 128, height: 44, size: 17, align: 'center', with: has(comTab) });
