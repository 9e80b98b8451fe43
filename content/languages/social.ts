import { texts } from './texts';

/** Friends, chat and what players see of each other. */
export const social = texts({
  social_giftsToday: ['今日礼物', 'Gifts today', 'Quà hôm nay'],
  social_giftsSent: ['已送 {0}/{1}', 'Sent: {0}/{1}', 'Đã gửi: {0}/{1}'],
  social_giftsWaiting: ['待拆 {0}', 'To open: {0}', 'Chờ mở: {0}'],
  social_blocked: ['黑名单：{0}/{1}', 'Blocked: {0}/{1}', 'Đã chặn: {0}/{1}'],
  social_unblock: ['移 除', 'Unblock', 'Bỏ chặn'],
  social_remove: ['删 除', 'Remove', 'Xóa bạn'],
  social_askRemove: ['要把{0}从好友列表中删除吗？', 'Remove {0} from your friends?', 'Xóa {0} khỏi danh sách bạn bè?'],
  social_noTeam: ['这扇门没有人守', 'Nobody guards this door', 'Cửa này không ai canh'],
  social_carrier: ['母舰', 'Carrier', 'Tàu mẹ'],
  social_photo: ['能站住不动的都在这儿了。', 'Everyone who held still.', 'Tất cả những ai đứng yên được.'],
  social_photoHint: ['点击机体可更换', 'Tap a unit to change it', 'Chạm vào cơ giáp để đổi'],
  social_new: ['新', 'New', 'Mới'],
  social_rank: ['军衔', 'Captain rank', 'Quân hàm'],
  social_nobody: ['没有找到该舰长', 'Nobody goes by that ID', 'Không có ai mang ID này'],
  social_silence: ['这里静悄悄的', 'All quiet here', 'Ở đây yên ắng quá'],
  social_copied: ['已复制', 'Copied', 'Đã sao chép'],
});
