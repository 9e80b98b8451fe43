/*
 * Maps picture names to the functions that draw them, one table for whole places and one for the
 * pieces in them. Numbered names are built in loops when the module loads: three for each crate
 * step from 0 to 3, two for each jar step from 1 to 6.
 */
import { beltEdge, gate, passFoot, passLight, plant, plate, slats } from './belts';
import { crateBack, crateFront, crateShut } from './crates';
import { coffee, delivery } from './delivery';
import { jar } from './jars';
import { liftDoors, lounge, needle } from './lift';
import { card, permit, porch } from './porch';
import { freighter, quay, vault } from './quay';
import { board, label, menuShade, store, storeLamps } from './store';

/** The places of the shops, by the names of their pictures. */
export const shopPlaces: Record<string, () => string> = {
  img_store: store,
  img_quay: quay,
  img_vault: vault,
  img_porch: porch,
  img_lift: lounge,
  img_plant: plant,
};

/** What stands, hangs and lies in them. */
export const shopPieces: Record<string, () => string> = {
  board,
  label,
  menuShade,
  storeLamps,
  freighter,
  delivery1: delivery('cyan'),
  delivery2: delivery('amber'),
  coffee,
  // The arrow holds the number back until the picture is wanted; a bare `card(1)` would run at
  // load. `delivery` is called at load, so it has to return a function itself.
  card1: () => card(1),
  card2: () => card(2),
  permit,
  // Keys are plain strings, so the compiler won't notice when a letter here and in its argument
  // differ.
  beltA: () => beltEdge('A'),
  beltB: () => beltEdge('B'),
  beltASlats: () => slats('A'),
  beltBSlats: () => slats('B'),
  gate,
  plate,
  passLight,
  passFoot,
  liftDoors,
  needle,
  ...Object.fromEntries(
    [0, 1, 2, 3].flatMap((step) => [
      [`crate${step}Back`, () => crateBack(step)],
      [`crate${step}Front`, () => crateFront(step)],
      [`crate${step}Shut`, () => crateShut(step)],
    ]),
  ),
  ...Object.fromEntries(
    [1, 2, 3, 4, 5, 6].flatMap((step) => [
      [`jar${step}`, () => jar(step, false)],
      [`jar${step}Gold`, () => jar(step, true)],
    ]),
  ),
};
