/** A 3D model: flat-shaded polygons in named parts, moved by clips. y points up, units are stage units. */
export interface ModelData {
  parts: ModelPart[];
  clips?: Record<string, ModelClip>;
}

export interface ModelPart {
  name: string;
  parent?: string;
  position?: Vec3;
  /** Degrees about x, y, z. */
  rotation?: Vec3;
  scale?: Vec3;
  /** x, y, z of each corner. */
  corners?: Vec3[];
  /** Corner numbers counter-clockwise seen from outside, and the face's colour. */
  faces?: { corners: number[]; color: string; glow?: number }[];
}

export type Vec3 = [number, number, number];

export interface ModelClip {
  duration: number;
  loop?: boolean;
  /** part name -> keys; a part rests at its own place where it has no key. */
  parts: Record<string, { time: number; position?: Vec3; rotation?: Vec3; scale?: Vec3 }[]>;
}
