/*
 * Shows the level race as a lift: one row for each goal, and a cabin that stands as high as the
 * player's level. Opening the activity asks the server for the copies left and stores them in the
 * helper, from which the rows take their notes and states. A claim ends in the refresh event,
 * which asks for the counts again. The goals must come in ascending order of value, as the cabin's
 * height is worked out from their positions.
 */
import { clamp } from 'es-toolkit';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { box, column, picture, placed, screen, text } from '../../foundation/layout/pieces';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import claimRow, { type Claim } from '../../home/items/rewards/claimRow';
import type { ActivityInfo } from '../../net/protocol';
import { ActivityPanel } from '../ActivityPanel';
import { activityHead } from '../activityHead';
import type { Claims } from '../Claims';
import type { Deed } from '../deeds';
import type { Goal } from '../goals/goals';
import { floorHeight, lowest } from './floorHeight';
import { openServerLvUpHelper } from './openServerLvUpHelper';

/** A lift that goes up with the captain's level, and stops where something waits for the first ones. */
export class openServerLvUpPrefab extends ActivityPanel<Claims, Deed<'openServerLvUp'>> {
  override setActivityId(activityId: number): void {
    super.setActivityId(activityId);
    // The request needs the activity's id, so it follows the call that sets it.
    this.refreshView();
  }

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.OPENSERVERLVUP_REFRESH, this.refreshView, this);
  }

  /** Others take copies, too. */
  private refreshView(): void {
    this.send({ id: 1, get: 1 }, ({ openServerLevelUpData }) =>
      openServerLvUpHelper.setItemBuyData(openServerLevelUpData),
    );
  }

  protected override show({ dataList }: ActivityInfo, state: Claims): void {
    const { goals = [] } = dataList;
    const level = AppMain.Invoke.userData.getLevel();
    // The map makes a new array, so reversing it in place below leaves goals in ascending order
    // for moveCabin.
    const rows = goals.map((goal) => this.claimOf(goal, state, level));
    // The highest floor stands above.
    fillRows(this.$ui._floors, landing, rows.reverse());
    this.$ui._labLevel.$Label.string = level;
    this.moveCabin(level, goals);
  }

  private claimOf(goal: Goal, state: Claims, level: number): Claim {
    // A goal that is neither taken nor ready is open while copies are left and locked once they
    // have run out, even if the player has reached its level.
    const left = openServerLvUpHelper.copiesLeft(goal);
    const isTaken = state.exchangeArr?.includes(goal.id);
    return {
      title: ['9_activity_8', [goal.value, Math.min(level, goal.value), goal.value]],
      note: ['9_activity_9', [left]],
      rewards: goal.reward,
      state: isTaken ? 'taken' : openServerLvUpHelper.isAchieved(goal, state) ? 'ready' : left ? 'open' : 'locked',
      words: {
        claim: '3_pveVirtualDrill10',
        open: '9_activity_11',
        taken: '9_activity_6',
        locked: '9_activity_10',
      },
      claim: () => this.act({ id: goal.id }, refresh, refresh),
    };
  }

  /** Between two floors it stands where the level stands between theirs. */
  private moveCabin(level: number, goals: Goal[]): void {
    const { _cabin } = this.$ui;
    // This is -1 when the level has reached every goal; share is then 0 and the cabin stands on
    // the top floor.
    const next = goals.findIndex(({ value }) => value > level);
    const below = goals[next - 1]?.value ?? 0;
    const share = next < 0 ? 0 : (level - below) / (goals[next].value - below);
    // With goals at 10, 20 and 30, level 15 gives next 1, share 0.5 and floor 0.5, so the cabin's
    // bottom is 22 + 53 = 75. Below the first goal the floor is negative: level 2 gives -0.8,
    // which is held at -0.5 so that the cabin sinks no more than half a floor.
    const floor = clamp((next < 0 ? goals.length : next) - 1 + share, -0.5, goals.length - 1);
    // A running move is stopped and the cabin aligned to its stored place first. The way is
    // measured from place.bottom, so starting from a height in mid-move would make it miss its
    // floor.
    tweens.stop(_cabin);
    _cabin.$Widget.align();
    const { place } = _cabin.$Widget;
    const bottom = lowest + floor * floorHeight;
    const way = bottom - (place.bottom ?? lowest);
    // From then on it keeps to its floor, whatever becomes of the window.
    const arrive = () => {
      // The place changes only on arrival. A move that is cut short leaves the old one, from which
      // the next move is measured.
      _cabin.$Widget.place = { ...place, bottom };
    };
    tween(_cabin)
      .to(0.8, { y: _cabin.y + way }, 'sineInOut')
      .call(arrive)
      .start();
  }
}

/** Also after a refusal: somebody else may have had the last copy. */
const refresh = () => Event.emit(EventKeyEnum.OPENSERVERLVUP_REFRESH);

const floors = 5;
/**
 * The rows take up 16 to 768 from the right edge, and the shaft's side ends at 752 + 16 = 768,
 * just where they begin.
 */
const rowsWidth = 752;
/** What waits on a floor. */
const landing = placed('landing', claimRow, { width: rowsWidth, height: 84 });

export default screen(openServerLvUpPrefab, [
  box('shaftSide', { left: 0, right: rowsWidth + 16, bottom: 0, height: 556 }, [
    picture('shaft', 'ui/event/liftShaft', { bottom: 0, width: 250, height: 556 }),
    // It stands on the lowest floor; what is higher is added to that.
    box('_cabin', { bottom: lowest, width: 150, height: 96 }, [
      picture('cabin', 'ui/event/liftCabin', { width: 150, height: 96 }),
      text('_labLevel', { centerY: 2, width: 90, size: 34, bold: true, align: 'center', color: color.onAmber }),
    ]),
  ]),
  column('_floors', {
    right: 16,
    bottom: 18,
    width: rowsWidth,
    height: floors * floorHeight - 22,
    gap: floorHeight - 84,
  }),
  text('rule', {
    key: '9_activity_7',
    right: 16,
    top: 66,
    width: rowsWidth,
    height: 44,
    size: 17,
    flow: 'fit',
    outline: 2,
  }),
  ...activityHead('9_activity_1'),
]);
