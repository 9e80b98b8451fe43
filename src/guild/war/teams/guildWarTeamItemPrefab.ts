/*
 * Draws one team of the player as a tappable tile: unit heads, name, power and whereabouts. The
 * owner of the bench passes the team, the mark of choice and a callback; the tile keeps no choice
 * of its own and only reports taps. Heads and whereabouts are left to the shared helpers in
 * teamTexts, which find their pictures and label by name and kind.
 */
import { Button } from '../../../engine/ui/Button';
import { color } from '../../../foundation/layout/look';
import { box, dressFrame, framed, has, picture, text, whole, widget } from '../../../foundation/layout/pieces';
import { CoinTool } from '../../../foundation/tools/CoinTool';
import { DataThor } from '../../../foundation/ui/DataThor';
import { countdown } from '../../../foundation/widgets/Countdown';
import type { OwnTeam } from '../warState';
import { showUnits, showWhere } from './teamTexts';

interface OnBench {
  /**
   * The owner decides what is chosen and has to hand in new data for the highlight to move.
   */
  team: OwnTeam;
  isChosen: boolean;
  choose(): void;
}

/** A team on the bench: who is in it, how strong it is, and where it stands. */
export class guildWarTeamItemPrefab extends DataThor<OnBench> {
  protected override show({ team, isChosen }: OnBench): void {
    const { $ui } = this;
    dressFrame($ui._ground, isChosen ? 'ui/panelOn' : 'ui/panel');
    showUnits($ui, team.units);
    // Fading the box around the heads dims all of them together, to 90 of 255, while the team is
    // repaired.
    $ui._units.opacity = team.state === 'repairs' ? 90 : 255;
    $ui._labName.$i18nLabel.init('guild_warTeam', [team.queue]);
    $ui._labName.$Label.color = isChosen ? color.cyan : color.text;
    // A power of 0 leaves the label empty.
    $ui._labPower.$Label.string = team.power ? CoinTool.overLength(team.power) : '';
    showWhere($ui._labWhere, team);
  }

  _onTouchEnd(): void {
    // A tap before data has arrived does nothing.
    this.data?.choose();
  }
}

/**
 * Three heads of 48 start at 6, 48 and 90, so they overlap by 6 and end at 138, just before the
 * name at 146. showUnits stops at the first missing number, so the names must run on from _unit0.
 */
export default widget(
  guildWarTeamItemPrefab,
  300,
  82,
  [
    framed('_ground', 'ui/panel', whole),
    box('_units', whole, [
      ...[0, 1, 2].map((index) => picture(`_unit${index}`, '', { left: 6 + index * 42, width: 48, height: 48 })),
    ]),
    text('_labName', { left: 146, width: 78, top: 12, size: 19, bold: true }),
    text('_labPower', { right: 12, width: 72, top: 12, size: 19, bold: true, align: 'right' }),
    countdown('_labWhere', { left: 146, right: 10, bottom: 12, size: 17, weight: 600 }),
  ],
  { with: has(Button) },
);

/**
 * Adds the component's name to the engine's typed list; it has no effect at run time.
 */
declare module '../../../engine/node/Component' {
  interface ComponentNames {
    guildWarTeamItemPrefab: guildWarTeamItemPrefab;
  }
}
