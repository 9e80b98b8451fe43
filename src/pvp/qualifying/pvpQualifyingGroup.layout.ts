/*
 * Lays out one panel for each group, side by side, with a trophy, the group's name, a button to
 * enter and a text on what is missing. The panels are generated, so their node names end in the
 * group's number.
 */
import { range } from 'es-toolkit';
import { amberButton, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, picture, row, screen, text } from '../../foundation/layout/pieces';
import { groupCount, groupNames } from './groups';
import { pvpQualifyingGroup } from './pvpQualifyingGroup';

/**
 * Groups count from 1, so index 0 is only a filler; another group would need another colour here.
 */
const metals = ['', '#d08a5a', '#c3d0dc', color.amber];

/**
 * Button and missing text share the bottom of the panel. The text begins inactive, so only one
 * shows until the class swaps them.
 */
export default screen(pvpQualifyingGroup, [
  popup('5_pvpQualifying45', { width: 820, height: 400 }, [
    row(
      'groups',
      { left: 0, right: 0, top: 0, bottom: 0, gap: 16, justify: 'center' },
      range(1, groupCount + 1).map((group) =>
        framed(`_group${group}`, 'ui/panel', { width: 244, height: 300 }, [
          picture('icon', 'ui/iconBig/trophy', { top: 22, width: 96, height: 96, color: metals[group] }),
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
            ...{ bottom: 20, left: 14, right: 14, height: 84, size: 17, flow: 'fit', align: 'center' },
            ...{ color: color.dim, active: false },
          }),
        ]),
      ),
    ),
  ]),
]);
