/*
 * Lays out the page of guild members, with two buttons handed to the shared membersPanel.
 */
import { button } from '../../foundation/layout/controls';
import { fill, widget } from '../../foundation/layout/pieces';
import { membersPanel } from '../members/membersPanel';
import { guildBuildManagePrefab } from './guildBuildManagePrefab';

/**
 * The cover reaches beyond the page on all sides, to 1158 by 587.
 */
export default widget(guildBuildManagePrefab, 1112, 563, [
  fill('cover', '#0f1824', { left: -23, right: -23, top: -16, bottom: -8 }),
  ...membersPanel([
    button('_btnFind', '7_guild16', { width: 160, height: 50, size: 18 }),
    button('_btnApplications', '4_guild38', { width: 160, height: 50, size: 18 }),
  ]),
]);
