/*
 * Lays out the popup for a thread's events: a sideways list of rewards on top and a list of event
 * rows below, each under a dim heading.
 */
import { list, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { screen, text } from '../../foundation/layout/pieces';
import rewardIcon from '../../home/items/rewardIcon.layout';
import { mainLineEventDetailPrefab } from './mainLineEventDetailPrefab';
import eventItem from './mainLineEventItem.layout';

const heading = { left: 0, right: 0, size: 18, weight: 600, color: color.dim } as const;

/**
 * The events list is tied to the top at 174 and to the bottom at 0, so it takes up whatever height
 * the panel is given.
 */
export default screen(mainLineEventDetailPrefab, [
  popup('', { width: 412, height: 600 }, [
    text('_txt_rewards', { ...heading, top: 0 }),
    list('_rewards', { left: 0, right: 0, top: 30, height: 100, horizontal: true, cell: rewardIcon }),
    text('_txt_events', { ...heading, top: 144 }),
    list('_events', { left: 0, right: 0, top: 174, bottom: 0, gap: 6, cell: eventItem }),
  ]),
]);
