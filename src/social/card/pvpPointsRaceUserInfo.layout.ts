/*
 * Builds the popup for a player's profile and defence. The upper part is a clipped stage with six
 * unit places and the player's figure; below it come guild and rank, the ship or tactics panel,
 * and the buttons. Names with a leading underscore are reached from the component through $ui, so
 * renaming one means changing it there too. Where two pieces share a place, such as the team tabs
 * and the single team label, the component decides which one is active.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, button, popup, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import {
  box,
  clipped,
  fill,
  has,
  localPicture,
  picture,
  placed,
  row,
  screen,
  text,
  whole,
} from '../../foundation/layout/pieces';
import bustFigure from './bustFigure';
import { pvpPointsRaceUserInfo } from './pvpPointsRaceUserInfo';
import { type Spot, unitAt } from './teamUnit';

/** The first three of a lineup stand in front. */
const front: Spot[] = [
  [452, 350, 0.32],
  [700, 350, 0.32],
  [950, 350, 0.32],
];
/**
 * Places 3 to 5: drawn smaller, with feet 350 - 262 = 88 higher, and shifted to the right so that
 * they show between the front ones. 580, for instance, lies between 452 and 700.
 */
const back: Spot[] = [
  [580, 262, 0.275],
  [828, 262, 0.275],
  [1080, 262, 0.275],
];
/**
 * Counts from 1, as its label does; the component adds 1 to its own index to find these names.
 */
const teamTab = (team: number) =>
  tab(`_tabTeam${team}`, { key: '4_reinforce38', params: [team], width: 102, height: 42, size: 18, align: 'center' });

/**
 * Reaches 23 past the content on both sides and ends at 406 - 16 = 390, where the dividing line
 * lies. Clipping cuts off the figure, which would run down to 36 + 636 = 672. The numbers in
 * _unit0 to _unit5 are indexes into heroList, so the back row keeps 3 to 5 although it is listed
 * first.
 */
const stage = clipped('stage', { left: -23, right: -23, top: -16, height: 406 }, [
  picture('wall', 'ui/people/door', whole),
  ...back.map((spot, i) => unitAt(`_unit${i + 3}`, spot, true)),
  ...front.map((spot, i) => unitAt(`_unit${i}`, spot, false)),
  text('_labEmpty', {
    key: 'social_noTeam',
    left: 420,
    right: 20,
    size: 20,
    align: 'center',
    color: color.dim,
    active: false,
  }),
  picture('wing', 'ui/people/wing', { left: 0, top: 0, bottom: 0, width: 420 }),
  placed('_person', bustFigure, { left: -34, top: 36, width: 440, height: 636 }),
  picture('foot', 'ui/people/foot', { left: 0, width: 420, bottom: 0, height: 126 }),
  text('_labName', { left: 28, bottom: 32, width: 210, height: 50, size: 42, bold: true, outline: 3 }),
  row('facts', { left: 28, bottom: 8, width: 360, height: 26, gap: 8 }, [
    text('_labLevel', { size: 22, bold: true, outline: 3 }),
    text('caption', { key: '3_pvpPointsRaceUserInfo2', size: 18, color: '#b9c8d4', outline: 3 }),
    text('_labServer', { size: 18, color: '#b9c8d4', outline: 3 }),
  ]),
  localPicture('_honor', '', { left: 244, bottom: 34, width: 150, height: 40 }),
]);

/**
 * Guild and captain together need 176 + 14 + 216 = 406 of the 420.
 */
