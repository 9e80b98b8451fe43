import type { Vec3 } from '../../src/engine/space/ModelData';
import { drawSolids, halosOf, type PlaceLight } from '../solids/render';
import { inPerspective, turn } from '../solids/solid';
import { type Pose, posedParts, unitBody } from '../units/body';
import { showPose, showView } from '../units/showPoses';

interface Look {
  /** Where its feet are, and how large it is. */
  at: readonly [x: number, y: number, scale: number];
  place: PlaceLight;
  /** On top of the pose in which it is shown everywhere. */
  pose?: Pose;
  view?: Vec3;
  /** How near the viewer stands, and the height that is looked at. */
  camera?: number;
  eye?: number;
}

/** A unit as the posters of the arena have it: close, and in the middle of something. */
export function fighter(unit: string, { at: [x, y, scale], place, pose, view, camera, eye = 300 }: Look): string {
  const parts = posedParts(unitBody(unit), { ...showPose(unit), ...pose });
  const turned = turn(
    parts.flatMap(({ solids }) => solids),
    view ?? showView(unit),
  );
  const seen = camera ? inPerspective(turned, camera, eye) : turned;
  return `<g transform="translate(${x} ${y}) scale(${scale})">${halosOf(seen)}${drawSolids(seen, { place, grain: 0.8 / scale })}</g>`;
}
