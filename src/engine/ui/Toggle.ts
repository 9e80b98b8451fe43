import { Component } from '../node/Component';
import type { Node } from '../node/Node';
import { Touch, type TouchEvent } from '../touch/TouchEvent';
import { Button } from './Button';

export const toggled = 'toggle';

/** On or off. `checkMark` shows while it is on, `uncheckMark` while it is off; the node tells `toggled`. */
export class Toggle extends Component {
  checkMark: Node | null = null;
  uncheckMark: Node | null = null;
  /** Off: only code switches it. */
  interactable = true;

  private on = false;
  private chosenGroup: ToggleGroup | null = null;

  override onLoad(): void {
    // Before the screen's own touch handlers: they read what it is now.
    this.node.onFirst(Touch.end, this.onTap, this);
    this.node.on(Touch.start, (event: TouchEvent) => event.takeFor(this.node));
    this.show();
  }

  /** At most one toggle of a group is on. Unless one is set, the parent's group counts. */
  get group(): ToggleGroup | null {
    return this.chosenGroup ?? this.node.parent?.getComponent(ToggleGroup) ?? null;
  }

  set group(group: ToggleGroup | null) {
    this.chosenGroup = group;
  }

  get isChecked(): boolean {
    return this.on;
  }

  set isChecked(on: boolean) {
    if (this.on === on) return;
    this.on = on;
    this.show();
    if (on) this.group?.switchOffOthers(this);
  }

  private onTap(event: TouchEvent): void {
    if (!this.interactable || !this.running || (this.on && this.group?.allowNone === false)) return;
    this.isChecked = !this.on;
    Button.sound(event);
    this.node.emit(toggled, this);
  }

  private show(): void {
    if (this.checkMark) this.checkMark.active = this.on;
    if (this.uncheckMark) this.uncheckMark.active = !this.on;
  }
}

/** Stands on the parent of toggles of which one at most is on. */
export class ToggleGroup extends Component {
  allowNone = false;

  get toggles(): Toggle[] {
    return this.node.getComponentsInChildren(Toggle).filter((toggle) => toggle.group === this);
  }

  switchOffOthers(checked: Toggle): void {
    for (const toggle of this.toggles) if (toggle !== checked) toggle.isChecked = false;
  }
}

declare module '../node/Component' {
  interface ComponentNames {
    Toggle: Toggle;
    ToggleGroup: ToggleGroup;
  }
}
