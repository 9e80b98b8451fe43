/*
 * Builds the backdrops for a story's talks as strings of SVG. Each drawing function joins its
 * shapes in paint order, so whatever comes later in a sum covers what came before; moving a term
 * changes what hides what. Outdoor scenes start from night(), indoor ones from hall(), and many
 * lay a haze near the end to tint what is already painted. Scattered detail comes from randomRow
 * with a fixed number or from arithmetic on an index. The table at the bottom maps names to these
 * functions, and storyPlace looks one up, runs it and hands the result to room().
 */
import { ringedPlanet, skyDefs, stars } from '../backgrounds/sky';
import { mixColors } from '../draw/palette';
import { randomRow } from '../draw/random';
import { circle, group, line, path } from '../draw/svg';
import { shipShapes } from '../ships/ship';
import { furnace } from './furnace';
import { band, crate, hall, haze, motes, pillar, pillars, room } from './hall';

/**
 * The band and the stars share the left edge -230, the top -130 and the right edge 1510 (-230 +
 * 1740). The stars stop at y 550, so scenes must cover the empty sky below that themselves.
 */
const night = () =>
  `<defs>${skyDefs}<clipPath id="disc"><circle r="149"/></clipPath></defs>${band(-130, 850, 'url(#sky)')}${stars(220, [-230, -130, 1740, 680])}`;

/** Eleven meters of it are missing. */
function ring(): string {
  // Posts stand 120 apart, but the three that would fall at 520, 640 and 760 are left out. The
  // rails break off over the same stretch, so posts and rails have to be changed together.
  const posts = [-200, -80, 40, 160, 280, 400, 880, 1000, 1120, 1240, 1360, 1480];
  // Two pieces with ragged ends that face each other across the gap. The steps down each end add
  // up to 26 (7 + 6 + 5 + 8 on the left, 9 + 5 + 7 + 5 on the right), which keeps both lower edges
  // level: rail(290) runs from 290 to 316.
  const rail = (y: number) => `M-230 ${y}H404l14 7l-10 6l12 5l-8 8H-230ZM1510 ${y}H872l-12 9l12 5l-9 7l10 5H1510Z`;
  return (
    night() +
    ringedPlanet(640, 190, 150, -10) +
    path('M-230 430Q640 372 1510 430V850H-230Z', '#16283a') +
    path('M-230 430Q640 372 1510 430V446Q640 388 -230 446Z', '#4f7690') +
    path('M-230 520Q640 470 1510 520V850H-230Z', '#0e1a28') +
    path(posts.map((x) => `M${x - 7} 300h14v130h-14z`).join(''), '#3d566c') +
    path(posts.map((x) => `M${x + 3} 300h4v130h-4z`).join(''), '#86a3b8') +
    path(rail(290), '#f2a93a') +
    path(rail(352), '#b5762a') +
    path('M470 414l9 -4l8 6l-9 4zM560 408l12 -2l3 7l-12 2zM704 410l8 -5l10 4l-9 5zM800 414l7 -3l8 5l-8 3z', '#f2a93a')
  );
}

