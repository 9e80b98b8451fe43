import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import type { MainEventResult } from '../eventOutcome';
import { fadeIn } from '../events/startEvent';
import { mainLineHelper } from '../mainLineHelper';
import { showOutcome } from '../result/showOutcome';
import { playTalk } from '../talk/playTalk';

export const shop = 'mainScene/prefabs/principalLinePrefab/principalLineShopPrefab';

/** The campaign: the map of the chapter, what the next stop offers, and what follows each event. */
export class mainLinePrefab extends Thor {
  static override readonly className: string = 'mainLinePrefab';

  override start(): void {
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    this.$ui._navigationPrefab.$navigationPrefab.switch('_btnReversi');
    mainLineHelper.whenLoaded(() => this.showChapter());
  }

  override onDestroy(): void {
    mainLineHelper.endFlow();
    AppMain.Invoke.mainLineData.setBackChapterState(false);
  }

  /** The chapter in which the player stands. */
  @isComponentValid
  private showChapter(): void {
    const { mainLineData } = AppMain.Invoke;
    const place = mainLineData.GetChapterLev(mainLineData.getFocus().threadId);
    if (place) this.$ui._map.$chapterMap.draw(place[0]);
    this.showPanels();
  }

  private showPanels(): void {
    const { mainLineData, Config } = AppMain.Invoke;
    const { _top, _event } = this.$ui;
    const { threadId } = mainLineData.getFocus();
    const showsCamps = Config.getRowAttr('principal_chapter', 'id', threadId, 'is_show_camp', true);
    _top.active = mainLineData.getBackChapterState() || Boolean(showsCamps);
    _top.$mainLineTopPrefab.updateUI();
    _event.$mainLineEventPrefab.initUI();
  }

  private onCampaign(command: string, outcome: MainEventResult, isShown = false): void {
    if (command === 'finishMainEvent') this.onEventOver(outcome, isShown);
  }

  // ---- after an event: what it brought, who has the last word, and the next stop

  private onEventOver(outcome: MainEventResult, isShown: boolean): void {
    // Lost, or over already: the player may try again.
    if (!outcome.bFinishEvent) {
      mainLineHelper.endFlow();
      return this.showPanels();
    }
    mainLineHelper.setProgress(true);
    if (isShown) this.playAfterTalk(outcome);
    else showOutcome(outcome, () => this.playAfterTalk(outcome));
  }

  @isComponentValid
  private playAfterTalk(outcome: MainEventResult): void {
    const { event_id } = outcome;
    const after_talk_id = AppMain.Invoke.Config.getRowAttr(
      'prcipal_event',
      'event_id',
      event_id,
      'after_talk_id',
      true,
    );
    const endEvent = () => fadeIn(() => this.moveOn(outcome));
    if (after_talk_id) playTalk({ event_id, after_talk_id, endEvent });
    else this.moveOn(outcome);
  }

  @isComponentValid
  private moveOn({ chapterNext }: MainEventResult): void {
    mainLineHelper.endFlow();
    if (chapterNext) return this.showChapter();
    this.$ui._map.$chapterMap.advance(() => {
      this.showPanels();
      slideIn(this.$ui._event, { x: this.$ui._event.width });
    });
  }
}
