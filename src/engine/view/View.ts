import { Container, Ticker, WebGLRenderer } from 'pixi.js';
import { application, device } from '../device';
import { farewell } from '../farewell';
import type { Game } from '../Game';
import { keys } from '../keys';
import { Change, changed } from '../node/changes';
import type { Shape } from '../node/Shape';
import { Farewells } from './Farewells';
import { GameFrame } from './GameFrame';
import { limitTextures, openRenderer } from './graphicsDevice';
import { keepTexts } from './letters/keptTexts';
import { isShown, NodeView } from './NodeView';
import { Pace } from './Pace';
import { graphicsPainter } from './painters/graphicsPainter';
import { addPainter } from './painters/painters';
import { skeletonPainter } from './painters/skeletonPainter';
import { spritePainter } from './painters/spritePainter';
import { labelPainter, richTextPainter } from './painters/textPainter';
import { viewportPainter } from './space/viewportPainter';
import { dropFreedTextures, readPictures, setLongestSide, setSharpness, sharpenPictures } from './textures';

addPainter('sprite', spritePainter);
addPainter('label', labelPainter);
addPainter('richText', richTextPainter);
addPainter('graphics', graphicsPainter);
addPainter('skeleton', skeletonPainter);
addPainter('viewport3D', viewportPainter);

/** How far beside a small button a finger still means it, in pixels of the page. */
const fingerReach = 10;

/** Seconds without a graphics context, of those in which somebody looks. */
const longestLoss = 5;

/** Changes that let a node appear or vanish. */
const shows = Change.opacity | Change.active;

/** What lives on under a screen that covers it isn't. */
function isSeen(node: Shape | null): boolean {
  for (let one = node; one; one = one.parent) if (!isShown(one)) return false;
  return true;
}

/** Shows the running tree in a page: draws what changed, runs the clock, and brings touches and keys. */
export class View {
  readonly renderer = new WebGLRenderer();
  readonly stage = new Container();
  readonly frame: GameFrame;
  private readonly farewells = new Farewells(this.renderer, this.stage);

  private tree!: NodeView;
  private readonly pace = new Pace();
  private due = true;
  private resting: ReturnType<typeof setTimeout> | undefined;

  constructor(
    readonly game: Game,
    host: HTMLElement,
  ) {
    this.frame = new GameFrame(host);
  }

  async start(): Promise<void> {
    await openRenderer(this.renderer);
    const { gl } = this.renderer;
    setLongestSide(gl.getParameter(gl.MAX_TEXTURE_SIZE));
    keepTexts(this.renderer);
    this.frame.element.append(this.renderer.canvas);
    readPictures();
    this.fit();
    this.tree = new NodeView(this.game.root);
    this.stage.addChild(this.tree.top);
    farewell.show = (node, isOver) => this.farewells.show(node, isOver);
    this.frame.watch(() => this.fit());
    this.watchPixels();
    this.listen();
  }

  /** Begins the clock. */
  run(): void {
    requestAnimationFrame((time) => this.next(time));
  }

  /** One frame: the tree, what shows it, and the picture if anything has changed. */
  pass(dt: number): void {
    const fades = this.farewells.tick(dt);
    this.game.tick(dt, performance.now() / 1000);
    const { coverAll } = this.farewells;
    this.tree.top.renderable = !coverAll;
    // What nobody sees isn't drawn, and a still screen not again.
    if ((this.sync() && !coverAll) || this.due || fades) this.renderer.render(this.stage);
    this.due = false;
    Ticker.system.update();
  }

  /** Brings the views of the changed nodes up to date; false when nothing has changed that the player sees. */
  private sync(): boolean {
    let news = false;
    for (let i = 0; i < changed.length; i++) {
      const node = changed[i];
      const { changes } = node;
      news ||= isSeen(node.parent) && (isShown(node) || (changes & shows) !== 0);
      node.changes = 0;
      const view = node.view as NodeView | undefined;
      if (!view) continue;
      if (changes & Change.gone) view.free();
      else view.follow(changes);
    }
    changed.length = 0;
    dropFreedTextures();
    return news;
  }

  private next(time: number): void {
    requestAnimationFrame((next) => this.next(next));
    const passed = this.pace.next(time, this.game.frameRate);
    if (!passed) return;
    const begin = performance.now();
    this.pass(Math.min(0.1, passed / 1000));
    this.pace.note(performance.now() - begin);
  }

