import { ASSAULT, CONTROL, DEFENCE, MOBILITY, SUPPORT } from '../../content/cast';
import { both, from, larger, one, type Piece, placed, tilted } from './pieces';
import type { School } from './schools/school';

/** What a role carries, in the manner of a school. Weapons are drawn from the hand and point down; the arm lifts them. */
export interface Gear {
  weapon: Piece[];
  /** In the left hand. */
  other?: Piece[];
  /** Drawn from the joint of the back; it turns with the chest. */
  back: Piece[];
}

/** What the gear on a back is fixed to. */
export const pack = one('joint', [36, 104, 40, 0, 0, 8], [-70, 84, 44, 0, 0, 8]);

/** A heavy rifle, and a cannon over the right shoulder. */
const assault = ({ muzzle, frame }: School): Gear => ({
  weapon: [
    one('joint', [92, 16, 30, 0, -18], [30, 18, 34, 0, -10]),
    one('steel', [60, 34, 54, 0, 8, 8], [-96, 40, 62, 0, 10, 10]),
    one('accent', [30, 46, 28, 0, 36, 4], [-60, 46, 30, 0, 38, 4]),
    one('joint', [-94, 24, 26, 0, 14, 6], [-190, 22, 24, 0, 14, 6]),
    placed([0, -186, 14], larger(1.25, ...muzzle)),
  ],
  back: [
    pack,
    placed(
      [-frame.arm[0] * 0.9, 88, 10],
      tilted(
        [-116, 0, 6],
        [0, 0, 0],
        one('accent', [90, 72, 76, 0, 0, 16], [-34, 76, 80, 0, 0, 18]),
        one('steel', [-32, 52, 54, 0, 0, 15], [-176, 48, 50, 0, 0, 14]),
        from(4, one('trim', [-70, 60, 62, 0, 0, 17], [-90, 60, 62, 0, 0, 17])),
        placed([0, -172, 0], larger(1.5, ...muzzle)),
      ),
    ),
  ],
});

/** An arc gun with two prongs, and a jammer's mast behind the right shoulder. */
const control = ({ sign, frame }: School): Gear => ({
  weapon: [
    one('steel', [60, 34, 52, 0, 2, 8], [-50, 44, 64, 0, 8, 12]),
    both('trim', [-44, 13, 24, 20, 8], [-190, 8, 12, 40, 8]),
    one('glow', [-56, 10, 10, 0, 8, 3], [-110, 26, 26, 0, 8, 8], [-170, 5, 5, 0, 8, 1]),
  ],
  back: [
    pack,
    placed(
      [-frame.arm[0] * 0.9, 0, -16],
      one('steel', [206, 9, 9], [-20, 16, 16]),
      one('joint', [20, 40, 40, 0, 0, 10], [-30, 46, 46, 0, 0, 12]),
      ...[88, 130, 172].map((y, i) =>
        one(i === 1 ? 'glow' : 'trim', [y + 7, 136 - i * 28, 10], [y - 7, 136 - i * 28, 10]),
      ),
      from(5, placed([0, 206, 0], ...sign)),
    ),
  ],
});

/** Two blades, and two long vanes that trail in the wind of the jump pack. */
const mobility = ({ blade }: School): Gear => {
  const sword = [
    one('joint', [34, 13, 14, 0, 0, 4], [-34, 13, 14, 0, 0, 4]),
    one('trim', [-26, 24, 46, 0, 4, 5], [-40, 20, 40, 0, 4, 5]),
    placed([0, -38, 0], larger(1.15, ...blade)),
  ];
  const trail = (turn: number, length: number) =>
    tilted(
      [-40, 0, turn],
      [0, 0, 0],
      one('steel', [46, 34, 34, 0, 0, 10], [-6, 42, 42, 0, 0, 12]),
      one('accent', [length, 3, 5, 60], [length * 0.66, 36, 8, 26], [length * 0.33, 50, 12, 4], [40, 26, 16]),
      one('glow', [length * 0.94, 4, 7, 66], [length * 0.66, 7, 11, 46], [length * 0.33, 7, 14, 30]),
    );
  return {
    weapon: sword,
    other: sword,
    back: [pack, placed([-30, 40, -26], trail(62, 300)), placed([-30, 0, -26], trail(88, 250))],
  };
};

/** A ram, a tower shield, and a wall behind the neck. */
const defence = ({ shield, frame }: School): Gear => {
  const wide = frame.arm[0];
  return {
    weapon: [
      one('steel', [110, 16, 16, 0, 0, 5], [-110, 16, 16, 0, 0, 5]),
      one('accent', [-96, 74, 130, 0, 0, 14], [-176, 74, 130, 0, 0, 14]),
      both('steel', [-90, 12, 66, 42, 0], [-182, 12, 66, 42, 0]),
      one('trim', [-106, 80, 22, 0, 68, 4], [-166, 80, 22, 0, 68, 4]),
    ],
    other: [placed([-14, -16, 56], ...shield)],
    back: [
      one('steel', [96, wide * 1.3, 26, 0, 4], [40, wide * 1.9, 34, 0, 2], [-6, wide * 1.7, 36]),
      one('accent', [108, wide * 0.9, 34, 0, 2], [30, wide * 1.2, 42]),
    ],
  };
};

/** A beacon on its staff, and drones that hover over the left shoulder. */
const support = ({ sign, frame }: School): Gear => ({
  weapon: [
    one('steel', [120, 14, 14, 0, 0, 4], [-232, 12, 12, 0, 0, 4]),
    one('trim', [-204, 26, 26, 0, 0, 8], [-220, 26, 26, 0, 0, 8]),
    placed([0, -276, 0], larger(1.2, ...sign)),
  ],
  back: [
    pack,
    placed([frame.arm[0] + 12, 200, 90], larger(1.3, ...sign)),
    placed([frame.arm[0] + 84, 132, 90], ...sign),
    from(5, placed([frame.arm[0] + 118, 44, 90], ...sign)),
  ],
});

export const gears: Record<number, (school: School) => Gear> = {
  [ASSAULT]: assault,
  [CONTROL]: control,
  [MOBILITY]: mobility,
  [DEFENCE]: defence,
  [SUPPORT]: support,
};
