/*
 * Runs the questioning as a loop of request and redraw: a tap or the clock sends a step, the reply
 * brings the whole state, and showStage derives the screen from it. That state is kept here and in
 * the campaign's stores, so the questioning can be resumed at any stage. The busy flag goes up
 * with each request and comes down when a stage is shown or the request fails, which keeps taps
 * from overlapping. The end is a finished event, won or lost, or a battle.
 */
import type { Node } from '../../../engine/node/Node';
import { tween, tweens } from '../../../engine/time/Tween';
import { CurEmbattleMgr } from '../../../formation/CurEmbattleMgr';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { relabel } from '../../../foundation/layout/controls';
import type { ItemEntry, Message } from '../../../net/protocol';
import { mainLineHelper } from '../../state/mainLineHelper';
import { celebration, EventGame, type GameEvent } from '../EventGame';
import { type Choice, feignItem } from './feignItem';
import { isAskedOut, silence, type Torture, TortureStep } from './questioning';

/** Mechanic, courier, cook, inspector, medic, singer: their ids count from 1. */
const feignIcons = ['', 'wrench', 'mail', 'food', 'report', 'heal', 'music'];
/** The guard takes in an answer before the next question. */
const reactionSeconds = 1.3;
/** How long the guard thinks it over. */
const thinkingSeconds = 1.8;

/** A guard who asks questions, and a disguise whose papers have to be remembered. The server decides what he believes. */
export class crossExaminationPrefab extends EventGame {
  protected readonly wonText = 'game_guard_done';
  protected readonly help = {
    seenKey: 'crossexamination_help',
    screen: 'mainScene/prefabs/mainLinePrefab/crossExaminationPrefab/crossExaminationHelpPrefab',
  };
  /**
   * Null until the first reply; the busy flag, true from the start, holds taps back until then.
   */
  private torture: Torture | null = null;
  /** A reply is on its way, or the guard is busy with the last one. */
  private isBusy = true;

  /** For a questioning that was decided before. It opens where it stood in any case. */
  anserResultLayer(event: GameEvent): void {
    this.init(event);
  }

  protected begin(): void {
    this.showPrice();
    this.showChoices([]);
    // The reply is stored before playAfterHelp runs, so play finds a state to show even when the
    // help delays it. Without a reply the screen gives up and closes.
    this.ask(
      mainLineHelper.eventGatherHandle,
      { type: TortureStep.begin },
      () => this.playAfterHelp(),
      () => this.giveUp(),
    );
  }

  protected play(): void {
    if (this.torture) this.showStage(this.torture);
  }

  /**
   * Sends one step and stores its reply before `then` runs. After a success the busy flag stays
   * up, and `then` has to lead to showStage, which lowers it. After a failure the stage stays as
   * it was, with its clock stopped, and taps count again.
   */
  private ask(
    step: typeof mainLineHelper.choiceFeign,
    fields: Pick<Message<'game.threadHandler.tortureEvent'>, 'type' | 'index'>,
    then: (torture: Torture) => void,
    onFail = () => {},
  ): void {
    this.isBusy = true;
    // Nor does silence answer meanwhile.
    this.$ui._clock.$gameClock.stop();
    const onDone = ({ result: { torture } }: { result: { torture: Torture } }) => {
      // Stored even if the screen has closed meanwhile, so that the progress isn't lost; what
      // follows needs live nodes and is skipped.
      this.take(torture);
      if (this.isValid) then(torture);
    };
    step({ ...this.slot, ...fields }, onDone, () => {
      this.isBusy = false;
      onFail();
    });
  }

  /** The campaign remembers how far it has come. */
  private take(torture: Torture): void {
    const { mainLineData, principalLineData } = AppMain.Invoke;
    this.torture = torture;
    for (const store of [mainLineData, principalLineData]) store.setMainLineInfo({ torture });
  }

  // ---- the stages

  private showStage(torture: Torture): void {
    // The order of the tests below matters: a verdict comes before all else, then the missing
    // disguise, then papers to read, then an open question. What remains is a guard who has yet to
    // decide.
    const { feign, papers, question, questions, answers, whether } = torture;
    const { _choices, _papers, _rate, _btn_main, _btn_side, _clock, _btn_bribe, _txt_stage, _txt_hint, _txt_asked } =
      this.$ui;
    this.isBusy = false;
    _clock.active = Boolean(question);
    _clock.$gameClock.stop();
    _choices.active = !papers;
    _papers.active = Boolean(papers);
    _rate.active = Boolean(feign);
    _txt_hint.active = !feign;
    // Counts the question being asked: with two answers given out of five, it reads 3/5.
    _txt_asked.$Label.string = question ? `${answers.length + 1}/${questions}` : '';
    _btn_main.active = Boolean(papers) || isAskedOut(torture) || whether === 0;
    // The side button and the bribe share one place. A verdict of 0 shows the first, no verdict
    // the second, so they never appear together.
    _btn_side.active = whether === 0;
    _btn_bribe.active = whether === undefined;
    this.showRate(torture.rate);
    if (feign) _txt_stage.$i18nLabel.init('game_guard_feign', [`LAN.feign_${feign.id}`]);
    else _txt_stage.$i18nLabel.init('game_guard_choose');
    if (whether !== undefined) this.showResult(whether === 1);
    else if (!feign) this.offerFeigns(torture);
    else if (papers) this.showPapers(papers);
    else if (question) this.showQuestion(question);
    else this.say('game_guard_think', 'calm', 'game_guard_goOn', torture.rate < 100 ? 'game_guard_thinkAdvice' : '');
  }

