/*
 * Draws one robot in the support list and handles the taps on it. Which team has the robot is
 * asked from CurEmbattleMgr on each draw, and lock, badge and buttons follow from that.
 * Configuring is left to battleCfgCarrierSupport by event, since it looks for the free place.
 * Removing is done here, after which an event makes the places draw again. The other two taps open
 * the robot screen or the details.
 */
import { Button } from '../../engine/ui/Button';
import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import { button } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { starRow } from '../../units/pieces/starRow';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { RobotWithPower } from './battleCfgCarrierSupport';
import type { battleCfgCarrierSupportDetail } from './battleCfgCarrierSupportDetail';
import { isKept, showTeamBadge, showUseButton, teamBadge } from './teamBadge';

const folder = 'mainScene/img/';
const details = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrierSupportDetail';
const robotScreen = 'mainScene/prefabs/carrierPrefab/reinforce/reinforcePrefab';

export class battleCfgCarrierSupportItem extends DataThor<RobotWithPower> {
  /**
   * The row's place in the list, needed for the guide and for the robot screen.
   */
  private index = 0;

  /**
   * The index is set first, because show reads it and may run within super.setData.
   */
  override setData(robot: RobotWithPower, index = 0): void {
    this.index = index;
    super.setData(robot);
  }

  protected override show({ id, lev, star, unlock, power, line }: RobotWithPower): void {
    const { $ui } = this;
    const { Card, Loader } = AppMain.Invoke;
    const user = CurEmbattleMgr.getQueueIdByReinforceId(id);
    // True just for the team being edited. A robot of another team counts as not own, so it keeps
    // the configure button and its badge tells where it is.
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    Loader.loadSpriteFrame(`${folder}carrierPic/reinforce/listname${line.quality}`, $ui._imgName.$Sprite);
    Loader.loadSpriteFrame(`${folder}reinforce/smallImg/S_${id}`, $ui._imgRobot.$Sprite);
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    $ui._labRole.$i18nLabel.init(Card.GetLocationById(id));
    $ui._labPower.$Label.string = power;
    $ui._labLv.active = unlock;
    $ui._labLv.$i18nLabel.init('4_reinforce42', [lev]);
    $ui._stars.$starsPrefab.setStar(star);
    $ui._lock.active = !unlock;
    // Exactly one of these three flags is true. An unlocked robot of team 1 gets remove while team
    // 1 is edited, and configure while team 2 is; a locked one gets build in both cases.
    $ui._btnBuild.active = !unlock;
    $ui._btnRemove.active = unlock && isOwn;
    $ui._btnConfigure.active = unlock && !isOwn;
    showUseButton($ui._btnConfigure, user);
    GrayTool.grayNode($ui._imgRobot, !unlock);
    showTeamBadge($ui, user);
    // The guide points at the first row, so the others must not register under this name.
    if (this.index === 0) GuideNodeMgr.addGuideNodeMap('setSupportItem0', $ui._btnConfigure);
  }

  /**
   * Does nothing if isKept holds for the team that has the robot. Otherwise the support tab stores
   * it and draws the whole list again, so this row needn't update itself.
   */
  _onBtnConfigureTouchEnd(): void {
    const { data } = this;
    if (!isKept(CurEmbattleMgr.getQueueIdByReinforceId(data!.id))) Event.emit(EventKeyEnum.battleCarrierSupport, data);
  }

  /**
   * Puts null in the robot's place instead of filtering it out, so the other robot keeps its own:
   * [6001, 6002] without 6001 becomes [null, 6002].
   */
  _onBtnRemoveTouchEnd(): void {
    const queue = CurEmbattleMgr.getCurEmbattleQueueId();
    const robots = CurEmbattleMgr.getCurBattleData_reinforceIdList(queue);
    const others = robots.map((robot) => (robot === this.content.id ? null : robot));
    CurEmbattleMgr.setCurBattleData_reinforceIdList(queue, others);
    // Both this and the event read the stored list again, so they have to come after the call that
    // stores it.
    this.updateUI();
    Event.emit(EventKeyEnum.battleCarrierSupportRemove);
    TooltipText.i18nShow('4_reinforce52');
  }

  _onBtnBuildTouchEnd(): void {
    // The choice is handed over before the screen is loaded, so that it is there when the screen
    // starts.
    reinforceHelper.setSelectRobot({ id: this.content.id, index: this.index });
    AppMain.Invoke.Loader.loadPrefab(robotScreen, 'TopFullScreen');
  }

  /**
   * Opens for locked robots too, so a player can read what a robot does before getting it.
   */
  _onImgRobotTouchEnd(): void {
    openPopup<battleCfgCarrierSupportDetail>(details, this.content);
  }
}

/**
 * One place for all three buttons, as show activates one of them at a time.
 */
const way = { right: 14, bottom: 12, width: 124, height: 46 };

/**
 * The node names are what show and the touch handlers go by: `_btnRemove` belongs to
 * `_onBtnRemoveTouchEnd`.
 */
export default widget(battleCfgCarrierSupportItem, 600, 112, [
  framed('ground', 'ui/row', whole),
  picture('_imgRobot', '', { left: 4, width: 142, height: 104, with: has(Button) }),
  picture('_lock', 'ui/lock', { left: 12, top: 10, width: 20, height: 24, active: false }),
  picture('_imgName', '', { left: 152, top: 10, width: 210, height: 30 }),
  text('_labName', { size: 19, bold: true, left: 162, top: 12, width: 190, color: '#2a2926' }),
  placed('_stars', starRow(18), { left: 156, top: 44 }),
  text('_labLv', { size: 17, left: 256, top: 43, width: 130, color: color.dim }),
  text('_labRole', { size: 17, left: 156, bottom: 10, width: 110, color: color.dim }),
  text('word', { key: '2_10111', size: 16, right: 210, bottom: 10, width: 100, color: color.dim }),
  text('_labPower', { size: 19, bold: true, right: 146, bottom: 9, width: 58, align: 'left' }),
  teamBadge({ right: 14, top: 10 }),
  button('_btnConfigure', '4_reinforce40', { ...way, size: 18 }),
  button('_btnRemove', '4_reinforce41', { ...way, size: 18 }),
  button('_btnBuild', '4_reinforce39', { ...way, size: 18 }),
]);
