import type { Feature } from '../feature';
import { attributes } from './attributes';
import { bag } from './bag';
import { developer } from './developer';
import { giftCodes } from './giftCodes';
import { notes } from './notes';
import { pay } from './pay';
import { role } from './role';
import { vipPacks } from './vipPacks';

export const features = (withDeveloper: boolean): Feature => ({
  ...role,
  ...notes,
  ...bag,
  ...attributes,
  ...pay,
  ...vipPacks,
  ...giftCodes,
  ...(withDeveloper ? developer : {}),
});
