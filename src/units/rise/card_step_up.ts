/*
 * Shows what one more step brings a unit and what it costs, and takes that step on a tap. `show`
 * fills the level caps, attribute rows, skills and picture from the given `heroInfo`; `updateNeed`
 * fills the costs and runs again when the bag changes. The amber button checks stars, then costs,
 * then calls cardHelper, whose callback `onRisen` opens the result and closes this popup.
 * `skill_data` carries the skills found in `show` over to that result.
 */
import { toCamelCase } from '../../data/attributes/attrKeys';
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, popup } from '../../foundation/layout/controls';
import { heading } from '../../foundation/layout/figures';
import { color } from '../../foundation/layout/look';
import { box, fill, has, picture, placed, row, screen, text, whole } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/lists/fillRows';
import { SpriteFeather } from '../../foundation/widgets/pictures/SpriteFeather';
import costCount from '../../home/prices/costCount';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../power/HeroCalculator';
import card_up_text, { riseAttributes, riseWidth } from './card_up_text';
import openedSkillCell from './openedSkillCell';
import { type OpenedSkill, openedSkills } from './openedSkills';

/** What a breakthrough costs and brings. */
export class card_step_up extends DataThor<{ heroInfo: HeroRecord }> {
  /**
   * Keeps the empty entries of skills that stay as they are; only the cells in this popup leave
   * them out.
   */
  private skill_data: OpenedSkill[] = [];