  private fit(): void {
    const { width, height } = this.frame.fit();
    if (!width || !height) return;
    const { screen, root } = this.game;
    Object.assign(device.notch, this.frame.readNotch());
    screen.setWindow(width, height);
    this.renderer.resize(width, height, Math.min(2, window.devicePixelRatio));
    // Left to itself, the renderer forgets this when the canvas keeps its number of pixels, as under the browser's zoom.
    Object.assign(this.renderer.canvas.style, { width: `${width}px`, height: `${height}px` });
    this.stage.position.set(width / 2, height / 2);
    this.stage.scale.set(screen.scale);
    setSharpness(screen.scale * this.renderer.resolution);
    // Texts and drawings are drawn anew at once, pictures when the window has come to rest.
    for (const node of root.walk()) node.mark(Change.picture);
    clearTimeout(this.resting);
    this.resting = setTimeout(() => this.sharpen(), 300);
    this.due = true;
  }

  private async sharpen(): Promise<void> {
    await sharpenPictures();
    this.due = true;
  }

  /** The window may move to a screen with finer pixels and keep its size. */
  private watchPixels(): void {
    const now = window.matchMedia(`(resolution: ${window.devicePixelRatio}dppx)`);
    const changed = () => {
      this.fit();
      this.watchPixels();
    };
    now.addEventListener('change', changed, { once: true });
  }

  /** A browser that gives the graphics chip back does so at once, or not to this page any more. */
  private awaitContext(): void {
    let seconds = 0;
    const clock = setInterval(() => {
      if (!document.hidden) seconds++;
      const isBack = !this.renderer.gl.isContextLost();
      if (isBack || seconds >= longestLoss) clearInterval(clock);
      if (!isBack && seconds >= longestLoss) device.restart();
    }, 1000);
  }

  private pointOf(event: MouseEvent): { x: number; y: number } {
    const { x, y } = this.frame.pointOf(event);
    const { scale } = this.game.screen;
    return { x: x / scale, y: y / scale };
  }

  private listen(): void {
    const { canvas } = this.renderer;
    const { touch } = this.game;
    const timeOf = ({ timeStamp }: MouseEvent) => Math.min(timeStamp, performance.now()) / 1000;
    canvas.style.touchAction = 'none';
    canvas.addEventListener('pointerdown', (event) => {
      if (event.button !== 0) return;
      (document.activeElement as HTMLElement | null)?.blur();
      canvas.setPointerCapture(event.pointerId);
      const reach = event.pointerType === 'touch' ? fingerReach / this.game.screen.scale : 0;
      touch.begin(event.pointerId, this.pointOf(event), reach, timeOf(event));
    });
    canvas.addEventListener('pointermove', (event) => touch.move(event.pointerId, this.pointOf(event), timeOf(event)));
    canvas.addEventListener('pointerup', (event) => touch.end(event.pointerId, this.pointOf(event), timeOf(event)));
    canvas.addEventListener('pointercancel', (event) => touch.cancel(event.pointerId));
    // A text field that a tap has opened keeps the focus.
    canvas.addEventListener('mousedown', (event) => event.preventDefault());
    canvas.addEventListener('contextmenu', (event) => event.preventDefault());
    canvas.addEventListener('webglcontextlost', () => this.awaitContext());
    canvas.addEventListener('webglcontextrestored', () => {
      limitTextures(this.renderer);
      // The 3D library hears of it, too, and leaves a state of its own behind.
      setTimeout(() => {
        this.renderer.resetState();
        this.due = true;
      });
    });
    canvas.addEventListener(
      'wheel',
      (event) => {
        event.preventDefault();
        // Unless asked for its deltaMode, Firefox tells pixels, too.
        touch.wheel(this.pointOf(event), { x: -event.deltaX, y: event.deltaY }, timeOf(event));
      },
      { passive: false },
    );
    const key = (type: 'down' | 'up') => (event: KeyboardEvent) => {
      if (!(event.target instanceof HTMLInputElement) && !event.repeat) keys.emit(type, event.key);
    };
    window.addEventListener('keydown', key('down'));
    window.addEventListener('keyup', key('up'));
    document.addEventListener('visibilitychange', () => {
      application.emit(document.hidden ? 'hide' : 'show');
      this.pace.skipTo(performance.now());
      this.due = true;
    });
  }
}
