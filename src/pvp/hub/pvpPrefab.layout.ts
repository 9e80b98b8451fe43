/*
 * Lays out the arena's full screen: posters for the ways that can be entered, two narrow panels
 * for those still closed, and the navigation bar below. The sizes given here are only a start,
 * since pvpPrefab sets the width, slant and place of each way when it arranges them. It finds the
 * parts by name, both the underscored nodes and the children called cut, words and upright, so
 * these names must stay in step with that class.
 */
import { Reminder } from '../../data/reminders/Reminder';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { Mask } from '../../engine/draw/Mask';
import { Button } from '../../engine/ui/Button';
import { redDot } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, column, fill, has, type Piece, picture, placed, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import navigationPrefab from '../../home/navigation/navigationPrefab';
import { barHeight, pvpPrefab, type Way, ways } from './pvpPrefab';

interface Poster {
  /**
   * Ending of the node names, as in _artRank or _labTimeRank; pvpPrefab passes the same word to
   * dress and write.
   */
  name: string;
  title: string;
  picture: string;
  icon: string;
  tint: string;
  /**
   * The reminders that this poster's Reminder component is refreshed with.
   */
  kinds: Kind[];
}

/**
 * A way listed here becomes a poster that takes taps. One without an entry needs a closed panel
 * below, because arrange expects a node for each way.
 */
const posters: Partial<Record<Way, Poster>> = {
  _nodePointsRace: {
    name: 'Race',
    title: '3_pvpName1',
    picture: 'race',
    icon: 'speed',
    tint: color.cyan,
    kinds: [Kind.PvpIngFreeCount, Kind.PvpIngReceiveGift],
  },
  _nodeRank: {
    name: 'Rank',
    title: '5_pvpQualifying1',
    picture: 'ladder',
    icon: 'rank',
    tint: '#ffc858',
    kinds: [Kind.pvpQualifyingChallenge],
  },
  _nodeChampion: {
    name: 'Champion',
    title: '5_pvpElite7',
    picture: 'elite',
    icon: 'trophy',
    tint: '#ff6a4d',
    kinds: [Kind.pvpEliteMatch, Kind.pvpEliteTask],
  },
};

/**
 * The same 64 and barHeight stand in arrange, which replaces this place; change them together.
 */
const frame = { top: 64, bottom: barHeight };

/** A way that is open: who fights there, and until when. */
const poster = (way: Way, { name, title, picture: art, icon, tint, kinds }: Poster): Piece =>
  box(
    way,
    {
      ...frame,
      // Only posters get a Button; the closed panels have none. The lock inside starts hidden and
      // is switched by dress, which is called for Rank and Champion but not for Race.
      with: (node) => {
        node.addComponent(Button);
        node.addComponent(Reminder).refreshReminder(kinds);
      },
    },
    [
      box('cut', { ...whole, with: has(Mask) }, [
        picture(`_art${name}`, `ui/arena/${art}`, { bottom: 0, width: 700, height: 800 }),
        fill('edge', tint, { left: 0, right: 0, top: 0, height: 5 }),
      ]),
      box('words', { left: 34, bottom: 24, width: 330, height: 110 }, [
        text('title', { key: title, left: 0, width: 330, top: 0, size: 36, bold: true, outline: 4 }),
        picture(`_icon${name}`, `ui/icon/${icon}`, { left: 0, top: 60, width: 30, height: 30, color: tint }),
        column('state', { left: 40, width: 300, top: 49, height: 54, gap: 0, justify: 'center', align: 'start' }, [
          text(`_labState${name}`, { width: 300, height: 24, size: 17, align: 'left', color: '#c3d3df', outline: 3 }),
          text(`_labTime${name}`, {
            width: 300,
            height: 30,
            size: 24,
            bold: true,
            align: 'left',
            color: tint,
            outline: 3,
          }),
        ]),
      ]),
      box(`_lock${name}`, { left: 34, bottom: 138, width: 300, height: 50, active: false }, [
        picture('lock', 'ui/icon/lock', { left: 0, width: 26, height: 26, color: color.dim }),
        text(`_labLock${name}`, { left: 34, width: 262, height: 50, size: 19, weight: 600, flow: 'fit', outline: 3 }),
      ]),
      redDot({ right: 30, top: 18 }),
    ],
  );

/** A way that nobody has opened yet: its words stand on edge. */
const closed = (way: Way, key: string, tint: string, middle: number): Piece =>
  box(way, frame, [
    box('cut', { ...whole, with: has(Mask) }, [
      fill('ground', tint, whole),
      fill('edge', '#5b7790', { left: 0, right: 0, top: 0, height: 5 }),
    ]),
    box('upright', whole, [
      text('title', {
        key,
        size: 26,
        bold: true,
        color: '#7d93a7',
        angle: 82,
        centerX: middle + 17,
        width: 240,
        align: 'center',
      }),
      text('state', {
        key: '3_pvpPrefab3',
        size: 17,
        color: '#6d8599',
        angle: 82,
        centerX: middle - 17,
        width: 240,
        align: 'center',
      }),
      picture('lock', 'ui/icon/lock', { centerX: middle - 26, bottom: 46, width: 28, height: 28, color: '#6d8599' }),
    ]),
  ]);

export default fullScreen(
  pvpPrefab,
  { title: 'ui_arena', home: true, background: fill('background', color.ink, whole) },
  [
    box('_posters', whole, [
      ...ways.flatMap((way) => {
        const open = posters[way];
        // Ways without a poster yield an empty list, which flatMap drops; their closed panels
        // follow by hand, each with its own shift for the upright words.
        return open ? [poster(way, open)] : [];
      }),
      closed('_nodePeak', 'arena_peak', '#16222e', -14),
      closed('_nodeDimension', 'arena_dimension', '#1a1a2c', -32),
    ]),
    placed('_navigationPrefab', navigationPrefab, { left: 0, right: 0, bottom: 0 }),
  ],
);
