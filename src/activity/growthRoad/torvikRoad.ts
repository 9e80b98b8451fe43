/*
 * Runs the growth road's screen, where a player looks at stages, claims rewards and climbs to the
 * next landing. Two indexes carry it: reached, which follows the claimed tasks, and chosen, which
 * the side panel shows. Task progress reads the reached stage anew and either starts the walk or
 * just redraws. Claims go out through claimTasks, and the screen moves on only when a progress
 * event comes back.
 */
import { Currency } from '../../data/bag/itemKinds';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, lightAmber, panel, relabel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, type Piece, picture, placed, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { fullScreen } from '../../home/fullScreen';
import headPrefab from '../../home/items/heads/headPrefab';
import { claimCard } from '../../home/items/rewards/claimCard';
import { rewards } from '../../home/items/rewards/rewardRow';
import { claimTasks } from '../tasks/claimTasks';
import { rewardOf, stateOf, taskGoal } from '../tasks/taskLists';
import { landings, stairsAt, stairsView } from './landings';
import { landingPiece } from './roadLanding';
import { readyOf, roadStages, shareDone, stageReached, stepsOf } from './roadStages';

/**
 * How long the head walks; the next stage is chosen only after that.
 */
const walkSeconds = 1.2;
/**
 * Height of the head above the floor's middle, multiplied by the landing's size as the picture is.
 */
const headAbove = 96;
/**
 * The column of steps is 402 - 20 - 20 = 362 wide, and the cards fill it.
 */
const stepCard = claimCard(362, 0);
/**
 * Language keys for the states of a step's card.
 */
const words = { claim: '3_torvikRoad3', go: '3_torvikRoad4', taken: '3_torvikRoad5' };

/** The way from the hangar to the sun: a landing for each stage, and what it takes to climb on. */
export class torvikRoad extends Thor {
  /**
   * Index of the stage in the side panel. Unlike reached, which may be 7 when everything is
   * claimed, it has to stay on one of the landings, 0 to 6.
   */
  private chosen = 0;
  /** Where the player's head stands. */
  private reached = 0;

  /**
   * Both indexes must be set before anything is drawn: stand needs reached, and the side panel
   * needs chosen. The head is put in its place at once here, since a walk is only for a stage
   * finished while the screen is open.
   */
  override start(): void {
    const { flag, headFrame, gender } = AppMain.Invoke.userData.getUserInfo();
    this.$ui._face.$headPrefab.setData({ flag, headFrame, gender });
    Event.on(EventKeyEnum.notify_updateTaskProgress, this.onProgress, this);
    this.reached = stageReached();
    this.chosen = Math.min(this.reached, landings.length - 1);
    this.stand();
    this.updateUI();
  }

  /**
   * The task id of the chosen stage, not its index.
   */
  private get stage(): number {
    return roadStages()[this.chosen];
  }

  updateUI(): void {
    this.showRoad();
    this.showStage();
  }

  // ---- the road

  private showRoad(): void {
    // Landings and stages are paired by index, so the torvik_road table has to hold a row for each
    // landing, in the same order.
    const { reached, chosen } = this;
    landings.forEach((_, stage) => {
      const choose = () => this.choose(stage);
      const landing = { stage, reached, isChosen: stage === chosen, done: shareDone(roadStages()[stage]), choose };
      this.$ui[`_landing${stage + 1}`].$roadLanding.setData(landing);
      // Stairs belong to the landing they start from and light up once its stage is claimed.
      const isLit = stage < reached;
      const stairs = this.$ui[`_stairs${stage + 1}`];
      const path = `ui/road/stairs${stage + 1}${isLit ? '_lit' : ''}`;
      // The last landing has no stairs, so the node is missing there.
      if (stairs) AppMain.Invoke.Loader.loadSpriteFrame(path, stairs.$Sprite);
    });
  }

  /**
   * Changes only what is looked at; the head stays where it stands.
   */
  private choose(stage: number): void {
    this.chosen = stage;
    this.updateUI();
  }

  /**
   * Once all stages are claimed the head stays on the last landing. For stage 0 with size 0.78 the
   * place is x -306 - 31.2 = -337.2 and y -218 + 74.88 = -143.12, so the head is to the left of
   * the floor's middle and above it.
   */
  private placeOf(stage: number): { x: number; y: number } {
    const { x, y, size } = landings[Math.min(stage, landings.length - 1)];
    return { x: x - 40 * size, y: y + headAbove * size };
  }

  private stand(): void {
    const { _head } = this.$ui;
    const { x, y } = this.placeOf(this.reached);
    _head.setPosition(x, y);
  }

  private onProgress(): void {
    // Tells others, such as the box on the home screen, before this screen redraws itself.
    Event.emit(EventKeyEnum.torvikRoad_update);
    const next = stageReached();
    // Progress within a stage leaves stageReached as it was, and then a redraw is enough. Only a
    // claimed stage reward raises it.
    if (next > this.reached) this.climb(next);
    else this.updateUI();
  }

