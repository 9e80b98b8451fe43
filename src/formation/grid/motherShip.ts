/*
 * Shows the ship that belongs to a side's tech and changes it when motherShip_setTechId names
 * another. Each ship hears the events of both sides and passes over those of the other. A new tech
 * hides the old ship at once; the next one flies in when its skeleton has loaded.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { box, has, type Piece, widget } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import type { Side } from './gridPoints';

/** The mother ship that hovers behind a side; none without a combat tech. */
export class motherShip extends Thor {
  teamId: Side = 1;
  private techId: number | null = null;

  override onLoad(): void {
    Event.on(EventKeyEnum.motherShip_setTechId, this.onTech, this);
  }

  private onTech({ teamId, techId }: { teamId: Side; techId: number | null }): void {
    // The same tech sent again must not make the ship vanish and fly in anew.
    if (teamId !== this.teamId || techId === this.techId) return;
    this.techId = techId;
    const { _ship } = this.$ui;
    // A fly-in still under way would raise the opacity again after the ship is hidden.
    tweens.stop(_ship);
    _ship.opacity = 0;
    const spine = techId && AppMain.Invoke.Config.getRowAttr('mothership_tech', 'type', techId, 'spine', true);
    if (!spine) return;
    const livery = teamId === 2 ? '_2' : '';
    AppMain.Invoke.Loader.loadSpineSkeleton(`$bundleBattle/spine/shipSpine/${spine}${livery}`, _ship.$Skeleton, () =>
      this.flyIn(),
    );
  }

  private flyIn(): void {
    const { _ship } = this.$ui;
    _ship.$Skeleton.setAnimation(0, 'idle', true);
    // The offset is scaled with the parent: side 1 starts 32.4 farther left, at -316.4, and the
    // negative scale of side 2 turns this into 316.4, so both come from outside.
    _ship.x = -90;
    tween(_ship).to(0.5, { x: 0, opacity: 255 }, 'cubicOut').start();
  }
}

export const shipOf = (teamId: Side): Piece =>
  widget(motherShip, 0, 0, [box('_ship', { opacity: 0, with: has(Skeleton) })], {
    with: (node) => {
      node.getComponent(motherShip)!.teamId = teamId;
      node.setPosition(teamId === 1 ? -284 : 284, 230);
      node.setScale(teamId === 1 ? 0.36 : -0.36, 0.36);
    },
  });