const who = row('who', { left: 4, top: 408, width: 420, height: 76, gap: 14 }, [
  box('_guild', { width: 176, height: 76 }, [
    picture('_cloth', '', { left: 0, width: 54, height: 72 }),
    picture('_emblem', '', { left: 9, top: 14, width: 36, height: 36 }),
    text('_labGuild', { left: 66, right: 0, top: 12, size: 20, bold: true }),
    text('_labPosition', { left: 66, right: 0, bottom: 14, size: 17, color: color.dim }),
  ]),
  box('captain', { width: 216, height: 76 }, [
    picture('_rank', '', { left: 0, width: 70, height: 70 }),
    text('_labRank', { left: 78, right: 0, top: 12, size: 20, bold: true }),
    row('ship', { left: 78, bottom: 13, width: 150, height: 22, gap: 5 }, [
      text('caption', { key: 'social_carrier', size: 17, color: color.dim }),
      text('_labShip', { size: 17, color: color.dim }),
    ]),
  ]),
]);

/**
 * _fleet and _tactics fill the same area and take turns. Their skill rows are 380 wide: five ship
 * cells need 5 * 60 + 4 * 12 = 348, and three tactics cells need 3 * 116 + 2 * 10 = 368.
 */
const fleet = box('fleetPart', { left: 428, top: 402, width: 584, height: 166 }, [
  box('panels', { left: 0, top: 0, width: 232, height: 42, with: has(ToggleGroup) }, [
    tab('_tabFleet', { key: '3_pvpPointsRaceUserInfo4', left: 0, width: 112, height: 42, size: 18, align: 'center' }),
    tab('_tabTactics', {
      key: '3_pvpPointsRaceUserInfo5',
      left: 120,
      width: 112,
      height: 42,
      size: 18,
      align: 'center',
    }),
  ]),
  box('_fleet', { left: 0, right: 0, top: 50, bottom: 0 }, [
    picture('_ship', '', { left: 0, width: 184, height: 104 }),
    row('_shipSkills', { left: 204, width: 380, height: 60, gap: 12 }),
  ]),
  box('_tactics', { left: 0, right: 0, top: 50, bottom: 0, active: false }, [
    picture('_tacticsIcon', '', { left: 16, width: 72, height: 72 }),
    text('_labTactics', { left: 100, width: 90, size: 22, bold: true }),
    row('_tacticsSkills', { left: 204, width: 380, height: 72, gap: 10 }),
  ]),
]);

/**
 * The negative top lifts the team row above the content. In it, _tabs serves several teams and
 * _labTeam a single one, and the component keeps just one of the two active.
 */
export default screen(pvpPointsRaceUserInfo, [
  popup('3_pvpPointsRaceUserInfo1', { width: 1200, height: 640 }, [
    stage,
    fill('line', color.line, { left: -23, right: -23, top: 390, height: 1 }),
    row('teams', { right: 46, top: -59, width: 600, height: 42, gap: 14, justify: 'end' }, [
      text('caption', { key: '3_pvpPointsRaceUserInfo3', size: 18, color: color.dim }),
      row('_tabs', { height: 42, gap: 6, fit: true, with: has(ToggleGroup) }, [teamTab(1), teamTab(2), teamTab(3)]),
      text('_labTeam', { key: '4_reinforce38', params: [1], size: 18, weight: 600 }),
    ]),
    who,
    button('_btnLike', '', { left: 4, top: 500, width: 118, height: 56 }, [
      picture('heart', 'ui/icon/heart', { left: 14, width: 26, height: 26, color: '#ff8aa0' }),
      text('_labLikes', { left: 46, right: 8, size: 20, bold: true }),
    ]),
    // A thumb that means the heart must not end a friendship.
    button('_btnPractice', '3_pvpPointsRaceUserInfo8', { left: 130, top: 500, width: 124, height: 56, size: 19 }),
    button('_btnBlock', '3_pvpPointsRaceUserInfo7', { left: 262, top: 500, width: 124, height: 56, size: 19 }),
    fleet,
    button('_btnChat', '1_chat_100004', { right: 0, top: 410, width: 132, height: 58 }),
    amberButton('_btnAdd', '3_pvpPointsRaceUserInfo9', { right: 0, top: 488, width: 132, height: 68 }),
  ]),
]);
