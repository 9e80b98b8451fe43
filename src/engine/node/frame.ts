import { type Component, tell } from './Component';

/** The components that take part in the frame: first their start, then their update. */
class Frame {
  private readonly starting = new Set<Component>();
  private readonly updating = new Set<Component>();
  private readonly following = new Set<Component>();

  add(component: Component): void {
    if (!component.started) this.starting.add(component);
    else this.join(component);
  }

  remove(component: Component): void {
    this.starting.delete(component);
    this.updating.delete(component);
    this.following.delete(component);
  }

  /** A component that a start brings into the tree starts in the same frame. */
  startAll(): void {
    for (const component of this.starting) {
      this.starting.delete(component);
      component.started = true;
      this.join(component);
      tell(component, 'start');
      if (component.isValid) tell(component, 'opened');
    }
  }

  updateAll(dt: number): void {
    this.tellAll(this.updating, 'update', dt);
  }

  /** What follows something else, after everything has moved. */
  followAll(dt: number): void {
    this.tellAll(this.following, 'lateUpdate', dt);
  }

  /** Each once, also when one of them takes another (or itself) out of the tree and puts it back. */
  private tellAll(components: Set<Component>, moment: 'update' | 'lateUpdate', dt: number): void {
    for (const component of [...components]) if (component.running) tell(component, moment, dt);
  }

  private join(component: Component): void {
    if (component.update) this.updating.add(component);
    if (component.lateUpdate) this.following.add(component);
  }
}

export const frame = new Frame();
