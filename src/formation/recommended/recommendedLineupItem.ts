/*
 * Shows one ready-made team, looked up in the strategyLineup table by the entry's id, and folds
 * its details in and out. The entry belongs to the list that passes it in: the row flips the flag
 * there, adapts its own heights and then calls cb, so that the list can place the other rows anew.
 * Whatever cell shows the entry later finds the flag as it was left.
 */
import { Button } from '../../engine/ui/Button';
import { AppMain } from '../../foundation/AppMain';
import { list } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, framed, has, type Piece, picture, type TextLook, text, widget } from '../../foundation/layout/pieces';
import { DataThor } from '../../foundation/ui/DataThor';
import { layoutIcon } from '../parts/layoutChooser';
import recommendedLineupHero from './recommendedLineupHero';

export interface LineupEntry {
  id: number;
  /**
   * Kept here because the list works out the height of a cell from it as well.
   */
  bShowDetails: boolean;
  /** The row takes another height. */
  cb: () => void;
}

/** A row, and the row with the space below it. */
const rowHeights = { folded: 196, open: 338 };
/**
 * These must stay above the heights of the row itself, as the difference is the space to the next
 * one: 204 - 196 = 8 folded, 344 - 338 = 6 open.
 */
export const cellHeights = { folded: 204, open: 344 };

/** A ready-made team, and on demand how it works. */
export class recommendedLineupItem extends DataThor<LineupEntry> {
  protected override show(entry: LineupEntry): void {
    const { $ui } = this;
    const { Card, Config, Loader } = AppMain.Invoke;
    const row = Config.get('strategyLineup')?.getRowFromColName('id', entry.id);
    if (!row) return;
    const heroes = $ui._heroes.$ScrollViewE;
    // The core units are handed over before initScrollview brings the units, since each
    // recommendedLineupHero compares itself with that list.
    heroes.setScrollviewDatas([], row.hero_main);
    heroes.initScrollview(row.hero, 'recommendedLineupHero');
    $ui._labName.$i18nLabel.init(row.name);
    const tech = row.mothership;
    $ui._labTech.$i18nLabel.init(Config.getRowAttr('mothership_tech', 'type', tech, 'name') ?? '');
    Loader.loadSpriteFrame(`$bundleRes/public/iconEmbattle/openShipCfg/iconTech${tech}`, $ui._imgTech.$Sprite);
    // Entry 0 goes to _labRobot1 and _imgRobot1. The layout has two such places, so a team may
    // bring two reinforcements at most.
    row.reinforce.forEach((robot, index) => {
      $ui[`_labRobot${index + 1}`].$i18nLabel.init(Card.GetNameById(robot));
      Loader.loadSpriteFrame(`mainScene/img/reinforce/icon/${robot}`, $ui[`_imgRobot${index + 1}`].$Sprite);
    });
    Loader.loadSpriteFrame(layoutIcon(row.formation), $ui._imgFormation.$Sprite);
    $ui._labDesc.$i18nLabel.init(row.desc);
    this.showDetails(entry);
  }

  /**
   * Sets cell, row, details and the button's label together from the flag, so it serves a first
   * showing as well as a tap.
   */
  private showDetails({ bShowDetails }: LineupEntry): void {
    const { _row, _details, _labDetails } = this.$ui;
    this.node.height = bShowDetails ? cellHeights.open : cellHeights.folded;
    _row.height = bShowDetails ? rowHeights.open : rowHeights.folded;
    _details.active = bShowDetails;
    _labDetails.$i18nLabel.init(bShowDetails ? '5_recommendedLineup2' : '5_recommendedLineup3');
  }

  /**
   * The flag has to change before cb, because the list reads it again for the height of this row.
   */
  _onBtnDetailsTouchEnd(): void {
    const entry = this.content;
    entry.bShowDetails = !entry.bShowDetails;
    this.showDetails(entry);
    entry.cb();
  }
}

/**
 * The top comes after the place and so wins over one given there: the captions stay level at 52.
 */
const caption = (key: string, place: TextLook): Piece =>
  text('caption', { key, size: 16, ...place, top: 52, color: color.dim });

const robot = (index: 1 | 2, top: number): Piece =>
  box(`robot${index}`, { left: 800, top, width: 130, height: 52 }, [
    picture(`_imgRobot${index}`, '', { left: 0, width: 48, height: 48 }),
    text(`_labRobot${index}`, { size: 16, left: 54, right: 0, height: 44, flow: 'fit', align: 'left' }),
  ]);

/**
 * The details lie from 204 to 328, below the folded row of 196 and within the open one of 338.
 */
export default widget(recommendedLineupItem, 1032, 204, [
  framed('_row', 'ui/row', { left: 0, right: 0, top: 0, height: 196 }, [
    text('_labName', { size: 22, bold: true, left: 18, top: 10, width: 420 }),
    framed('_btnDetails', 'ui/button', { right: 12, top: 4, width: 124, height: 44, with: has(Button) }, [
      text('_labDetails', { size: 18, bold: true, left: 8, right: 8, align: 'center' }),
    ]),
    list('_heroes', {
      left: 16,
      top: 46,
      width: 624,
      height: 142,
      cell: recommendedLineupHero,
      gap: 6,
      horizontal: true,
    }),
    caption('5_recommendedLineup5', { left: 660, width: 130 }),
    picture('_imgTech', '', { left: 656, top: 80, width: 120, height: 72 }),
    text('_labTech', { size: 16, left: 656, top: 154, width: 124 }),
    caption('5_recommendedLineup6', { left: 800, width: 130 }),
    robot(1, 76),
    robot(2, 132),
    caption('5_recommendedLineup7', { right: 12, width: 108, align: 'center' }),
    picture('_imgFormation', '', { right: 34, top: 84, width: 64, height: 64 }),
    box('_details', { left: 18, right: 18, top: 204, height: 124, active: false }, [
      text('caption', {
        key: '5_recommendedLineup8',
        size: 18,
        weight: 600,
        left: 0,
        top: 0,
        width: 400,
        color: color.cyan,
      }),
      text('_labDesc', { size: 19, left: 0, right: 0, top: 32, height: 84, flow: 'fit', valign: 'top', align: 'left' }),
    ]),
  ]),
]);
