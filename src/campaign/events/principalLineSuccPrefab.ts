/*
 * Fills a popup of up to three stacked blocks, for experience, changes and rewards, from one event
 * result, and fits the panel to the blocks that stay visible. Filling comes first; measuring and
 * the reward popups are scheduled after it. A tap on the mask or the close button runs the
 * caller's callback and then closes.
 */
import battleEndSkbd from '../../formation/results/blocks/battleEndSkbd';
import { blockTag } from '../../formation/results/blocks/blockTag';
import levelBlock from '../../formation/results/blocks/levelBlock';
import { rewardBlock, rewardPanel } from '../../formation/results/blocks/rewardBlock';
import { expIn, withoutExp } from '../../formation/results/spoils';
import { AppMain } from '../../foundation/AppMain';
import { Event } from '../../foundation/EventManager';
import { popup } from '../../foundation/layout/controls';
import { column, placed, screen, whole } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { debounce } from '../../foundation/ui/GameDecorator';
import { buildDrawCardPrefab } from '../../gacha/buildDrawCardPrefab';
import type { MainEventResult } from '../state/eventOutcome';

/** Between the blocks, and the popup's title and edges. */
const gap = 10;
const aroundBlocks = 85;
const beat = 0.1;
/**
 * Caps the wait before the reward popups: three rewards wait 0.3 seconds, seven or more 0.7.
 */
const mostBeats = 7;

/** What an event without a battle brought. */
export class principalLineSuccPrefab extends DataThor<MainEventResult> {
  private onClose: () => void = () => {};

  override onLoad(): void {
    AppMain.Invoke.AudioMgr.playSound('evolve_success');
  }

  override onDestroy(): void {
    // Chapter and level are read as the popup goes and become part of the event name, so a
    // listener has to use the same pair.
    const [chapter, lev] = AppMain.Invoke.MainLineManager.GetFinishChapterLev();
    Event.emit(`guide_main_event_ui_end_${chapter}_${lev}`);
  }

  override setData(outcome: MainEventResult, onClose = () => {}): void {
    this.onClose = onClose;
    super.setData(outcome);
  }

  protected override show(outcome: MainEventResult): void {
    const { rewards, oldLevel: level, oldExp: levelExp, levelUpRewards } = outcome;
    const { _level, _changes, _rewards } = this.$ui;
    // Experience is shown by the level block, so it leaves the list; if nothing else remains, the
    // reward block is hidden.
    const shown = withoutExp(rewards);
    _level.$levelBlock.setData({ exp: expIn(rewards)?.num ?? 0, level, levelExp, levelUpRewards });
    _changes.$battleEndSkbd.setData(outcome);
    _rewards.active = shown.length > 0;
    if (shown.length) _rewards.$rewardBlock.setData({ rewards: shown, rows: 1, isClickShowInfo: true });
    // An event that changed nothing for the camps hides its block as it starts.
    this.scheduleOnce(() => this.fit());
    if (!buildDrawCardPrefab.setPopReward(rewards)) return;
    this.scheduleOnce(() => buildDrawCardPrefab.showPopReward(), beat * Math.min(shown.length, mostBeats));
  }

  private fit(): void {
    const { _level, _changes, _rewards, _panel } = this.$ui;
    const parts = [_level, _changes, _rewards].filter(({ active }) => active);
    // Starts from 75 because each block adds a gap, though the last needs none: heights of 100 and
    // 150 give 75 + 110 + 160 = 345, which is 85 around them and one gap between.
    _panel.height = parts.reduce((sum, { height }) => sum + height + gap, aroundBlocks - gap);
  }

  _onMaskTouchEnd(): void {
    this.leave();
  }

  override _onBtnCloseTouchEnd(): void {
    this.leave();
  }

  /** Once, however often it was tapped. */
  @debounce(200)
  private leave(): void {
    this.onClose();
    this.close();
  }
}

export default screen(principalLineSuccPrefab, [
  popup('5_workShopGetReward', { width: 732, height: 470 }, [
    column('blocks', { ...whole, gap }, [
      placed('_level', levelBlock),
      placed('_changes', battleEndSkbd),
      placed('_rewards', rewardPanel(rewardBlock, blockTag('1_reversi_10030'))),
    ]),
  ]),
]);
