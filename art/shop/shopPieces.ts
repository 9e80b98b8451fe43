import { board, label, store } from './store';

/** The places of the shops, by the names of their pictures. */
export const shopPlaces: Record<string, () => string> = {
  img_store: store,
};

/** What stands, hangs and lies in them. */
export const shopPieces: Record<string, () => string> = {
  board,
  label,
};