function debris(): string {
  // All wrecks draw from this one row, so an extra call to random() anywhere changes the shape of
  // every wreck built after it.
  const random = randomRow(5);
  const wreck = (x: number, y: number, size: number, color: string) => {
    // Seven corners around the centre. The step between them is about 0.9 radians and the jitter
    // stays below 0.5, so the angles keep their order and the outline can't cross itself.
    const points = Array.from({ length: 7 }, (_, i) => {
      // The angle is drawn before the radius. With size 150 the radius lies between 75 and 165,
      // and the 1.5 below stretches it sideways to at most about 248.
      const [a, r] = [(i / 7) * 6.283 + random() * 0.5, size * (0.5 + random() * 0.6)];
      return `${(x + Math.cos(a) * r * 1.5).toFixed(0)} ${(y + Math.sin(a) * r).toFixed(0)}`;
    });
    // The whole outline goes down first, then two facets that meet in the centre. Since y grows
    // downwards, corners 3 to 5 lie to the left and above and get the lighter mix, while 0 and 1
    // lie to the right and below and get the darker one.
    return (
      path(`M${points.join('L')}Z`, color) +
      path(`M${points[3]}L${points[4]}L${points[5]}L${x} ${y}Z`, mixColors(color, '#9fc4d8', 0.3)) +
      path(`M${points[0]}L${points[1]}L${x} ${y}Z`, mixColors(color, '#04070c', 0.5))
    );
  };
  // Each far wreck uses 17 numbers: three for place and size here, then two for each of its seven
  // corners. Changing the count of 22 therefore also reshapes the near wrecks.
  const far = Array.from({ length: 22 }, () =>
    wreck(-200 + random() * 1680, 40 + random() * 460, 12 + random() * 26, '#22384d'),
  );
  // Built after the far ones but joined in only behind the ship in the sum, so these can cover the
  // ship.
  const near = [wreck(90, 420, 150, '#1a2c3e'), wreck(1210, 360, 170, '#1d3044'), wreck(660, 560, 210, '#142434')];
  return (
    night() +
    far.join('') +
    group('translate(560 150) rotate(24) scale(.34)', shipShapes('2', [16, -40, 0], 3)) +
    near.join('') +
    haze(700, 330, 240, '#ffd98a', 0.7) +
    path('M692 322l8 -7l8 7l-8 7z', '#fff6d8')
  );
}

/**
 * The hanging crate depends on three numbers: the line starts at 86, the lower edge of the beam
 * (60 + 26), ends at 196, the crate's top, and its x of 820 is the middle of a crate 100 wide that
 * starts at 770. Move one and the others must follow.
 */
function docks(): string {
  return (
    night() +
    ringedPlanet(470, 150, 110) +
    group('translate(680 250) rotate(-4) scale(.62)', shipShapes('1', [10, -32, 0], 1)) +
    path('M-230 470H1510V850H-230Z', '#1d2c3b') +
    path('M-230 470H1510V484H-230Z', '#5b7790') +
    path('M360 -130h26V470h-26zM-230 60H900v26H-230z', '#6a2f1c') +
    path('M386 -130h8V470h-8zM-230 60H900v6H-230z', '#f0a06a') +
    line('M820 86V196', '#c9d3dc', 4) +
    crate(770, 196, 100, 66, '#8a4f3a') +
    [0, 1, 2]
      .map((i) => crate(120 + i * 96, 408 - (i % 2) * 4, 88, 62, ['#4f6a8a', '#8a7a4a', '#5f4f86'][i]))
      .join('') +
    [0, 1, 2].map((i) => crate(900 + i * 104, 400, 96, 70, ['#8a4f3a', '#4f6a8a', '#8a7a4a'][i])).join('') +
    haze(640, 500, 620, '#f2b060', 0.2)
  );
}

/** Papers from floor to ceiling, and the lamp that Crystal Core never turns off. */
function archive(): string {
  const random = randomRow(12);
  const spines = ['#3d6f86', '#2f5468', '#7a6a4a', '#5a4a6a', '#8fb4c4', '#385a4a'];
  let books = '';
  // Seven shelves 80 apart. A shelf's books stand on y + 68, where its board begins, so the boards
  // lie at -24, 56 and so on down to 456.
  for (let shelf = 0; shelf < 7; shelf++) {
    const y = -92 + shelf * 80;
    // The step is missing from the loop head because it varies: the body adds the width it has
    // drawn, at least 8, so the loop ends. The last book may reach a little past 1510.
    for (let x = -230; x < 1510; ) {
      // Books are 40 to 64 tall. The tallest begins at y + 4, and the board above ends at y - 2,
      // so no book touches it.
      const [wide, tall] = [8 + random() * 14, 40 + random() * 24];
      // About seven places in a hundred stay empty. An empty place skips the colour draw too, so
      // altering 0.93 reshuffles all the books that follow.
      if (random() < 0.93)
        books += path(
          `M${x.toFixed(0)} ${y + 68}v${-tall.toFixed(0)}h${(wide - 2).toFixed(0)}v${tall.toFixed(0)}z`,
          spines[Math.floor(random() * 6)],
        );
      // Outside the condition on purpose of the gaps: an empty place must still take up its width,
      // or the next book would close it.
      x += wide;
    }
    books += band(y + 68, y + 78, '#14222f') + band(y + 68, y + 70, '#5b8ba0');
  }
  return (
    hall(['#0a1722', '#12293a'], ['#2a5468', '#1a2c3a']) +
    books +
    band(-130, 470, '#071019', 'opacity=".42"') +
    haze(640, 210, 560, '#7fe3f5', 0.5) +
    path('M628 250h24v206h-24zM580 456h120v16h-120z', '#1d3344') +
    path('M584 250L612 150h56l28 100z', '#dff8ff') +
    path('M640 250V150h28l28 100z', '#9fe6f4') +
    pillars('#4f9fb6')
  );
}

