/*
 * Lays out the player's own profile as a wide popup. On the left is a photograph with the
 * commander and six places for units, on the right a column with name, level, rank, guild and two
 * large buttons, and along the bottom a strip of five figures. Small helpers build the repeated
 * parts from an index, which becomes part of the node name, so that the controller can reach
 * _unit3 or _labFigure2 by number.
 */
import { Button } from '../../engine/ui/Button';
import { button, iconButton, popup, progressBar } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  framed,
  has,
  localPicture,
  type Piece,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import bustFigure from '../card/bustFigure.layout';
import { type Spot, unitAt } from '../card/teamUnit.layout';
import { personalInfoPrefab } from './personalInfoPrefab';

const paper = { sheet: '#efe7d2', text: '#4a4434', dim: '#7a6f56' };

/** Three stand in front, three behind; between them the commander. */
const spots: Spot[] = [
  [244, 386, 0.36],
  [534, 386, 0.36],
  [392, 296, 0.35],
  [128, 320, 0.35],
  [652, 320, 0.35],
  [690, 378, 0.36],
];
/**
 * Indexes into spots. These places are put into the picture before 0, 1 and 5, and unit passes the
 * same fact on to unitAt.
 */
const behind = [2, 3, 4];

/**
 * Centres a button 124 wide on the spot and lets it reach 14 below the feet. Place 0 has x 244 and
 * feet 386: left is 182, top is 304 and the bottom edge is 400. The ring, 30 high at the bottom,
 * then spans 370 to 400, so the feet fall about in its middle.
 */
const freePlace = (place: number): Piece => {
  const [x, feet] = spots[place];
  return box(`_btnAdd${place}`, { left: x - 62, top: feet - 82, width: 124, height: 96, with: has(Button) }, [
    picture('ring', 'ui/people/place', { bottom: 0, width: 124, height: 30 }),
    framed('sign', 'ui/button', { top: 0, width: 52, height: 52 }, [
      picture('plus', 'ui/icon/plus', { width: 28, height: 28, color: color.cyan }),
    ]),
  ]);
};
const unit = (place: number) => unitAt(`_unit${place}`, spots[place], behind.includes(place), false);

/**
 * The picture leaves a border of 12 at the top and sides (12 + 776 + 12 = 800). Below it 462 - 412
 * = 50 remain for the caption and the hint. The flash comes last in the list so that it can cover
 * everything in the picture.
 */
const photo = fill('photo', paper.sheet, { left: -4, top: 5, width: 800, height: 462 }, [
  clipped('picture', { left: 12, top: 12, width: 776, height: 400 }, [
    picture('wall', 'ui/people/studio', whole),
    ...behind.map(unit),
    ...behind.map(freePlace),
    ...[0, 1, 5].map(unit),
    ...[0, 1, 5].map(freePlace),
    placed('_person', bustFigure, { left: 255, top: 212, width: 264, height: 382 }),
    fill('_flash', '#ffffff', { ...whole, active: false }),
  ]),
  text('caption', { key: 'social_photo', left: 16, bottom: 11, width: 420, size: 22, weight: 600, color: paper.text }),
  text('hint', { key: 'social_photoHint', right: 16, bottom: 13, width: 330, size: 17, color: paper.dim }),
]);

/**
 * The photograph ends at -4 + 800 = 796, which leaves 24 before this column. The column itself
 * ends at 1156.
 */
const right = { left: 820, width: 336 };

/**
 * Each figure is 226 wide in steps of 234, so 8 stay free between neighbours. Index 4 starts at
 * 940 and ends at 1166.
 */
const figure = (index: number, sign: string, key: string): Piece =>
  box(`figure${index}`, { left: 4 + index * 234, bottom: -6, width: 226, height: 72 }, [
    picture('sign', `ui/icon/${sign}`, { left: 0, width: 34, height: 34, color: color.cyan }),
    text(`_labFigure${index}`, { left: 48, right: 0, top: 8, size: 26, bold: true }),
    text(`_labCaption${index}`, { key, left: 48, right: 0, bottom: 8, size: 17, color: color.dim }),
  ]);

/**
 * Two of these fill the column: the first runs from 820 to 984, the second from 992 to 1156, with
 * 8 between them.
 */
const bigButton = { height: 96, width: 164 };

/**
 * The guild well holds two alternatives on the same area, _guild and _labNoGuild, and the
 * controller decides which one shows. The wells are stacked by hand: rank covers 114 to 214, guild
 * 224 to 324, and the large buttons start at 340, so a change of height means moving what follows.
 */
export default screen(personalInfoPrefab, [
  box('_popup', whole, [
    popup('1_personalSet_100001', { width: 1200, height: 640 }, [
      photo,
      text('_labName', { ...right, width: 148, top: 6, height: 46, size: 38, bold: true }),
      iconButton('_btnName', 'ui/icon/edit', { left: 820 + 156, top: 7, width: 44, height: 44, ink: color.cyan }),
      localPicture('_honor', '', { right: -4, top: 12, width: 128, height: 34 }),
      row('facts', { ...right, top: 58, height: 30, gap: 8 }, [
        text('_labLevel', { size: 24, bold: true }),
        text('caption', { key: '3_pvpPointsRaceUserInfo2', size: 17, color: color.dim }),
        text('_labServer', { size: 17, color: color.dim }),
      ]),
      text('_labExp', { right: -4, top: 62, width: 160, size: 17, color: color.dim }),
      progressBar('_exp', { ...right, top: 94, height: 6 }),
      framed('rank', 'ui/well', { ...right, top: 114, height: 100 }, [
        picture('_rank', '', { left: 12, width: 84, height: 84 }),
        text('caption', { key: 'social_rank', left: 112, right: 10, top: 20, size: 17, color: color.dim }),
        text('_labRank', { left: 112, right: 10, bottom: 20, size: 24, bold: true }),
      ]),
      framed('guild', 'ui/well', { ...right, top: 224, height: 100 }, [
        box('_guild', whole, [
          picture('_cloth', '', { left: 20, width: 64, height: 86 }),
          picture('_emblem', '', { left: 31, top: 18, width: 42, height: 42 }),
          text('_labGuild', { left: 112, right: 10, top: 20, size: 24, bold: true }),
          text('_labPosition', { left: 112, right: 10, bottom: 20, size: 17, color: color.dim }),
        ]),
        text('_labNoGuild', { key: '1_chat_100007', left: 12, right: 12, size: 17, align: 'center', color: color.dim }),
      ]),
      framed('_btnLike', 'ui/button', { ...bigButton, left: 820, top: 340, with: has(Button) }, [
        picture('heart', 'ui/icon/heart', { top: 14, width: 34, height: 34, color: '#ff8aa0' }),
        text('_labLikes', { left: 8, right: 8, bottom: 12, size: 24, bold: true, align: 'center' }),
      ]),
      button('_btnLook', '', { ...bigButton, left: 992, top: 340 }, [
        picture('sign', 'ui/icon/pilot', { top: 14, width: 34, height: 34 }),
        text('word', { key: '6_personal_10018', left: 8, right: 8, bottom: 13, size: 19, bold: true, align: 'center' }),
      ]),
      fill('line', color.line, { left: -23, right: -23, bottom: 72, height: 1 }),
      figure(0, 'book', '1_personalSet_100002'),
      figure(1, 'map', '1_personalSet_100003'),
      figure(2, 'pvp', '1_personalSet_100004'),
      figure(3, 'target', '1_personalSet_100005'),
      figure(4, 'tower', '1_personalSet_100006'),
    ]),
  ]),
]);
