import { colors } from '../draw/palette';
import { svg } from '../draw/svg';
import { iconStrokes } from '../icons/icons';

/** The signs of the recharge screen's tabs, white or lit. */
const tabSigns = ['gift', 'calendar', 'vip', 'medal', 'rocket', 'ticket'];

export const rechargeTab = (tab: number, isOpen: boolean) =>
  svg(
    { width: 48, height: 48, view: [0, 0, 24, 24] },
    iconStrokes(tabSigns[tab - 1] ?? 'gift', isOpen ? colors.cyan : colors.text, 1.8),
  );
