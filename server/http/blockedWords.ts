/** Words that no player's name or message may hold: false authority and plain abuse. */
export const blockedWords = [
  'GameMaster',
  'Moderator',
  'official staff',
  'fuck',
  'bitch',
  'cunt',
  '官方客服',
  '系统管理员',
  '操你妈',
  '傻逼',
  '狗娘养的',
  'quản trị viên',
  'địt mẹ',
  'đụ má',
];
