import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { ReminderProxy } from '../../data/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../HeroCalculator';
import { campName, roleName } from './typeNames';

const preload = '$bundleRes/public/preload/';

/** Who a unit is: name, rarity, stars, camp and role; and the lock that keeps it from being used up. */
export class unitHead extends DataThor<HeroRecord> {
  static override readonly className: string = 'unitHead';

  protected override show({ id, star, lock }: HeroRecord): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { _labName, _stars, _race, _job, _words, _rarity } = this.$ui;
    const [camp, role] = [Card.GetRaceById(id), Card.GetJobById(id)];
    _labName.$i18nLabel.init(Card.GetNameById(id));
    _stars.$starsPrefab.setStar(star);
    Loader.loadSpriteFrame(`${preload}cardProperty/race${camp}`, _race.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${role}`, _job.$Sprite);
    _words.$i18nLabel.showPlain([campName(camp), roleName(role)].map((key) => i18nMgr._getLabel(key)).join(' · '));
    const rarity = Config.getRowAttr('hero', 'id', id, 'rarity', true);
    _rarity.active = Boolean(rarity);
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, _rarity.$Sprite);
    this.showLock(lock === 1);
  }

  _onBtn_lockTouchEnd(): void {
    this.toggleLock();
  }

  _onBtn_lockCheckTouchEnd(): void {
    this.toggleLock();
  }

  /** Shown at once; after a refusal the screen hands over the record anew. */
  private toggleLock(): void {
    if (!this.data) return;
    const lock = this.data.lock ? 0 : 1;
    this.data = { ...this.data, lock };
    this.showLock(lock === 1);
    cardHelper.lockHero(this.data.idAlias, () => ReminderProxy.changeValue(ReminderProfessionType.TORVIKHERORECYCLE));
  }

  private showLock(isLocked: boolean): void {
    // A type of unit, as the handbook shows it, can't be locked.
    const isOwned = Boolean(this.data?.idAlias);
    this.$ui._btn_lock.active = isOwned && !isLocked;
    this.$ui._btn_lockCheck.active = isOwned && isLocked;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitHead: unitHead;
  }
}
