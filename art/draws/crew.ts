import { circle, line, path, svg } from '../draw/svg';

/** One of the deck crew against the light, with the shadow that it throws; 640 is where the light stands. */
const hand = (x: number, y: number, isRaised = false): string => {
  const side = x < 640 ? 1 : -1;
  const arm = isRaised ? 'M4 -33L15 -49L18 -47L9 -28Z' : 'M4 -34L9 -18L6 -17L3 -26Z';
  const body = `M-5 0L-4 -19L-6 -34L-2 -38H2L5 -34L4 -19L7 0H3L0 -16L-2 0ZM-6 -34L-9 -19L-6 -18L-3 -28Z${arm}M-4 -40L-4 -45L0 -48L4 -45L4 -40L2 -38H-2Z`;
  const far = (x - 640) * 0.42;
  const lantern = circle(17, -51, 9, '#ff6a4d', 'opacity=".3"') + circle(17, -51, 3, '#ffd0b0');
  return (
    path(`M${x - 5} ${y}L${x + 6} ${y}L${x + far + 22} ${y + 74}H${x + far - 12}Z`, '#000000', 'opacity=".42"') +
    `<g transform="translate(${x} ${y}) scale(${side} 1)">${path(body, '#04060a')}${line('M5 -34L4 -19L7 0M4 -45L4 -40', '#cfd6dc', 1.5)}${isRaised ? lantern : ''}</g>`
  );
};

const shifts = [
  hand(372, 622, true) + hand(338, 632) + hand(884, 626),
  hand(912, 624, true) + hand(404, 628),
  hand(356, 626) + hand(330, 622, true) + hand(868, 632) + hand(902, 624),
];

/** Who happens to be on duty. */
export const crew = (shift: number) =>
  svg({ width: 760, height: 150, view: [260, 560, 760, 150] }, shifts[shift % shifts.length]);

/** One of the crew near the viewer, from behind, with ear defenders; white, to be coloured. */
export const watcher = () =>
  svg(
    { width: 300, height: 370, view: [-150, -164, 300, 370] },
    path('M-44 -58L-50 -98L-38 -128L-12 -141H12L38 -128L50 -98L44 -58L28 -44V-22H-28V-44Z', '#fff') +
      path(
        'M-66 -104L-48 -110V-56L-66 -62ZM66 -104L48 -110V-56L66 -62ZM-60 -100L-46 -140L-14 -154H14L46 -140L60 -100H52L40 -132L12 -146H-12L-40 -132L-52 -100Z',
        '#fff',
      ) +
      path('M-28 -34L-88 -10L-124 34L-138 206H138L124 34L88 -10L28 -34Z', '#fff'),
  );

/** The arm that is lifted against the light; it turns about its shoulder, at the lower right. */
export const watcherArm = () =>
  svg(
    { width: 130, height: 176, view: [-160, -122, 130, 176] },
    path('M-122 44L-152 -18L-134 -66L-62 -116L-40 -112L-46 -96L-104 -44L-92 6Z', '#fff'),
  );
