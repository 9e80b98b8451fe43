import type { Node } from '../../engine/node/Node';
import { AppMain } from '../../foundation/AppMain';

const tierColors = ['#ff5b2f', '#fef5cd', '#cb45ee', '#19abff'];
const pictures = '$bundleRes/public/img/principalLine/';

interface CampView {
  renown: number;
  most: number;
  /** Renown and most as a text. */
  figure: string;
  name: string;
  /** What the camp thinks of the player, in its colour. */
  tier: string;
  color: string;
}

/** How every screen shows a camp; without a renown, the one that it has with the player. */
export function campView(camp: number, renown = renownWith(camp)): CampView {
  const { MainLineManager } = AppMain.Invoke;
  const most = MainLineManager.GetPrincipalRenownMax();
  const [tier, index] = MainLineManager.GetRenownState(renown);
  return {
    renown,
    most,
    figure: `${renown}/${most}`,
    name: MainLineManager.GetChapterCampName(camp),
    tier,
    color: tierColors[index] ?? tierColors[0],
  };
}

export const campPicture = (camp: number) => `${pictures}img_camp${camp}`;
/** Its sign alone, in white. */
export const campSign = (camp: number) => `${pictures}img_camp_w${camp}`;
export const campEmblem = (camp: number) => `${pictures}img_shop_camp${camp}`;

/** Each mark shows a camp; those that are left over hide. */
export function markCamps(marks: Node[], camps: number[], pictureOf: (camp: number) => string): void {
  for (const [place, mark] of marks.entries()) {
    mark.active = place < camps.length;
    if (mark.active) AppMain.Invoke.Loader.loadSpriteFrame(pictureOf(camps[place]), mark.$Sprite);
  }
}

export const renownWith = (camp: number): number => AppMain.Invoke.mainLineData.getMainLineInfo().campMap?.[camp] ?? 0;
