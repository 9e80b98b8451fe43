/*
 * Runs the popup that offers to replay a finished chapter. Its data is a chapter and level pair,
 * of which only the chapter is used. The popup fills in the name, camps and rewards, then works
 * out from the chapter before whether the replay is open. If it is, the button asks the server
 * side helper for the replay and the map turns to it; if not, the other button leads to the
 * chapter that is still to be seen.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { amberButton, list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, richText, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import rewardIcon from '../../home/items/rewards/rewardIcon';
import costCount from '../../home/prices/costCount';
import { markCamps } from '../camps/campView';
import { mainLineHelper } from '../state/mainLineHelper';
import type { ChapterLev } from '../tables/ThreadTable';
import { endingCompletion, lastThreadOf, replaysLeft, visitChapter } from './chapters';
import { offerRunningReplay } from './principalLineTipsPrefab';

const camps = '$bundleRes/public/img/mainLine/img_camp';
const met = '#dee4e1';
const unmet = '#c2313c';

/** What playing a finished chapter again takes and brings, and its beginning. */
export class mainLineChallengeResetPrefab extends DataThor<ChapterLev> {
  protected override show([chapter]: ChapterLev): void {
    const { Config, MainLineManager } = AppMain.Invoke;
    // The chapter must have a row in this table; without one the next line fails.
    const row = Config.get('principal_renown_chapter')!.getRowFromColName('chapter', chapter)!;
    this.$ui._txt_name.$i18nLabel.init(row.chapter_name);
    const signs = [this.$ui._img_camp0, this.$ui._img_camp1];
    markCamps(signs, MainLineManager.GetChapterCamps(chapter), (camp) => `${camps}${camp}`);
    // The entries are copied so that the click flag isn't written into the shared table row.
    const rewards = row.repeat_challenge_reward.map((entry) => ({ ...entry, isClickShowInfo: true }));
    this.$ui._rewards.$ScrollViewE.initScrollview(rewards, 'rewardItem');
    // Only the first cost counts; an empty list gives undefined, and the cost stays hidden.
    this.showCondition(row.cost[0]);
  }

  /** The chapter that has to be seen whole first. */
  private get before(): number {
    return this.content[0] - 1;
  }

  /**
   * Switches the bottom strip between two states, replay with its cost or closed with the way
   * there, and words the condition to match.
   */
  private showCondition(cost?: { id: number; num: number }): void {
    const { _txt_condition, _btn_replay, _btn_closed, _btn_goTo, _txt_goTo, _cost } = this.$ui;
    const { before } = this;
    // Only the last thread of the chapter before is measured: for chapter 2 that is 10009, and
    // with one of three events seen the result is 33, so the replay stays closed.
    const seen = endingCompletion(lastThreadOf(before));
    const isOpen = seen >= 100;
    _btn_replay.active = isOpen;
    _cost.active = isOpen && cost !== undefined;
    if (cost) _cost.$costCount.setData(cost);
    for (const button of [_btn_closed, _btn_goTo]) button.active = !isOpen;
    // Before chapter 1 comes 0, the prologue, which has no number to show and so gets texts of its
    // own here and below.
    _txt_goTo.$i18nLabel.init(before ? '6_mainLine_10026' : 'ui_toPrologue', [before]);
    if (isOpen) {
      const left = replaysLeft();
      const most = AppMain.Invoke.MainLineManager.setting('repeat_num');
      // With 2 of 3 replays left the text gets the met colour, 2 and 3; at 0 left the number takes
      // the unmet colour.
      _txt_condition.$i18nLabel.init('6_mainLine_10046', [left ? met : unmet, left, most]);
    } else if (before) _txt_condition.$i18nLabel.init('6_mainLine_10025', [before, unmet, seen, '100']);
    else _txt_condition.$i18nLabel.init('6_mainLine_10045', [unmet, seen, '100']);
  }

  _onBtn_goToTouchEnd(): void {
    visitChapter(this.before);
    this.close();
  }

  _onBtn_replayTouchEnd(): void {
    // If a replay is already running, no second one is requested, and closing this popup is left
    // to the callback.
    if (offerRunningReplay(() => this.close())) return;
    const [chapterId] = this.content;
    // The popup closes without waiting for the answer. The chapter was taken out of the content
    // beforehand, so the callback doesn't depend on the closed popup; the map turns only once the
    // callback runs.
    mainLineHelper.threadBack({ chapterId }, () => {
      TooltipText.i18nShow('6_mainLine_10059');
      visitChapter(chapterId);
    });
    this.close();
  }
}

const wide = { left: 0, right: 0 };
const line = { ...wide, size: 18, flow: 'fit', color: color.dim } as const;

/**
 * The names with an underscore are reached through this.$ui above, and the handlers carry the
 * button names too, so renaming a piece means renaming both.
 */
export default screen(mainLineChallengeResetPrefab, [
  popup('6_mainLine_10022', { width: 640, height: 456 }, [
    text('_txt_name', { left: 0, width: 460, top: 4, size: 26, bold: true }),
    row('camps', { right: 0, top: 0, width: 96, height: 44, justify: 'end' }, [
      picture('_img_camp0', '', { width: 44, height: 44 }),
      picture('_img_camp1', '', { width: 44, height: 44 }),
    ]),
    text('renown', { ...line, key: '6_mainLine_10023', top: 50, height: 28 }),
    text('goals', { ...line, key: '6_mainLine_10024', top: 80, height: 46 }),
    list('_rewards', { ...wide, top: 138, height: 100, horizontal: true, cell: rewardIcon }),
    framed('condition', 'ui/well', { ...wide, bottom: 72, height: 44 }, [
      richText('_txt_condition', { size: 18, align: 'center' }),
    ]),
    placed('_cost', costCount, { left: 0, bottom: 0, height: 56, active: false }),
    amberButton('_btn_replay', '6_mainLine_10022', { right: 0, bottom: 0, width: 400, height: 56, size: 24 }),
    framed('_btn_closed', 'ui/buttonOff', { left: 0, bottom: 0, width: 250, height: 56 }, [
      text('label', { key: '6_mainLine_10022', size: 22, bold: true, color: color.dim }),
    ]),
    framed('_btn_goTo', 'ui/buttonMain', { right: 0, bottom: 0, width: 326, height: 56, with: has(Button) }, [
      text('_txt_goTo', { left: 12, right: 12, size: 24, bold: true, align: 'center', color: color.onAmber }),
    ]),
  ]),
]);
