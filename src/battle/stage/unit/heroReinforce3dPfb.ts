/*
 * Loads a support robot's skeleton and shows the figure for as long as an animation plays.
 * Requests go through `play`, which starts them at once or keeps them in one of two slots: one for
 * a paused battle, one for a skeleton on its way. The resume event and the end of loading empty
 * these slots and send the request through `play` again, so it can move from one slot to the
 * other. `heroData` has to be set before a skeleton is loaded.
 */
import { Skeleton } from '../../../engine/skeleton/Skeleton';
import { DepthGroup } from '../../../engine/space/DepthGroup';
import { AppMain } from '../../../foundation/AppMain';
import { EventKeyEnum } from '../../../foundation/EventKeyEnum';
import { Event } from '../../../foundation/EventManager';
import { isComponentValid } from '../../../foundation/ui/GameDecorator';
import { Thor } from '../../../foundation/ui/Thor';
import type { BattleRobotEntry } from '../../../net/protocol';
import { BattleData } from '../../BattleData';
import { inSpace } from '../inSpace';
import { lancePath } from '../play/lance';
import { type AskedAnimation, type OnEvent, playAnimation } from '../skeletons/playAnimation';
import { stageSkeletons } from '../skeletons/stageSkeletons';
import { battleSpineCtrl } from '../time/battleSpineCtrl';
import { eveningLight } from './UnitShade';

/** A support robot: it shows only while it acts. */
export class heroReinforce3dPfb extends Thor {
  /** There before anything else is asked of it. */
  heroData!: BattleRobotEntry;
  cbSpineLoadSucc: (() => void) | null = null;

  /**
   * Set when loading ends, even without an asset, so a missing skeleton is not asked for again.
   */
  private lastLoadSpinePath = '';
  /** Loaded, or known to be missing. */
  private isLoadSpineSkeleton = false;
  private pendingAnimInfo: AskedAnimation | null = null;
  private pausedPlayAnimInfo: AskedAnimation | null = null;

  initHeroInfo(heroData: BattleRobotEntry): void {
    this.heroData = heroData;
    // Before the start the data is only stored; `start` then calls `updateUI` itself.
    if (this.started) this.updateUI();
  }

  setSpineLoadSuccCb(callback: () => void): void {
    this.cbSpineLoadSucc = callback;
  }

  override start(): void {
    Event.on(EventKeyEnum.battle_resume, this.onEventBattleResume, this);
    this.updateUI();
  }

  /** What it fires burns in its camp's colour. */
  get lance(): string {
    // A race of 3 gives `lance_3`.
    return `lance_${AppMain.Invoke.Config.getRowAttr('hero', 'id', this.heroData.heroId, 'race', true)}`;
  }

  get skeleton(): Skeleton {
    return this.$ui._spine.$Skeleton;
  }

  @isComponentValid
  updateUI(): void {
    this.$ui._spine.active = false;
    this.loadSpineSkeleton();
  }

  @isComponentValid
  loadSpineSkeleton(): void {
    if (!this.heroData) return;
    const spine = AppMain.Invoke.Config.getRowAttr('hero', 'id', this.heroData.heroId, 'spineBones');
    const path = `$bundleBattle/spine/heroSpine/${spine}`;
    // The skeleton is there already, so only the callback is due.
    if (path === this.lastLoadSpinePath) {
      this.cbSpineLoadSucc?.();
      return;
    }
    // Fetches the lance as well, but nothing here waits for it.
    void stageSkeletons.load(lancePath(this.lance));
    void stageSkeletons.load(path).then((asset) => {
      // The component may have gone while the skeleton was loading.
      if (!this.isValid) return;
      this.lastLoadSpinePath = path;
      this.isLoadSpineSkeleton = true;
      if (asset) {
        this.skeleton.skeletonData = asset;
        this.skeleton.lighting = eveningLight(this.heroData.teamId, 0);
      }
      // If the battle was paused meanwhile, `play` puts the request into the other slot, where it
      // waits for the resume.
      const asked = this.pendingAnimInfo;
      this.pendingAnimInfo = null;
      if (asked) this.play(asked);
      this.cbSpineLoadSucc?.();
    });
  }

  /** Its end is told whether there is such an animation or not. */
  @isComponentValid
  playAnimation(animName: string, loop: boolean, cbEvent?: OnEvent | null, cbEnd?: (() => void) | null): void {
    this.play({ animName, loop, cbEvent, cbEnd });
  }

  private play(asked: AskedAnimation): void {
    // The pause counts first, even while the skeleton is loading. Each slot keeps just the latest
    // request.
    if (BattleData.bPause) this.pausedPlayAnimInfo = asked;
    else if (!this.isLoadSpineSkeleton) this.pendingAnimInfo = asked;
    else {
      const { _spine } = this.$ui;
      // Side 2 looks the other way.
      if (this.heroData?.teamId === 2) _spine.setScale(-1, 1, 1);
      _spine.active = true;
      // The figure is hidden before `cbEnd` runs: a callback that starts the next animation shows
      // it again, and hiding it afterwards would make that animation invisible.
      playAnimation(this.skeleton, asked.animName, asked.loop, asked.cbEvent, () => {
        _spine.active = false;
        asked.cbEnd?.();
      });
    }
  }

  @isComponentValid
  onEventBattleResume(): void {
    // Emptied before playing, since `play` may fill the slot again if the battle is paused once
    // more.
    const asked = this.pausedPlayAnimInfo;
    this.pausedPlayAnimInfo = null;
    if (asked) this.play(asked);
  }
}

export default inSpace(
  heroReinforce3dPfb.className,
  [0, 0, 0],
  {
    with: (node) => {
      node.addComponent(DepthGroup);
      node.addComponent(heroReinforce3dPfb);
    },
  },
  [
    inSpace('_spine', [0, 0, 0], {
      with: (node) => {
        node.addComponent(Skeleton);
        node.addComponent(battleSpineCtrl);
      },
    }),
  ],
);

declare module '../../../engine/node/Component' {
  interface ComponentNames {
    heroReinforce3dPfb: heroReinforce3dPfb;
  }
}
