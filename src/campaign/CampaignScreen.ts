import { AppMain } from '../foundation/AppMain';
import { type CampaignCommand, EventKeyEnum } from '../foundation/EventKeyEnum';
import { Event } from '../foundation/EventManager';
import { openPopupOr } from '../foundation/loader/openPopup';
import { isComponentValid } from '../foundation/ui/GameDecorator';
import { Thor } from '../foundation/ui/Thor';
import { fadeIn } from './events/startEvent';
import type { MainEventResult } from './state/eventOutcome';
import { mainLineHelper } from './state/mainLineHelper';
import { lastWord } from './talk/lastWord';
import { playLastWord } from './talk/playTalk';

const result = 'mainScene/prefabs/principalLinePrefab/principalLineSuccPrefab';

/**
 * A view on which the story is played. When several lie over one another, the one in front follows each event to its end:
 * what it brought, who has the last word, the next stop. The others catch up when they show again.
 */
export abstract class CampaignScreen extends Thor {
  private isBehind = false;

  override start(): void {
    // An event whose formation rests below keeps nobody from beginning one here.
    mainLineHelper.endFlow();
    Event.on(EventKeyEnum.switch_principalLine, this.onCampaign, this);
    // Whoever was interrupted there hears first how the last event ended.
    playLastWord(lastWord.owed(), () => fadeIn(() => {}));
  }

  override onDestroy(): void {
    mainLineHelper.endFlow();
  }

  override onOpacityByFullScreen(opacity: 0 | 255): void {
    if (!opacity || !this.isBehind) return;
    this.isBehind = false;
    this.catchUp();
  }

  /** The event is over and the player stands where he stood, as after a lost battle. */
  protected abstract stay(): void;
  protected abstract moveOn(outcome: MainEventResult): void;
  /** The story went on without this view: another one lay above it, or the connection was lost. */
  protected abstract catchUp(): void;

  protected onCampaign(command: CampaignCommand, outcome?: unknown, isShown?: boolean): void {
    if (command !== 'finishMainEvent' && command !== 'storyWentOn') return;
    if (!this.isInFront()) this.isBehind = true;
    else if (command === 'storyWentOn') this.catchUp();
    else this.onEventOver(outcome as MainEventResult, isShown === true);
  }

  private isInFront(): boolean {
    const views = AppMain.Invoke.Loader.getNodeTop()?.children.filter((node) =>
      node.getComponent(CampaignScreen.className),
    );
    return views?.at(-1) === this.node;
  }

  private onEventOver(outcome: MainEventResult, isShown: boolean): void {
    if (!outcome.bFinishEvent) {
      mainLineHelper.endFlow();
      return this.stay();
    }
    mainLineHelper.setProgress(true);
    const onClose = () => this.playAfterTalk(outcome);
    if (isShown) onClose();
    else openPopupOr(onClose, result, outcome, onClose);
  }

  @isComponentValid
  private playAfterTalk(outcome: MainEventResult): void {
    const { event_id, bWin } = outcome;
    const isTold = bWin && playLastWord(event_id, () => fadeIn(() => this.goOn(outcome)));
    if (!isTold) this.goOn(outcome);
  }

  @isComponentValid
  private goOn(outcome: MainEventResult): void {
    mainLineHelper.endFlow();
    this.moveOn(outcome);
  }
}
