/*
 * Shows a goal over the formation and whether the first team meets it at the moment. The data is
 * no more than the condition's id, so show() works out the answer from the team's present counts,
 * and a change of heroes has to trigger it anew.
 */
import { CurEmbattleMgr } from '../../formation/CurEmbattleMgr';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { framed, picture, text, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { pveSpaceTimeHelper } from './pveSpaceTimeHelper';

const firstTeam = 1;
/** Light enough for black words, and quieter than the button that begins the fight. */
const calm = '#b4bcbc';

/** A goal of the level, and whether the team as it stands would meet it. */
export class pveSTDetailEmbattleItem extends DataThor<number> {
  override start(): void {
    // The id stays the same while the team changes, so without this event the row would keep its
    // first answer.
    Event.on(EventKeyEnum.embattle_changeHeros, this.updateUI, this);
    super.start();
  }

  protected override show(conditionId: number): void {
    const { raceMap, jobMap } = CurEmbattleMgr.getJobRaceTotalByQueueId(firstTeam);
    // Keys 5 and 6 carry the team's counts by race and by job; the value under 3 is fixed,
    // whatever the team.
    const isMet = pveSpaceTimeHelper.isReachCondition(conditionId, { 3: 1, 5: raceMap, 6: jobMap });
    const { _met, _unmet, _labGoal } = this.$ui;
    _met.active = isMet;
    _unmet.active = !isMet;
    _labGoal.$i18nLabel.init(AppMain.Invoke.Config.getRowAttr('fb_cracks_condition', 'id', conditionId, 'desc') ?? '');
    _labGoal.$Label.color = isMet ? '#000000' : '#ff3131';
  }
}

/**
 * The words begin at 34, clear of the tick that ends at 10 + 18 = 28. They keep that place without
 * the tick, so they don't jump when the goal is met.
 */
export default widget(pveSTDetailEmbattleItem, 300, 33, [
  framed('_unmet', 'ui/panel', whole),
  framed('_met', 'ui/cellOn', { ...whole, color: calm }, [
    picture('tick', 'ui/check', { left: 10, width: 18, height: 17, color: '#000000' }),
  ]),
  text('_labGoal', { left: 34, right: 12, size: 17, weight: 600 }),
]);
