/** Names that features share, and what screens remember for each other until the application restarts. */
export class Constants {
  /** Storage keys that several features share. */
  static readonly StorageName = {
    PRINCIPALLINE_DP: 'principalline_dp',
    PRINCIPALLINE_SI: 'principalline_si',
    GUILD_DISSOLUTION: 'guild_dissolution',
    GUILD_KICK: 'guild_kick',
    PVE_SPACETIME: 'pve_spacetime',
    SETTING_MUSIC: 'setting_music',
    SETTING_SOUND: 'setting_sound',
    SETTING_DUBBERSOUND: 'setting_dubberSound',
    /** The blank belongs to the key: devices hold it so. */
    ACTIVITY_TURNCARD: ' activity_turncard',
    SPECIALGift: 'specialGift',
    FIRSTPAY: 'firstPay',
    FIRSTENTRYADVENTURE: 'firstentryadventure',
    FIRSTDAYCHIPCOMPOUND: 'firstdaychipcompound',
  } as const;

  /** Chapter and level last chosen in the space-time rifts. */
  static PveSTChapterId: number | null = null;
  static PveSTLevId: number | null = null;
  /** The last damage ranking of the world boss, as its rank reply. */
  static PveSpaceTimeRank: unknown = null;
  static NoticeNewsArr: unknown[] = [];
}
