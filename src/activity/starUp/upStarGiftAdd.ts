/*
 * Lets the player pick one unit from those that the opener hands in. Tabs narrow the list by camp,
 * a tap on a cell marks or unmarks it, and the confirm button opens a second popup that asks
 * again. The opener's choose runs when that one confirms, and this popup closes once choose calls
 * back. The camp and the marked unit are kept here, and the cells are rebuilt from them.
 */
import { sortBy } from 'es-toolkit';
import { AppMain } from '../../foundation/AppMain';
import { amberButton, button, lightAmber, list, popup } from '../../foundation/layout/controls';
import { placed, screen } from '../../foundation/layout/pieces';
import { openPopup } from '../../foundation/loader/openPopup';
import { DataThor } from '../../foundation/ui/DataThor';
import { typeChosen, typeTabs } from '../../units/roster/unitTypes';
import { starReached } from './starGifts';
import upStarGiftAddItem, { type UnitToRaise } from './upStarGiftAddItem';

const question = 'mainScene/prefabs/ActivityPrefab/upStarGift/upStarGiftAdd1';

const camps: Record<number, string> = { 1: '2_10105', 2: '2_10103', 3: '2_10104', 6: '2_10106' };
/**
 * Tab 0 stands for no filter and has no entry in camps. Object.keys gives strings, hence the map
 * back to numbers: the tabs are 0, 1, 2, 3 and 6.
 */
const campTabs = typeTabs([0, ...Object.keys(camps).map(Number)], (camp) => camps[camp], '3_syncTargetSelect0');

interface Choice {
  /** Unit types. */
  units: number[];
  choose(heroId: number, done: () => void): void;
}

/** Which unit's stars shall count, once and for all. */
export class upStarGiftAdd extends DataThor<Choice> {
  private camp = 0;
  private selected = 0;

  override start(): void {
    AppMain.Invoke.AudioMgr.playSound('common_enter');
    this.$ui._camps.on(typeChosen, (camp: number) => {
      this.camp = camp;
      this.updateUI();
      this.$ui._units.$ScrollViewE.scrollToIndex(0);
    });
    this.$ui._camps.$unitTypes.check(0);
    super.start();
  }

  protected override show({ units }: Choice): void {
    const { Card, userData } = AppMain.Invoke;
    const { heroStarMap } = userData.getUserInfo();
    const listed = units.filter((id) => !this.camp || Card.GetRaceById(id) === this.camp);
    // A unit that the new tab hides loses its mark, so that confirm can't choose one the player no
    // longer sees.
    if (!listed.includes(this.selected)) this.selected = 0;
    const cells = listed.map(
      (id): UnitToRaise => ({
        id,
        isGet: starReached(heroStarMap, id) > 0,
        isSelect: id === this.selected,
        select: () => this.select(id),
      }),
    );
    // sortBy is stable, so units that the player has come first and both groups keep the order
    // handed in.
    this.$ui._units.$ScrollViewE.initScrollview(sortBy(cells, [({ isGet }) => (isGet ? 0 : 1)]), 'upStarGiftAddItem');
    lightAmber(this.$ui._btnOk, this.selected > 0);
  }

  /** Once more lets it go. */
  private select(id: number): void {
    this.selected = this.selected === id ? 0 : id;
    this.updateUI();
  }

  _onBtnOkTouchEnd(): void {
    const { selected, data } = this;
    if (!selected) return;
    // The callback may come after the popup has gone, so it closes only what is still valid.
    const close = () => this.isValid && this.close();
    openPopup(question, { heroId: selected, confirm: () => data!.choose(selected, close) });
  }
}

const foot = { bottom: 0, width: 220, height: 56 };

export default screen(upStarGiftAdd, [
  popup('3_limitTimeStar9', { width: 900, height: 480 }, [
    placed('_camps', campTabs, { left: 0, right: 0, top: 0, height: 44 }),
    list('_units', {
      left: 0,
      right: 0,
      top: 62,
      bottom: 74,
      columns: 6,
      cell: upStarGiftAddItem,
      empty: 'ui_noUnits',
    }),
    button('_btnCancel', '3_common1', { left: 160, ...foot }),
    amberButton('_btnOk', '8_upStarGift_7', { right: 160, ...foot }),
  ]),
]);
