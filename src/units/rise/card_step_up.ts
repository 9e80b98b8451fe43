import { toCamelCase } from '../../data/attrKeys';
import type { Node } from '../../engine/node/Node';
import type { TouchEvent } from '../../engine/touch/TouchEvent';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { lightAmber } from '../../foundation/layout/controls';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { fillRows } from '../../foundation/widgets/fillRows';
import { checkCosts } from '../../home/prices/costs';
import { cardHelper } from '../cardHelper';
import type { HeroRecord } from '../HeroCalculator';
import openedSkillCell from './openedSkillCell.layout';
import { type OpenedSkill, openedSkills } from './openedSkills';

const attributes = ['atk', 'hp_max', 'def', 'speed'];

/** What a breakthrough costs and brings. */
export class card_step_up extends DataThor<{ heroInfo: HeroRecord }> {
  static override readonly className: string = 'card_step_up';

  private skill_data: OpenedSkill[] = [];

  override start(): void {
    Event.on(EventKeyEnum.change_bag_propertyList, this.updateNeed, this);
    super.start();
  }

  protected override show({ heroInfo }: { heroInfo: HeroRecord }): void {
    const { Card, Loader, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const { id, steps, star, level, attr = {} } = heroInfo;
    const [byStep, byStar] = Card.GetHeroLevMaxByStepAdStar(steps, star);
    $ui._label1.$Label.string = String(Math.min(byStep, byStar));
    $ui._label2.$Label.string = String(Math.min(...Card.GetHeroLevMaxByStepAdStar(steps + 1, star)));
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${id}`, $ui._img_hero.$Sprite);
    const next = heroData.getHeroAllAttrAdded({ ...heroInfo, steps: steps + 1, level: level + 1 });
    attributes.forEach((name, index) => {
      const key = toCamelCase(name);
      const row = { attr: name, before: attr[key] ?? 0, after: next[key] ?? 0 };
      $ui[`_card_up_text${index + 1}`].$card_up_text.setData(row);
    });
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

  private updateNeed(): void {
    if (!this.data) return;
    const need = this.need;
    for (const index of [0, 1]) {
      const cell = this.$ui[`_need${index + 1}`];
      cell.active = index < need.length;
      if (cell.active) cell.$costCount.setData(need[index]);
    }
    lightAmber(this.$ui._btn_up_step, cardHelper.rules().canPay(need));
  }

  private get need() {
    return cardHelper.rules().stepCost(this.data!.heroInfo.steps);
  }

  _onBtnClose1TouchEnd(): void {
    this._onBtnCloseTouchEnd();
  }

  _onBtn_up_stepTouchEnd(_: Node, event: TouchEvent): void {
    const heroInfo = this.data?.heroInfo;
    if (!heroInfo) return;
    event.off_sound_click = true;
    const star = AppMain.Invoke.Config.getRowAttr('heroPromotion', 'break_lev', heroInfo.steps, 'need_star') ?? 0;
    if (heroInfo.star < star) return TooltipText.i18nShow('2_10014', [star]);
    if (!checkCosts(this.need)) return;
    cardHelper.heroSteps(heroInfo.idAlias, () => this.onRisen(heroInfo));
  }

  @isComponentValid
  private onRisen(heroInfo: HeroRecord): void {
    Event.emit(EventKeyEnum.UPDATEHEROSTEPS);
    const property_new = AppMain.Invoke.heroData.getDataByIdAlias(heroInfo.idAlias)?.attr ?? {};
    const result = { heroInfo, property_old: heroInfo.attr ?? {}, property_new, skill_data: this.skill_data };
    openPopup('mainScene/prefabs/CardDetails/cardProperty/card_step_success', result);
    Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateDataSelectHeroScollView', heroInfo.idAlias);
    this.close();
  }
}
