import { orderBy } from 'es-toolkit';
import { AppMain } from '../../../foundation/AppMain';
import { TooltipText } from '../../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { lightAmber } from '../../../foundation/layout/controls';
import { DataThor } from '../../../foundation/ui/DataThor';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { netSyncDataHelper } from '../netSyncDataHelper';
import type { SyncChoice } from './syncTargetSelectItem';

/** Which unit a free slot shall lift: those that stand below the sync level, the strongest first. */
export class syncTargetSelect extends DataThor<{ pos: number }> {
  static override readonly className: string = 'syncTargetSelect';

  private job = 0;
  private chosen = '';

  private readonly choose = (idAlias: string) => {
    this.chosen = idAlias;
    this.updateUI();
  };

  override start(): void {
    Event.on(EventKeyEnum.syncTarget_updateUI, this.updateUI, this);
    Event.on(EventKeyEnum.change_bag_heroList, this.updateUI, this);
    this.$ui._job0.$Toggle.isChecked = true;
    super.start();
  }

  protected override show(): void {
    const { _list, _levels, _txtBefore, _txtAfter, _btnOk } = this.$ui;
    const { Card, heroData, syncData } = AppMain.Invoke;
    const syncLevel = syncData.getSyncMinLevel();
    const units = heroData
      .getDatas(true)
      .filter(
        ({ id, level, syncLevel: own }) => !own && level < syncLevel && (!this.job || Card.GetJobById(id) === this.job),
      );
    const ranked = orderBy(units, ['star', 'combat'], ['desc', 'desc']);
    const entries = ranked.map(({ id, idAlias }): SyncChoice => {
      return { id, idAlias, isChosen: idAlias === this.chosen, choose: this.choose };
    });
    _list.$ScrollViewE.initScrollview(entries, 'syncTargetSelectItem');
    const unit = units.find(({ idAlias }) => idAlias === this.chosen);
    if (!unit) this.chosen = '';
    _levels.active = unit !== undefined;
    _txtBefore.$Label.string = `Lv.${unit?.level}`;
    _txtAfter.$Label.string = `Lv.${syncLevel}`;
    lightAmber(_btnOk, unit !== undefined);
  }

  private filter(job: number): void {
    this.job = job;
    this.updateUI();
    this.$ui._list.$ScrollViewE.scrollToIndex(0, 0, false);
  }

  _onJob0TouchEnd(): void {
    this.filter(0);
  }

  _onJob1TouchEnd(): void {
    this.filter(1);
  }

  _onJob2TouchEnd(): void {
    this.filter(2);
  }

  _onJob3TouchEnd(): void {
    this.filter(3);
  }

  _onJob4TouchEnd(): void {
    this.filter(4);
  }

  _onJob5TouchEnd(): void {
    this.filter(5);
  }

  _onBtnOkTouchEnd(): void {
    if (!this.chosen) return TooltipText.i18nShow('3_syncTargetSelectTitle');
    netSyncDataHelper.addSyncHero(this.chosen, this.data!.pos, () => this.done());
  }

  @isComponentValid
  private done(): void {
    AppMain.Invoke.AudioMgr.playSound('heroUpgrade');
    Event.emit(EventKeyEnum.syncTarget_updateUI);
    this.close();
  }

  _onBtnCancelTouchEnd(): void {
    this.close();
  }

  _onMaskTouchEnd(): void {
    this.close();
  }
}
