import { RichText } from '../../engine/text/RichText';

/** Rich text whose untagged parts may be bold and have a colour of their own. */
export class TVRRichText extends RichText {
  get defaultBold(): boolean {
    return this.weight === 700;
  }

  set defaultBold(on: boolean) {
    this.weight = on ? 700 : 500;
  }

  get defaultColor(): string {
    return this.color;
  }

  set defaultColor(color: string) {
    this.color = color;
  }
}

declare module '../../engine/node/Component' {
  interface ComponentNames {
    TVRRichText: TVRRichText;
  }
}
