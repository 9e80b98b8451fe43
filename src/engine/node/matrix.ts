export interface Point {
  x: number;
  y: number;
}

/** Two dimensions: x' = a x + c y + tx, y' = b x + d y + ty. */
export interface Matrix {
  a: number;
  b: number;
  c: number;
  d: number;
  tx: number;
  ty: number;
}

const radians = Math.PI / 180;

export function place(x: number, y: number, angle: number, scaleX: number, scaleY: number): Matrix {
  if (angle === 0) return { a: scaleX, b: 0, c: 0, d: scaleY, tx: x, ty: y };
  const cos = Math.cos(angle * radians);
  const sin = Math.sin(angle * radians);
  return { a: cos * scaleX, b: sin * scaleX, c: -sin * scaleY, d: cos * scaleY, tx: x, ty: y };
}

/** First `inner`, then `outer`. */
export function combine(outer: Matrix, inner: Matrix): Matrix {
  return {
    a: outer.a * inner.a + outer.c * inner.b,
    b: outer.b * inner.a + outer.d * inner.b,
    c: outer.a * inner.c + outer.c * inner.d,
    d: outer.b * inner.c + outer.d * inner.d,
    tx: outer.a * inner.tx + outer.c * inner.ty + outer.tx,
    ty: outer.b * inner.tx + outer.d * inner.ty + outer.ty,
  };
}

export function apply(matrix: Matrix, point: Point): Point {
  return {
    x: matrix.a * point.x + matrix.c * point.y + matrix.tx,
    y: matrix.b * point.x + matrix.d * point.y + matrix.ty,
  };
}

/** The point that `apply` would bring to `point`; the origin when the matrix is flat. */
export function unapply(matrix: Matrix, point: Point): Point {
  const size = matrix.a * matrix.d - matrix.b * matrix.c;
  if (size === 0) return { x: 0, y: 0 };
  const x = point.x - matrix.tx;
  const y = point.y - matrix.ty;
  return { x: (matrix.d * x - matrix.c * y) / size, y: (matrix.a * y - matrix.b * x) / size };
}
