/** Easing curves by name; a curve takes and gives 0 to 1 (some overshoot). */
type Curve = (t: number) => number;

const families: Record<string, Curve> = {
  quad: (t) => t * t,
  cubic: (t) => t ** 3,
  quart: (t) => t ** 4,
  quint: (t) => t ** 5,
  sine: (t) => (t === 1 ? 1 : 1 - Math.cos((t * Math.PI) / 2)),
  expo: (t) => (t === 0 ? 0 : 2 ** (10 * (t - 1))),
  circ: (t) => 1 - Math.sqrt(1 - t * t),
  elastic: (t) => (t === 0 || t === 1 ? t : -(2 ** (10 * (t - 1))) * Math.sin(((t - 1.1) * 2 * Math.PI) / 0.4)),
  back: (t) => t * t * (2.70158 * t - 1.70158),
  bounce: (t) => 1 - bounceOut(1 - t),
};

function bounceOut(t: number): number {
  const n = 7.5625;
  if (t < 1 / 2.75) return n * t * t;
  if (t < 2 / 2.75) return n * (t - 1.5 / 2.75) ** 2 + 0.75;
  if (t < 2.5 / 2.75) return n * (t - 2.25 / 2.75) ** 2 + 0.9375;
  return n * (t - 2.625 / 2.75) ** 2 + 0.984375;
}

const out =
  (curve: Curve): Curve =>
  (t) =>
    1 - curve(1 - t);
const halves =
  (first: Curve, second: Curve): Curve =>
  (t) =>
    t < 0.5 ? first(2 * t) / 2 : 0.5 + second(2 * t - 1) / 2;

/** In the order of their numbers: 1 linear, 2 smooth, 3 fade, 4 constant, then In, Out, InOut, OutIn of each family. */
const easings: Record<string, Curve> = {
  linear: (t) => t,
  smooth: (t) => t * t * (3 - 2 * t),
  fade: (t) => t * t * t * (t * (t * 6 - 15) + 10),
  constant: (t) => (t < 1 ? 0 : 1),
};
for (const [name, curve] of Object.entries(families)) {
  easings[`${name}In`] = curve;
  easings[`${name}Out`] = out(curve);
  easings[`${name}InOut`] = halves(curve, out(curve));
  easings[`${name}OutIn`] = halves(out(curve), curve);
}

const easingNames = Object.keys(easings);

export type Easing = string | number | Curve;

/** A curve by name, by its number from 1, or the curve itself; an unknown one is linear. */
export function easing(which: Easing = 'linear'): Curve {
  if (typeof which === 'function') return which;
  const name = typeof which === 'number' ? easingNames[which - 1] : which;
  return easings[name] ?? easings.linear;
}
