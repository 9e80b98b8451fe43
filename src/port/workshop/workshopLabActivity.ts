import { tag } from '../../foundation/layout/controls';

/** Marks what only an event brings. */
export default tag('workshopLabActivity', '5_workshopLabActivity_1', { width: 112, height: 26 });
