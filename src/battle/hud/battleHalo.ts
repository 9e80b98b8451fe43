/*
 * Fills a popup with the texts of the halos and marks the one given as selectId. The list entries
 * get their texts all at once in show, while the camp halos share a single label that showCamp
 * rewrites whenever another toggle is chosen. Both take their texts from the same config table
 * through textOf, and both compare with selectId to pick the colour.
 */
import { range } from 'es-toolkit';
import { Toggle, ToggleGroup, toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  dressed,
  fill,
  framed,
  has,
  type Piece,
  picture,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';

const chosenColor = '#b9df1b';
const plainColor = '#bfbfbf';
const firstCampHalo = 11;
const lastCampHalo = 17;

/**
 * A halo for which the table gives no text gets an empty one, so the labels can be filled without
 * a check.
 */
const textOf = (id: number) => AppMain.Invoke.Config.getRowAttr('combat_halo_show', 'id', id, 'attr_text', true) ?? '';

/** What each halo of a lineup does; the active one is lit. */
export class battleHalo extends DataThor<{ selectId: number }> {
  override start(): void {
    for (const id of range(firstCampHalo, lastCampHalo + 1)) {
      // Each listener keeps the id of its own round of the loop, so a toggle shows the text of its
      // own halo.
      this.$ui[`_toggle${id}`].on(toggled, () => this.showCamp(id), this);
    }
    super.start();
  }

  protected override show({ selectId }: { selectId: number }): void {
    // Gives 1 to 10 and then 18, the halos with a line of their own; 11 to 17 are left to
    // showCamp.
    for (const id of [...range(1, firstCampHalo), lastCampHalo + 1]) {
      const label = this.$ui[`_labHalo${id}`];
      label.$i18nLabel.init(textOf(id));
      // Halo 18 is filled here too but keeps the colour of its layout, whether it is selected or
      // not.
      if (id < firstCampHalo) label.$Label.color = id === selectId ? chosenColor : plainColor;
    }
    const isOfCamp = selectId >= firstCampHalo && selectId <= lastCampHalo;
    this.showCamp(isOfCamp ? selectId : firstCampHalo);
  }

  /**
   * Serves both the first display and later choices, so it sets the toggle as well as the text.
   * Looking at another camp doesn't change selectId: with 13 active, choosing 14 shows that text
   * in the normal colour, and going back to 13 lights it again.
   */
  private showCamp(id: number): void {
    this.$ui[`_toggle${id}`].$Toggle.isChecked = true;
    this.$ui._labCamp.$i18nLabel.init(textOf(id));
    this.$ui._labCamp.$Label.color = id === this.data?.selectId ? chosenColor : color.text;
  }
}

const label = (id: number, top: number): Piece =>
  box(`halo${id}`, { left: 0, right: 0, top, height: 30 }, [
    picture('icon', `battleScene/img/halo/${id}`, { left: 4, width: 28, height: 28 }),
    text(`_labHalo${id}`, { size: 18, left: 44, right: 8 }),
  ]);

/** The halos 11 to 17 are of one kind, told by the camp that they are for. */
const campToggle = (id: number): Piece =>
  box(
    `_toggle${id}`,
    dressed({ width: 52, height: 46 }, (node) => {
      const toggle = node.addComponent(Toggle);
      toggle.checkMark = node.getChildByName('on');
      toggle.uncheckMark = node.getChildByName('off');
    }),
    [
      framed('off', 'ui/panel', whole),
      framed('on', 'ui/panelOn', whole),
      picture('icon', `battleScene/img/halo/${id}`, { width: 34, height: 34 }),
    ],
  );

/**
 * The names _toggle11 to _toggle17, _labHalo1 to _labHalo10, _labHalo18 and _labCamp are looked up
 * by the class, so the ranges here and its constants must change together.
 */
export default screen(battleHalo, [
  popup('ui_halo', { width: 760, height: 580 }, [
    ...range(1, 11).map((id) => label(id, (id - 1) * 32)),
    fill('line', color.line, { left: 0, right: 0, top: 328, height: 1 }),
    row(
      'toggles',
      { left: 0, right: 0, top: 340, height: 46, gap: 8, with: has(ToggleGroup) },
      range(11, 18).map(campToggle),
    ),
    text('_labCamp', { size: 18, left: 8, right: 8, top: 396 }),
    label(18, 436),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleHalo: battleHalo;
  }
}
