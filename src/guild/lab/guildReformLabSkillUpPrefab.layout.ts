/*
 * Lays out the popup as a single list in two columns, its cells being reform cards built for the
 * skill item; guildReformLabSkillUpPrefab fills the list by its name, _list.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { reformCard } from './guildReformLabAttrItem.layout';
import { guildReformLabSkillItem } from './guildReformLabSkillItem';
import { guildReformLabSkillUpPrefab } from './guildReformLabSkillUpPrefab';

export default screen(guildReformLabSkillUpPrefab, [
  popup('6_reform_10006', { width: 780, height: 360 }, [
    list('_list', {
      left: 0,
      right: 0,
      top: 0,
      bottom: -8,
      cell: reformCard(guildReformLabSkillItem),
      columns: 2,
      gap: 12,
    }),
  ]),
]);
