import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { getItems } from '../../home/items/getItems';
import type { ItemEntry } from '../../net/protocol';
import { cardHelper } from '../../units/cardHelper';
import { confirmUse } from '../../units/material';
import { assemblyHelper, autoDismantleKey } from './assemblyHelper';
import type { DismantleUnit } from './DismantleChoice';
import { dismantled } from './dismantling';

export interface DismantleNews {
  /** Ticked for dismantling. */
  data: DismantleUnit[];
  persent: number;
  persentAll: number;
}

/** What the ticked units would yield, and the way to take them apart. */
export class asDisassemblePrefab extends DataThor<DismantleNews> {
  static override readonly className: string = 'asDisassemblePrefab';

  private rewards: ItemEntry[] = [];

  override onLoad(): void {
    Event.on(EventKeyEnum.ASSEMBLING_DISASSEMBLE_NUM, this.setData, this);
  }

  override start(): void {
    const { _auto } = this.$ui;
    _auto.$Toggle.isChecked = Boolean(StorageEx.getString(autoDismantleKey()));
    _auto.on(toggled, () => {
      if (_auto.$Toggle.isChecked) StorageEx.set(autoDismantleKey(), 1);
      else StorageEx.remove(autoDismantleKey());
    });
    super.start();
  }

  protected override show({ data, persent, persentAll }: DismantleNews): void {
    const { Config, chipData, equipData } = AppMain.Invoke;
    const gear = { equipMap: equipData.getMap(true), chipMap: chipData.getMap(true) };
    this.rewards = dismantled(Config, cardHelper.rules(), gear, data).all;
    const { _count, _rewards, _btnDismantle } = this.$ui;
    _count.$i18nLabel.init('4_wish79', [`${persent} / ${persentAll}`]);
    _rewards.$ScrollViewE.initScrollview(
      this.rewards.map((item) => ({ ...item, isClickShowInfo: true })),
      'rewardItem',
    );
    lightAmber(_btnDismantle, persent > 0);
  }

  _onBtnSelectTouchEnd(): void {
    Event.emit(EventKeyEnum.ASSEMBLING_ONEKEY_SELECT);
  }

  _onBtnDismantleTouchEnd(): void {
    const units = this.data?.data ?? [];
    if (!units.length) return TooltipText.i18nShow('4_wish73');
    confirmUse(units, () => this.dismantle(units));
  }

  @isComponentValid
  private dismantle(units: DismantleUnit[]): void {
    const { rewards } = this;
    assemblyHelper.resolveHero(
      units.map(({ idAlias }) => idAlias),
      () => this.onDismantled(rewards),
    );
  }

  @isComponentValid
  private onDismantled(rewards: ItemEntry[]): void {
    getItems.show({ getItemList: rewards });
    Event.emit(EventKeyEnum.ASSEMBLING_REDUCTION_TAG, 1);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', '-1');
  }
}
