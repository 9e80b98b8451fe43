import { download, Refusal } from './download';

/** Letters of an address that every server and proxy takes. */
const longestList = 3000;

interface Order {
  path: string;
  resolve(svg: string): void;
  reject(error: unknown): void;
}

/** Pictures are small and many: all that is asked for within one turn of the event loop comes as one file. */
export class PictureOrders {
  private waiting: Order[] = [];

  /** `address` tells where a file of the bundle lies, or what it answers to a question. */
  constructor(private readonly address: (file: string, question?: string) => string) {}

  load(path: string): Promise<string> {
    return new Promise((resolve, reject) => {
      if (!this.waiting.length) setTimeout(() => this.send());
      this.waiting.push({ path, resolve, reject });
    });
  }

  private send(): void {
    // In an order of their own, so that caches know them again.
    const orders = this.waiting.sort((a, b) => (a.path < b.path ? -1 : 1));
    this.waiting = [];
    let group: Order[] = [];
    let length = 0;
    for (const order of orders) {
      if (length + order.path.length > longestList) {
        void this.fetch(group);
        group = [];
        length = 0;
      }
      group.push(order);
      length += order.path.length;
    }
    void this.fetch(group);
  }

  private async fetch(orders: Order[]): Promise<void> {
    try {
      const svgs = await this.ask(orders.map(({ path }) => path));
      for (const { path, resolve, reject } of orders) {
        const svg = svgs[path];
        if (svg === undefined) reject(new Refusal(`no picture ${path}`));
        else resolve(svg);
      }
    } catch (error) {
      for (const { reject } of orders) reject(error);
    }
  }

  private async ask(paths: string[]): Promise<Record<string, string>> {
    const [first, ...others] = paths;
    if (!others.length) return { [first]: await download(this.address(`${first}.svg`), (response) => response.text()) };
    const list = paths.map(encodePath).join(',');
    return download(this.address('pictures.json', `of=${list}`), (response) => response.json());
  }
}

export const encodePath = (path: string) => path.split('/').map(encodeURIComponent).join('/');
