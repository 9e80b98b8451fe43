import { AppMain } from '../../foundation/AppMain';
import { cardStack } from '../state/principalLineHelper';

const chapterList = 'mainScene/prefabs/principalLinePrefab/principalLineChapterPrefab';

/** From the list of chapters to the cards, of the story or of the replay; the two screens take each other's place. */
export function openCards(isReplay: boolean): void {
  const { Loader, principalLineData } = AppMain.Invoke;
  Loader.findPrefabNode(cardStack)?.destroy();
  principalLineData.setBackChapterState(isReplay);
  Loader.loadPrefab(cardStack, 'TopFullScreen', () => Loader.findPrefabNode(chapterList)?.destroy());
}

/** Until the list has opened to the player, this only closes the cards. */
export function openChapterList(): void {
  const { Loader, MainLineManager, userData } = AppMain.Invoke;
  const { threadId = 0 } = userData.getUserInfo().threadData ?? {};
  const isClosed = threadId < MainLineManager.setting('choose_chapter_id');
  const leaveCards = () => Loader.findPrefabNode(cardStack)?.destroy();
  if (isClosed) leaveCards();
  else Loader.loadPrefab(chapterList, 'TopFullScreen', leaveCards);
}
