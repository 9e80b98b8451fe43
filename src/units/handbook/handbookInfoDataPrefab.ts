/*
 * Presents one type of unit on two pages behind tabs, and lets the player claim its reward. The
 * inherited start is held back until handbookHelper has the handbook's list, because the reward's
 * state is read from there. After that, show fills both pages from a HandbookEntry and keeps the
 * attributes for the details popup. A claim goes through handbookHelper, which stores the answer
 * before this panel redraws itself and sends an event to the rest of the handbook.
 */
import { mapKeys } from 'es-toolkit';
import { mainAttributes, toCamelCase } from '../../data/attributes/attrKeys';
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType } from '../../data/reminders/ReminderProfessionType';
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, redDot, tab } from '../../foundation/layout/controls';
import { figure, heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, framed, has, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import itemIcon from '../../home/items/itemIconPrefab';
import { getItems } from '../../home/items/rewards/getItems';
import attributeCell from '../pieces/attributeCell';
import { detailsLink } from '../pieces/detailsLink';
import { panelHead } from '../pieces/unitHead';
import type { AttrMap } from '../power/attributes';
import type { HeroRecord } from '../power/HeroCalculator';
import { showSkills, skillGrid } from '../skill/skillPrefab';
import { HandBookState } from './handbookData';
import handbookDataPrefab from './handbookDataPrefab';
import { handbookHelper } from './handbookHelper';
import type { HandbookEntry } from './handbookItem';

/**
 * Goes to the skills as the unit's level, so they are shown for that level whatever units the
 * player owns.
 */
const highestLevel = 1000;
/**
 * Keyed by state: a further state would need its entry here before showReward could give it a
 * text.
 */
const stateTexts = {
  [HandBookState.neverOwned]: 'ui_ownOnce',
  [HandBookState.rewardWaits]: '',
  [HandBookState.claimed]: '1_handbook_100021',
};

/** What a type of unit can become, its skills, its story, and the reward for having met it. */
export class handbookInfoDataPrefab extends DataThor<HandbookEntry> {
  /**
   * Written by show and read by the details popup. It is empty until the first show.
   */
  private attr: AttrMap = {};

  override start(): void {
    const { _tabInfo, _tabData } = this.$ui;
    // Checked before the listeners are added, so this line doesn't call openTab. It needn't, since
    // the layout already starts with the matching page.
    _tabInfo.$Toggle.isChecked = true;
    _tabInfo.on(toggled, () => this.openTab(false));
    _tabData.on(toggled, () => this.openTab(true));
    // A new login can bring a different reward state, so the panel is drawn again.
    Event.on(EventKeyEnum.login_succ, this.updateUI, this);
    // The callback runs at once if the list is stored already, otherwise after the server's
    // answer. Code that needs the list therefore belongs inside it, not after this call.
    handbookHelper.getList(() => super.start(), this);
  }

  /**
   * The pages lie in the same place, so one goes off whenever the other comes on.
   */
  private openTab(isData: boolean): void {
    this.$ui._info.active = !isData;
    this.$ui._data.active = isData;
  }

  protected override show({ config }: HandbookEntry): void {
    const heroId = config.id;
    const { Card, Loader, handbookData } = AppMain.Invoke;
    const { _headGround, _head, _txt_power, _data, _skills } = this.$ui;
    Loader.loadSpriteFrame(`ui/unit/header${Card.GetRaceById(heroId)}`, _headGround.$Sprite);
    // This record is made up for a type, not taken from an owned unit. It has an id and the
    // highest star and nothing else, so the head can't count on other fields here.
    _head.$unitHead.setData({ id: heroId, star: Card.GetStarMaxById(heroId) } as HeroRecord);
    const preview = handbookData.getHeroProperty(heroId);
    // The keys are converted because the cells and the details popup look attributes up by their
    // converted names. Without a preview the map becomes empty, so that nothing remains from the
    // type shown before.
    this.attr = preview ? mapKeys({ ...preview }, (_, key) => toCamelCase(key)) : {};
    // The layout has the cells 0 to 3, so mainAttributes can't grow beyond four without a new
    // cell.
    mainAttributes.forEach((attr, index) => {
      this.$ui[`_node_attr${index}`].$attributeCell.show(attr, this.attr);
    });
    _txt_power.$UpdateLabelValue.jumpTo(Math.round(handbookData.getHandBookHeroCombat(heroId)));
    const skills = Card.GetHeroSkillArryById(heroId);
    // Skills are passed by their place and not by their id: a type with three of them gives the
    // indexes 0, 1 and 2, together with the type's id.
    showSkills(
      _skills,
      skills.map((_, index) => ({ index, heroID: heroId, hero_level: highestLevel })),
    );
    // Filled even while its page is hidden, so openTab has nothing to load.
    _data.$handbookDataPrefab.setData(heroId);
    this.showReward(heroId);
  }

  /**
   * Reads the entry from this.content, so it has to run after the data was set, as it does from
   * show.
   */
  private showReward(heroId: number): void {
    const { _icon, _txt_state, _btn_claim } = this.$ui;
    const state = AppMain.Invoke.handbookData.getHandBookState(heroId);
    // Takes the first reward in the row; further ones wouldn't appear beside the button.
    const [reward] = this.content.config.reward;
    _icon.$itemIconPrefab.setData({ ...reward, isClickShowInfo: true });
    _txt_state.$i18nLabel.init(stateTexts[state]);
    _btn_claim.active = state === HandBookState.rewardWaits;
    // The id must go in as a number: handbookHelper takes a number for a type and a string for the
    // key of an owned unit.
    _btn_claim.$Reminder.refreshReminder(ReminderProfessionType.HANDBOOKPREFABBYNEWHEROID, heroId);
  }

  _onBtn_claimTouchEnd(): void {
    const heroId = this.data?.config.id;
    if (!heroId) return;
    // The new state is stored by the time this callback runs, so updateUI already hides the
    // button. The event comes last and lets the handbook's list follow.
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

const edge = 24;
const half = 203;

/**
 * The reward hangs from the bottom and the rest from the top, so the room between the skills and
 * the reward depends on the panel's height.
 */
const info = box('_info', { left: 0, right: 0, top: 168, bottom: 0 }, [
  heading('ui_powerAtTop', { left: edge, top: 0 }),
  figure('_txt_power', { size: 38, left: edge, width: 260, top: 16, height: 48 }),
  heading('6_torvik_10005', { left: edge, top: 72 }),
  detailsLink({ right: edge - 8, top: 62 }),
  placed('_node_attr0', attributeCell, { left: edge, top: 98, width: half }),
  placed('_node_attr1', attributeCell, { right: edge, top: 98, width: half }),
  placed('_node_attr2', attributeCell, { left: edge, top: 150, width: half }),
  placed('_node_attr3', attributeCell, { right: edge, top: 150, width: half }),
  heading('6_torvik_10006', { left: edge, top: 206 }),
  skillGrid({ left: edge, right: 8, top: 230 }),
  framed('_reward', 'ui/panel', { left: 12, right: 12, bottom: 12, height: 84 }, [
    placed('_icon', itemIcon, { left: 13, width: 66, height: 66 }),
    text('_txt_state', { size: 18, left: 96, right: 16, color: color.dim }),
    amberButton('_btn_claim', '1_handbook_100003', { right: 14, width: 200, height: 52, with: has(Reminder) }, [
      redDot(),
    ]),
  ]),
]);

/**
 * The tabs end at 116 + 42 = 158, and both pages start below that, at 168 and 172.
 */
export default screen(handbookInfoDataPrefab, [
  framed('panel', 'ui/panelBig', { ...whole, blocks: true }, [
    picture('_headGround', '', { left: 1, right: 1, top: 1, height: 106 }),
    placed('_head', panelHead, { left: 1, right: 1, top: 1 }),
    row('_tabs', { left: edge, right: edge, top: 116, height: 42, gap: 8, with: has(ToggleGroup) }, [
      tab('_tabInfo', { key: '6_fetter_10008', width: 202, height: 42, align: 'center', size: 18 }),
      tab('_tabData', { key: '6_fetter_10009', width: 202, height: 42, align: 'center', size: 18 }),
    ]),
    info,
    placed('_data', handbookDataPrefab, { left: edge, right: edge, top: 172, bottom: 14, active: false }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    handbookInfoDataPrefab: handbookInfoDataPrefab;
  }
}
