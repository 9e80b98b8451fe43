import { carrierHelper } from '../../fleet/carrier/carrierHelper';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { DataThor } from '../../foundation/ui/DataThor';
import { CurEmbattleMgr } from '../CurEmbattleMgr';
import { showTeamBadge } from './teamBadge';

/** A combat tech with its skills; sent out, it belongs to the shown team. */
export class battleCfgCarrierTech extends DataThor<{ tech: number }> {
  static override readonly className: string = 'battleCfgCarrierTech';

  override start(): void {
    Event.on(EventKeyEnum.motherShip_setTechId, this.updateUI, this);
    super.start();
  }

  protected override show({ tech }: { tech: number }): void {
    const { $ui } = this;
    const { Config, Loader } = AppMain.Invoke;
    const row = Config.get('mothership_tech')?.getRowFromColName('type', tech);
    Loader.loadSpriteFrame(`$bundleRes/public/iconEmbattle/openShipCfg/iconTech${tech}`, $ui._imgShip.$Sprite);
    $ui._labName.$i18nLabel.init(row?.getValFromColName('name') ?? '');
    const inUse = carrierHelper.skillsOf(tech).map(({ id }) => id);
    (row?.getValFromColName('skills') ?? []).forEach((id, index) => {
      const skill = Config.get('mothership_skill')?.getRowFromColName('id', id);
      const icon = $ui[`_imgSkill${index + 1}`];
      if (!icon) return;
      Loader.loadSpriteFrame(`ui/icon/${skill?.getValFromColName('icon') ?? 'skill'}`, icon.$Sprite);
      icon.opacity = inUse.includes(id) ? 255 : 90;
      $ui[`_labSkill${index + 1}`].$i18nLabel.init(skill?.getValFromColName('name') ?? '');
      $ui[`_txtSkill${index + 1}`].$i18nLabel.init(skill?.getValFromColName('desc') ?? '');
    });
    const user = CurEmbattleMgr.getQueueIdByTechId(tech);
    const isOwn = user === CurEmbattleMgr.getCurEmbattleQueueId();
    $ui._closed.active = !carrierHelper.isOpen(tech);
    $ui._btnSortie.active = !$ui._closed.active && !isOwn;
    $ui._btnBack.active = !$ui._closed.active && isOwn;
    showTeamBadge($ui, CurEmbattleMgr.getCurBattleQueueTotal() > 1 ? user : 0);
  }

  _onBtnSortieTouchEnd(): void {
    if (!carrierHelper.skillsOf(this.data!.tech).length) return TooltipText.i18nShow('5_battleCfgCarrier_1');
    this.choose(this.data!.tech);
  }

  _onBtnBackTouchEnd(): void {
    this.choose(null);
  }

  private choose(techId: number | null): void {
    CurEmbattleMgr.setCurBattleData_techId(CurEmbattleMgr.getCurEmbattleQueueId(), techId);
    Event.emit(EventKeyEnum.motherShip_setTechId, { teamId: 1, techId });
  }
}
