/*
 * Draws the strip with the guards beaten, the morale, the day and a seven-day bar of grades with a
 * hand moving along it. updateUI works everything out anew from the current adventure and the
 * enemies and keeps nothing between calls; the map calls it from its own updateUI. The layout
 * builds one box per entry of grades and updateUI finds them again by index, so both have to go
 * through the same list.
 */
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, picture, row, text, whole, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { currentAdventure, enemies } from './adventureState';
import { dayOf, gradeOn, grades, guardsDown, isRelic, moraleOf } from './board';

/** The days of the adventure, from the left edge. */
const bar = { left: 330, width: 560 };

/** How far the guild is, and how many boxes that would bring today. */
export class guildAdventureMapInfoMiniPrefab extends Thor {
  updateUI(): void {
    const adventure = currentAdventure();
    if (!adventure) return;
    const { $ui } = this;
    const all = enemies();
    // Once clearedAt is set, time stands still at that moment, and day, grade and hand stop with
    // it.
    const until = adventure.clearedAt || AppMain.Invoke.userData.getServerTime();
    const day = dayOf(adventure.startTime, until);
    const guards = guardsDown(all, adventure.hits);
    const relic = all.find(isRelic)!;
    // With three guards down the first figure changes from guards to hits on the relic, say from
    // 2/3 to 0/40 if it takes 40.
    const isRelicAwake = guards === 3;
    $ui._captionGuards.$i18nLabel.init(isRelicAwake ? '6_guildAdventure_10003' : '6_guildAdventure_10002');
    $ui._labGuards.$Label.string = isRelicAwake
      ? `${adventure.hits[relic.enemy_id] ?? 0}/${relic.hits}`
      : `${guards}/3`;
    $ui._labMorale.$Label.string = `+${moraleOf(all, adventure.hits)}%`;
    // The day shown stops at 7, while gradeOn gets the uncapped one.
    $ui._labDay.$i18nLabel.init('guild_raidDay', [Math.min(7, day)]);
    const grade = gradeOn(day);
    // Compared by identity, so gradeOn has to hand out an entry of this very list for one box to
    // light up.
    for (const [index, one] of grades.entries()) $ui[`_grade${index}`].opacity = one === grade ? 255 : 170;
    const passed = (until - adventure.startTime) / (7 * 24 * 3_600_000);
    // With half the week gone this gives 330 + 0.5 * 560 - 2 = 608. The 2 centres the hand, which
    // is 4 wide, and after seven days it stays at the right end.
    $ui._hand.$Widget.place = { ...$ui._hand.$Widget.place, left: bar.left + Math.min(1, passed) * bar.width - 2 };
  }
}

const day = bar.width / 7;
const tints = ['#ffb52e', '#a877e8', '#4a9fe8', '#5fbf77'];

/**
 * The caption's name comes from the label's: _labGuards is paired with _captionGuards, which
 * updateUI looks up to change its text.
 */
const value = (caption: string, name: string, left: number, width: number, ink: string = color.text): Piece[] => [
  text(name.replace('_lab', '_caption'), {
    key: caption,
    left,
    width,
    top: 20,
    size: 17,
    weight: 600,
    color: '#b9d4c8',
  }),
  text(name, { left, width, top: 46, size: 28, bold: true, color: ink }),
];

/**
 * Starts where the grade before it ends. At 80 per day, a grade reaching from 2 to 4 days starts
 * at 330 + 160 = 490 and is 2 * 80 - 4 = 156 wide; the 4 leaves a gap to the next.
 */
const gradePiece = (index: number): Piece => {
  const { name, days, boxes } = grades[index];
  const from = index ? grades[index - 1].days : 0;
  return box(`_grade${index}`, { left: bar.left + from * day, width: (days - from) * day - 4, top: 20, height: 60 }, [
    fill('ground', color.ink, { left: 0, right: 0, top: 0, height: 42 }),
    row('reward', { left: 6, top: 6, height: 30, gap: 3, justify: 'start' }, [
      text('name', { text: name, size: 19, bold: true, color: tints[index] }),
      picture('chest', '$bundleRes/public/itemThing/gift_3', { width: 24, height: 24 }),
      text('boxes', { text: String(boxes), size: 19, bold: true }),
    ]),
    fill('line', tints[index], { left: 0, right: 0, top: 42, height: 10 }),
  ]);
};

export default widget(guildAdventureMapInfoMiniPrefab, 930, 96, [
  fill('ground', color.ink, { ...whole, opacity: 226 }),
  box('content', { left: 0, width: 930, top: 0, bottom: 0, safe: true }, [
    ...value('6_guildAdventure_10002', '_labGuards', 20, 86),
    ...value('9_guild_24', '_labMorale', 112, 90, '#b9df1b'),
    ...value('6_guildAdventure_10008', '_labDay', 208, 112),
    ...grades.map((_, index) => gradePiece(index)),
    fill('_hand', '#ffffff', { left: bar.left, top: 54, width: 4, height: 26 }),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildAdventureMapInfoMiniPrefab: guildAdventureMapInfoMiniPrefab;
  }
}
