/*
 * Puts attributes into words for the player. Name and value are both looked up by the snake_case
 * form of the entry's id, and attributeText joins the two.
 */
import { toSnakeCase } from '../../data/attributes/attrKeys';
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import type { AttrEntry } from '../../net/protocol';

/** "Attack +420" */
export function attributeText(entry: AttrEntry | undefined): string {
  // No entry gives an empty text, so callers may pass attr[1] of a list that holds just one.
  return entry ? `${attributeName(entry)} +${attributeValue(entry)}` : '';
}

export function attributeName({ id }: AttrEntry): string {
  return i18nMgr._getLabel(AppMain.Invoke.PropertyMgr.getPropertyText(toSnakeCase(id)));
}

export function attributeValue({ id, value }: AttrEntry): string {
  return AppMain.Invoke.PropertyMgr.shownValue(toSnakeCase(id), value);
}
