/*
 * Builds a boss from a house: the hull is the ground floor with door and steps, the head is the
 * upper floor with the roof, and the windows are its eyes. The hips at 150 lie a little above the
 * underside of the hull at 142, so no gap shows, and `under` draws the legs behind it. The smoke
 * starts at 690, just inside a chimney that ends at 692. It is a fitting of the hull and not of
 * the head, so the two have to be moved together.
 */
import { group, one, type Piece, placed, tilted, twins } from '../../units/pieces';
import { type Enemy, stumps } from '../Enemy';
import { liveries } from '../paints';
import { ball, bar, disc, turnedBody } from '../shapes';
import { giant } from '../tempers';

/**
 * Frame, pane, bars and blind step forward in z, so that each shows on top of the last. The pane
 * runs from 38 down to -38 and the blind ends at 12, just above the crossbar, so about two thirds
 * of the light stay open.
 */
const sash = (x: number, y: number): Piece =>
  placed(
    [x, y, 0],
    one('trim', [48, 88, 12], [-48, 88, 12]),
    one('glow', [38, 68, 8, 0, 8], [-38, 68, 8, 0, 8]),
    one('trim', [38, 8, 6, 0, 14], [-38, 8, 6, 0, 14]),
    one('trim', [5, 68, 6, 0, 14], [-5, 68, 6, 0, 14]),
    // Half-closed blinds look down on everybody.
    one('accent', [40, 72, 6, 0, 16], [12, 72, 6, 0, 18]),
  );

/**
 * The shaft runs along z through the point where the hand holds it. The bow reaches from -155 to
 * -25 and so overlaps the start of the shaft at -40. It is turned by 90 degrees to lie in one
 * plane with the bits, which hang down near the far end.
 */
const key: Piece = group(
  bar('trim', [0, 0, -40], [0, 0, 230], 24),
  placed(
    [0, 0, -90],
    tilted([0, 90, 0], [0, 0, 0], disc('trim', 130, 24), twins(placed([0, 0, 16], disc('joint', 60, 10)))),
  ),
  one('trim', [-6, 20, 30, 0, 210], [-80, 20, 30, 0, 210]),
  one('trim', [-6, 20, 26, 0, 150], [-60, 20, 26, 0, 150]),
);

/** The house itself comes to collect. */
export const landlord: Enemy = {
  paints: liveries.house,
  temper: giant,
  hull: {
    at: [0, 280, 0],
    pieces: [
      one('armour', [80, 300, 230], [-110, 300, 230]),
      one('accent', [-110, 320, 250], [-138, 320, 250]),
      // The door is the mouth, and the steps are what hangs out of it.
      one('trim', [36, 110, 12, 0, 116], [-108, 110, 12, 0, 116]),
      one('accent', [24, 88, 10, 0, 124], [-108, 88, 10, 0, 124]),
      placed([26, -46, 132], ball('trim', 16)),
      one('armour', [-108, 130, 50, 0, 140], [-126, 130, 50, 0, 140]),
      twins(
        one('joint', [30, 56, 8, 104, 116], [-50, 56, 8, 104, 116]),
        one('glow', [22, 42, 6, 104, 121], [-42, 42, 6, 104, 121]),
      ),
      ...[-60, -20].map((y) => one('trim', [y, 8, 150, -152, 0], [y - 8, 8, 150, -152, 0])),
    ],
  },
  head: {
    at: [0, 370, 0],
    pieces: [
      one('armour', [120, 300, 230], [-8, 300, 230]),
      one('accent', [140, 340, 280], [116, 360, 300]),
      one('accent', [290, 120, 40], [140, 330, 270]),
      one('trim', [304, 130, 50], [290, 130, 50]),
      placed([0, 62, 118], sash(-74, 0), sash(74, 0)),
      one('accent', [6, 70, 10, 0, 120], [-4, 50, 10, 0, 122]),
      placed([-104, 200, -40], one('armour', [110, 56, 56], [-20, 56, 56]), one('trim', [122, 70, 70], [106, 70, 70])),
    ],
  },
  weapon: {
    at: [-164, 330, 10],
    pieces: [
      bar('accent', [0, 0, 0], [-70, -80, 60], 56, 46),
      placed([-72, -84, 70], ball('armour', 72)),
      placed([-76, -76, 100], tilted([-24, 0, 0], [0, 0, 0], key)),
    ],
  },
  weaponL: {
    at: [164, 330, 10],
    pieces: [
      bar('accent', [0, 0, 0], [50, -90, 70], 56, 46),
      placed([50, -94, 80], ball('armour', 70)),
      placed(
        [40, -50, 130],
        tilted(
          [-30, 0, 0],
          [0, 0, 0],
          one('accent', [80, 110, 24], [-60, 110, 24]),
          one('trim', [74, 90, 6, 0, 16], [-54, 90, 6, 0, 16]),
        ),
      ),
    ],
  },
  swing: 0.5,
  lean: 0.35,
  legs: [stumps(80, 150, 76)],
  under: true,
  fittings: [
    {
      at: [-104, 690, -40],
      pieces: [turnedBody('steel', [50, 20], [20, 44], [0, 20])],
      behind: true,
      habit: { does: 'hops', seconds: 1.6 },
    },
  ],
};
