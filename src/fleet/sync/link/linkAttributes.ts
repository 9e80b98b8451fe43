import { inThousands } from '../../../engine/text/inThousands';
import { AppMain } from '../../../foundation/AppMain';
import type { AttrMap } from '../../../units/power/attributes';

interface LinkAttribute {
  /** Language key of its name. */
  name: string;
  icon: string;
  attr: string;
  /** A share of the link's own amounts, in ten-thousandths. */
  isShare: boolean;
}

export const linkAttributes: LinkAttribute[] = [
  { name: '3_syncLink2', icon: 'hp_max', attr: 'hp_max', isShare: false },
  { name: '3_syncLink3', icon: 'atk', attr: 'atk', isShare: false },
  { name: '3_syncLink4', icon: 'def', attr: 'def', isShare: false },
  { name: '3_syncLink5', icon: 'speed', attr: 'speed', isShare: false },
  { name: '3_syncLink6', icon: 'hp_max', attr: 'hp_max_per', isShare: true },
  { name: '3_syncLink7', icon: 'atk', attr: 'atk_per', isShare: true },
];

/** What a link level gives, or what the next one adds to it, as the player reads it. */
export function linkAmount({ attr, isShare }: LinkAttribute, level: number, isGain = false): string {
  const row = AppMain.Invoke.syncData.rules.link(level);
  const column = isShare ? (isGain ? 'add_hpper_single' : 'add_hpper') : isGain ? 'add_stats_single' : 'add_stats';
  const amounts: AttrMap = row?.[column] ?? {};
  const amount = Math.trunc(amounts[attr] ?? 0);
  return isShare ? `${amount / 100}%` : inThousands(amount);
}
