import { ownSwitch } from '../../data/ownSwitch';

/** Whether the first reward of an everyday battle is sold at once. */
export const autoResolve = ownSwitch('auto_resolve');
