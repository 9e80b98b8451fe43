import { range } from 'es-toolkit';
import { toggled } from '../../engine/ui/Toggle';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { DataThor } from '../../foundation/ui/DataThor';

const chosenColor = '#b9df1b';
const plainColor = '#bfbfbf';
const firstCampHalo = 11;
const lastCampHalo = 17;

const textOf = (id: number) => AppMain.Invoke.Config.getRowAttr('combat_halo_show', 'id', id, 'attr_text', true) ?? '';

/** What each halo of a lineup does; the active one is lit. */
export class battleHalo extends DataThor<{ selectId: number }> {
  static override readonly className: string = 'battleHalo';

  override start(): void {
    for (const id of range(firstCampHalo, lastCampHalo + 1)) {
      this.$ui[`_toggle${id}`].on(toggled, () => this.showCamp(id), this);
    }
    super.start();
  }

  protected override show({ selectId }: { selectId: number }): void {
    for (const id of [...range(1, firstCampHalo), lastCampHalo + 1]) {
      const label = this.$ui[`_labHalo${id}`];
      label.$i18nLabel.init(textOf(id));
      if (id < firstCampHalo) label.$Label.color = id === selectId ? chosenColor : plainColor;
    }
    const isOfCamp = selectId >= firstCampHalo && selectId <= lastCampHalo;
    this.showCamp(isOfCamp ? selectId : firstCampHalo);
  }

  private showCamp(id: number): void {
    this.$ui[`_toggle${id}`].$Toggle.isChecked = true;
    this.$ui._labCamp.$i18nLabel.init(textOf(id));
    this.$ui._labCamp.$Label.color = id === this.data?.selectId ? chosenColor : color.text;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    battleHalo: battleHalo;
  }
}
