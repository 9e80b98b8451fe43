/*
 * Places the guild log in a titled popup whose one list fills the width and reaches 8 past the
 * bottom.
 */
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { guildDailyPrefab } from './guildDailyPrefab';

export default screen(guildDailyPrefab, [
  popup('4_guild53', { width: 760, height: 580 }, [
    list('_list', { left: 0, right: 0, top: 0, bottom: -8, gap: 0, empty: '4_guild90' }),
  ]),
]);
