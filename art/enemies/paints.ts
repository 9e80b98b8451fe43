import { hsl, joints, type Tones, tones } from '../draw/palette';
import { glowing, type Paints } from '../units/paints';

const livery = (
  armour: Tones,
  accent: Tones,
  trim: Tones,
  lamp: readonly [hue: number, saturation: number],
  steel = tones(205, 12, 38),
): Paints => {
  const [hue, saturation] = lamp;
  const glow = glowing(hsl(hue, saturation, 34), hsl(hue, saturation, 62), hsl(hue, saturation, 84));
  return { armour, accent, trim, steel, glow, joint: joints };
};

/** One livery a family; none is a camp's. */
export const liveries = {
  /** Rust, and eyes like old brass. */
  vermin: livery(tones(18, 56, 50), tones(10, 44, 36), tones(30, 68, 60), [64, 90]),
  /** Whatever lay about: no two plates are from one machine. */
  salvage: livery(tones(36, 16, 62), tones(186, 38, 46), tones(14, 62, 54), [200, 100], tones(250, 10, 44)),
  /** Folders, ink, and the green lamp on every desk. */
  customs: livery(tones(40, 44, 72), tones(346, 50, 38), tones(42, 42, 46), [150, 92]),
  /** Enamel and copper, with a hot plate. */
  kitchen: livery(tones(170, 34, 72, 10), tones(20, 60, 46), tones(46, 48, 86, 8), [8, 100], tones(196, 14, 50)),
  /** Soot under a high-visibility vest. */
  yard: livery(tones(226, 14, 34), tones(70, 80, 50), tones(210, 10, 82), [50, 100]),
  /** Faded tractor paint, straw and clay. */
  farm: livery(tones(76, 34, 42), tones(48, 54, 70), tones(18, 52, 38), [34, 100]),
  /** Candy, cream and gilding. */
  fair: livery(tones(338, 66, 64), tones(42, 64, 88, 8), tones(186, 62, 36), [46, 100], tones(40, 58, 54)),
  /** Plaster, plum tiles and brass: the landlord's own. */
  house: livery(tones(26, 28, 70), tones(322, 40, 38), tones(42, 62, 52), [44, 100]),
  /** Deep water below, and the red of a magnet. */
  whale: livery(tones(194, 42, 42), tones(356, 68, 48), tones(186, 20, 72), [56, 100], tones(206, 10, 62)),
  /** Iron that is still warm. */
  forge: livery(tones(252, 12, 38), tones(356, 52, 42), tones(24, 34, 44), [18, 100]),
  /** Forty coats of paint, and rust under them. */
  oldPaint: livery(tones(14, 50, 44), tones(152, 18, 48), tones(44, 40, 72), [50, 100], tones(212, 22, 46)),
} satisfies Record<string, Paints>;
