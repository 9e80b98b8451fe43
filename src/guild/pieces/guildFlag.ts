import { AppMain } from '../../foundation/AppMain';
import { type Box, box, has, type Piece, picture, whole } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';

const folder = 'mainScene/img/guildPrefab/';
const plain = [1, 1] as const;

/** Cloth and emblem of a flag; what is missing or no number is the first one. */
export function partsOfFlag(flag: string | undefined): [cloth: number, emblem: number] {
  const [cloth, emblem] = (flag ?? '').split('-').map(Number);
  return [cloth || plain[0], emblem || plain[1]];
}

const clothPicture = (cloth: number) => `${folder}flagBg${cloth}`;
const emblemPicture = (emblem: number) => `${folder}flag${emblem}`;
export const platePicture = (cloth: number) => `${folder}titleBg${cloth}`;

/** The flag of a guild: `$ui._flag.$guildFlag.show('3-7')`. */
export class guildFlag extends Thor {
  show(flag: string | undefined): void {
    const [cloth, emblem] = partsOfFlag(flag);
    AppMain.Invoke.Loader.loadSpriteFrame(clothPicture(cloth), this.$ui._cloth.$Sprite);
    AppMain.Invoke.Loader.loadSpriteFrame(emblemPicture(emblem), this.$ui._emblem.$Sprite);
  }
}

/** A flag hangs three quarters as wide as it is long. */
export const flag = (name: string, height: number, place: Box = {}): Piece =>
  box(name, { ...place, width: height * 0.75, height, with: has(guildFlag) }, [
    picture('_cloth', '', whole),
    picture('_emblem', '', { centerY: height * 0.06, width: height * 0.56, height: height * 0.56 }),
  ]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    guildFlag: guildFlag;
  }
}
