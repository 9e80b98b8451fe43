import type { TaskProgress } from '../../activity/tasks/taskData';
import type { GuildRecord } from '../../guild/GuildRecord';
import type { GuildWarState } from '../../guild/war/WarRecord';
import type { Shout } from '../../pvp/elite/stands/pvpEliteChatItem';
import { battleInfo } from './battleRecord';
import type { ChangeOf } from './changes';
import { bagDelta, loginData, shopInfo, userChange } from './records';
import type { EliteSupport } from './rivalRoutes';
import { formOf, int, items, list, maybe, noFields, nullable, num, shape, text } from './shapes';
import { chatMessage, mailRecord } from './socialRoutes';

/** News that runs across the home screen: `trigger` chooses its row of the table "wanderingText". */
const announcement = shape({
  trigger: int,
  nickname: text,
  args: shape({
    nickname: maybe(text),
    summonIndex: maybe(text),
    star: maybe(int),
    itemArr: maybe(list(shape({ id: int }))),
  }),
});

/** What the server sends unasked. */
export const pushes = {
  /** The whole player state comes in these three, before the login's reply. */
  on_login_data: loginData,
  on_login_data_not_protobuf: loginData,
  on_login_other_data: loginData,

  /** Changes come before the reply of the request that caused them. */
  on_user_change: userChange,
  on_bag_change: bagDelta,

  on_recharge: shape({ payId: maybe(int), orderNum: text, extPayType: int, itemList: items }),
  on_battle: battleInfo,
  on_announcement: shape({ list: list(announcement) }),

  on_kick_user: shape(noFields),
  on_admin_kick_user: shape(noFields),

  on_guild_data: formOf<GuildRecord>(),
  on_guild_change: formOf<Partial<GuildRecord>>(),
  on_gvg_data: shape({ gvgData: nullable(formOf<GuildWarState>()) }),
  on_gvg_change: formOf<ChangeOf<GuildWarState>>(),
  on_shop_change: shape({ shopMap: shopInfo }),
  on_chat: shape({ list: list(chatMessage) }),
  on_mail: shape({ list: list(mailRecord) }),
  /** Somebody asks for friendship, has accepted, sent a gift or gone. */
  on_friend: shape(noFields),
  on_task_change: shape({ taskList: list(formOf<TaskProgress>()) }),

  on_pve_elite_status_change: shape({ status: maybe(int), round: maybe(int), wave: maybe(int), endTime: maybe(num) }),
  on_pve_elite_battle_change: formOf<Partial<EliteSupport>>(),
  on_pve_elite_battle_result_change: shape({ battleUuid: maybe(text), winTeamId: maybe(int) }),
  on_pve_elite_guss_change: formOf<Partial<EliteSupport>>(),
  on_pve_elite_chat_change: shape({ chatRecord: formOf<Shout>() }),
};