  override start(): void {
    // Owned amounts and the button's light follow the bag while the popup is open. The event may
    // come before there is data, which `updateNeed` checks for.
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateNeed, this);
    super.start();
  }

  protected override show({ heroInfo }: { heroInfo: HeroRecord }): void {
    const { Card, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const { id, steps, star, level, attr = {} } = heroInfo;
    // Step and star each set a cap and the lower one holds: caps of 40 and 50 show 40.
    const [byStep, byStar] = Card.GetHeroLevMaxByStepAdStar(steps, star);
    $ui._label1.$Label.string = Math.min(byStep, byStar);
    // The star stays as it is, so its cap can hold the new value down: 60 by step and 50 by star
    // show 50.
    $ui._label2.$Label.string = Math.min(...Card.GetHeroLevMaxByStepAdStar(steps + 1, star));
    this.showPicture(id);
    // The spread makes a copy, so `heroInfo` keeps its own steps and level. The level rises along
    // with the step, as it does for the skills below.
    const next = heroData.getHeroAllAttrAdded({ ...heroInfo, steps: steps + 1, level: level + 1 });
    riseAttributes.forEach((name, index) => {
      // Rows carry snake case names but the records use camel case, so 'hp_max' is read as
      // `hpMax`. A value missing on either side counts as 0.
      const key = toCamelCase(name);
      const row = { attr: name, before: attr[key] ?? 0, after: next[key] ?? 0 };
      $ui[`_card_up_text${index + 1}`].$card_up_text.setData(row);
    });
    // An entry without `skill_id` is a skill that the level leaves alone. When the filter leaves
    // nothing, the whole block is hidden, heading included.
    this.skill_data = openedSkills(id, level + 1);
    const opened = this.skill_data.filter(({ skill_id }) => skill_id);
    $ui._skillNode.active = opened.length > 0;
    fillRows(
      $ui._skillNode1,
      openedSkillCell,
      opened.map((skill) => ({ ...skill, heroID: id, level })),
    );
    this.updateNeed();
  }

  /** The table tells where it lies and how it fades out. */
  private showPicture(heroId: number): void {
    const { Config, Loader } = AppMain.Invoke;
    const { _img_hero } = this.$ui;
    // A text like '12,-30,0.8,0.5' gives x 12, y -30, radius 0.8 and feather 0.5. Without a text
    // the picture stands at 0, 0 with radius 1 and feather 0.6.
    const params = Config.getRowAttr('hero', 'id', heroId, 'step_up_param') ?? '';
    const [x, y, radius, feather] = params.split(',').map(Number);
    _img_hero.setPosition(x || 0, y || 0);
    // `||` also replaces 0 and NaN, so a 0 in the table means the default here.
    Object.assign(_img_hero.$SpriteFeather, { radius: radius || 1, feather: feather || 0.6 });
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${heroId}`, _img_hero.$SpriteFeather);
  }

  private updateNeed(): void {
    if (!this.data) return;
    const need = this.need;
    // The layout holds two cost nodes. With a single cost the second node is hidden, and no cost
    // past the second is drawn.
    for (const index of [0, 1]) {
      const cell = this.$ui[`_need${index + 1}`];
      cell.active = index < need.length;
      if (cell.active) cell.$costCount.setData({ ...need[index], showsOwned: true });
    }
    lightAmber(this.$ui._btn_up_step, cardHelper.rules().canPay(need));
  }

  /**
   * Worked out anew at each use. It needs data, so both callers make sure of that first.
   */
  private get need() {
    return cardHelper.rules().stepCost(this.content.heroInfo.steps);
  }

  _onBtnClose1TouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  _onBtn_up_stepTouchEnd(_: Node, event: TouchEvent): void {
    const heroInfo = this.data?.heroInfo;
    if (!heroInfo) return;
    // Set before the checks, so it holds for a refused tap too.
    event.off_sound_click = true;
    // A step without a row asks for 0 stars. Stars come before costs, so a unit short of both gets
    // the message about stars.
    const star = AppMain.Invoke.Config.getRowAttr('heroPromotion', 'break_lev', heroInfo.steps, 'need_star') ?? 0;
    if (heroInfo.star < star) return TooltipText.i18nShow('2_10014', [star]);
    if (!checkCosts(this.need)) return;
    cardHelper.heroSteps(heroInfo.idAlias, () => this.onRisen(heroInfo));
  }

  /**
   * Old attributes come from the record this popup was given, new ones are read again by alias,
   * and a missing set becomes an empty object. The result is opened before this popup closes.
   */
  @isComponentValid
  private onRisen(heroInfo: HeroRecord): void {
    Event.emit(EventKeyEnum.UPDATEHEROSTEPS);
    const property_new = AppMain.Invoke.heroData.getDataByIdAlias(heroInfo.idAlias)?.attr ?? {};
    const result = { heroInfo, property_old: heroInfo.attr ?? {}, property_new, skill_data: this.skill_data };
    openPopup('mainScene/prefabs/CardDetails/cardProperty/card_step_success', result);
    // The roster answers this by asking for its list again with this unit chosen, and by counting
    // the units anew.
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', heroInfo.idAlias);
    this.close();
  }
}

const left = 286;

/**
 * The picture box ends at -20 + 306 = 286, just where the column starts. `_img_hero` has no place
 * of its own here because `showPicture` sets it from the table.
 */
export default screen(card_step_up, [
  popup('5_card_step_up_1', { width: 840, height: 620 }, [
    box('picture', { left: -20, top: 0, bottom: 0, width: 306 }, [
      box('_img_hero', { width: 350, height: 415, with: has(SpriteFeather) }),
    ]),
    box('cap', { left, top: 0, width: riseWidth, height: 50 }, [
      fill('ground', color.amber, { ...whole, opacity: 40 }),
      text('name', { key: '5_card_step_up_2', size: 20, weight: 600, left: 16, width: 170 }),
      text('_label1', { size: 22, right: 228, width: 100, color: color.dim }),
      picture('arrow', 'ui/next', { right: 188, width: 10, height: 16 }),
      text('_label2', { size: 32, bold: true, right: 30, width: 130, color: color.amber }),
    ]),
    ...[1, 2, 3, 4].map((line, index) => placed(`_card_up_text${line}`, card_up_text, { left, top: 56 + index * 50 })),
    box('_skillNode', { left, top: 262, width: riseWidth, height: 122 }, [
      heading('5_card_step_up_3', { left: 0, top: 0 }),
      row('_skillNode1', { left: 0, right: 0, top: 26, height: 92, gap: 10, justify: 'start' }),
    ]),
    heading('2_10008', { left, bottom: 112 }),
    placed('_need1', costCount, { left, bottom: 66, width: 246 }),
    placed('_need2', costCount, { left: left + 254, bottom: 66, width: 246 }),
    button('_btnClose1', '2_10007', { left, bottom: 0, width: 180, height: 54 }),
    amberButton('_btn_up_step', '2_10002', { left: left + 192, bottom: 0, width: 308, height: 54, size: 24 }),
  ]),
]);
