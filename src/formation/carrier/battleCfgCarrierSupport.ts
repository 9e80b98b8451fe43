/*
 * Runs the support tab, where a team gets up to two robots. The robots come from reinforceHelper,
 * the team's places from CurEmbattleMgr, and nothing is stored here in between. A row asks for a
 * robot by event, and onConfigure finds it a place; a removal is stored by the row itself, so its
 * event just redraws the places.
 */
import { cloneDeep } from 'es-toolkit';
import { type RobotEntry, reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { iconButton, list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, placed, screen, whole } from '../../foundation/layout/pieces';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { Thor } from '../../foundation/ui/Thor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import battleCfgCarrierSupportItem from './battleCfgCarrierSupportItem';
import supportPlace from './supportPlace';

/**
 * The power is worked out once per draw and travels with the entry to the row and the detail
 * popup.
 */
export type RobotWithPower = RobotEntry & { power: number };

/** The robots that come to a team's aid: two places, and all that can take them. */
export class battleCfgCarrierSupport extends Thor {
  override start(): void {
    Event.on(EventKeyEnum.battleCarrierSupport, this.onConfigure, this);
    Event.on(EventKeyEnum.battleCarrierSupportRemove, this.showPlaces, this);
    Event.on(EventKeyEnum.battleCarrierSupportlist, this.draw, this);
    // Hidden until getList answers, so that no empty list shows in the meantime.
    this.$ui._content.active = false;
    reinforceHelper.getList({}, () => this.draw());
  }

  /**
   * Also runs as the answer to getList, which can arrive after the tab has been closed.
   */
  @isComponentValid
  private draw(): void {
    this.$ui._content.active = true;
    // The rows get copies, so they don't follow later changes in robotArr; whoever makes one sends
    // battleCarrierSupportlist to have them drawn again.
    const robots = cloneDeep(reinforceHelper.getReinforceData().robotArr).map((robot) => ({
      ...robot,
      power: Math.floor(reinforceHelper.powerOf(robot)),
    }));
    this.$ui._list.$ScrollViewE.initScrollview(robots, 'battleCfgCarrierSupportItem');
    this.showPlaces();
  }

  private get queue(): number {
    return CurEmbattleMgr.getCurEmbattleQueueId();
  }

  /**
   * One entry for each place, null where it is free. The index is the place, so entries must not
   * be closed up.
   */
  private get robots(): (number | null)[] {
    return CurEmbattleMgr.getCurBattleData_reinforceIdList(this.queue);
  }

  private showPlaces(): void {
    const { robotArr } = reinforceHelper.getReinforceData();
    this.robots.forEach((id, place) => {
      // Places count from 0 in the list and from 1 in the node names: index 1 is `_place2`.
      const { $supportPlace } = this.$ui[`_place${place + 1}`];
      // A free place and an id that robotArr doesn't know both end as null.
      $supportPlace.showRobot(robotArr.find((robot) => robot.id === id) ?? null);
    });
  }

  /**
   * Takes the first free place: [null, 6002] with 6001 becomes [6001, 6002]. It doesn't check
   * whether the team has the robot already; the row sees to that by not offering the button then.
   */
  private onConfigure({ id }: RobotEntry): void {
    const robots = [...this.robots];
    const free = robots.indexOf(null);
    if (free < 0) return TooltipText.i18nShow('4_reinforce43');
    robots[free] = id;
    // Stored before the draw, because the rows ask CurEmbattleMgr which team has them.
    this.store(robots);
    this.draw();
  }

  _onBtnSwapTouchEnd(): void {
    // reverse() works in place, hence the copy. [6001, null] becomes [null, 6001], so a single
    // robot can change places too. The rows needn't be drawn again, as they show the team and not
    // the place.
    this.store([...this.robots].reverse());
    this.showPlaces();
  }

  private store(robots: (number | null)[]): void {
    CurEmbattleMgr.setCurBattleData_reinforceIdList(this.queue, robots);
    AppMain.Invoke.AudioMgr.playSound('torvikUIMove');
  }
}

export default screen(battleCfgCarrierSupport, [
  box('_content', whole, [
    placed('_place1', supportPlace, { left: 0, top: 0 }),
    iconButton('_btnSwap', 'ui/icon/refresh', { left: 78, top: 222, width: 60, height: 48, ink: color.cyan }),
    placed('_place2', supportPlace, { left: 0, top: 280 }),
    list('_list', {
      left: 232,
      right: 0,
      top: 0,
      bottom: 0,
      cell: battleCfgCarrierSupportItem,
      gap: 8,
      stretch: true,
      empty: 'ui_noUnits',
    }),
  ]),
]);
