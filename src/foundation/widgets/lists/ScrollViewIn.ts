import { ScrollView } from '../../../engine/ui/ScrollView';

/** The inner of two nested scroll views: it takes the drags of its own direction, once they are long enough. */
export class ScrollViewIn extends ScrollView {
  get disStart(): number {
    return this.dragStart;
  }

  set disStart(distance: number) {
    this.dragStart = distance;
  }
}
