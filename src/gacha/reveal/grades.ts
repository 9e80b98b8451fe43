/** How the light of a draw tells how good the best of it is. */
export interface Grade {
  /** The colours of the three lamps over the crate's door, from the left. */
  lamps: string[];
  light: string;
  /** Between the plates. */
  joints: string;
  /** The opacity of the beams that come through, 0 to 255. */
  beams: number;
  /** The sky under which somebody of that grade arrives. */
  dusk: 2 | 3 | 4;
}

const [blue, violet, amber] = ['#4a9fe8', '#a877e8', '#ffb52e'];

const grades: Record<number, Grade> = {
  2: { lamps: [blue], light: blue, joints: '#d8efff', beams: 0, dusk: 2 },
  3: { lamps: [blue, violet], light: violet, joints: '#f0e2ff', beams: 70, dusk: 3 },
  4: { lamps: [blue, violet, amber], light: '#f39a12', joints: '#fff3d0', beams: 120, dusk: 4 },
  5: { lamps: [amber, amber, amber], light: '#ffc858', joints: '#ffffff', beams: 230, dusk: 4 },
};

/** By the base star of a unit or the quality of a pilot. */
export const gradeOf = (star: number): Grade => grades[Math.min(5, Math.max(2, star))];
