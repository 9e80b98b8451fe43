import { ReminderProfessionType as Kind } from '../../data/ReminderProfessionType';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../HeroCalculator';
import { showAura } from './aura';

/** An owned unit, or one that was just drawn and has nothing but its type. */
export type CardRecord = Pick<HeroRecord, 'id'> &
  Partial<HeroRecord> & {
    /** The team that it stands in. */
    queueId?: number;
    showRarity?: boolean;
  };

const preload = '$bundleRes/public/preload/';
const growthKinds = [
  Kind.MainHeroLevelUpByHeroIdAlias,
  Kind.MainHeroStepUpByHeroIdAlias,
  Kind.MainHeroStarUpByHeroIdAlias,
  Kind.MainHeroEquipByHeroIdAlias,
  Kind.MainHeroChipByHeroIdAlias,
];

/** A large card of one unit, as results of draws and profiles show it. */
export class cardItem extends DataThor<CardRecord> {
  static override readonly className: string = 'cardItem';

  private index: number | undefined;
  private tellsGrowth = false;

  override setData(record: CardRecord, index?: number): void {
    this.index = index;
    super.setData(record);
  }

  checkMainHeroRed(): void {
    this.tellsGrowth = true;
    this.updateUI();
  }

  protected override show(record: CardRecord): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    const { id, idAlias, syncLevel, queueId = 0, showRarity } = record;
    record.star ||= Card.GetStarById(id);
    const quality = Card.GetHeroColoreByStar(record.star);
    $ui._nodeRed.$Reminder.refreshReminder(growthKinds, this.tellsGrowth ? idAlias : '');
    $ui._name.$i18nLabel.init(Card.GetNameById(id));
    $ui._stars.$starsPrefab.setStar(record.star);
    showAura($ui._aura, record.star);
    const level = syncLevel || record.level;
    $ui._level.active = Boolean(level);
    $ui._level.$Label.string = `Lv.${level}`;
    $ui._level.$Label.color = syncLevel ? color.synced : '#ffffff';
    $ui._lock.active = record.lock === 1;
    $ui._team.active = queueId > 0;
    $ui._teamstr.$i18nLabel.init('2_10095', [queueId]);
    Loader.loadSpriteFrame(`${preload}raceIcon/${Card.GetRaceById(id)}`, $ui._race.$Sprite);
    Loader.loadSpriteFrame(`${preload}card/img_color_${quality}`, $ui._img_bg.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroBust/${Card.GetHeroResourceById(id)}`, $ui._img_icon.$Sprite);
    Loader.loadSpriteFrame(`ui/unit/cardFoot${quality}`, $ui._foot.$Sprite);
    const rarity = showRarity ? Config.getRowAttr('hero', 'id', id, 'rarity', true) : undefined;
    $ui._rankBg.active = Boolean(rarity);
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, $ui._rankBg.$Sprite);
  }

  _onCardTouchEnd(): void {
    if (typeof this.index === 'number') Event.emit(EventKeyEnum.OpenCardDetails, this.index);
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    cardItem: cardItem;
  }
}
