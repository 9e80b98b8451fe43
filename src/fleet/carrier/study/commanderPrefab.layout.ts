import { box, widget } from '../../../foundation/layout/pieces';
import { commanderPrefab } from './commanderPrefab';

export default widget(commanderPrefab, 400, 640, [box('_nodes')]);
