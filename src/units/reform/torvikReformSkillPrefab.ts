/*
 * Lets the player choose which reform a unit's slot carries. show fetches the reforms for the
 * slot's type, narrows them by the current filter and fills the list; the detail panel then
 * follows the index held in cardHelper, which points into those filtered rows. Filter changes and
 * reform events lead to a redraw through updateUI, while the carry button submits the choice and
 * closes the popup in its callback.
 */
import { ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import type { TableRow } from '../../foundation/config/Tables';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { amberButton, button, lightAmber, list, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, picture, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { cardHelper } from '../cardHelper';
import { raiseReform } from './openReformLab';
import { accountGroups, plainText, reformNow } from './reforms';
import torvikReformSkillItem from './torvikReformSkillItem';

export interface ReformChoice {
  /** The slot's type. */
  type: number;
  /** The unit whose slot it is. */
  idAlias: string;
}

/** Everything, or what is good for attack, defense or support. */
const filters = [0, 1, 2, 3];

/** Which of the account's reforms a slot carries. */
export class torvikReformSkillPrefab extends DataThor<ReformChoice> {
  /**
   * 0 lets every row through; 1 to 3 must equal a row's use.
   */
  private filter = 0;
  /**
   * Kept in the order given to the list, so that the selected index can look a row up directly.
   */
  private rows: TableRow<'reform'>[] = [];

  override start(): void {
    Event.on(EventKeyEnum.TORVIKREFORMUPDATE, this.onReformUpdate, this);
    // The index lives outside this class and would otherwise carry over from an earlier use.
    cardHelper.setTorvikReformSelect(0);
    for (const filter of filters) {
      this.$ui[`_filter${filter}`].on(toggled, () => {
        this.filter = filter;
        // The old index would point at another row, or past the end, once the rows are filtered
        // anew.
        cardHelper.setTorvikReformSelect(0);
        this.updateUI();
      });
    }
    // Checked only after the listeners are in place; it matches the initial filter of 0.
    this.$ui._filter0.$Toggle.isChecked = true;
    super.start();
  }

  private onReformUpdate(change: string): void {
    // The same event also carries 'updateSkillUpPreSel', which concerns the skill preview and
    // needs no redraw here.
    if (change === 'updateReformSkill' || change === 'updateReformInfo') this.updateUI();
  }

  /**
   * Undefined when the list is empty or the index lies past its end.
   */
  private get chosen(): TableRow<'reform'> | undefined {
    return this.rows[cardHelper.getTorvikReformSelect()];
  }

  protected override show({ type, idAlias }: ReformChoice): void {
    const { filter } = this;
    // With filter 2, rows whose use is 1, 2, 2 shrink to the last two, and index 0 then means the
    // first of these.
    this.rows = cardHelper.GetHeroReformSkill(0, type).filter((row) => !filter || row.use === filter);
    const { _list } = this.$ui;
    _list.$ScrollViewE.setScrollviewDatas(this.rows, { heroIdAlias: idAlias, type });
    _list.$ScrollViewE.initScrollview(this.rows, 'torvikReformSkillItem');
    this.showChosen();
  }

  private showChosen(): void {
    const { chosen } = this;
    const { _detail, _icon, _name, _desc, _btn_carry } = this.$ui;
    // With nothing chosen the whole panel goes, buttons included, and its contents are left as
    // they were.
    _detail.active = chosen !== undefined;
    if (!chosen) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/heroReformIcon/${chosen.icon}`, _icon.$Sprite);
    _name.$i18nLabel.init(chosen.name);
    // Whichever tier is tapped, the unit gets the level that the account has.
    _desc.$i18nLabel.showPlain(plainText(reformNow(chosen.group) ?? chosen));
    // Lit only if the account has an entry for the chosen reform's group.
    lightAmber(_btn_carry, accountGroups()[this.groupId] !== undefined);
  }

  /**
   * 0 stands for no choice, and both button handlers then do nothing.
   */
  private get groupId(): number {
    return this.chosen?.group ?? 0;
  }

  _onBtn_carryTouchEnd(): void {
    const { groupId } = this;
    if (!this.data || !groupId) return;
    const { type, idAlias } = this.data;
    // The popup stays open until the callback runs, which first announces the change and then
    // closes it.
    cardHelper.setHeroReform({ heroAliasId: idAlias, reformType: type, groupId }, () => {
      Event.emit(EventKeyEnum.TORVIKUPDATE, 'updateReformSkill');
      this.close();
    });
  }

  _onBtn_upgradeTouchEnd(): void {
    if (this.groupId) raiseReform(this.groupId);
  }
}

const filterKeys = ['6_reform_10017', '6_reform_10018', '6_reform_10019', '6_reform_10020'];

export default screen(torvikReformSkillPrefab, [
  popup('6_reform_10015', { width: 900, height: 540 }, [
    row('filters', { left: 0, top: 0, width: 552, height: 46, justify: 'start', with: has(ToggleGroup) }, [
      ...filterKeys.map((key, index) =>
        tab(`_filter${index}`, { key, width: 130, height: 46, size: 18, align: 'center' }),
      ),
    ]),
    list('_list', {
      left: 0,
      top: 58,
      bottom: 0,
      width: 552,
      columns: 4,
      cell: torvikReformSkillItem,
      gap: 10,
      empty: 'ui_noReforms',
    }),
    framed('_detail', 'ui/panel', { right: 0, top: 0, bottom: 0, width: 282 }, [
      picture('_icon', '', { top: 20, width: 96, height: 96 }),
      text('_name', { size: 23, bold: true, left: 14, right: 14, top: 126, align: 'center' }),
      text('_desc', {
        size: 18,
        left: 18,
        right: 18,
        top: 164,
        height: 130,
        flow: 'fit',
        valign: 'top',
        align: 'left',
        color: color.dim,
      }),
      button('_btn_upgrade', '6_reform_10021', { left: 18, right: 18, bottom: 78 }),
      amberButton('_btn_carry', '6_reform_10022', { left: 18, right: 18, bottom: 18, height: 52 }),
    ]),
  ]),
]);
