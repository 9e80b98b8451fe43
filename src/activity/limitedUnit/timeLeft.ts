import type { i18nLabel } from '../../foundation/i18n/i18nLabel';
import { day } from '../../foundation/tools/Calendar';
import { TimeTool } from '../../foundation/tools/TimeTool';
import { getActivityTime } from '../../foundation/tools/Util';

/** How long the limited unit will wait: on its last day to the second. */
export function showTimeLeft(label: i18nLabel, left: number): void {
  if (left <= day) return label.showPlain(TimeTool.getStrHHmmss(left));
  const { str, params } = getActivityTime(left);
  label.init(str, params);
}
