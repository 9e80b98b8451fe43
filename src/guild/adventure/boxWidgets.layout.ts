/*
 * Builds the node trees for the four small widgets of the relic boxes and binds them to their
 * classes from boxWidgets.ts. The classes reach the nodes by the names given here, so a name and
 * its use must change together. Trees of the same names and sizes are also built in boxWidgets.ts;
 * these take the item icon from its layout module.
 */
import { Skeleton } from '../../engine/skeleton/Skeleton';
import { Button } from '../../engine/ui/Button';
import { color } from '../../foundation/layout/look';
import { box, fill, framed, has, picture, placed, text, whole, widget } from '../../foundation/layout/pieces';
import itemIcon from '../../home/items/itemIconPrefab.layout';
import {
  guildAdventureBoxItemIconPrefab,
  guildAdventureBoxItemPrefab,
  guildAdventureBoxMiniItemPrefab,
  guildAdventureBoxRewardAniPrefab,
} from './boxWidgets';

export const boxItem = widget(
  guildAdventureBoxItemPrefab,
  168,
  150,
  [
    framed('ground', 'ui/panel', whole),
    picture('_chest', '$bundleRes/public/itemThing/gift_3', { width: 112, height: 112 }),
    picture('_dot', 'ui/dot', { right: 8, top: 8, width: 16, height: 16 }),
  ],
  { with: has(Button) },
);

export const possible = widget(guildAdventureBoxItemIconPrefab, 74, 74, [
  placed('_icon', itemIcon, { width: 72, height: 72 }),
  fill('_light', '#ffffff', { width: 72, height: 72 }),
]);

/**
 * The name ends at 150, the picture spans 156 to 184, and the number takes the last 80 of 270,
 * from 190 on.
 */
export const boxMiniItem = widget(guildAdventureBoxMiniItemPrefab, 270, 40, [
  text('_labName', { left: 0, width: 150, size: 18 }),
  picture('_icon', '', { left: 156, width: 28, height: 28 }),
  text('_labNum', { right: 0, width: 80, size: 18, weight: 600, color: color.text }),
]);

export const rewardFlash = widget(guildAdventureBoxRewardAniPrefab, 200, 200, [
  box('_flash', { width: 100, height: 100, with: has(Skeleton) }),
]);
