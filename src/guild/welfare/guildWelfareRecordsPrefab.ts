import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { Thor } from '../../foundation/ui/Thor';
import { gifts } from '../council';

/** Who has taken what of the gifts of the last day. */
export class guildWelfareRecordsPrefab extends Thor {
  static override readonly className: string = 'guildWelfareRecordsPrefab';

  override start(): void {
    Event.on(EventKeyEnum.GUILD_UPDATE_FLAG, this.updateUI, this);
    this.updateUI();
  }

  updateUI(): void {
    const shares = gifts().flatMap(({ id, nickname, parts, taken }) => {
      const content = AppMain.Invoke.Config.getRowAttr('guildGift', 'id', id, 'content');
      return taken.map((one, index) => ({ from: nickname, to: one.nickname, id: content?.id ?? 0, num: parts[index] }));
    });
    this.$ui._list.$ScrollViewE.initScrollview(shares, 'giftShare');
  }
}
