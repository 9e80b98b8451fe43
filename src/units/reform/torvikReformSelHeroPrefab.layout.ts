/*
 * Lays out the popup for picking units: a titled window filled by one list, with a text and an
 * icon for when it is empty.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen, whole } from '../../foundation/layout/pieces';
import torvikReformSelHeroItem from './torvikReformSelHeroItem.layout';
import { torvikReformSelHeroPrefab } from './torvikReformSelHeroPrefab';

export default screen(torvikReformSelHeroPrefab, [
  popup('6_reform_10014', { width: 740, height: 500 }, [
    list('_list', { ...whole, cell: torvikReformSelHeroItem, gap: 4, empty: 'ui_noUnits', emptyIcon: 'ui/icon/mech' }),
  ]),
]);
