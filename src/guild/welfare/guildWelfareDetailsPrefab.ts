/*
 * Shows one gift in a popup: giver, words, parts left, time left and a line for each member who
 * took a part. show() gets the whole Gift, turns its takers into giftShare rows and asks the
 * config only for the item that the gift contains.
 */
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { countdown } from '../../foundation/widgets/Countdown';
import giftShare from './giftShare';
import type { Gift } from './gifts';

/** Who a gift is from, and who has taken how much of it. */
export class guildWelfareDetailsPrefab extends DataThor<Gift> {
  protected override show({ id, nickname, words, parts, taken, endTime }: Gift): void {
    const { $ui } = this;
    const content = AppMain.Invoke.Config.getRowAttr('guildGift', 'id', id, 'content');
    $ui._labFrom.$i18nLabel.showPlain(nickname);
    // A gift without words of its own gets the translated standard words.
    if (words) $ui._labWords.$i18nLabel.showPlain(words);
    else $ui._labWords.$i18nLabel.init('guild_giftWords');
    // Parts left over parts in total: 10 parts with 3 taken show as 7/10.
    $ui._labParts.$Label.string = `${parts.length - taken.length}/${parts.length}`;
    $ui._time.$Countdown.until(endTime);
    // The order of taking decides the amount: the taker at an index got the part at that index, so
    // with parts 30, 50 and 20 the second taker got 50. The giver stays blank because the popup
    // already names them.
    const shares = taken.map((one, index) => ({ from: '', to: one.nickname, id: content?.id ?? 0, num: parts[index] }));
    $ui._list.$ScrollViewE.initScrollview(shares, 'giftShare');
  }
}

/**
 * The height can be set for the words, which need 46: they run from 32 to 78, and the next fact
 * starts at 82.
 */
const fact = (key: string, top: number, value: Piece, height = 28): Piece =>
  row(key, { left: 0, right: 0, top, height, gap: 10 }, [text('caption', { key, size: 18, color: color.dim }), value]);

export default screen(guildWelfareDetailsPrefab, [
  popup('7_guild46', { width: 620, height: 560 }, [
    fact('7_guild47', 0, text('_labFrom', { size: 20, bold: true })),
    fact('7_guild50', 32, text('_labWords', { size: 18, width: 480, height: 46, flow: 'fit', align: 'left' }), 46),
    fact('7_guild48', 82, text('_labParts', { size: 20, bold: true })),
    fact('7_guild49', 114, countdown('_time', { size: 20, bold: true, color: color.cyan })),
    list('_list', {
      left: 0,
      right: 0,
      top: 156,
      bottom: -8,
      cell: giftShare,
      gap: 4,
      stretch: true,
      empty: '4_guild90',
    }),
  ]),
]);
