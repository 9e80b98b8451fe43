/*
 * Checks what the art functions give for a path: pictures, skeletons, models and sounds. Pictures
 * and atlases go through `sizeOf`, which parses them and returns their size; the other suites walk
 * the data and check that names, times and indexes refer to something that exists. Several paths
 * name things that nobody drew, since those must yield a usable result too.
 */
import { DOMParser } from '@xmldom/xmldom';
import { describe, expect, it } from 'vitest';
import { trackIn, withLeads } from '../src/engine/audio/track';
import { iconNames } from './icons/icons';
import { model, picture, skeleton, sound } from './index';
import { itemKinds } from './items/kinds';
import { music } from './sounds/music';
import { uiPictures } from './ui/pieces';

/** Parses a picture, fails on anything that an image element would refuse, and gives its size. */
function sizeOf(svg: string): [width: number, height: number] {
  // Throws at every level that the parser reports, so a mere warning fails the test as well.
  const document = new DOMParser({
    onError: (level: string, message: string) => {
      throw new Error(`${level}: ${message}`);
    },
  }).parseFromString(svg, 'image/svg+xml');
  const root = document.documentElement!;
  expect(root.getAttribute('xmlns')).toBe('http://www.w3.org/2000/svg');
  // The first three words are what failed arithmetic or a missing value leaves in a template
  // string. Scripts, text elements and links to the web are refused too.
  expect(svg).not.toMatch(/NaN|undefined|Infinity|<script|<text|href="http/);
  const ids = [...svg.matchAll(/ id="(\w+)"/g)].map(([, id]) => id);
  // A gradient or clip path must be defined in the same picture, as an image cannot reach into its
  // page.
  for (const [, id] of svg.matchAll(/url\(#(\w+)\)/g)) expect(ids).toContain(id);
  // A missing attribute becomes 0 here, so it shows up as a wrong size.
  return [Number(root.getAttribute('width')), Number(root.getAttribute('height'))];
}

describe('pictures', () => {
  // Sizes that are fixed for each path. The icon that nobody drew must come in the size of the
  // others.
  it.each([
    ['ui/panel', 40, 40],
    ['ui/popupTitle', 60, 42],
    ['ui/toast', 440, 38],
    ['ui/icon/mail', 48, 48],
    ['ui/icon/nobodyDrewThis', 48, 48],
    ['ui/bg/hangar', 1700, 960],
    ['ui/bg/space', 1700, 960],
    ['ui/bg/gate', 1700, 960],
    ['ui/bg/login', 1700, 960],
    ['public/heroHead/23401', 100, 100],
    ['public/heroPicture/23401', 640, 760],
    ['public/itemIcon/core_4', 100, 100],
    ['public/preload/star/img_xingxing_da', 24, 27],
    ['public/preload/star1/img_xingxing_xiao', 38, 38],
    ['public/preload/common_frame/item_5', 98, 98],
  ])('%s is %i x %i', (path, width, height) => {
    expect(sizeOf(picture(path))).toEqual([width, height]);
  });

  // Names taken from the lists themselves grow with them; the rest are samples of each folder.
  // Item kinds go round the endings 0 to 5. The last path holds a quote and markup characters,
  // which would break the picture if they got in unescaped.
  const asked = [
    ...Object.keys(uiPictures).map((name) => `ui/${name}`),
    ...iconNames.map((name) => `ui/icon/${name}`),
    ...itemKinds.map((kind, i) => `public/itemIcon/${kind}_${i % 6}`),
    'public/heroBust/21201',
    'public/heroBustMin/6001',
    'public/heroRarity/ssr',
    'public/heroReformIcon/reform_101',
    'public/productLogo/maker_1',
    'public/skillico/212011',
    'public/itemIconMin/gift_2',
    'public/itemInfoColorBg/4',
    'public/peopleHead/kuang3',
    'public/peopleHead/10',
    'public/peopleHeadMilitary/headPic_10002',
    'public/pilotBust/7003',
    'public/pilotHead/7003',
    'public/roleHalfPic/chief',
    'public/userImageBust/1',
    'public/userImagePvp/21201',
    'public/userImagePortrait/2',
    'public/plotChartlet/dawn',
    'public/bg/img_royal_bg',
    'public/preload/race/0',
    'public/preload/raceMin/5',
    'public/preload/job/3',
    'public/preload/property/crit_rate',
    'public/preload/card/img_color_3',
    'public/preload/card/team2',
    'img/jumpIcon/arena',
    'img/mainLine/img_camp2',
    'img/mainLine/plot_3',
    'img/principalLine/img_event_icon04',
    'img/halo/0',
    'img/common_mask',
    'i18n/sprite/cn/battle/bo',
    'i18n/sprite/vi/pvePrefab/img_name_3',
    'i18n/sprite/en/heroHonor/12',
    'mainScene/img/guildPrefab/flagBg2',
    'mainScene/img/guildPrefab/flag7',
    'mainScene/img/basePrefab/banner_build',
    'buff/burn',
    'battle3dMap_Sky/battle3dMap_007_Sky',
    'nobody/ever/drew_this',
    'weird"<&name',
  ];

  it.each(asked)('%s is well formed and not empty', (path) => {
    const svg = picture(path);
    const [width, height] = sizeOf(svg);
    expect(width * height).toBeGreaterThan(0);
    expect(svg).toMatch(/<(path|polygon|circle|ellipse)/);
    // Asking again must give the same text, so nothing may depend on real chance or on earlier
    // calls.
    expect(picture(path)).toBe(svg);
  });

  it('tells units apart', () => {
    const numbers = ['21201', '21301', '21401', '22201', '23401', '23402', '26502', '6001'];
    // A set drops equal pictures, so its size falls short as soon as two units look the same.
    expect(new Set(numbers.map((unit) => picture(`public/heroHead/${unit}`))).size).toBe(numbers.length);
  });
});

describe('skeletons', () => {
  // The moves that the fighting units in the table below must have.
  const unitMoves = [
    'idle',
    'idle2',
    'attack',
    'damL',
    'damH',
    'die',
    'shield',
    'share',
    'aim',
    'xuli',
    'skill0',
    'skill1',
    'skill2',
    'skill3',
  ];

  // The second column is the least that a skeleton must offer; further animations are allowed.
  it.each([
    ['spine/heroSpine/side/23401', unitMoves],
    ['spine/heroSpine/side/21501', unitMoves],
    ['spine/heroSpine/20508', unitMoves],
    ['spine/heroSpine/20101', unitMoves],
    ['spine/heroSpine/20131', unitMoves],
    ['spine/heroSpine/6003', unitMoves],
    ['spine/heroSpine/23401', ['idle', 'aim']],
    ['spine/effectSpine/numbers', ['hit', 'critical', 'heal', 'effect', 'shield']],
    ['spine/effectSpine/missile_trail', ['skill0']],
    ['spine/uiSpine/battleStart', ['skill0']],
    ['spine/uiSpine/reinforce', ['run']],
    ['spine/effectSpine/hit_kinetic', ['skill0']],
    ['spine/effectSpine/buff_burn_loop', ['skill0']],
    ['spine/uiSpine/UI_0095_jtkp_wp', ['skill0', 'skill1', 'skill2']],
    ['spine/uiSpine/UI_0018_dc_01', ['skill0', 'run1', 'run2', 'idle']],
    ['spine/pilotSpine/7003', ['skill0']],
    ['spine/shipSpine/ship_2', ['idle', 'skill0', 'skill1', 'skill2']],
  ])('%s holds together', (path, moves) => {
    const { data, picture: atlas } = skeleton(path);
    const [width, height] = sizeOf(atlas);
    const bones = new Set<string>();
    // Names are added while walking, so a parent passes only if it stands earlier in the list. A
    // root has no parent and skips the check.
    for (const { name, parent } of data.bones) {
      if (parent) expect(bones, `${name} stands before its parent`).toContain(parent);
      bones.add(name);
    }
    const slots = new Set(data.slots.map(({ name }) => name));
    for (const { name, bone, attachment } of data.slots) {
      expect(bones).toContain(bone);
      // A slot may start empty, but what it names has to be among its own attachments.
      if (attachment) expect(data.attachments[name]).toHaveProperty(attachment);
      // Checks all attachments of the slot, also those not shown at first. A region of 90, 0, 20,
      // 10 would fail in an atlas 100 wide, as 90 + 20 passes its edge.
      for (const { region } of Object.values(data.attachments[name])) {
        const [x, y, w, h] = region;
        expect(x >= 0 && y >= 0 && x + w <= width && y + h <= height, `${name} lies outside of its atlas`).toBe(true);
      }
    }
    expect(Object.keys(data.animations)).toEqual(expect.arrayContaining(moves));
    // An animation may leave out bones, slots or events; the defaults let it pass as empty.
    for (const [name, { duration, bones: moved = {}, slots: shown = {}, events = [] }] of Object.entries(
      data.animations,
    )) {
      for (const bone of Object.keys(moved)) expect(bones, name).toContain(bone);
      for (const slot of Object.keys(shown)) expect(slots, name).toContain(slot);
      // Puts the key lists of bones and slots into one row, since the same rules of time hold for
      // both.
      const times = [
        ...Object.values(moved).flatMap((lines) => Object.values(lines)),
        ...Object.values(shown).flatMap((lines) => Object.values(lines)),
      ];
      for (const keys of times as [number, ...unknown[]][][]) {
        const at = keys.map(([time]) => time);
        // Compares with a sorted copy, because sorting in place would change both sides. Equal
        // times are allowed.
        expect(at, name).toEqual([...at].sort((a, b) => a - b));
        // The thousandth leaves room for rounding. A list without keys fails here, having no last
        // time.
        expect(at.at(-1), name).toBeLessThanOrEqual(duration + 0.001);
      }
      for (const { time } of events) expect(time, name).toBeLessThanOrEqual(duration);
    }
  });

  /** One of each role, each of another camp. */
  const fighters = ['23401', '21401', '22301', '24301', '25301', '26501'];

  it.each(fighters)('%s ends each attack with one last hit', (unit) => {
    const { animations } = skeleton(`spine/heroSpine/side/${unit}`).data;
    for (const name of ['skill0', 'skill1', 'skill2', 'skill3']) {
      // Other events, such as sounds, may lie between or after the hits, so they are sifted out
      // first.
      const hits = animations[name]
        .events!.filter((event) => /^(hit|hit_end)$/.test(event.name))
        .map((event) => event.name);
      expect(hits.at(-1), name).toBe('hit_end');
      // The first end must also be the last entry: hit, hit, hit_end gives 2 and 2. With hit_end,
      // hit, hit_end it would be 0 against 2, an attack that ends twice.
      expect(hits.indexOf('hit_end'), name).toBe(hits.length - 1);
    }
  });

  it('has a sound for each that a unit or a ship asks for', () => {
    const paths = [...fighters.map((unit) => `spine/heroSpine/side/${unit}`), 'spine/shipSpine/ship_1'];
    // Collects the text of each sound event over all animations; the same name may come up many
    // times.
    const asked = paths.flatMap((path) =>
      Object.values(skeleton(path).data.animations).flatMap(({ events = [] }) =>
        events.filter(({ name }) => name === 'sound').map(({ text }) => text!),
      ),
    );
    // A name that gives the very bytes of the click counts as having no sound of its own.
    const click = sound('audio/sound/click');
    expect([...new Set(asked)].filter((name) => Buffer.from(sound(`audio/sound/${name}`)).equals(click))).toEqual([]);
  });

  it('paints a mother ship in the colours of its side, wherever it is shown', () => {
    const colorsOf = (ship: string) =>
      new Set(model(`ship/ship_${ship}`).parts.flatMap(({ faces = [] }) => faces.map(({ color }) => color)));
    // Each ship is checked against the other, so both take the part of the own side once.
    for (const [ship, other] of [
      ['2', '2_2'],
      ['2_2', '2'],
    ]) {
      const [own, theirs] = [colorsOf(ship), colorsOf(other)];
      const shown = [
        picture(`public/battleTechIcon/iconTech${ship}`),
        skeleton(`spine/shipSpine/ship_${ship}`).picture,
      ];
      for (const drawing of shown) {
        // Colours that both ships share prove nothing and are left out. If one has a and b, the
        // other b and c, then a must occur in the drawing and c must not. The search is for the
        // plain text of the colour, so at least one own colour has to appear unmixed.
        expect([...own].filter((color) => !theirs.has(color)).some((color) => drawing.includes(color))).toBe(true);
        expect([...theirs].filter((color) => !own.has(color)).some((color) => drawing.includes(color))).toBe(false);
      }
    }
  });
});

describe('models', () => {
  it.each(['prefabsHero3d/23401', 'hangar', 'battle3dMap_007', 'effect3DMissile/missile001', 'ship/ship_1'])(
    '%s has sound faces',
    (path) => {
      const { parts, clips = {} } = model(path);
      const names = new Set<string>();
      for (const { name, parent, corners = [], faces = [] } of parts) {
        // As with bones, a parent has to come before its children.
        if (parent) expect(names).toContain(parent);
        names.add(name);
        expect(corners.flat().every(Number.isFinite)).toBe(true);
        for (const face of faces) {
          // Six small hex digits; short forms, capitals and named colours fail.
          expect(face.color).toMatch(/^#[0-9a-f]{6}$/);
          // Faces point into the corners of their own part: with 8 corners the highest index
          // allowed is 7.
          expect(Math.max(...face.corners)).toBeLessThan(corners.length);
        }
      }
      // A clip may move only parts that the model has.
      for (const clip of Object.values(clips))
        for (const part of Object.keys(clip.parts)) expect(names).toContain(part);
    },
  );
});

describe('sounds', () => {
  // Checks the header and unpacks the samples. The data begins at byte 58, after a header with its
  // mark at 50 and its length at 54.
  const samplesOf = (path: string) => {
    const bytes = sound(path);
    // Reads from the start of the underlying buffer, so the bytes must begin there too.
    const view = new DataView(bytes.buffer);
    const word = (at: number) => String.fromCharCode(...bytes.subarray(at, at + 4));
    expect([word(0), word(8), word(50)]).toEqual(['RIFF', 'WAVE', 'data']);
    // The first length leaves out the 8 bytes before its content; the second counts the samples
    // alone. A wrong one could cut the sound short in a player.
    expect(view.getUint32(4, true) + 8).toBe(bytes.length);
    expect(view.getUint32(54, true) + 58).toBe(bytes.length);
    return Int16Array.from(bytes.subarray(58), fromMuLaw);
  };
  // Mu-law keeps its bits inverted: one for the sign, three for the shift, four for the step. Byte
  // 255 gives 0, byte 128 gives 32124 and byte 0 gives -32124, so the results fit into 16 bits.
  const fromMuLaw = (byte: number) => {
    const bits = ~byte & 255;
    const size = ((((bits & 15) << 3) + 132) << ((bits >> 4) & 7)) - 132;
    return bits & 128 ? -size : size;
  };

  it.each(['sound/click', 'sound/receiveAward', 'sound/explode', 'sound/nobodyWroteThis', 'voice/js_7003'])(
    '%s is short and starts and ends in silence',
    (name) => {
      const samples = samplesOf(`audio/${name}`);
      // At 22050 samples a second this allows fewer than 33075 samples.
      expect(samples.length / 22050).toBeLessThan(1.5);
      expect(Math.max(...samples.map(Math.abs))).toBeGreaterThan(5000);
      // A start or end far from zero would be heard as a click.
      expect([Math.abs(samples[0]) < 200, Math.abs(samples.at(-1)!) < 200]).toEqual([true, true]);
    },
  );

  it.each(['login', 'home', 'battle', 'battlePvp'])('the music "%s" loops without a click', (name) => {
    // Brings the values to the scale of 16-bit samples, which the limits below are meant for.
    const samples = music(name).map((value) => value * 32767);
    const seconds = samples.length / 22050;
    expect(seconds > 25 && seconds < 40).toBe(true);
    // Unpacked, its file is a little longer or shorter.
    for (const more of [-0.05, 0, 0.15]) {
      // Whatever the total length turns out to be, the stretch that loops must keep the length of
      // the music, to within 0.00005 seconds.
      const { from, to } = trackIn(withLeads(samples, 22050).length / 22050 + more);
      expect(to - from).toBeCloseTo(seconds, 4);
    }
    let [loudest, steepest] = [0, 0];
    for (let i = 1; i < samples.length; i++) {
      loudest = Math.max(loudest, Math.abs(samples[i]));
      // The largest step between two neighbours, anywhere in the piece.
      steepest = Math.max(steepest, Math.abs(samples[i] - samples[i - 1]));
    }
    expect(loudest).toBeGreaterThan(8000);
    // The jump from the last sample back to the first must be smaller than that step, so that the
    // seam does not stand out.
    expect(Math.abs(samples[0] - samples.at(-1)!)).toBeLessThan(steepest);
  });
});
