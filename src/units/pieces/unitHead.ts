import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ReminderProxy } from '../../data/reminders/ReminderProxy';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { iconButton } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../power/HeroCalculator';
import { starRow } from './starRow';
import { campName, roleName } from './typeNames';

const preload = '$bundleRes/public/preload/';

/** Who a unit is: name, rarity, stars, camp and role; beside the roster also the lock that keeps it from being used up. */
export class unitHead extends DataThor<HeroRecord> {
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
    const { _btn_lock, _btn_lockCheck } = this.$ui;
    if (!_btn_lock) return;
    _btn_lock.active = !isLocked;
    _btn_lockCheck.active = isLocked;
  }
}

const signs: Piece[] = [
  placed('_stars', starRow(25)),
  picture('_race', '', { width: 27, height: 27 }),
  picture('_job', '', { width: 27, height: 27 }),
  text('_words', { size: 17, weight: 600, width: 176, align: 'left', outline: 3 }),
];

/** At the top of a panel, on the camp's colour. */
export const panelHead = widget(unitHead, 400, 106, [
  picture('_rarity', '', { left: 22, top: 20, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 96, right: 110, top: 16 }),
  row('signs', { left: 20, right: 16, bottom: 12, height: 30, gap: 6 }, signs),
]);

/** Free in the room beside a unit. */
export const roomHead = widget(unitHead, 420, 90, [
  picture('_rarity', '', { left: 0, top: 8, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 76, right: 0, top: 4 }),
  row('signs', { left: 0, right: 0, bottom: 12, height: 30, gap: 6 }, signs),
  iconButton('_btn_lock', 'ui/icon/unlock', { left: 0, top: 98, width: 44, size: 22 }),
  iconButton('_btn_lockCheck', 'ui/icon/lock', {
    left: 0,
    top: 98,
    width: 44,
    size: 22,
    ink: color.amber,
    active: false,
  }),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitHead: unitHead;
  }
}
