/*
 * Sends player events to an analytics client, provided that the build's switch is on and the page
 * has the SDK object. The event operations come from a small factory that cuts their values down
 * to a fixed list of properties and hands them to Ta_track, which adds the common player data and
 * sends them. The client is shared by all events and set at the end of init, so an event tracked
 * earlier is dropped, not queued.
 */
import { AppMain } from '../foundation/AppMain';
import { AppConst } from '../foundation/settings/AppConst';
import { logger } from '../foundation/tools/logger';
import { type AnalyticsClient, platform } from './platformObjects';

/** A track operation that sends the listed properties and no others. */
const event =
  <Name extends string>(name: string, ...properties: Name[]) =>
  (values: Partial<Record<Name, unknown>> = {}): void => {
    // The test is for the key, not the value: { win: undefined } keeps win, while a missing key
    // stays out. Keys that aren't listed are lost here, even if a cast got them past the type
    // check.
    const listed = properties.filter((property) => property in values).map((property) => [property, values[property]]);
    // The class is looked up when an event is tracked. It couldn't be used while the operation is
    // being made, because the static fields below call this factory before the class is complete.
    TASDKManager.Ta_track(Object.fromEntries(listed), name);
  };

/**
 * "as const" keeps the three names as literal types. As a plain string array they would let the
 * battle events accept a property of any name.
 */
const battle = ['battle_id', 'card_detail', 'screen'] as const;

/** Reports player events to the analytics service, in the builds that have it. */
export class TASDKManager {
  private static client: AnalyticsClient | undefined;

  static getInstance(): typeof TASDKManager {
    return TASDKManager;
  }

  static init(): void {
    if (!AppConst.TA_SDK_IS_USE) return;
    if (!platform.ZELAnalyticsSDK) return logger.warn('analytics: the page has no SDK object');
    const { userData } = AppMain.Invoke;
    const client = platform.ZELAnalyticsSDK.create({
      appId: AppConst.TA_SDK_APPID,
      serverUrl: AppConst.TA_SDK_URL,
      autoTrack: { appShow: true, appHide: true },
    });
    client.identify(userData.getUid());
    // String turns a missing userId into the text "undefined", so init belongs after the loading
    // of the player's data.
    client.login(String(userData.getUserInfo().userId));
    client.init();
    // Assigned last: if a step above throws, the client stays undefined and Ta_track goes on
    // dropping events.
    TASDKManager.client = client;
  }

  /**
   * A direct call skips the property lists, so whatever it passes is sent.
   */
  static Ta_track(properties: object, name: string): void {
    if (!TASDKManager.client || !properties || !name) return;
    const { userData } = AppMain.Invoke;
    // The common properties follow the spread and therefore win over an event property of the same
    // name, such as level. They are read anew for each event and show the player's state at that
    // moment.
    TASDKManager.client.track(name, {
      ...properties,
      level: userData.getLevel(),
      vip_level: userData.getVip().vip,
      serverid: userData.getGameId(),
      channel: AppConst.TA_SDK_CHANNEL,
      uid: userData.getUid(),
      server_evn: 'web-mobile',
    });
  }

  static readonly Ta_track_battle_start = event('battle_start', ...battle);
  static readonly Ta_track_battle_win = event('battle_win', ...battle);
  static readonly Ta_track_battle_lost = event('battle_lost', ...battle);
  static readonly Ta_track_fb_cracks_progress = event('fb_cracks_progress', 'chapter_id', 'floor');
  static readonly Ta_track_fb_fort_progress = event('fb_fort_progress', 'type', 'floor', 'wave');
  static readonly Ta_track_fb_madestroy_progress = event('fb_madestroy_progress', 'type', 'floor');
  static readonly Ta_track_fb_virtual_drill_progress = event('fb_virtual_drill_progress', 'type', 'floor');
  static readonly Ta_track_pvpQualifying = event('pvp_qualifying', 'win');
  static readonly Ta_track_pvp_elite_guss = event('pvp_elite_guss', 'gussUserId', 'bet');
  static readonly Ta_track_attend_arena = event(
    'attend_arena',
    'battle_id',
    'card_detail',
    'card_list',
    'is_win',
    'score_after',
    'score_before',
    'score_changed',
    'is_first_try',
    'is_max_battle',
  );
  static readonly Ta_track_tower_challenge = event(
    'tower_challenge',
    'battle_id',
    'card_detail',
    'card_list',
    'platform',
    'tower_level',
  );
  static readonly Ta_track_create_guild = event('create_guild', 'guild_id');
  static readonly Ta_track_add_guild = event('add_guild', 'guild_id');
  static readonly Ta_track_leave_guild = event('leave_guild', 'guild_id');
  static readonly Ta_track_guild_activity = event(
    'guild_activity',
    'activity_type',
    'cost_amount',
    'cost_type',
    'guild_id',
  );
  static readonly Ta_track_activity_attend = event('activity_attend', 'activity_id', 'activity_type');
  static readonly Ta_track_guide_completed = event('guide_completed', 'guide_step');
  /**
   * The events without listed properties carry just the common ones.
   */
  static readonly Ta_track_device_active = event('device_active');
  static readonly Ta_track_ta_app_crush = event('ta_app_crush');
  static readonly Ta_track_ta_app_end = event('ta_app_end');
  static readonly Ta_track_ta_app_start = event('ta_app_start');
}
