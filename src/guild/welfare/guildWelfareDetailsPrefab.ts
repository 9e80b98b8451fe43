import { AppMain } from '../../foundation/AppMain';
import { DataThor } from '../../foundation/ui/DataThor';
import type { Gift } from '../council';

/** Who a gift is from, and who has taken how much of it. */
export class guildWelfareDetailsPrefab extends DataThor<Gift> {
  static override readonly className: string = 'guildWelfareDetailsPrefab';

  protected override show({ id, nickname, words, parts, taken, endTime }: Gift): void {
    const { $ui } = this;
    const content = AppMain.Invoke.Config.getRowAttr('guildGift', 'id', id, 'content');
    $ui._labFrom.$i18nLabel.showPlain(nickname);
    if (words) $ui._labWords.$i18nLabel.showPlain(words);
    else $ui._labWords.$i18nLabel.init('guild_giftWords');
    $ui._labParts.$Label.string = `${parts.length - taken.length} / ${parts.length}`;
    $ui._time.$Countdown.until(endTime);
    const shares = taken.map((one, index) => ({ from: '', to: one.nickname, id: content?.id ?? 0, num: parts[index] }));
    $ui._list.$ScrollViewE.initScrollview(shares, 'giftShare');
  }
}
