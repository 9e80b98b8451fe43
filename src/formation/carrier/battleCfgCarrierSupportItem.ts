import { reinforceHelper } from '../../equipment/robots/reinforceHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { GuideNodeMgr } from '../../foundation/guide/GuideNodeMgr';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import type { RobotWithPower } from './battleCfgCarrierSupport';
import { isKept, showTeamBadge, showUseButton } from './teamBadge';

const folder = 'mainScene/img/';
const details = 'battleScene/prefabs/battleCfgCarrier/battleCfgCarrierSupportDetail';
const robotScreen = 'mainScene/prefabs/carrierPrefab/reinforce/reinforcePrefab';

export class battleCfgCarrierSupportItem extends DataThor<RobotWithPower> {
  static override readonly className: string = 'battleCfgCarrierSupportItem';

  private index = 0;

  override setData(robot: RobotWithPower, index = 0): void {
    this.index = index;
    super.setData(robot);
  }

  protected override show({ id, lev, star, unlock, power, line }: RobotWithPower): void {
    const { $ui } = this;
    const { Card, Loader } = AppMain.Invoke;
    const user = CurEmbattleMgr.getQueueIdByReinforceId(id);
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    Loader.loadSpriteFrame(`${folder}carrierPic/reinforce/listname${line.quality}`, $ui._imgName.$Sprite);
    Loader.loadSpriteFrame(`${folder}reinforce/smallImg/S_${id}`, $ui._imgRobot.$Sprite);
    $ui._labName.$i18nLabel.init(Card.GetNameById(id));
    $ui._labRole.$i18nLabel.init(Card.GetLocationById(id));
    $ui._labPower.$Label.string = String(power);
    $ui._labLv.active = unlock;
    $ui._labLv.$i18nLabel.init('4_reinforce42', [lev]);
    $ui._stars.$starsPrefab.setStar(star);
    $ui._lock.active = !unlock;
    $ui._btnBuild.active = !unlock;
    $ui._btnRemove.active = unlock && isOwn;
    $ui._btnConfigure.active = unlock && !isOwn;
    showUseButton($ui._btnConfigure, user);
    GrayTool.grayNode($ui._imgRobot, !unlock);
    showTeamBadge($ui, user);
    if (this.index === 0) GuideNodeMgr.addGuideNodeMap('setSupportItem0', $ui._btnConfigure);
  }

  _onBtnConfigureTouchEnd(): void {
    const { data } = this;
    if (!isKept(CurEmbattleMgr.getQueueIdByReinforceId(data!.id))) Event.emit(EventKeyEnum.battleCarrierSupport, data);
  }

  _onBtnRemoveTouchEnd(): void {
    const queue = CurEmbattleMgr.getCurEmbattleQueueId();
    const robots = CurEmbattleMgr.getCurBattleData_reinforceIdList(queue);
    const others = robots.map((robot) => (robot === this.data!.id ? null : robot));
    CurEmbattleMgr.setCurBattleData_reinforceIdList(queue, others);
    this.updateUI();
    Event.emit(EventKeyEnum.battleCarrierSupportRemove);
    TooltipText.i18nShow('4_reinforce52');
  }

  _onBtnBuildTouchEnd(): void {
    reinforceHelper.setSelectRobot({ id: this.data!.id, index: this.index });
    AppMain.Invoke.Loader.loadPrefab(robotScreen, 'TopFullScreen');
  }

  _onImgRobotTouchEnd(): void {
    AppMain.Invoke.Loader.loadPrefab(details, 'Canvas', (node) => {
      node.getComponent<DataThor<RobotWithPower>>('battleCfgCarrierSupportDetail')?.setData(this.data!);
    });
  }
}
