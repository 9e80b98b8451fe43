/*
 * Lays out the guild gift screen inside nearRoom: a panel for giving on the left, the gifts handed
 * out on the right and a button for the records below them. The panel is 336 wide and the list
 * starts at 352, which leaves 16 between them; the list stops 62 above the bottom to clear the
 * button of 52. Three tabs of 98 with gaps of 6 need 306 of the 308 in _kinds, so another tab
 * wouldn't fit. _labNeed covers the same area as the buyer caption and _reward, so showing them
 * together would overlap.
 */
import { ToggleGroup } from '../../engine/ui/Toggle';
import { amberButton, button, input, list, tab } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { framed, has, row, screen, text } from '../../foundation/layout/pieces';
import { rewards } from '../../home/items/rewardRow';
import { nearRoom, roomHeight } from '../council/nearRoom';
import { giftCard } from './giftCard.layout';
import { guildWelfarePrefab } from './guildWelfarePrefab';

/**
 * Shared by the two texts that stand outside the panel, _labParts and the line beside it, so that
 * both keep the same dark edge.
 */
const outline = { color: color.ink, width: 4 };

/** Gifts that one member gives and all share. */
export default screen(guildWelfarePrefab, [
  nearRoom('7_guild5', 'nearGifts', [
    text('_labParts', { left: 2, top: 170, size: 22, bold: true, outline }),
    text('line', { key: 'guild_giftLine', right: 2, top: 172, width: 560, size: 18, weight: 600, outline }),
    framed('_give', 'ui/well', { left: 0, top: roomHeight + 6, bottom: 0, width: 336 }, [
      row('_kinds', { left: 14, top: 12, width: 308, height: 44, gap: 6, with: has(ToggleGroup) }, [
        tab('_kind1', { key: 'guild_giftSmall', width: 98, height: 44, size: 16, align: 'center' }),
        tab('_kind2', { key: 'guild_giftLarge', width: 98, height: 44, size: 16, align: 'center' }),
        tab('_kind3', { key: '7_guild19', width: 98, height: 44, size: 16, align: 'center' }),
      ]),
      text('_labShared', { left: 16, right: 16, top: 66, size: 18, weight: 600 }),
      rewards('_content', { left: 16, top: 94, width: 80, size: 66, most: 1 }),
      text('buyer', { key: '7_guild22', left: 130, top: 96, width: 190, size: 16, color: color.dim }),
      rewards('_reward', { left: 130, top: 118, width: 60, size: 44, most: 1 }),
      text('_labNeed', { left: 130, right: 14, top: 100, height: 60, size: 17, flow: 'fit', align: 'left' }),
      input('_editWords', {
        left: 16,
        right: 16,
        top: 176,
        height: 50,
        hint: 'guild_giftWords',
        maxLength: 60,
        size: 17,
      }),
      amberButton('_btnGive', '7_guild36', { left: 16, right: 16, bottom: 14, height: 56, size: 22 }),
    ]),
    list('_gifts', {
      ...{ left: 352, right: 0, top: roomHeight + 6, bottom: 62, cell: giftCard, gap: 6, stretch: true },
      ...{ empty: '7_guild42', emptyIcon: 'ui/icon/gift' },
    }),
    button('_btnRecords', '7_guild37', { right: 0, bottom: 0, width: 220, height: 52 }),
  ]),
]);