  /** A stage is done: the player walks the stairs, then the next landing's lamps go on. */
  private climb(next: number): void {
    const { _head } = this.$ui;
    // Set before the walk, not after it, so that another progress event on the way doesn't start
    // the same climb again.
    this.reached = next;
    AppMain.Invoke.AudioMgr.playSound('principalFinish');
    // A walk still under way would pull the head to its old goal beside the new one.
    tweens.stop(_head);
    tween(_head)
      .to(walkSeconds, this.placeOf(next), 'sineInOut')
      .call(() => this.choose(Math.min(next, landings.length - 1)))
      .start();
    // Redraws at once, so the stairs are lit while the head walks and the side panel still shows
    // the old choice.
    this.updateUI();
  }

  // ---- the chosen stage

  private showStage(): void {
    const { stage, chosen } = this;
    const { Config } = AppMain.Invoke;
    const { _labStage, _labDone, _labWords, _steps, _rewards, _btnClaim } = this.$ui;
    const steps = stepsOf(stage);
    _labStage.$i18nLabel.init('4_activity1', [chosen + 1]);
    // Visible as long as a step of the stage isn't done, and hidden when all are.
    _labDone.active = shareDone(stage) < 1;
    _labWords.$i18nLabel.init(Config.getRowAttr('task', 'id', stage, 'quest_desc') ?? '');
    // Each card claims only its own step, while the button below claims whatever is ready in one
    // go.
    fillRows(
      _steps,
      stepCard,
      steps.map((id) => ({ ...taskGoal(id, () => claimTasks([id])), words })),
    );
    _rewards.$rewardRow.setData(rewardOf(stage));
    const isReady = this.ready.length > 0;
    lightAmber(_btnClaim, isReady);
    // What the button says when nothing can be claimed: the stage's reward is taken already, or
    // steps are still open.
    const missing = stateOf(stage) === 'taken' ? '3_torvikRoad5' : '7_torvikRoad2';
    relabel(_btnClaim, isReady ? '3_taskPrefab9' : missing);
  }

  /**
   * Worked out anew on each read, so a tap goes by the present state of the tasks and not by the
   * last drawing.
   */
  private get ready(): number[] {
    return readyOf(this.stage);
  }

  /**
   * When the last steps are ready, the list ends with the stage itself, so one tap claims them and
   * the stage's reward. The button can be tapped with nothing ready too, and then a short message
   * says why.
   */
  _onBtnClaimTouchEnd(): void {
    if (this.ready.length) claimTasks(this.ready);
    else TooltipText.i18nShow(stateOf(this.stage) === 'taken' ? '3_torvikRoad5' : '7_torvikRoad3');
  }
}

/**
 * Shared by the panel and the road's box, which ends 16 further in; stepCard's 362 depends on it
 * as well.
 */
const sideWidth = 402;

const stairs = (stage: number): Piece => {
  const { x, y } = stairsAt(stage);
  return picture(`_stairs${stage + 1}`, '', { ...stairsView, centerX: x, centerY: y });
};

export default fullScreen(
  torvikRoad,
  {
    title: '3_torvikRoadName',
    currencies: [Currency.gold, Currency.diamond],
    background: picture('sky', '$bundleRes/public/bg/img_growthRoad_bg', { width: 1700, height: 960 }),
  },
  [
    box('road', { left: 0, right: sideWidth + 16, top: 64, bottom: 0, safe: true }, [
      box('_board', { width: 860, height: 656 }, [
        // The far ones first: a landing may hide the one behind it.
        ...landings.flatMap((_, index) => {
          const stage = landings.length - 1 - index;
          // Stairs come before their own landing, so the landing covers their lower end; the head
          // follows after all of them and stays in front.
          return [
            ...(stage < landings.length - 1 ? [stairs(stage)] : []),
            placed(`_landing${stage + 1}`, landingPiece(stage)),
          ];
        }),
        box('_head', { width: 64, height: 64 }, [
          placed('_face', headPrefab, { width: 64, height: 64 }),
          picture('pin', 'ui/road/pin', { bottom: -20, width: 26, height: 18 }),
        ]),
      ]),
    ]),
    panel({ right: 16, top: 84, bottom: 16, width: sideWidth, safe: true }, [
      text('_labStage', { left: 24, top: 16, width: 190, size: 28, bold: true }),
      text('_labDone', { key: '7_torvikRoad1', right: 24, top: 24, width: 160, size: 17, color: color.dim }),
      text('_labWords', { left: 24, right: 24, top: 58, size: 18, color: '#b9d3e0' }),
      column('_steps', { left: 20, right: 20, top: 98, height: 340, gap: 8 }),
      text('label', { key: '3_torvikRoad1', left: 24, bottom: 168, size: 17, weight: 600, color: color.dim }),
      rewards('_rewards', { left: 24, bottom: 80, size: 80, most: 4, gap: 11 }),
      amberButton('_btnClaim', '3_taskPrefab9', { left: 24, right: 24, bottom: 16, height: 52 }),
    ]),
  ],
);
