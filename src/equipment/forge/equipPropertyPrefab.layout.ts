/*
 * Places one equipment card in a panel; equipPropertyPrefab fills it through the name `_card`.
 */
import { framed, placed, screen, whole } from '../../foundation/layout/pieces';
import { equipCardOf } from '../card/equipCard.layout';
import { equipPropertyPrefab } from './equipPropertyPrefab';

export default screen(equipPropertyPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [placed('_card', equipCardOf(362))]),
]);
