import { list, popup } from '../../foundation/layout/controls';
import { box, type Piece, type ScreenClass, screen, whole } from '../../foundation/layout/pieces';
import { bandRow } from './BandRow';
import { pvpPointsRaceRewardItem } from './pvpPointsRaceRewardItem';

/** A popup with the bands of a ranking; its list stands by itself, so that another screen can take it in. */
export const bandPopup = (
  type: ScreenClass,
  cell: Piece = bandRow(pvpPointsRaceRewardItem),
  more: Piece[] = [],
): Piece =>
  screen(type, [
    box('_frame', whole, [popup('3_pvpPointsRaceReward1', { width: 640, height: 580 }, [])]),
    list('_bands', { width: 592, height: 490, centerY: -20, cell, stretch: true }),
    ...more,
  ]);
