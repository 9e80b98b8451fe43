import type { AttrMap } from './rows';

/** Power of one point of each attribute (fractions count in ten-thousandths). */
export const attributeWeights: AttrMap = {
  hp_max: 0.085,
  atk: 1.65,
  def: 0.8,
  speed: 6,
  crit_rate: 0.16,
  crit_ratio: 0.06,
  hit_rate: 0.01,
  hit_magic: 0.12,
  dodge_magic: 0.14,
  crit_res: 0.12,
  block_per: 0.14,
  res: 0.18,
  res_p: 0.12,
  res_s: 0.12,
  dam: 0.18,
  dam_p: 0.12,
  dam_s: 0.12,
  cure: 0.14,
  be_cure: 0.1,
  hp_max_per: 0.2,
  atk_per: 0.24,
  def_per: 0.14,
  speed_per: 0.3,
  def_break_per: 0.16,
  skill_dam_per: 0.18,
  holy_dam_per: 0.2,
  dam_pvp_per: 0.1,
  res_pvp_per: 0.1,
  res_dot: 0.08,
  dam_zs_per: 0.06,
  dam_fs_per: 0.06,
  dam_ms_per: 0.06,
  dam_ck_per: 0.06,
  dam_yx_per: 0.06,
};

/** What a map of attributes adds to the power of whoever has them. */
export function worthOf(attributes: AttrMap): number {
  const worth = Object.entries(attributes).map(([name, value]) => value * (attributeWeights[name] ?? 0));
  return Math.round(worth.reduce((sum, one) => sum + one, 0));
}
