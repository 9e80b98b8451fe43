/*
 * Lays out the backdrop of the build screen: a place with glows, three units, a pilot and a block
 * of facts with a name plate. The tree is static and Stage is attached to its root. The units, the
 * pilot and _about start inactive, so they stay hidden until code turns them on.
 */
import { color } from '../../foundation/layout/look';
import { box, has, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { Alive } from '../../foundation/widgets/Alive';
import { at } from '../reveal/crate.layout';
import { Stage } from './Stage';

/** The pictures of the reveal are larger than the stage needs. */
const unit = (name: string, x: number, y: number, scale: number): Piece =>
  box(name, { ...at(x, y), scale: scale / 0.94, active: false }, [
    picture('figure', '', { natural: true, anchorY: 0, with: standing }),
  ]);
/**
 * Runs on the figure inside each unit box. It may stand below unit, because unit is called only
 * from stage, after the module has been evaluated.
 */
const standing = (node: ReturnType<Piece>) => {
  node.y = -22;
};

/**
 * The index becomes part of the names: fact(1, …) gives fact1 with _figure1 and _counted1, so
 * renaming one breaks lookups by name.
 */
const fact = (index: number, y: number, ink: string): Piece =>
  box(`fact${index}`, at(352, y), [
    text(`_figure${index}`, { size: 120, bold: true, width: 240, height: 130, align: 'left', color: ink }),
    text(`_counted${index}`, { centerY: -70, size: 24, weight: 600, width: 232, align: 'left' }),
  ]);

/**
 * unit divides the scale it is given by 0.94, so 0.57 becomes about 0.61 for the two at the sides
 * and 0.71 about 0.76 for the one in front.
 */
export const stage = (name: string): Piece =>
  box(name, { ...whole, with: has(Stage) }, [
    picture('_place', '', { ...at(616, 352), width: 1720, height: 971 }),
    picture('_gate', 'ui/glow', { ...at(612, 330), width: 1060, height: 840, shines: true, opacity: 90 }),
    picture('_floor', 'ui/glow', { ...at(612, 596), width: 1160, height: 180, shines: true, opacity: 120 }),
    unit('_left', 362, 570, 0.57),
    unit('_right', 856, 570, 0.57),
    unit('_front', 612, 626, 0.71),
    box('_pilot', { ...at(560, 400), scale: 0.887, active: false }, [
      box('figure', {}, [
        box('alive', { with: has(Alive) }, [
          picture('_face', '', { natural: true }),
          picture('_lids', '', { natural: true, active: false }),
        ]),
      ]),
    ]),
    picture('_embers', 'ui/draw/embers2', { width: 1280, height: 720, opacity: 200 }),
    box('_about', { ...whole, active: false }, [
      fact(1, 172, color.text),
      fact(2, 330, color.amber),
      picture('plate', 'ui/draw/namePlate', { ...at(461, 556), width: 470, height: 92 }),
      picture('_grade', '', { ...at(274, 540), width: 68, height: 32 }),
      text('_pilotName', { ...at(482, 540), width: 320, size: 38, bold: true, align: 'left' }),
      text('_until', { ...at(412, 581), width: 340, size: 18, weight: 600, align: 'left', color: color.amber }),
    ]),
    picture('foot', 'ui/draw/stageFoot', { ...at(640, 700), width: 1720, height: 280 }),
  ]);
