import { placed, row, screen } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import card, { monthlyCard } from './monthlyCard';

/** Both monthly cards on their hooks. */
export class monthlyCardPrefab extends Thor {}

const cardOf = (id: 1 | 2) =>
  placed(`monthlyCard${id}`, card, {
    with: (node) => {
      node.getComponent(monthlyCard)!.cardId = id;
    },
  });

// The rail from which they hang stands at a fixed height over the middle of the screen.
export default screen(monthlyCardPrefab, [
  row('hooks', { left: 6, right: 16, centerY: 8, height: 640, gap: 20, justify: 'center' }, [cardOf(1), cardOf(2)]),
]);
