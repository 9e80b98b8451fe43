/*
 * Celebrates a star-up by showing the robot before and after it, with attack and skill for both
 * stars. The caller hands over the old state and both attack figures; the new state is derived
 * here by adding one star. `show` fills the two columns of the layout from these, and closing the
 * band runs the caller's callback, which is how the next announcement can wait for this one.
 */
import { tween } from '../../../engine/time/Tween';
import { AppMain } from '../../../foundation/AppMain';
import { figure, heading } from '../../../foundation/layout/figures';
import { color } from '../../../foundation/layout/look';
import { box, clipped, type Piece, picture, placed, richText, text, whole } from '../../../foundation/layout/pieces';
import { resultBand } from '../../../foundation/layout/resultBand';
import { Achievement } from '../../../foundation/ui/Achievement';
import { starRow } from '../../../units/pieces/starRow';
import { SkillWords } from '../pieces/SkillWords';
import { showSkillText } from '../pieces/skillText';
import type { RobotState } from '../RobotRules';

export interface StarUpResult {
  /** The robot as it was. */
  before: RobotState;
  /** Before and after. */
  attack: [number, number];
  /**
   * Runs when the band closes. `reinforceUpstarPrefab` uses it to tell of a rise of the industry
   * only after this result was seen.
   */
  onClose: () => void;
}

/** A robot has a new star. */
export class reinforceToastPrefab extends Achievement<StarUpResult> {
  /**
   * The component is added first, so it is already on the node when the base class starts.
   */
  override start(): void {
    this.node.addComponent(SkillWords);
    super.start();
  }

  protected override show({ before, attack }: StarUpResult): void {
    const { $ui } = this;
    // A copy, so the caller's `before` keeps its star: star 2 stays 2 there and is 3 here.
    const after = { ...before, star: before.star + 1 };
    AppMain.Invoke.Loader.loadSpriteFrame(`mainScene/img/reinforce/bigImg/B_${before.id}`, $ui._robot.$Sprite);
    $ui._starsPrefab.$starsPrefab.setStar(before.star);
    $ui._starsPrefab1.$starsPrefab.setStar(after.star);
    $ui._nowAtr.$Label.string = attack[0];
    // Starts from the old attack and then takes the new one as its target: with [120, 150] the
    // figure goes from 120 to 150.
    $ui._nextAtr.$UpdateLabelValue.jumpTo(attack[0]);
    $ui._nextAtr.$UpdateLabelValue.value = attack[1];
    // There are two pairs of skill texts, so each pair is passed under the names that
    // `showSkillText` fills.
    showSkillText({ _approach: $ui._descrip1, _approachEffect: $ui._descrip2 }, before);
    showSkillText({ _approach: $ui._descrip3, _approachEffect: $ui._descrip4 }, after);
    // Pops only the star just gained, `_star3` when going from 2 to 3. The row of stars must have
    // a node for that number, as the result of `find` is taken as present.
    this.pop($ui[`_starsPrefab1`].find(`_star${after.star}`)!, 0.35);
    tween($ui._rays).by(60, { angle: -360 }).forever().start();
  }

  /**
   * `data` may not be set yet when the band closes, and then there is no callback to run.
   */
  override close(): void {
    this.data?.onClose();
    super.close();
  }
}

const width = 330;

/** The robot at one of its stars. */
const state = (left: number, stars: string, attack: Piece, timing: string, effect: string): Piece =>
  box('state', { left, top: 34, width, height: 290 }, [
    placed(stars, starRow(34), { left: -4, top: 0 }),
    heading('4_reinforce4', { left: 0, top: 50 }),
    attack,
    heading('4_reinforce6', { left: 0, top: 122 }),
    text(timing, { size: 18, left: 0, top: 144, width }),
    heading('4_reinforce7', { left: 0, top: 176 }),
    richText(effect, { size: 18, left: 0, top: 198, width }),
  ]);

/**
 * The rays and the robot share the centre -410, so the rays turn behind the robot. The `room` box
 * clips them, as they are 1100 high in a band of 372.
 */
export default resultBand(reinforceToastPrefab, '4_reinforce19', 372, [
  clipped('room', whole, [
    picture('_rays', 'ui/unit/rays', { centerX: -410, width: 1100, height: 1100, opacity: 120 }),
    picture('_robot', '', { centerX: -410, centerY: -16, width: 330, height: 389 }),
  ]),
  box('states', { centerX: 170, top: 0, width: 760, height: 340 }, [
    state(
      0,
      '_starsPrefab',
      text('_nowAtr', { size: 32, weight: 600, color: color.dim, left: 0, top: 72, width: 200 }),
      '_descrip1',
      '_descrip2',
    ),
    picture('arrow', 'ui/next', { centerX: -10, centerY: 20, width: 20, height: 32 }),
    state(
      width + 90,
      '_starsPrefab1',
      figure('_nextAtr', { size: 44, left: 0, top: 68, width: 200, color: '#7df08a' }),
      '_descrip3',
      '_descrip4',
    ),
  ]),
]);