  private offerFeigns({ feigns }: Torture): void {
    this.say('game_guard_stop', 'fierce');
    // A tapped position is sent to the server as the index, so the disguises have to keep the
    // order in which they came. Id 1 takes the text feign_1 and the wrench icon.
    this.showChoices(
      feigns.map(({ id, rate, lines }) => ({
        text: `feign_${id}`,
        icon: `ui/icon/${feignIcons[id]}`,
        detail: ['game_guard_lines', [lines]],
        rate: `${rate}%`,
      })),
    );
  }

  private showPapers(papers: number[]): void {
    this.say('game_guard_papers', 'calm', 'game_guard_handOver', 'game_guard_papersAdvice');
    papers.forEach((value, line) => {
      this.$ui[`_line${line}`].active = value > 0;
      this.$ui[`_txt_value${line}`].$i18nLabel.init(value ? `papers_${line}_${value}` : '');
    });
  }

  private showQuestion({ line, answers }: NonNullable<Torture['question']>): void {
    // The third number of the column is the time for one answer, in seconds. When it runs out,
    // silence is sent as the answer.
    const [, , seconds] = this.measure('game4_questions');
    this.say(`game_guard_question${line}`, 'calm');
    this.showChoices(answers.map((value) => ({ text: `papers_${line}_${value}` })));
    const { $gameClock } = this.$ui._clock;
    $gameClock.wind(seconds, () => this.answer(silence));
    $gameClock.run();
  }

  /**
   * A lost verdict waits for the player to fight or look for another way. A won one ends by
   * itself.
   */
  private showResult(isWon: boolean): void {
    if (!isWon) return this.say('game_guard_lost', 'fierce', 'game_guard_fight', 'game_guard_lostWays');
    this.say('game_guard_won', 'glad');
    // The event is already ending, so no tap may start anything more.
    this.isBusy = true;
    // First he lets the player in.
    this.celebrate(reactionSeconds);
    // The outcome is handed on after 2 + 1.3 = 3.3 seconds, leaving the band its full time after
    // the guard's reaction.
    this.finish(celebration + reactionSeconds);
  }

  // ---- what the player does

  private choose(index: number): void {
    // One set of items serves both disguises and answers; the state tells which of the two a tap
    // means.
    if (this.isBusy || !this.torture) return;
    if (this.torture.question) return this.answer(index);
    // An answer that was given still stands there.
    if (this.torture.feign) return;
    this.ask(mainLineHelper.choiceFeign, { index }, (torture) => this.showStage(torture));
  }

  private answer(index: number): void {
    // The count before the reply is the position of the new answer: with two given, its result
    // stands at index 2. The remainder by 3 rotates three wordings, so the fourth answer uses
    // number 0 again.
    const before = this.torture!.answers.length;
    this.ask(mainLineHelper.eventGatherHandle, { type: TortureStep.answer, index }, (torture) => {
      const isRight = torture.answers[before];
      this.isBusy = true;
      this.say(
        isRight ? `game_guard_right${before % 3}` : `game_guard_wrong${before % 3}`,
        isRight ? 'glad' : 'fierce',
      );
      AppMain.Invoke.AudioMgr.playSound(isRight ? 'plotRoleFeel' : 'alarm');
      // Whoever said nothing has no answer left to tap.
      if (index === silence) this.showChoices([]);
      else this.$ui._choices.children[index]?.getComponent(feignItem)?.mark(isRight);
      this.showRate(torture.rate);
      // Taps stay blocked during the reaction, until showStage lowers the flag. The new state is
      // stored by then, so closing the screen early loses nothing.
      this.scheduleOnce(() => this.showStage(torture), reactionSeconds);
    });
  }

