import { isComponentValid } from './GameDecorator';
import { Thor } from './Thor';

/**
 * A screen or widget that shows one piece of data. `setData` may come before its node stands or after, and again at any
 * time; `updateUI` redraws everything from the data and the stores.
 */
export abstract class DataThor<Data> extends Thor {
  protected data: Data | null = null;

  override get hasContent(): boolean {
    return this.data !== null && this.data !== undefined;
  }

  /** It shows what it was given, some with an entrance. */
  override get followsStores(): boolean {
    return false;
  }

  /** The same for whatever runs only when there is some: drawing, and what the player taps. */
  protected get content(): Data {
    return this.data as Data;
  }

  setData(data: Data): void {
    this.data = data;
    this.updateUI();
  }

  override start(): void {
    this.updateUI();
  }

  @isComponentValid
  updateUI(): void {
    if (this.started && this.hasContent) this.show(this.content);
  }

  protected abstract show(data: Data): void;
}
