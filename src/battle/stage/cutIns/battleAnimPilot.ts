/*
 * Plays a pilot's strip over a background on the half of the side that acts. The background is the
 * same for all pilots and is loaded in `onLoad`; the pilot's own skeleton depends on the id in the
 * event, so it is loaded at that moment and played when it has come.
 */
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { screen } from '../../../foundation/layout/pieces';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import { pilotStrip } from '../../BattleInfoMgr';
import { halves, strip } from './halves';
import { loadStrips, playStrip } from './strips';

/** A pilot looks in while the machine does its greatest skill. */
export class battleAnimPilot extends Thor {
  override onLoad(): void {
    const { $ui } = this;
    for (const half of ['L', 'R']) {
      $ui[`_node${half}`].active = false;
      loadStrips({ pilot: $ui[`_spineBg${half}`] });
    }
    Event.on(EventKeyEnum.battle_playPilotSpine, this.onEventPlay, this);
  }

  @isComponentValid
  private onEventPlay(side: number, pilotId: number): void {
    // Every side other than 1 counts as the right one.
    const half = side === 1 ? 'L' : 'R';
    const { $ui } = this;
    const [node, pilot] = [$ui[`_node${half}`], $ui[`_spine${half}`]];
    node.active = true;
    playStrip($ui[`_spineBg${half}`], 'skill0');
    // Handed over twice, as the end of the pilot's strip and as the loader's last callback, so
    // closing the half does not hang on the strip having played.
    const hide = () => {
      node.active = false;
    };
    AppMain.Invoke.Loader.loadSpineSkeleton(
      pilotStrip(pilotId),
      pilot.$Skeleton,
      () => playStrip(pilot, 'skill0', hide),
      hide,
    );
  }
}

export default screen(
  battleAnimPilot,
  halves('_node', 180, (half) => [strip('_spineBg', half, { opacity: 120 }), strip('_spine', half)]),
);
