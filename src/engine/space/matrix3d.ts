/** A point or a direction in space. */
export interface Point3 {
  x: number;
  y: number;
  z: number;
}

/** Three dimensions, column by column: x axis, y axis, z axis, place. */
export type Matrix3D = [
  ...x: [number, number, number],
  ...y: [number, number, number],
  ...z: [number, number, number],
  ...place: [number, number, number],
];

const radians = Math.PI / 180;

export function identity(): Matrix3D {
  return [1, 0, 0, 0, 1, 0, 0, 0, 1, 0, 0, 0];
}

/** Scaled first, then turned about z, then x, then y (degrees, each counter-clockwise seen from the axis' end). */
export function place3D(position: Point3, angles: Point3, scale: Point3): Matrix3D {
  const cx = Math.cos(angles.x * radians);
  const sx = Math.sin(angles.x * radians);
  const cy = Math.cos(angles.y * radians);
  const sy = Math.sin(angles.y * radians);
  const cz = Math.cos(angles.z * radians);
  const sz = Math.sin(angles.z * radians);
  return [
    (cy * cz + sy * sx * sz) * scale.x,
    cx * sz * scale.x,
    (cy * sx * sz - sy * cz) * scale.x,
    (sy * sx * cz - cy * sz) * scale.y,
    cx * cz * scale.y,
    (sy * sz + cy * sx * cz) * scale.y,
    sy * cx * scale.z,
    -sx * scale.z,
    cy * cx * scale.z,
    position.x,
    position.y,
    position.z,
  ];
}

/** First `inner`, then `outer`. */
export function combine3D(outer: Matrix3D, inner: Matrix3D): Matrix3D {
  const result = identity();
  for (let column = 0; column < 12; column += 3) {
    const x = inner[column];
    const y = inner[column + 1];
    const z = inner[column + 2];
    for (let row = 0; row < 3; row++) {
      result[column + row] =
        outer[row] * x + outer[3 + row] * y + outer[6 + row] * z + (column === 9 ? outer[9 + row] : 0);
    }
  }
  return result;
}

export function apply3D(m: Matrix3D, { x, y, z }: Point3): Point3 {
  return {
    x: m[0] * x + m[3] * y + m[6] * z + m[9],
    y: m[1] * x + m[4] * y + m[7] * z + m[10],
    z: m[2] * x + m[5] * y + m[8] * z + m[11],
  };
}

/** The point that `apply3D` would bring to `point`; the origin when the matrix is flat. */
export function unapply3D(m: Matrix3D, point: Point3): Point3 {
  const x = point.x - m[9];
  const y = point.y - m[10];
  const z = point.z - m[11];
  const a = m[4] * m[8] - m[5] * m[7];
  const b = m[5] * m[6] - m[3] * m[8];
  const c = m[3] * m[7] - m[4] * m[6];
  const size = m[0] * a + m[1] * b + m[2] * c;
  if (size === 0) return { x: 0, y: 0, z: 0 };
  return {
    x: (a * x + b * y + c * z) / size,
    y: ((m[2] * m[7] - m[1] * m[8]) * x + (m[0] * m[8] - m[2] * m[6]) * y + (m[1] * m[6] - m[0] * m[7]) * z) / size,
    z: ((m[1] * m[5] - m[2] * m[4]) * x + (m[2] * m[3] - m[0] * m[5]) * y + (m[0] * m[4] - m[1] * m[3]) * z) / size,
  };
}