/** One of the cabinets is on fire. Nobody minds any more. */
function office(): string {
  // A cabinet reaches from 250 to 470. Its drawers start 68 apart and are 58 high, which leaves 10
  // between them: 262, 330 and 398, with the last one ending at 456.
  const cabinet = (x: number, color: string) =>
    crate(x, 250, 108, 220, color) +
    [0, 1, 2]
      .map(
        (i) =>
          path(`M${x + 8} ${262 + i * 68}h92v58h-92z`, mixColors(color, '#050a10', 0.25)) +
          path(`M${x + 40} ${284 + i * 68}h28v7h-28z`, '#c9d3dc'),
      )
      .join('');
  // Everything scales from the middle of the foot at 640, 252, so smaller flames sit inside larger
  // ones. Size 54 has a foot from 586 to 694, exactly the width of the cabinet at 586, and a tip
  // near y 139.
  const flame = (size: number, color: string) =>
    path(
      `M${640 - size} 252C${640 - size * 1.3} ${252 - size} ${640 - size * 0.4} ${252 - size * 1.2} ${640 - size * 0.3} ${252 - size * 2.1}C${640 + size * 0.3} ${252 - size * 1.6} ${640 + size * 0.3} ${252 - size * 1.2} ${640 + size * 0.5} ${252 - size * 1.4}C${640 + size * 1.2} ${252 - size * 0.8} ${640 + size * 1.1} ${252 - size * 0.4} ${640 + size} 252Z`,
      color,
    );
  // The row of cabinets leaves a hole between 538 and 742, and the burning one stands in it with
  // 48 free on either side. The flames go from large to small because the larger would hide the
  // smaller.
  return (
    hall(['#16202b', '#2b3a48'], ['#5a4a3c', '#2c2a2c']) +
    [0, 1, 2, 3, 4].map((i) => path(`M${-120 + i * 330} -20h220l-20 26h-180z`, '#fff2cf', 'opacity=".8"')).join('') +
    [-150, -34, 82, 198, 314, 430, 742, 858, 974, 1090, 1206, 1322]
      .map((x, i) => cabinet(x, ['#3d566c', '#46607a', '#38506a'][i % 3]))
      .join('') +
    cabinet(586, '#5a4a44') +
    flame(54, '#f0661e') +
    flame(36, '#ffb03a') +
    flame(18, '#fff0b8') +
    haze(640, 200, 420, '#ff9a3a', 0.5) +
    motes(34, '#ffd27a', 3) +
    path('M-230 500H1510V536H-230Z', '#6a4a30') +
    path('M-230 500H1510V506H-230Z', '#c08a58') +
    path('M540 462h150v38h-150zM560 446h150v16h-150zM552 430h140v16h-140z', '#e8edf1') +
    path('M540 480h150v3h-150zM560 454h150v2h-150z', '#9aa8b4')
  );
}

