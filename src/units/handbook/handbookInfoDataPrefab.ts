import { mapKeys } from 'es-toolkit';
import { toCamelCase } from '../../data/attrKeys';
import { ReminderProfessionType } from '../../data/ReminderProfessionType';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { fillRows } from '../../foundation/widgets/fillRows';
import { getItems } from '../../home/items/getItems';
import type { AttrMap } from '../attributes';
import type { HeroRecord } from '../HeroCalculator';
import { HandBookState } from '../handbookData';
import { handbookHelper } from '../handbookHelper';
import skillPrefab from '../skill/skillPrefab.layout';
import type { HandbookEntry } from './handbookItem';

const attributes = ['hp_max', 'atk', 'def', 'speed'];
const highestLevel = 1000;
const stateTexts = {
  [HandBookState.neverOwned]: 'ui_ownOnce',
  [HandBookState.rewardWaits]: '',
  [HandBookState.claimed]: '1_handbook_100021',
};

/** What a type of unit can become, its skills, its story, and the reward for having met it. */
export class handbookInfoDataPrefab extends DataThor<HandbookEntry> {
  static override readonly className: string = 'handbookInfoDataPrefab';

  private attr: AttrMap = {};

  override start(): void {
    const { _tabInfo, _tabData } = this.$ui;
    _tabInfo.$Toggle.isChecked = true;
    _tabInfo.on(toggled, () => this.openTab(false));
    _tabData.on(toggled, () => this.openTab(true));
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    handbookHelper.getList(() => super.start(), this);
  }

  private openTab(isData: boolean): void {
    this.$ui._info.active = !isData;
    this.$ui._data.active = isData;
  }

  protected override show({ config }: HandbookEntry): void {
    const heroId = config.getValFromColName('id');
    const { Card, Loader, handbookData } = AppMain.Invoke;
    const { _headGround, _head, _txt_power, _data, _skills } = this.$ui;
    Loader.loadSpriteFrame(`ui/unit/header${Card.GetRaceById(heroId)}`, _headGround.$Sprite);
    _head.$unitHead.setData({ id: heroId, star: Card.GetStarMaxById(heroId) } as HeroRecord);
    const preview = handbookData.getHeroProperty(heroId);
    this.attr = preview ? mapKeys({ ...preview }, (_, key) => toCamelCase(key)) : {};
    attributes.forEach((attr, index) => {
      this.$ui[`_node_attr${index}`].$attributeCell.show(attr, this.attr);
    });
    _txt_power.$UpdateLabelValue.jumpTo(Math.round(handbookData.getHandBookHeroCombat(heroId)));
    const skills = Card.GetHeroSkillArryById(heroId);
    const icons = skills.map((_, index) => {
      return { index, heroID: heroId, hero_level: highestLevel, showName: skills.length <= 5 };
    });
    _skills.$Layout.spacingX = skills.length > 5 ? 10 : 22;
    fillRows(_skills, skillPrefab, icons);
    _data.$handbookDataPrefab.setData(heroId);
    this.showReward(heroId);
  }

  private showReward(heroId: number): void {
    const { _icon, _txt_state, _btn_claim } = this.$ui;
    const state = AppMain.Invoke.handbookData.getHandBookState(heroId);
    const [reward] = this.data!.config.getValFromColName('reward');
    _icon.$itemIconPrefab.setData({ ...reward, isClickShowInfo: true });
    _txt_state.$i18nLabel.init(stateTexts[state]);
    _btn_claim.active = state === HandBookState.rewardWaits;
    _btn_claim.$Reminder.refreshReminder(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, heroId);
  }

  _onBtn_claimTouchEnd(): void {
    const heroId = this.data?.config.getValFromColName('id');
    if (!heroId) return;
    handbookHelper.receive(heroId, (getItemList) => {
      this.updateUI();
      getItems.show({ getItemList });
      Event.emit(EventKeyEnum.HANDBOOKPREFAB, 'updateHandBookScollView');
    });
  }

  _onBtnChkInfoTouchEnd(): void {
    openPopup('mainScene/prefabs/torvikPrefab/torvikHeroAttrPrefab', { attr: this.attr });
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    handbookInfoDataPrefab: handbookInfoDataPrefab;
  }
}
