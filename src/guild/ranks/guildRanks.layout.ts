/*
 * Lays out a full screen of guild leaderboards for the screen class that the caller gives: tabs at
 * the left, a podium with three plates in the middle and a scrolling list at the right.
 */
import { button, list } from '../../foundation/layout/controls';
import { box, type Piece, picture, placed, type ScreenClass } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import { podium } from '../../rank/board/podium.layout';
import { RankPlate } from '../../rank/board/RankPlate';
import tabs from '../../rank/hub/rankToggleContainerMain.layout';
import { pveFortItemRank } from '../../rank/rows/pveFortItemRank';
import { rankRow } from '../../rank/rows/rankRow.layout';

/**
 * The middle box gets what these two leave. 388 is the list's 372 with its margin of 16, so a
 * wider list needs a larger number here as well.
 */
const [tabsWidth, listWidth] = [240, 388];

/**
 * The rewards button ends at 54, above the 64 where the middle begins and the 80 where the list
 * does.
 */
export const guildRanks = (type: ScreenClass, title: string): Piece =>
  fullScreen(type, { title, home: true, background: 'ui/bg/ranks' }, [
    picture('dark', 'ui/ranks/side', { left: 0, width: tabsWidth, top: 64, bottom: 0 }),
    box('middle', { left: tabsWidth, right: listWidth, top: 64, bottom: 0 }, [
      podium('_podium', RankPlate, ['_plate1', '_plate2', '_plate3']),
    ]),
    placed('_tabs', tabs, { left: 16, top: 76, bottom: 4, safe: true }),
    list('_list', {
      ...{ right: 16, width: 372, top: 80, bottom: 16, safe: true },
      ...{ cell: rankRow(pveFortItemRank), empty: 'rank_nobody', emptyIcon: 'ui/icon/rank' },
    }),
    button('_btnRewards', '3_rankPrefab4', {
      ...{ icon: 'ui/icon/gift', right: 80, top: 10, width: 150, height: 44, size: 19, safe: true },
    }),
  ]);
