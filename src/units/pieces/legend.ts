/*
 * Builds a hidden popup that pairs each camp and role icon with its name. Both groups take their
 * titles from number 0 of the same name lists.
 */
import { cover, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, grid, type Piece, picture, text, whole } from '../../foundation/layout/pieces';
import { campName, roleName } from './typeNames';

/**
 * Folder and number are joined without a separator: `cardProperty/race` and 2 give `race2`, while
 * `job/` and 2 give the file `2` in `job`.
 */
const sign = (folder: string, number: number, key: string): Piece =>
  box('sign', { width: 200, height: 40 }, [
    picture('picture', `$bundleRes/public/preload/${folder}${number}`, { left: 0, width: 34, height: 34 }),
    text('name', { key, size: 18, left: 46, right: 0 }),
  ]);

/**
 * The height of 140 fits the tops used below: 24 + 140 = 164, and the second group starts at 172.
 */
const group = (title: string, top: number, signs: Piece[]): Piece =>
  box('group', { left: 26, right: 26, top, height: 140 }, [
    text('title', { key: title, size: 17, weight: 600, left: 0, right: 0, top: 0, color: color.dim }),
    grid('signs', { left: 0, right: 0, top: 32, height: 100, gap: 8 }, signs),
  ]);

/** What the signs of camps and roles mean; a tap closes it. */
export const legend = (name: string): Piece =>
  box(name, { ...whole, active: false }, [
    cover,
    panel({ width: 680, height: 330 }, [
      group(
        campName(0),
        24,
        [1, 2, 3, 4, 5, 6].map((camp) => sign('cardProperty/race', camp, campName(camp))),
      ),
      group(
        roleName(0),
        172,
        [1, 2, 3, 4, 5].map((role) => sign('job/', role, roleName(role))),
      ),
    ]),
  ]);