function kitchen(): string {
  // Pots grow upwards from the stove top at 430. One with tall 60 has its rim at 370, a lid from
  // 364 to 372 that overlaps the rim and juts out 8 on both sides, and steam that starts at 350.
  const pot = (x: number, wide: number, tall: number, color: string) =>
    path(`M${x} ${430 - tall}h${wide}v${tall}h${-wide}z`, color) +
    path(`M${x} ${430 - tall}h${wide * 0.26}v${tall}h${-wide * 0.26}z`, mixColors(color, '#eaf6ff', 0.4)) +
    path(`M${x - 8} ${424 - tall}h${wide + 16}v8h${-wide - 16}z`, mixColors(color, '#0b121b', 0.4)) +
    path(`M${x + wide * 0.3} ${410 - tall}q10 -26 0 -48q14 22 6 48z`, '#f4f9fc', 'opacity=".4"');
  // The line hangs from 96, where the hood's lower edge begins, down to 150. Adding the size to
  // the centre's y keeps the top of the pan at 150 whatever its size.
  const pan = (x: number, size: number) =>
    line(`M${x} 96V${150}`, '#c9d3dc', 3) +
    circle(x, 150 + size, size, '#2d3744') +
    circle(x - 3, 147 + size, size * 0.72, '#4b5a6b');
  return (
    hall(['#1a1c24', '#3a2a26'], ['#8a5a3a', '#3a2e2c']) +
    path(
      Array.from({ length: 29 }, (_, i) => `M${-230 + i * 62} 180V430`).join(''),
      'none',
      'stroke="#5a4038" stroke-width="2"',
    ) +
    band(180, 183, '#5a4038') +
    band(300, 303, '#5a4038') +
    path('M430 -130H850V40L930 96H350L430 40Z', '#4b5a6b') +
    path('M350 96H930V108H350Z', '#c9d3dc') +
    [400, 470, 540, 740, 810, 880].map((x, i) => pan(x, 20 + (i % 3) * 6)).join('') +
    path('M540 236h200v116h-200z', '#ffb03a') +
    path('M560 252h160v84h-160z', '#fff0b8') +
    haze(640, 300, 560, '#ff9a3a', 0.46) +
    path('M300 430H980V520H300Z', '#3d4a58') +
    path('M300 430H980V438H300Z', '#dfe7ee') +
    pot(400, 110, 84, '#8797a8') +
    pot(560, 150, 60, '#b5532e') +
    pot(770, 96, 96, '#6a7a8a') +
    pillars('#b56a3a')
  );
}

function chimney(): string {
  // The depth is 850 - y, so every stack ends at 850 however high it begins, and its foot is 26
  // wider on each side. stack(550, 180, 190) spreads from 550–730 at the top to 524–756 below. The
  // lit strip ends in the same left foot corner, x - 26.
  const stack = (x: number, wide: number, y: number, color: string) =>
    path(`M${x} ${y}h${wide}l26 ${850 - y}h${-wide - 52}z`, color) +
    path(`M${x} ${y}h${wide * 0.3}l-6 ${850 - y}h${-wide * 0.3 - 20}z`, mixColors(color, '#ffb45a', 0.34)) +
    path(`M${x - 8} ${y - 12}h${wide + 16}v26h${-wide - 16}z`, '#3a2622') +
    `<ellipse cx="${x + wide / 2}" cy="${y - 12}" rx="${wide / 2 + 8}" ry="11" fill="#ffb03a"/><ellipse cx="${x + wide / 2}" cy="${y - 11}" rx="${wide / 2 - 6}" ry="6" fill="#fff0b8"/>`;
  // The glow comes before the stacks, so they stand dark against it. The ground follows last and
  // covers their feet.
  return (
    night() +
    haze(640, 620, 900, '#ff6a1e', 0.7) +
    stack(-120, 90, 250, '#2a2c38') +
    stack(330, 74, 300, '#262a36') +
    stack(880, 80, 270, '#262a36') +
    stack(1250, 110, 210, '#2a2c38') +
    stack(550, 180, 190, '#342a2e') +
    motes(90, '#ffc06a', 21) +
    path('M-230 500L200 478L640 470L1080 478L1510 500V850H-230Z', '#1c1a22') +
    path('M-230 500L200 478L640 470L1080 478L1510 500V512L640 482L-230 512Z', '#8a4a2c')
  );
}

