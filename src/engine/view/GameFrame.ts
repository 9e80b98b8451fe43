import { device } from '../device';
import type { Point } from '../node/matrix';

/** A phone; on a computer a window may be as narrow as its owner likes. */
const phone = '(pointer: coarse), (max-width: 500px)';

/** Space that stays free below a text field. */
const roundField = 12;

function taken(wide: string, high: string): HTMLElement {
  const element = document.createElement('div');
  const size = `width:env(safe-area-inset-${wide});height:env(safe-area-inset-${high})`;
  element.style.cssText = `position:fixed;visibility:hidden;${size}`;
  return element;
}

/**
 * The element that holds the game's canvas and its text fields. It fills the page's one for the game; on a phone held
 * upright it lies on its side, its top to the right, as the phone does once it is tilted.
 */
export class GameFrame {
  readonly element = document.createElement('div');

  private readonly phone = matchMedia(phone);
  /** The page's element while no keyboard takes a part of it. */
  private open = { width: 0, height: 0 };
  /** How far up on the phone's glass the keyboard had moved the game when the last finger came down. */
  private up = 0;
  /** As large as the parts of the page that a notch takes at the left and the top, and at the right and below. */
  private readonly notches = [taken('left', 'top'), taken('right', 'bottom')];

  constructor(private readonly host: HTMLElement) {
    this.element.style.cssText = 'position:absolute;left:50%;top:50%';
    host.append(this.element, ...this.notches);
  }

  /** Tells whenever the page gives the game another size, or a notch takes another part of it. */
  watch(changed: () => void): void {
    const observer = new ResizeObserver(changed);
    for (const element of [this.host, ...this.notches]) observer.observe(element);
  }

  /** A phone is held upright, also while its keyboard leaves less height than width. */
  get isTurned(): boolean {
    return this.phone.matches && this.open.height >= this.open.width;
  }

  /**
   * Takes the size of the page's element, its sides changed over when turned. The keyboard of a phone makes nothing smaller:
   * the game moves up until what is typed can be seen. On a computer somebody has made the window lower.
   */
  fit(): { width: number; height: number } {
    const { clientWidth, clientHeight } = this.host;
    const field = device.os === 'other' ? null : this.element.querySelector('input');
    const hidden = field && clientWidth === this.open.width ? Math.max(0, this.open.height - clientHeight) : 0;
    if (!hidden) this.open = { width: clientWidth, height: clientHeight };
    const { open } = this;
    const [width, height] = this.isTurned ? [open.height, open.width] : [open.width, open.height];
    const turn = this.isTurned ? ' rotate(90deg)' : '';
    const under = field && hidden ? field.getBoundingClientRect().bottom - this.element.getBoundingClientRect().top : 0;
    const up = Math.min(hidden, Math.max(0, under + roundField - clientHeight));
    Object.assign(this.element.style, {
      top: `${open.height / 2 - up}px`,
      width: `${width}px`,
      height: `${height}px`,
      transform: `translate(-50%, -50%)${turn}`,
    });
    return { width, height };
  }

  /** What a notch takes of the game's left and right side. */
  readNotch(): { left: number; right: number } {
    const [left, right] = this.notches.map(({ offsetWidth, offsetHeight }) =>
      this.isTurned ? offsetHeight : offsetWidth,
    );
    return { left, right };
  }

  /**
   * A point of the page from the middle of the game, y up. A finger that closes the keyboard by coming down still means what it
   * touched, though the game moves back beneath it: by `fit`, or by the browser, which only shows another part of the page.
   */
  pointOf({ type, clientX, clientY }: MouseEvent): Point {
    const { left, top, width, height } = this.element.getBoundingClientRect();
    const { offsetTop } = window.visualViewport!;
    if (type !== 'pointermove' && type !== 'pointerup') this.up = offsetTop - top;
    const right = clientX - left - width / 2;
    const down = clientY - offsetTop + this.up - height / 2;
    return this.isTurned ? { x: down, y: right } : { x: right, y: -down };
  }
}
