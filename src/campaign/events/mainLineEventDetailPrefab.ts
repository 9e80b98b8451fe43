/*
 * Fills a popup with the rewards and events of one thread, whose id is the data. The thread id is
 * turned into chapter and level, which the title and the reward lookup need; the events are looked
 * up by the id itself. The panel's height follows from the number of events.
 */
import { AppMain } from '../../foundation/AppMain';
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { RewardEntry } from '../../home/items/rewards/getItems';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import eventItem from './mainLineEventItem';

/** Each row with the gap below it, and everything else in the popup. */
const eventHeight = 114;
/**
 * The events list begins 174 below the top of the popup's content, so this has to grow along with
 * anything placed above the list.
 */
const aroundEvents = 256;

/** All events of a thread with its rewards, as the player finds them by a tap on its stop. */
export class mainLineEventDetailPrefab extends DataThor<number> {
  protected override show(threadId: number): void {
    const { MainLineManager, Config, mainLineData } = AppMain.Invoke;
    const { _popupTitle, _txt_rewards, _txt_events, _rewards, _events, _panel } = this.$ui;
    // The id must belong to a known thread: a missing place would throw here.
    const [chapter, lev] = mainLineData.GetChapterLev(threadId)!;
    // Thread ids are compared as an order. The thread at which the player stands isn't passed yet,
    // so it gets the headings for what lies ahead.
    const isPassed = threadId < (mainLineData.getMainLineInfo().threadId ?? 0);
    _popupTitle.$i18nLabel.init(Config.getRowAttr('principal_chapter', 'id', threadId, 'lev_name_default')!, [
      MainLineManager.numberInText(chapter, lev).join('-'),
    ]);
    _txt_rewards.$i18nLabel.init(isPassed ? '6_mainLine_10039' : '6_mainLine_10009');
    _txt_events.$i18nLabel.init(isPassed ? '6_mainLine_10040' : '6_mainLine_10010');
    // Each entry is copied, so the click flag doesn't end up in the entries that were handed out.
    const rewards = MainLineManager.GetChapterLevReward(chapter, lev).map(
      (entry): RewardEntry => ({ ...entry, isClickShowInfo: true }),
    );
    _rewards.$ScrollViewE.initScrollview(rewards, 'rewardItem');
    const events = mainLineData.getChapterAllEvents(threadId);
    // Three events give 256 + 3 × 114 = 598. The 114 is a row of 108 and the list's gap of 6, so a
    // change to either has to be made there too.
    _panel.height = aroundEvents + events.length * eventHeight;
    _events.$ScrollViewE.initScrollview(events, 'mainLineEventItem');
  }
}

const heading = { left: 0, right: 0, size: 18, weight: 600, color: color.dim } as const;

export default screen(mainLineEventDetailPrefab, [
  popup('', { width: 412, height: 600 }, [
    text('_txt_rewards', { ...heading, top: 0 }),
    list('_rewards', { left: 0, right: 0, top: 30, height: 100, horizontal: true, cell: rewardIcon }),
    text('_txt_events', { ...heading, top: 144 }),
    list('_events', { left: 0, right: 0, top: 174, bottom: 0, gap: 6, cell: eventItem }),
  ]),
]);
