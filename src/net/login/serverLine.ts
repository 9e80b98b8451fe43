/*
 * Describes a server in a form that different screens can share: a name label and a tag for its
 * status. The tags start inactive, and `showServer` sets all three on each call, so nothing of an
 * earlier server remains.
 */
import type { Node } from '../../engine/node/Node';
import { color } from '../../foundation/layout/look';
import { type Piece, picture, row, text } from '../../foundation/layout/pieces';
import { ServerStatus } from '../protocol/http';
import type { ServerEntry } from '../serverListHelper';

/**
 * Light, gap and label take 8 + 6 + 76 = 90 of the 92 units.
 */
const tag = (name: string, key: string, tint: string): Piece =>
  row(name, { width: 92, height: 24, gap: 6, active: false }, [
    picture('light', 'ui/white', { width: 8, height: 8, angle: 45, color: tint }),
    text('label', { key, size: 16, color: tint, width: 76, align: 'left' }),
  ]);

/** How busy a server is; one of the three shows. */
export const serverTags: Piece[] = [
  tag('_tagFluent', '3_login15', color.green),
  tag('_tagFull', '3_login16', color.amber),
  tag('_tagMaintain', 'ui_maintenance', color.dim),
];

/** Writes a server's name and state on the nodes `_labServer` and `_tag...`. */
export function showServer(ui: Record<string, Node>, server: ServerEntry | undefined): void {
  const { _labServer, _tagFluent, _tagFull, _tagMaintain } = ui;
  // An alias wins over the name made of area and game id. Without a server the label gets its own
  // text, and no tag shows below.
  if (!server) _labServer.$i18nLabel.init('3_loginServerNull');
  else if (server.aliasName) _labServer.$i18nLabel.showPlain(server.aliasName);
  else _labServer.$i18nLabel.init('3_loginServerName', [server.area, String(server.gameId)]);
  _tagFluent.active = server?.status === ServerStatus.FLUENT;
  _tagFull.active = server?.status === ServerStatus.FULL;
  _tagMaintain.active = server?.status === ServerStatus.MAINTAIN;
}
