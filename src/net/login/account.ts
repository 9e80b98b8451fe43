import { download, Refusal } from '../../engine/assets/download';
import { device } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { EmojTool } from '../EmojTool';
import type { AccountAnswer } from '../protocol/http';

/** The account that was typed here last, and whichever played last. */
export const lastUid = 'save_last_login_uid';
const lastPlayed = 'last_played_uid';

/** Who plays in this browser, as the server that the page is from knows it. */
let known = '';

/** Who plays: the address may name somebody else. */
export const accountHere = (): string => AppConst.getUrlParamValue('uid') || known;

/** The browser finds its captain again, also without its cookie; but not somebody else's, whose address was opened once. */
export function rememberAccount(uid: string): void {
  if (uid !== AppConst.getUrlParamValue('uid')) StorageEx.set(lastPlayed, uid);
}

/** The page's address stays as it is: whoever copies it for a friend doesn't give the captain away. */
export async function findAccount(): Promise<void> {
  if (device.kind !== 'browser' || AppConst.APP_PLATFORM_SDK || accountHere()) return;
  // Two first pages at once would each begin an account, and the browser would know one of them again.
  known = await device.inTurn(askWhoPlays);
}

/** Nothing where the page's server knows no accounts. */
async function askWhoPlays(): Promise<string> {
  const [played, typed] = [lastPlayed, lastUid].map((key) => StorageEx.getString(key));
  const question = EmojTool.encodeJson({ played, typed });
  const read = (answer: Response): Promise<AccountAnswer> => answer.json();
  try {
    const answer = await download('/api/query_account', read, { method: 'POST', body: JSON.stringify(question) });
    return EmojTool.decodeJson(answer).uid;
  } catch (error) {
    if (error instanceof Refusal) return '';
    throw error;
  }
}
