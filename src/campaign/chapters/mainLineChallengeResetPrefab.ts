import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { DataThor } from '../../foundation/ui/DataThor';
import { markCamps } from '../camps/campView';
import { mainLineHelper } from '../state/mainLineHelper';
import { endingCompletion, lastThreadOf, replaysLeft, visitChapter } from './chapters';
import { offerRunningReplay } from './principalLineTipsPrefab';

const camps = '$bundleRes/public/img/mainLine/img_camp';
const met = '#dee4e1';
const unmet = '#c2313c';

/** What playing a finished chapter again takes and brings, and its beginning. Shows the chapter that it was given. */
export class mainLineChallengeResetPrefab extends DataThor<number> {
  static override readonly className: string = 'mainLineChallengeResetPrefab';

  protected override show(chapter: number): void {
    const { Config } = AppMain.Invoke;
    const row = Config.get('principal_renown_chapter')!.getRowFromColName('chapter', chapter)!;
    this.$ui._txt_name.$i18nLabel.init(row.getValFromColName('chapter_name'));
    const signs = [this.$ui._img_camp0, this.$ui._img_camp1];
    markCamps(signs, row.getValFromColName('camp_id'), (camp) => `${camps}${camp}`);
    const rewards = row
      .getValFromColName('repeat_challenge_reward')
      .map((entry) => ({ ...entry, isClickShowInfo: true }));
    this.$ui._rewards.$ScrollViewE.initScrollview(rewards, 'rewardItem');
    this.showCondition(chapter, row.getValFromColName('cost')[0]);
  }

  /** The story before it has to be seen whole. */
  private showCondition(chapter: number, cost?: { id: number; num: number }): void {
    const { _txt_condition, _btn_replay, _btn_closed, _btn_goTo, _txt_goTo, _cost } = this.$ui;
    const before = chapter - 1;
    const seen = endingCompletion(lastThreadOf(before));
    const isOpen = seen >= 100;
    _btn_replay.active = isOpen;
    _cost.active = isOpen && cost !== undefined;
    if (cost) _cost.$costCount.setData(cost);
    for (const button of [_btn_closed, _btn_goTo]) button.active = !isOpen;
    _txt_goTo.$i18nLabel.init(before ? '6_mainLine_10026' : 'ui_toPrologue', [before]);
    if (isOpen) {
      const left = replaysLeft();
      const most = AppMain.Invoke.MainLineManager.setting('repeat_num');
      _txt_condition.$i18nLabel.init('6_mainLine_10046', [left ? met : unmet, left, most]);
    } else if (before) _txt_condition.$i18nLabel.init('6_mainLine_10025', [before, unmet, seen, '100']);
    else _txt_condition.$i18nLabel.init('6_mainLine_10045', [unmet, seen, '100']);
  }

  _onBtn_goToTouchEnd(): void {
    visitChapter(this.data! - 1);
    this.close();
  }

  _onBtn_replayTouchEnd(): void {
    if (offerRunningReplay(() => this.close())) return;
    const chapterId = this.data!;
    mainLineHelper.threadBack({ chapterId }, () => {
      TooltipText.i18nShow('6_mainLine_10059');
      visitChapter(chapterId);
    });
    this.close();
  }
}
