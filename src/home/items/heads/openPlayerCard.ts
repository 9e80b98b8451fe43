import { openPopup } from '../../../foundation/loader/openPopup';

const playerCard = 'mainScene/prefabs/pvpPointsRaceUserInfo/pvpPointsRaceUserInfo';

export interface CardInput {
  userId: number | string;
  /** The battle scene whose saved defence shows; without one the points race. */
  scene?: number;
}

/** Shows who somebody is, and what defends them. */
export const openPlayerCard = (input: CardInput): void => openPopup(playerCard, input);