/** The station was built around this tree. It did not care to move. */
function garden(): string {
  const random = randomRow(9);
  const leaves = Array.from({ length: 46 }, () => {
    // The square root spreads leaves evenly over the area; without it they would crowd in the
    // middle. A draw of 0.25 gives radius 100, so a quarter of the leaves falls within half the
    // radius.
    const [a, r] = [random() * 6.283, Math.sqrt(random()) * 200];
    const [x, y, s] = [640 + Math.cos(a) * r * 1.35, 120 + Math.sin(a) * r * 0.66, 34 + random() * 40];
    // Higher leaves take more of the light green. At y 120 the share is 0.5 to 0.72; at the lowest
    // y, 252, it can come out just under 0, which Math.max catches.
    const color = mixColors('#1f5a38', '#b5d86a', Math.max(0, 0.5 - (y - 120) / 260 + random() * 0.22));
    // The y is kept beside the shape for sorting: the leaves are painted from the lowest to the
    // highest, so the bright upper ones overlap the dark ones.
    return {
      y,
      shape: path(
        `M${(x - s).toFixed(0)} ${y.toFixed(0)}l${(s * 0.6).toFixed(0)} ${(-s * 0.6).toFixed(0)}l${s.toFixed(0)} ${(s * 0.1).toFixed(0)}l${(s * 0.4).toFixed(0)} ${(s * 0.6).toFixed(0)}l${(-s * 0.9).toFixed(0)} ${(s * 0.5).toFixed(0)}z`,
        color,
      ),
    };
  });
  // Leaf and fruit change sides with i, starting on the left. The first and the fourth fruit are
  // the yellow ones, because i % 3 is 0 there.
  const tomato = (x: number) =>
    line(`M${x} 560V404`, '#7a5434', 5) +
    [0, 1, 2, 3]
      .map(
        (i) =>
          path(`M${x} ${430 + i * 32}l${i % 2 ? 44 : -44} -18l${i % 2 ? -8 : 8} 30z`, '#4b8a4a') +
          circle(x + (i % 2 ? 22 : -22), 444 + i * 32, 11, i % 3 ? '#e2573a' : '#e8a83a'),
      )
      .join('');
  // One offset bends a whole rib: 420 starts at 850, is pulled towards 1270 and lands at 1438.
  // Offsets come in pairs of opposite sign, which keeps the dome symmetrical about 640.
  const ribs = [-420, -260, -110, 110, 260, 420]
    .map((x) => `M${640 + x * 0.5} -130Q${640 + x * 1.5} 130 ${640 + x * 1.9} 470`)
    .join('');
  return (
    night() +
    band(-130, 470, '#7fd8c8', 'opacity=".2"') +
    line(ribs, '#9fd8d0', 6, 'stroke-opacity=".5"') +
    line('M-230 60Q640 -60 1510 60M-230 250Q640 130 1510 250', '#9fd8d0', 4, 'stroke-opacity=".4"') +
    path('M-230 440Q640 396 1510 440V850H-230Z', '#1f4a34') +
    path('M-230 470Q640 430 1510 470V850H-230Z', '#173a2a') +
    path(
      'M598 470L606 200L560 120L580 110L630 170L650 96L668 100L664 180L720 130L732 142L682 216L690 470L730 490H556Z',
      '#6a4a30',
    ) +
    path('M650 470L646 210L664 180L682 216L690 470L730 490H650Z', '#3a281c') +
    leaves
      .sort((a, b) => b.y - a.y)
      .map(({ shape }) => shape)
      .join('') +
    haze(640, 160, 600, '#d8f2a0', 0.32) +
    [60, 210, 1070, 1220].map(tomato).join('') +
    motes(30, '#e8f2b0', 14, 1.3)
  );
}

