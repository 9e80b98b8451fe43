import { AppMain } from '../../foundation/AppMain';

const folder = '$bundleRes/public/img/mainLine/';
const noPicture = 'img_event_icon0';

const pictureOf = (event: number) =>
  AppMain.Invoke.Config.getRowAttr('prcipal_event', 'event_id', event, 'event_pic', true) || noPicture;

/** Who or what an event is about. */
export const eventPicture = (event: number): string => folder + pictureOf(event);

/** Small: whether it is a fight, a talk or something else. */
export const eventIcon = (event: number): string => folder + pictureOf(event).replace('plot', 'icon');
