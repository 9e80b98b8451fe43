import { sumBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { relabel } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { fillRows } from '../../foundation/widgets/fillRows';
import { ActivityPanel } from '../ActivityPanel';
import { fundTrack } from './fundTracks';
import { pilotgiftHelper } from './pilotgiftHelper';
import type { FundRow } from './pilotgiftItem';
import pouches from './pilotgiftItem.layout';

const buyPopup = 'mainScene/prefabs/ActivityPrefab/pilotgiftPrefab/pilotgiftBuy';

/** A kit bag that somebody packs for each level: canvas pouches for all, leather ones for who has paid. */
export class pilotgiftPrefab extends ActivityPanel {
  static override readonly className: string = 'pilotgiftPrefab';

  override start(): void {
    super.start();
    Event.on(EventKeyEnum.recharge_succ, pilotgiftHelper.getLevelFundData, this);
    pilotgiftHelper.getLevelFundData();
  }

  private get tier() {
    return AppMain.Invoke.Config.get('activityLevelConfig')?.getRowFromColName('type', pilotgiftHelper.getType());
  }

  private get price(): number {
    return (
      (AppMain.Invoke.Config.getRowAttr('pay', 'id', this.tier?.getValFromColName('pay') ?? 0, 'price') ?? 0) / 100
    );
  }

  protected override show(): void {
    const { tier } = this;
    if (!pilotgiftHelper.getData() || !tier) return;
    const type = tier.getValFromColName('type');
    const isBought = pilotgiftHelper.isBought(type);
    const { _labLevel, _labTotal, _btnBuy, _bought, _rows } = this.$ui;
    _labLevel.$Label.string = String(AppMain.Invoke.userData.getLevel());
    _labTotal.$Label.string = String(tier.getValFromColName('zs'));
    _btnBuy.active = !isBought;
    _bought.active = isBought;
    relabel(_btnBuy, '8_pilotgift_2', [this.price]);
    const rows = pilotgiftHelper.rows(type).map((row): FundRow => {
      const id = row.getValFromColName('id');
      return {
        level: row.getValFromColName('level'),
        free: this.reward(id, fundTrack.free, row.getValFromColName('zs1'), true),
        extra: this.reward(id, fundTrack.extra, row.getValFromColName('zs2'), isBought),
      };
    });
    fillRows(_rows, pouches, rows);
  }

  private reward(id: number, track: number, num: number, isOpen: boolean): FundRow['free'] {
    const isReached =
      AppMain.Invoke.userData.getLevel() >= (AppMain.Invoke.Config.getRowAttr('activityLevel', 'id', id, 'level') ?? 0);
    if (pilotgiftHelper.isClaimed(id, track)) return { num, state: 'taken', tap: () => {} };
    if (!isOpen) return { num, state: 'locked', tap: () => this.askToBuy() };
    if (!isReached) return { num, state: 'open', tap: () => {} };
    return { num, state: 'ready', tap: () => pilotgiftHelper.levelReceive(id, track) };
  }

  private askToBuy(): void {
    const { tier } = this;
    if (!tier) return;
    const level = AppMain.Invoke.userData.getLevel();
    const reached = pilotgiftHelper
      .rows(tier.getValFromColName('type'))
      .filter((row) => row.getValFromColName('level') <= level);
    openPopup(buyPopup, {
      pay: tier.getValFromColName('pay'),
      zs1: sumBy(reached, (row) => row.getValFromColName('zs2')),
      zs2: tier.getValFromColName('zs'),
    });
  }

  _onBtnBuyTouchEnd(): void {
    this.askToBuy();
  }
}
