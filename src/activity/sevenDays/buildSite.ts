/*
 * Shows a machine being built: a steel picture, clipped from below, grows over a drawing of the
 * same size while a lift with sparks rides on the edge. The first content loads the pictures and
 * sets the height at once; later content goes to rise, which moves the height by a tween on the
 * steel property. When a rise reaches the full share, unveil takes the scaffold away. These steps
 * share one state, the share last drawn.
 */
import { tween, tweens } from '../../engine/time/Tween';
import { AppMain } from '../../foundation/AppMain';
import { color } from '../../foundation/layout/look';
import { box, clipped, picture, whole, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { liftBox, machineBox, mastsBox, siteBox, soles, standBox } from './buildSiteBoxes';

interface Built {
  unit: number;
  /** How much of the machine is steel, up to 1. */
  share: number;
}

const riseSeconds = 0.6;
const unveilSeconds = 0.9;

/** The machine of the seven days: steel below the lift, and above it still a drawing. */
export class buildSite extends DataThor<Built> {
  /**
   * -1 until the first show; 0 can't mark that, as it is a real share.
   */
  private share = -1;

  protected override show({ unit, share }: Built): void {
    if (this.share >= 0) return this.rise(share);
    const { _steel, _drawing, _scaffold, _sparks } = this.$ui;
    const { Loader } = AppMain.Invoke;
    Loader.loadSpriteFrame(`$bundleRes/public/heroPicture/${unit}`, _steel.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/heroPlan/${unit}`, _drawing.$Sprite);
    this.steel = share;
    // A machine that is complete at the first show stands without a scaffold; unveil is for one
    // completed by a rise.
    _scaffold.active = share < 1;
    _sparks.opacity = 0;
  }

  get steel(): number {
    return this.share;
  }

  /**
   * The tween in rise writes through here, so clip and lift move together. Half a share gives 15 +
   * 0.5 * 462 = 246, and the lift's bottom 92 + 246 - 55 = 283, which puts its middle on the edge
   * of the steel.
   */
  set steel(share: number) {
    const { _done, _lift } = this.$ui;
    this.share = share;
    const height = soles + share * (machineBox.height - soles);
    _done.height = height;
    _lift.$Widget.place = { ..._lift.$Widget.place, bottom: machineBox.bottom + height - liftBox.height / 2 };
  }

  /** What was claimed is welded on. */
  private rise(share: number): void {
    // A smaller or equal share changes nothing: the machine doesn't shrink.
    if (share <= this.share) return;
    const { _sparks } = this.$ui;
    // A rise still under way stops where it is, and the new one goes on from that height.
    tweens.stop(this);
    tweens.stop(_sparks);
    const flicker = tween(_sparks).set({ opacity: 255 }).delay(0.05).set({ opacity: 90 }).delay(0.05);
    flicker.repeat(riseSeconds / 0.1).start();
    AppMain.Invoke.AudioMgr.playSound('hit');
    tween<buildSite>(this)
      .to(riseSeconds, { steel: share }, 'sineInOut')
      .call(() => {
        _sparks.opacity = 0;
        if (share === 1) this.unveil();
      })
      .start();
  }

  /** With the last part the scaffold sinks away. */
  private unveil(): void {
    const { _scaffold, _glow } = this.$ui;
    AppMain.Invoke.AudioMgr.playSound('principalFinish');
    // Sinking and fading run as two tweens side by side; the one that sinks also switches the node
    // off at its end.
    tween(_scaffold).by(unveilSeconds, { y: -300 }, 'quadIn').set({ active: false }).start();
    tween(_scaffold).to(unveilSeconds, { opacity: 0 }, 'quadIn').start();
    tween(_glow).to(unveilSeconds, { opacity: 160 }, 'sineOut').to(1.2, { opacity: 60 }, 'sineInOut').start();
  }
}

const { width, height, ...feet } = machineBox;

export default widget(buildSite, siteBox.width, siteBox.height, [
  picture('_glow', 'ui/glow', { centerX: 0, bottom: 120, width: 560, height: 460, color: color.cyan, opacity: 60 }),
  picture('stand', 'ui/event/buildStand', standBox),
  picture('_drawing', '', machineBox),
  clipped('_done', { ...feet, width, height }, [picture('_steel', '', { bottom: 0, width, height })]),
  box('_scaffold', whole, [
    picture('masts', 'ui/event/buildMasts', mastsBox),
    picture('_lift', 'ui/event/buildLift', liftBox, [
      picture('_sparks', 'ui/event/weld', { centerX: 0, centerY: 6, width: 320, height: 120 }),
    ]),
  ]),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    buildSite: buildSite;
  }
}
