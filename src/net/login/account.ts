import { download, Refusal } from '../../engine/assets/download';
import { device } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { EmojTool } from '../EmojTool';
import type { AccountAnswer } from '../protocol/http';

/** The account that was typed here last, or, before addresses named accounts, played last. */
export const lastUid = 'save_last_login_uid';

/** What the login doesn't read as it was written into an address. */
const unreadable = /[&#]/;

/**
 * The page's address names the account that plays. Where it doesn't, the server that the page is from tells who plays in this
 * browser, and the address names that one from then on.
 */
export async function findAccount(): Promise<void> {
  if (device.kind !== 'browser' || AppConst.APP_PLATFORM_SDK || AppConst.getUrlParamValue('uid')) return;
  // Two first pages at once would each begin an account, and the browser would know one of them again.
  const uid = await device.inTurn(askWhoPlays);
  if (!uid) return;
  const page = new URL(device.address);
  page.search = `uid=${encodeURI(uid)}${page.search.replace('?', '&')}`;
  device.address = page.href;
}

/** Nothing where the page's server knows no accounts. */
async function askWhoPlays(): Promise<string | undefined> {
  const last = StorageEx.getString(lastUid);
  const question = EmojTool.encodeJson({ remembered: unreadable.test(last) ? '' : last });
  const read = (answer: Response): Promise<AccountAnswer> => answer.json();
  try {
    const answer = await download('/api/query_account', read, { method: 'POST', body: JSON.stringify(question) });
    return EmojTool.decodeJson(answer).uid;
  } catch (error) {
    if (error instanceof Refusal) return undefined;
    throw error;
  }
}
