/*
 * Fills a heading with a unit's name, stars, camp, role and rarity, and offers two layouts for it.
 * Both use the same node names, so one `show` serves either. It also moves the name, depending on
 * whether a rarity badge stands before it.
 */
import { AppMain } from '../../foundation/AppMain';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { type Piece, picture, placed, row, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import type { HeroRecord } from '../power/HeroCalculator';
import { starRow } from './starRow';
import { campName, roleName } from './typeNames';

const preload = '$bundleRes/public/preload/';
/**
 * The badge's width of 64 and a gap of 12.
 */
const badgeRoom = 76;

/** Who a unit is: name, rarity, stars, camp and role. Without a badge for its rarity the name begins in its place. */
export class unitHead extends DataThor<HeroRecord> {
  protected override show({ id, star }: HeroRecord): void {
    const { Card, Config, Loader } = AppMain.Invoke;
    const { _labName, _stars, _race, _job, _words, _rarity } = this.$ui;
    // These numbers choose both the icon files and the words, so icon and text agree.
    const [camp, role] = [Card.GetRaceById(id), Card.GetJobById(id)];
    _labName.$i18nLabel.init(Card.GetNameById(id));
    _stars.$starsPrefab.setStar(star);
    Loader.loadSpriteFrame(`${preload}cardProperty/race${camp}`, _race.$Sprite);
    Loader.loadSpriteFrame(`${preload}job/${role}`, _job.$Sprite);
    // Two language keys make one text here, so they are looked up first and the finished words go
    // in through `showPlain` rather than `init`.
    _words.$i18nLabel.showPlain([campName(camp), roleName(role)].map((key) => i18nMgr._getLabel(key)).join(' · '));
    const rarity = Config.getRowAttr('hero', 'id', id, 'rarity', true);
    _rarity.active = Boolean(rarity);
    const { left = 0 } = _rarity.$Widget.place;
    // Counts from the badge's own left edge, not from the name's last position, so repeated calls
    // don't push the name further. In `panelHead` the name starts at 22 + 76 = 98 with a badge and
    // at 22 without; in `roomHead` at 76 or 0. The spread keeps the rest of its place.
    _labName.$Widget.place = { ..._labName.$Widget.place, left: left + (rarity ? badgeRoom : 0) };
    if (rarity) Loader.loadSpriteFrame(`$bundleRes/public/heroRarity/${rarity}`, _rarity.$Sprite);
  }
}

/**
 * Shared by both layouts below; `show` needs all four names in each of them.
 */
const signs: Piece[] = [
  placed('_stars', starRow(25)),
  picture('_race', '', { width: 27, height: 27 }),
  picture('_job', '', { width: 27, height: 27 }),
  text('_words', { size: 17, weight: 600, width: 176, align: 'left', outline: 3 }),
];

/** At the top of a panel, on the camp's colour. */
export const panelHead = widget(unitHead, 400, 106, [
  picture('_rarity', '', { left: 22, top: 20, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 98, right: 110, top: 16 }),
  row('signs', { left: 20, right: 16, bottom: 12, height: 30, gap: 6 }, signs),
]);

/** Free in the room beside a unit. */
export const roomHead = widget(unitHead, 420, 90, [
  picture('_rarity', '', { left: 0, top: 8, width: 64, height: 30 }),
  text('_labName', { size: 30, bold: true, left: 76, right: 0, top: 4 }),
  row('signs', { left: 0, right: 0, bottom: 12, height: 30, gap: 6 }, signs),
]);

declare module '../../engine/node/Component' {
  interface ComponentNames {
    unitHead: unitHead;
  }
}