  /**
   * One button with three meanings, tested in this order: hand over the papers, fight after a lost
   * verdict, or ask for the verdict.
   */
  _onBtn_mainTouchEnd(): void {
    const { torture } = this;
    if (this.isBusy || !torture) return;
    if (torture.papers) {
      const step = { type: TortureStep.handOver };
      this.ask(mainLineHelper.eventGatherHandle, step, (next) => this.showStage(next));
    } else if (torture.whether === 0) this.fight();
    else this.ask(mainLineHelper.getFeignRateIsWin, {}, (next) => this.think(next));
  }

  /** Finds another way in: the event ends lost. */
  _onBtn_sideTouchEnd(): void {
    if (this.isBusy) return;
    // Keeps a second tap from finishing the event twice.
    this.isBusy = true;
    this.finish();
  }

  _onBtn_bribeTouchEnd(): void {
    // Open at any stage before the verdict. The price is checked here first, so no request goes
    // out when the bag can't cover it.
    if (this.isBusy || this.torture?.whether !== undefined) return;
    if (!AppMain.Invoke.Bag.covers(this.price)) return TooltipText.i18nShow('speed_up_tips2');
    this.ask(mainLineHelper.bribery, {}, (torture) => this.showStage(torture));
  }

  private fight(): void {
    const threadId = this.event.threadId ?? AppMain.Invoke.mainLineData.getFocus().threadId;
    // Has to be set before closing: otherwise onDestroy would leave the event that the battle has
    // just taken over.
    this.goesOn = true;
    CurEmbattleMgr.goMainEmbattle({ threadId, id: this.event.pos, eventId: this.event.id });
    this.close();
  }

  // ---- the guard

  /** What he says and how he looks at it; the button that answers him, and what the player should know. */
  private say(words: string, mood: string, button?: string, advice?: string): void {
    const { _txt_guard, _txt_advice, _btn_main } = this.$ui;
    _txt_guard.$i18nLabel.init(words);
    // Missing or empty advice hides its text. A missing button leaves the old label, as showStage
    // decides whether the button is visible.
    _txt_advice.active = Boolean(advice);
    if (advice) _txt_advice.$i18nLabel.init(advice);
    _txt_guard.opacity = 0;
    tween<Node>(_txt_guard).to(0.2, { opacity: 255 }).start();
    this.$ui._guard.$Talker.feel(mood);
    if (button) relabel(_btn_main, button);
  }

  /** The needle swings over the chance and comes to rest on its outcome. */
  private think(torture: Torture): void {
    const { _needle, _btn_main, _bar } = this.$ui;
    this.isBusy = true;
    _btn_main.active = false;
    this.say('game_guard_thinks', 'calm');
    // A win ends inside the filled part of the bar, a loss beyond it: at a rate of 50 the needle
    // rests at 30 or at 75.
    const end = torture.whether ? torture.rate * 0.6 : torture.rate + (100 - torture.rate) * 0.5;
    // Turns a percentage into a place along the bar, measured from its middle: on a width of 410,
    // 0 lies 205 to the left and 75 lies 102.5 to the right.
    const at = (share: number) => ({ x: _bar.x + (share / 100 - 0.5) * _bar.width, y: _bar.y });
    _needle.active = true;
    // The three swings add up to the 1.8 seconds of thinking; 0.4 seconds later the verdict is
    // shown.
    tween<Node>(_needle)
      .set(at(0))
      .to(thinkingSeconds * 0.3, at(100), 'sineInOut')
      .to(thinkingSeconds * 0.3, at(0), 'sineInOut')
      .to(thinkingSeconds * 0.4, at(end), 'sineOut')
      .delay(0.4)
      .call(() => this.showStage(torture))
      .start();
  }

  private showRate(rate: number): void {
    const { _bar, _txt_rate } = this.$ui;
    const { $ProgressBar } = _bar;
    _txt_rate.$Label.string = `${rate}%`;
    // A tween still running from the last rate would go on writing the same progress.
    tweens.stop($ProgressBar);
    tween($ProgressBar)
      .to(0.4, { progress: rate / 100 }, 'cubicOut')
      .start();
  }

  private showChoices(choices: Choice[]): void {
    this.$ui._choices.children.forEach((node, index) => {
      // Items beyond the given choices are hidden, so an empty list clears them all. Each shown
      // item gets a handler with its own index.
      node.active = index < choices.length;
      if (choices[index]) node.getComponent(feignItem)!.setData({ ...choices[index], onTap: () => this.choose(index) });
    });
  }

  private get price(): ItemEntry {
    return AppMain.Invoke.MainLineManager.price('jump_inquiry_cost');
  }

  private showPrice(): void {
    const { Bag, Loader } = AppMain.Invoke;
    const { id, num } = this.price;
    const { _img_price, _txt_price } = this.$ui;
    Loader.loadSpriteFrame(Bag.smallPicture(id), _img_price.$Sprite);
    _txt_price.$Label.string = num;
  }
}
