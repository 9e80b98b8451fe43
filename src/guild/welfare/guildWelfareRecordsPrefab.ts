/*
 * Shows a popup with one line for each share that was taken from the gifts, naming giver, taker
 * and amount. The lines are built from `gifts()` at the start and again with each guild update,
 * and nothing is kept in between.
 */
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { list, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import giftShare from './giftShare';
import { gifts } from './gifts';

/** Who has taken what of the gifts of the last day. */
export class guildWelfareRecordsPrefab extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.GUILD_UPDATE_FLAG, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    const shares = gifts().flatMap(({ id, nickname, parts, taken }) => {
      const content = AppMain.Invoke.Config.getRowAttr('guildGift', 'id', id, 'content');
      // Takers and parts are paired by position: parts of 5, 3 and 2 with two takers give lines of
      // 5 and 3, and the untaken 2 is left out.
      return taken.map((one, index) => ({ from: nickname, to: one.nickname, id: content?.id ?? 0, num: parts[index] }));
    });
    this.$ui._list.$ScrollViewE.initScrollview(shares, 'giftShare');
  }
}

export default screen(guildWelfareRecordsPrefab, [
  popup('7_guild37', { width: 620, height: 560 }, [
    list('_list', {
      left: 0,
      right: 0,
      top: 0,
      bottom: -8,
      cell: giftShare,
      gap: 4,
      stretch: true,
      empty: '4_guild90',
    }),
  ]),
]);
