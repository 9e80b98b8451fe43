/** A vector picture that shall be drawn on a canvas, whose size is set. */
interface Order {
  svg: string;
  canvas: HTMLCanvasElement;
  resolve(): void;
  reject(error: unknown): void;
}

/** Pixels. More on one sheet would hold up a frame, and a picture that fills much of it gains nothing beside others. */
const sheetWidth = 2048;
const sheetHeight = 512;
const biggest = (sheetWidth * sheetHeight) / 4;

let waiting: Order[] = [];

/**
 * Draws a vector picture. What is asked for within one turn of the event loop is read as one document: a browser needs some
 * milliseconds for each, however little is in it.
 */
export function drawVector(svg: string, canvas: HTMLCanvasElement): Promise<void> {
  const { width, height } = canvas;
  if (width * height > biggest || Math.max(width, height) > sheetHeight) return drawAlone(svg, canvas);
  return new Promise((resolve, reject) => {
    if (!waiting.length) setTimeout(drawWaiting);
    waiting.push({ svg, canvas, resolve, reject });
  });
}

async function drawWaiting(): Promise<void> {
  const orders = waiting.sort((a, b) => b.canvas.height - a.canvas.height);
  waiting = [];
  while (orders.length) {
    const sheet = new Sheet();
    while (orders.length && sheet.take(orders[0])) orders.shift();
    await sheet.draw();
  }
}

async function drawAlone(svg: string, canvas: HTMLCanvasElement): Promise<void> {
  const { width, height } = canvas;
  const whole = placed(svg, `xmlns="http://www.w3.org/2000/svg" width="${width}" height="${height}"`);
  contextOf(canvas).drawImage(await read(whole), 0, 0);
}

/** Pictures side by side in rows, the highest first. */
class Sheet {
  private readonly placed: (Order & { x: number; y: number })[] = [];
  private x = 0;
  private y = 0;
  private rowHeight = 0;

  /** False when there is no room left. */
  take(order: Order): boolean {
    const { width, height } = order.canvas;
    if (this.x + width > sheetWidth) {
      this.y += this.rowHeight;
      this.x = this.rowHeight = 0;
    }
    if (this.y + height > sheetHeight) return false;
    this.placed.push({ ...order, x: this.x, y: this.y });
    this.x += width + 1;
    this.rowHeight = Math.max(this.rowHeight, height + 1);
    return true;
  }

  async draw(): Promise<void> {
    const isDrawn = await this.drawTogether().then(
      () => true,
      () => false,
    );
    for (const { svg, canvas, resolve, reject } of this.placed) {
      // A single broken picture spoils the sheet, not the others.
      if (isDrawn) resolve();
      else drawAlone(svg, canvas).then(resolve, reject);
    }
  }

  private async drawTogether(): Promise<void> {
    const height = this.y + this.rowHeight;
    const parts = this.placed.map(({ svg, canvas, x, y }, i) => {
      return partOf(svg, `s${i}-`, `x="${x}" y="${y}" width="${canvas.width}" height="${canvas.height}"`);
    });
    const image = await read(
      `<svg xmlns="http://www.w3.org/2000/svg" width="${sheetWidth}" height="${height}">${parts.join('')}</svg>`,
    );
    const sheet = document.createElement('canvas');
    sheet.width = sheetWidth;
    sheet.height = height;
    contextOf(sheet).drawImage(image, 0, 0);
    for (const { canvas, x, y } of this.placed) contextOf(canvas).drawImage(sheet, -x, -y);
    empty(sheet);
  }
}

/** The picture as a part of a bigger one, with names of its own. */
const partOf = (svg: string, prefix: string, place: string) =>
  placed(svg, place).replace(/\bid="|url\(#|href="#/g, (found) => found + prefix);

/** The picture from edge to edge of its place: left to themselves, some browsers keep its shape and leave a gap beside it. */
function placed(svg: string, place: string): string {
  const [head, view] = /^<svg[^>]*?(viewBox="[^"]*")[^>]*>/.exec(svg) ?? [];
  if (!head) throw new Error('a picture without a view box');
  return `<svg ${place} preserveAspectRatio="none" ${view}>${svg.slice(head.length)}`;
}

async function read(svg: string): Promise<HTMLImageElement> {
  const image = new Image();
  image.src = URL.createObjectURL(new Blob([svg], { type: 'image/svg+xml' }));
  await image.decode().finally(() => URL.revokeObjectURL(image.src));
  return image;
}

/** Until it is collected, a canvas that nobody needs any more keeps its pixels. */
export function empty(canvas: HTMLCanvasElement): void {
  canvas.width = 0;
  canvas.height = 0;
}

/** Drawn by the processor: ten times as fast for pictures of many small shapes, and it is uploaded anyway. */
const contextOf = (canvas: HTMLCanvasElement) => canvas.getContext('2d', { willReadFrequently: true })!;
