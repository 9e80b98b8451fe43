import { ToggleGroup } from '../../engine/ui/Toggle';
import { popup, tab } from '../../foundation/layout/controls';
import { has, type Piece, picture, row } from '../../foundation/layout/pieces';

/** How far the room reaches down into what a popup holds. */
export const roomHeight = 210;

/**
 * A popup that is a room of the house from near: on its lower edge stands what the room is about, below it what can be
 * done there. `tabs` lie in the title.
 */
export const nearRoom = (
  key: string,
  room: string,
  children: Piece[],
  tabs: [name: string, key: string][] = [],
): Piece =>
  popup(key, { width: 1160, height: 648 }, [
    picture('_room', `ui/guild/${room}`, { left: -23, right: -23, top: -16, height: 226 }),
    ...(tabs.length
      ? [
          row('_tabs', { right: 44, top: -59, width: 300, height: 42, justify: 'end', with: has(ToggleGroup) }, [
            ...tabs.map(([name, word]) => tab(name, { key: word, width: 142, height: 42, size: 18, align: 'center' })),
          ]),
        ]
      : []),
    ...children,
  ]);
