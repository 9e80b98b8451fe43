import { AppMain } from '../../foundation/AppMain';

/** What the next rank waits for, as a text and its parameters; `costKey` names the item that is short, and how many there are. */
export function promotionText(costKey: string): [key: string, params: (string | number)[]] {
  const { Bag, Carrier, carrierData, userData } = AppMain.Invoke;
  const step = carrierData.getStep();
  if (!Carrier.GetDatasByStepIcon(step + 1)) return ['6_carrier_10006', []];
  const needed = Carrier.GetDatasByStepLimitLv(step);
  if ((userData.getUserInfo().level ?? 1) < needed) return ['ui_fleetPromotion', [needed]];
  const short = Carrier.GetDatasByStepCostItems(step).find((item) => !Bag.covers(item));
  if (!short) return ['ui_fleetPromotionReady', []];
  return [costKey, [`<LAN>${Bag.GetNameById(short.id)}</LAN>`, Bag.getPropertyCount(short.id), short.num]];
}
