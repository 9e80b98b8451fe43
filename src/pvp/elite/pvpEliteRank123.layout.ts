/*
 * Builds the popup with the top three of a tournament above a button that leads on to it.
 */
import { amberButton, popup } from '../../foundation/layout/controls';
import { screen } from '../../foundation/layout/pieces';
import { pvpEliteRank123 } from './pvpEliteRank123';
import { topThree } from './topThree';

export default screen(pvpEliteRank123, [
  popup('5_pvpElite7', { width: 800, height: 640 }, [
    topThree({ top: 0 }),
    amberButton('_btnGo', '4_guild109', { bottom: 0, width: 240, height: 58 }),
  ]),
]);
