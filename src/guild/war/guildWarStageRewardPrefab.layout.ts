/*
 * Lays out the popup of stage rewards as two lists side by side, guilds on the left and members on
 * the right, with a note below both.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import { bandRow } from '../../rank/rewards/bandRow.layout';
import { pvpPointsRaceRewardItem } from '../../rank/rewards/pvpPointsRaceRewardItem';
import { guildWarStageRewardPrefab } from './warPopups';

/**
 * The width has to match that of both lists. Two rows of 468 and a gap of 16 make 952, which is
 * why the right half starts at 484.
 */
const band = bandRow(pvpPointsRaceRewardItem, 468);

export default screen(guildWarStageRewardPrefab, [
  popup('7_guild74', { width: 1000, height: 540 }, [
    text('guilds', { key: '7_guild75', left: 0, top: 0, width: 460, size: 19, bold: true }),
    list('_guilds', { left: 0, width: 468, top: 32, bottom: 30, cell: band, gap: 6 }),
    text('members', { key: '7_guild76', left: 484, top: 0, width: 460, size: 19, bold: true }),
    list('_members', { left: 484, width: 468, top: 32, bottom: 30, cell: band, gap: 6 }),
    text('note', { key: '7_guild77', left: 0, bottom: -8, width: 900, size: 17, color: color.dim }),
  ]),
]);