function market(): string {
  const stall = (x: number, color: string) => {
    // Each stripe is 40 wide at the top but 48 at the bottom, so it reaches 8 under its right
    // neighbour, which is painted later and hides that part.
    const stripes = [0, 1, 2, 3, 4, 5].map((i) =>
      path(`M${x + i * 40} 214h40l8 56q-24 18 -48 0z`, i % 2 ? '#f4ead8' : color),
    );
    // Crates end at 400, the top of the counter. Math.abs matters because a stall can have a
    // negative x and % keeps the sign: -160 + 1 would give -3, which is no index. The stall at 130
    // starts with the third colour.
    const goods = [0, 1, 2, 3].map((i) =>
      crate(x + 16 + i * 54, 366, 44, 34, ['#8f4a90', '#c9a04a', '#4f8ba3', '#b5532e'][(i + Math.abs(x)) % 4]),
    );
    return (
      path(`M${x + 8} 270h10v210h-10zM${x + 222} 270h10v210h-10z`, '#5a4a3c') +
      stripes.join('') +
      path(`M${x} 400h240v80h-240z`, '#7a5434') +
      path(`M${x} 400h240v8h-240z`, '#c08a58') +
      goods.join('')
    );
  };
  const lamps = Array.from({ length: 18 }, (_, i) => {
    const x = -200 + i * 100;
    return `M${x - 7} ${118 + Math.sin(i * 1.4) * 12}l7 -9l7 9l-7 10z`;
  });
  return (
    hall(['#1a1230', '#43285a'], ['#7a5a4a', '#33263a']) +
    [-160, 130, 520, 910, 1200]
      .map((x, i) => stall(x, ['#b5532e', '#4f8ba3', '#8f4a90', '#c9a04a', '#3f7d4a'][i]))
      .join('') +
    line('M-230 100Q205 140 640 100T1510 100', '#2a1c3a', 4) +
    path(lamps.join(''), '#ffe2a0') +
    haze(640, 200, 620, '#ffb060', 0.36) +
    path('M560 20h160v58h-160z', '#f2b22c') +
    path('M576 36h128v8h-128zM576 54h90v8h-90z', '#5a2a5c')
  );
}

/** Three thousand keys, and not one door of his own. */
function penthouse(): string {
  const keys: string[] = [];
  for (let row = 0; row < 9; row++)
    for (let column = 0; column < 52; column++) {
      const [x, y] = [-222 + column * 34, 20 + row * 50];
      // Leaves out the 13 columns from 424 to 832, behind the window. The keys beside it end at
      // 400 and start again at 864, clear of the frame, so 39 columns of 9 remain.
      if (x > 420 && x < 850) continue;
      keys.push(`M${x} ${y}h10v10h-3v20h-4v-6h-5v-4h5v-10h-3z`);
    }
  // The remainder makes an uneven skyline without random numbers: tower 2 has 106 % 120 and its
  // top at 194. The last tower ends at 848, 4 past the window, which the thick frame painted later
  // covers.
  const towers = Array.from({ length: 12 }, (_, i) => `M${446 + i * 34} 470V${300 - ((i * 53) % 120)}h28V470Z`);
  // Lights are scattered by remainders as well. Light 6 has 426 % 388 = 38 and 222 % 120 = 102, so
  // it sits at 490, 432. The limits keep all of them between 452 and 844.
  const lights = Array.from({ length: 40 }, (_, i) => `M${452 + ((i * 71) % 388)} ${330 + ((i * 37) % 120)}h5v7h-5z`);
  return (
    hall(['#17131c', '#3a2a2c'], ['#6a3a24', '#2a2024']) +
    path(keys.join(''), '#c98a3a', 'opacity=".75"') +
    path('M436 40H844V470H436Z', '#0c1220') +
    stars(40, [436, 40, 408, 260], 4) +
    circle(740, 120, 34, '#ffd9a0') +
    path(towers.join(''), '#241f2b') +
    path(lights.join(''), '#ffb45a') +
    line('M436 40H844V470H436ZM640 40V470M436 250H844', '#8a5a34', 10) +
    haze(640, 260, 560, '#ff8f3f', 0.34) +
    pillar(340, 54, '#c8703a', 0.4, '#ff8f3f') +
    pillar(886, 54, '#c8703a', 0.4, '#ff8f3f') +
    pillars('#c8703a', '#ff8f3f')
  );
}

/**
 * Holds functions, not finished strings, so a scene is drawn only when asked for. The order of the
 * keys is the order of storyPlaces.
 */
const drawings: Record<string, () => string> = {
  ring,
  debris,
  docks,
  archive,
  office,
  kitchen,
  chimney,
  garden,
  market,
  penthouse,
  furnace: () => furnace(false),
  worm: () => furnace(true),
};

/** Where people of the story talk, by the names that their talks use. */
export const storyPlaces = Object.keys(drawings);
/**
 * The name must be a key of the table. For a name without a drawing the lookup gives undefined and
 * the call throws.
 */
export const storyPlace = (name: string) => room(drawings[name]());
