/** Something loaded, counted by its users. The last one to let go frees it. */
export class Asset {
  /** What the view made of it: a texture, a buffer. */
  view: unknown = undefined;
  /** Told when the asset is freed; the bundle forgets it and the view drops its texture. */
  onFree: ((asset: Asset) => void)[] = [];

  private users = 0;
  private freed = false;

  constructor(
    readonly bundle: string,
    readonly path: string,
  ) {}

  get isFreed(): boolean {
    return this.freed;
  }

  addRef(): this {
    this.users++;
    return this;
  }

  decRef(): void {
    this.users = Math.max(0, this.users - 1);
    if (this.users === 0) this.free();
  }

  private free(): void {
    if (this.freed) return;
    this.freed = true;
    for (const told of this.onFree) told(this);
  }
}
