import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import type { AttrMap } from '../../../units/power/attributes';

interface LinkAttribute {
  /** Language key of its name. */
  name: string;
  attr: string;
  /** A share of the link's own amounts, in ten-thousandths. */
  isShare: boolean;
}

export const linkAttributes: LinkAttribute[] = [
  { name: '3_syncLink2', attr: 'hp_max', isShare: false },
  { name: '3_syncLink3', attr: 'atk', isShare: false },
  { name: '3_syncLink4', attr: 'def', isShare: false },
  { name: '3_syncLink5', attr: 'speed', isShare: false },
  { name: '3_syncLink6', attr: 'hp_max_per', isShare: true },
  { name: '3_syncLink7', attr: 'atk_per', isShare: true },
];

/** Shares have the icon of what they are a share of. */
export const iconOf = ({ attr }: LinkAttribute): string => attr.replace('_per', '');

/** What a link level gives, or what the next one adds to it, as the player reads it. */
export function linkAmount({ attr, isShare }: LinkAttribute, level: number, isGain = false): string {
  const row = AppMain.Invoke.syncData.rules.link(level);
  const column = isShare ? (isGain ? 'add_hpper_single' : 'add_hpper') : isGain ? 'add_stats_single' : 'add_stats';
  const amounts: AttrMap = row?.[column] ?? {};
  const amount = Math.trunc(amounts[attr] ?? 0);
  return isShare ? `${amount / 100}%` : inThousands(amount);
}
