import { download, Refusal } from '../../engine/assets/download';
import { device } from '../../engine/device';
import { AppConst } from '../../foundation/settings/AppConst';
import { StorageEx } from '../../foundation/tools/StorageEx';
import { EmojTool } from '../EmojTool';
import type { AccountAnswer } from '../protocol/http';

/** Whoever signed in last by the name of an account. */
export const lastUid = 'save_last_login_uid';
/** Who is behind the main button: the browser's own account or, while that has no captain, whoever signed in by name. */
const ownUid = 'own_uid';

const inAddress = () => AppConst.getUrlParamValue('uid') ?? '';
/** A link may lead the page to another server: whoever keeps that one could play here if it heard the account. */
const isAtHome = () => !AppConst.HTTP_URL_HEAD || device.address.startsWith(`${AppConst.HTTP_URL_HEAD}/`);

/** Who plays: the address may name somebody else. */
export const accountHere = (): string => inAddress() || (isAtHome() ? StorageEx.getString(ownUid) : '');

/** The page's address stays as it is: whoever copies it for a friend doesn't give the captain away. */
export async function findAccount(): Promise<void> {
  if (device.kind !== 'browser' || AppConst.APP_PLATFORM_SDK || inAddress() || !isAtHome()) return;
  const [own, played, typed] = [ownUid, 'last_played_uid', lastUid].map((key) => StorageEx.getString(key));
  const told = await askWhoPlays(EmojTool.encodeJson({ own, played, typed }));
  // Of two first pages at once, the one that hears first decides for both.
  if (!told || StorageEx.getString(ownUid) !== own) return;
  StorageEx.set(ownUid, told.uid);
  if (!own && told.typed) StorageEx.set(lastUid, told.typed);
}

/** Nothing where the page's server knows no accounts. */
async function askWhoPlays(question: object): Promise<AccountAnswer | undefined> {
  const read = (answer: Response): Promise<AccountAnswer> => answer.json();
  try {
    const answer = await download('/api/query_account', read, { method: 'POST', body: JSON.stringify(question) });
    return EmojTool.decodeJson(answer);
  } catch (error) {
    if (error instanceof Refusal) return undefined;
    throw error;
  }
}
