/*
 * Offers the groups of the qualifying matches, of which only the first can be entered from here.
 * The layout builds the panels by number from 1 to groupCount, and show then turns the later ones
 * into explanations. Entering sends one request; after its success the caller's callback runs and
 * the popup closes.
 */
import { range } from 'es-toolkit';
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, screen, text } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { requestOnce } from '../../net/requestOnce';
import { firstGroup, groupCount, groupMetals, groupNames, wayInto } from './groups';

/** Which group to enter: everybody begins in the first, and sees what the others ask. */
export class pvpQualifyingGroup extends DataThor<() => void> {
  protected override show(): void {
    // The end of range is left out, hence the + 1: with a firstGroup of 1 and three groups this
    // visits 2 and 3. The first panel keeps the state the layout gave it, button on and text off.
    for (const group of range(firstGroup + 1, groupCount + 1)) {
      this.$ui[`_btnEnter${group}`].active = false;
      const missing = this.$ui[`_labMissing${group}`];
      missing.active = true;
      missing.$i18nLabel.showPlain(wayInto(group));
    }
  }

  /**
   * The 1 in the name is that of the button, while the request sends firstGroup; the two have to
   * stand for the same group.
   */
  _onBtnEnter1TouchEnd(): void {
    requestOnce('game.pvpQualifyingHandler.enterGroup', { group: firstGroup }, () => {
      this.data?.();
      this.close();
    });
  }
}

/**
 * Names such as _btnEnter2 and _labMissing2 are put together here and again in show, so a change
 * of the pattern has to be made in both.
 */
export default screen(pvpQualifyingGroup, [
  popup('5_pvpQualifying45', { width: 820, height: 400 }, [
    row(
      'groups',
      { left: 0, right: 0, top: 0, bottom: 0, gap: 16, justify: 'center' },
      range(1, groupCount + 1).map((group) =>
        framed(`_group${group}`, 'ui/panel', { width: 244, height: 300 }, [
          picture('icon', 'ui/iconBig/trophy', { top: 22, width: 96, height: 96, color: groupMetals[group] }),
          text('name', {
            key: groupNames[group],
            top: 126,
            left: 12,
            right: 12,
            size: 26,
            bold: true,
            align: 'center',
          }),
          amberButton(`_btnEnter${group}`, '5_pvpQualifying46', { bottom: 20, width: 204, height: 56 }),
          text(`_labMissing${group}`, {
            bottom: 20,
            left: 14,
            right: 14,
            height: 84,
            size: 17,
            flow: 'fit',
            align: 'center',
            color: color.dim,
            active: false,
          }),
        ]),
      ),
    ),
  ]),
]);
