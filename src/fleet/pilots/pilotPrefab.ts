/*
 * Runs the screen where pilots stand in a list and a panel tells about the one chosen. The choice
 * itself lives in pilotHelper, and the getters row and pilot read it anew each time, so handlers
 * need no argument to know who is meant. At the start and after a login, fill builds the list and
 * settles the choice; other events lead to redraw, which refreshes the cards and runs showPilot.
 * From there each part of the panel has its own method, and a missing record means that the pilot
 * isn't owned, which swaps the growth buttons for a price.
 */
import { JumpManager } from '../../data/jumps/JumpManager';
import * as to from '../../data/jumps/jumpIds';
import { ReminderProfessionType as Kind } from '../../data/reminders/ReminderProfessionType';
import { NodeEvent } from '../../engine/node/Node';
import { inThousands } from '../../engine/text/inThousands';
import { AppMain } from '../../foundation/AppMain';
import { Help } from '../../foundation/dialogs/Help';
import { EventKeyEnum, type UnitChange } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { i18nMgr } from '../../foundation/i18n/i18nMgr';
import { lightAmber } from '../../foundation/layout/controls';
import { GrayTool } from '../../foundation/tools/GrayTool';
import { isComponentValid } from '../../foundation/ui/GameDecorator';
import { slideIn } from '../../foundation/ui/slideIn';
import { Thor } from '../../foundation/ui/Thor';
import { buildEnmu, buildHelper } from '../../gacha/buildHelper';
import { getItems } from '../../home/items/rewards/getItems';
import { checkCosts } from '../../home/prices/costs';
import { pilotKey } from './pilotAttributes';
import type { PilotRecord } from './pilotData';
import { type PilotRow, pilotHelper } from './pilotHelper';
import { playVoice } from './voices';

/** Where the button for the next level begins when the one for the next star stands before it. */
const besideStar = 158;

const folder = 'mainScene/prefabs/pilotPrefab/';
const images = 'mainScene/img/pilotPrefab/';
/**
 * How long a spoken line stays; speaking again starts the time anew.
 */
const lineSeconds = 3.5;
/**
 * Places for partners, _partner0 to _partner2. Partners beyond the third aren't shown.
 */
const mostHeads = 3;
/** The height of a window in which the panel has room for it. */
const storyFrom = 880;
/**
 * Cards in a row and the width of the shelf for a window less than 1500 wide.
 */
const narrow = { columns: 2, width: 246 };
/** A wider window has room for one more card in a row. */
const wide = { columns: 3, width: 358 };

/**
 * 1 is the special bonus and 2 the bond. The number is also the end of the tab's name, _tab1 or
 * _tab2.
 */
type Page = 1 | 2;

/** Everybody who could fly for the player: who they are, what they bring, and how they grow. */
export class pilotPrefab extends Thor {
  /**
   * Stays when another pilot is chosen, except that one without partners brings it back to 1.
   */
  private page: Page = 1;
  /**
   * The pilot shown last, 0 before the first. It changes only at the end of showPilot, so that the
   * methods called before can still tell somebody new from news about the same pilot.
   */
  private shownId = 0;

  override start(): void {
    Event.on(EventKeyEnum.PILOTBAGSELECT, this.redraw, this);
    Event.on(EventKeyEnum.TORVIKUPDATE, this.onUnitChange, this);
    // The price counts what is in the bag, so a change there has to reach the panel too.
    Event.on(EventKeyEnum.change_bag_propertyList, this.redraw, this);
    Event.on(EventKeyEnum.login_succ, this.fill, this);
    this.node.on(NodeEvent.sizeChanged, this.arrange, this);
    // Sets the number of columns before fill builds the list and scrolls to a card in it.
    this.arrange();
    this.fill();
  }

  override onDestroy(): void {
    // The choice outlives this screen, as pilotHelper holds it, so it is put back on leaving.
    pilotHelper.setPilotByIndex(0);
  }

  /** The order of the list stays as it is for as long as the screen is open. */
  private fill(): void {
    const { _list } = this.$ui;
    // After a login with the screen open, asks for the pilot who was on show. On the first run
    // shownId is 0 and nothing is asked for here.
    if (this.shownId) pilotHelper.setPilotById(this.shownId);
    const rows = pilotHelper.getAllPilotDatas();
    pilotHelper.setAllPilotsDatas(rows);
    const index = pilotHelper.setPilotByIndexNormal(rows);
    // Heard once: an older copy of this screen, which ends as the new one opens, mustn't forget it.
    pilotHelper.setPilotById(0);
    _list.$ScrollViewE.initScrollview(rows, 'pilotItem');
    // The index counts in the rows given to the list just above, so both must keep the same order.
    _list.$ScrollViewE.scrollToIndex(index, 0, false);
    this.showPilot();
  }

  /** Pilots that came or changed by whatever way. */
  private onUnitChange(change: UnitChange): void {
    if (change === 'updateHeroData') this.redraw();
  }

  /**
   * Works with the rows that the list already has. Only fill asks for them again, which is how the
   * order holds while pilots change.
   */
  private redraw(): void {
    this.$ui._list.$ScrollViewE.refreshScrollview();
    this.showPilot();
  }

  private get row(): PilotRow {
    return pilotHelper.chosen().row;
  }

  /**
   * Undefined for a pilot who isn't owned. Level and star can be missing in a record too, hence
   * the fallbacks wherever they are read.
   */
  private get pilot(): PilotRecord | undefined {
    return pilotHelper.chosen().pilot;
  }

  // ---- who it is

  private showPilot(): void {
    const { row, pilot } = this;
    const { Loader, heroData, pilotData } = AppMain.Invoke;
    const { $ui } = this;
    const id = row.id;
    const quality = row.quality;
    const owned = Object.keys(pilotData.getMap(true)).length;
    $ui._txtCollected.$i18nLabel.init('6_pilot_10003', [owned, pilotHelper.getAllPilotsDatas().length]);
    $ui._txtName.$i18nLabel.init(row.name);
    // Without a record this shows 0 stars, while showStrength and showSpecialBonus reckon with 1,
    // so that they have values to tell.
    $ui._stars.$starsPrefab.setStar(pilot?.star ?? 0);
    // Both texts are filled whatever the height of the window, so arrange can switch _txtStory on
    // later without filling it.
    for (const told of [$ui._txtStory, $ui._txtTold]) {
      told.$i18nLabel.init(`${row.name}_story`);
    }
    $ui._slots.active = Boolean(pilot);
    // Until there are stars, a word about them.
    $ui._txtWho.$i18nLabel.init(pilot ? '' : `${row.name}_text`);
    Loader.loadSpriteFrame(`${images}quality${quality}`, $ui._quality.$Sprite);
    Loader.loadSpriteFrame(`$bundleRes/public/itemInfoColorBg/${quality}`, $ui._ground.$Sprite);
    // When no unit is found, the head hides and the stage gets 0 as its hero.
    const unit = heroData.getMap(true)[pilot?.heroIdAlias ?? ''];
    $ui._head.active = Boolean(unit);
    if (unit) Loader.loadSpriteFrame(`$bundleRes/public/heroHead/${unit.id}`, $ui._head.$Sprite);
    $ui._stage.$pilotStage.show(id, unit?.id ?? 0, Boolean(pilot));
    this.showStrength(id, pilot);
    this.showSkill(row.skill);
    this.showPartners(row);
    this.showAbout();
    this.showWayOn(row, pilot);
    // News about the same pilot, such as a new level, leaves an open story alone; another pilot
    // closes it. This has to come after showStrength, which compares with the old shownId.
    if (id === this.shownId) return;
    $ui._story.active = false;
    this.shownId = id;
  }

  /**
   * For somebody not owned it makes up a record with 1 star and level 0, so the player can see
   * attributes and power before paying. If the cap for 1 star is 20, the panel then reads 0 / 20
   * over an empty bar.
   */
  private showStrength(id: number, pilot: PilotRecord | undefined): void {
    const { Loader, PropertyMgr, heroData } = AppMain.Invoke;
    const { $ui } = this;
    const level = pilot?.level ?? 0;
    const cap = pilotHelper.growth().levelCap(pilot?.star ?? 1);
    $ui._txtLevel.$i18nLabel.init('6_pilot_10014', [level]);
    $ui._txtCap.$Label.string = ` / ${cap}`;
    $ui._level.$ProgressBar.progress = level / cap;
    const record = pilot ?? { id, idAlias: pilotKey(id), star: 1, level: 0 };
    const attributes = heroData.getSinglePilotAttr(record);
    const power = heroData.getSinglePilotCombat(attributes);
    // The power of another pilot is set with jumpTo, since its difference from the last one isn't
    // a gain.
    if (id === this.shownId) $ui._txtPower.$UpdateLabelValue.value = power;
    else $ui._txtPower.$UpdateLabelValue.jumpTo(power);
    const names = Object.keys(attributes);
    // There are two places, filled in the key order of attributes. With a single attribute the
    // second place hides.
    for (const index of [0, 1]) {
      const attr = names[index];
      $ui[`_attr${index}`].active = attr !== undefined;
      if (!attr) continue;
      Loader.loadSpriteFrame(PropertyMgr.getPropertyIcon(attr), $ui[`_sign${index}`].$Sprite);
      $ui[`_attrName${index}`].$i18nLabel.init(attr);
      const value = PropertyMgr.shownValue(attr, attributes[attr]);
      $ui[`_attrValue${index}`].$i18nLabel.init('6_pilot_10015', [value]);
    }
  }

  private showSkill(skill: number): void {
    const { _skill, _txtSkillName, _txtSkill } = this.$ui;
    const row = AppMain.Invoke.Config.get('skill_desc')?.getRowFromColName('id', skill);
    if (!row) return;
    AppMain.Invoke.Loader.loadSpriteFrame(`$bundleRes/public/skillico/${row.icon}`, _skill.$Sprite);
    _txtSkillName.$i18nLabel.init(row.name);
    _txtSkill.$i18nLabel.init(row.base_desc);
  }

  // ---- special bonus and bond

  private showPartners(row: PilotRow): void {
    const { Config, Loader } = AppMain.Invoke;
    const { $ui } = this;
    // The list in the table may name the pilot too, who is no partner of their own: for pilot 5
    // with 5, 8 and 9, the heads are 8 and 9 and the third place hides.
    const partners = row.fetter_pilot_id.filter((id) => id !== row.id);
    $ui._tab2.active = $ui._partners.active = partners.length > 0;
    // The bond page has no tab now, so the page must be 1 before showAbout draws it.
    if (!partners.length) this.page = 1;
    // Goes through the places and not the partners, so that places left over from the pilot before
    // are hidden.
    for (let index = 0; index < mostHeads; index++) {
      const id = partners[index];
      const place = $ui[`_partner${index}`];
      place.active = id !== undefined;
      if (!id) continue;
      // A partner who isn't owned counts as 0 stars, which grays the head and hides the star.
      const star = pilotHelper.getPilotSerDataById(id)?.star ?? 0;
      Loader.loadSpriteFrame(`$bundleRes/public/pilotHead/${id}`, $ui[`_head${index}`].$Sprite);
      $ui[`_partnerName${index}`].$i18nLabel.init(Config.getRowAttr('pilot', 'id', id, 'name') ?? '');
      $ui[`_partnerStars${index}`].$i18nLabel.init('6_pilot_10014', [star]);
      $ui[`_partnerStar${index}`].active = star > 0;
      GrayTool.grayNode($ui[`_head${index}`], !star);
    }
  }

  private showAbout(): void {
    const { $ui, page } = this;
    $ui[`_tab${page}`].$Toggle.isChecked = true;
    // Hidden first, because only a special bonus with an effect switches it on again.
    $ui._special.active = false;
    if (page === 1) this.showSpecialBonus();
    else this.showBond();
    $ui._about.$ScrollView.scrollToTop();
  }

  private showSpecialBonus(): void {
    const { _txtAbout, _special } = this.$ui;
    const id = this.row.id;
    const star = this.pilot?.star ?? 1;
    const row = pilotHelper.growth().starRow(id, star);
    const desc = nested(row?.desc ?? '');
    // A star without an effect has only its description, and the bar stays hidden as showAbout
    // left it.
    if (!row?.effect_type) return _txtAbout.$i18nLabel.init('6_pilot_10026', [desc]);
    const { haveNum, maxNum, attrMap } = pilotHelper.getPilotSpecAdd({ id, idAlias: pilotKey(id), star });
    // What goes beyond the maximum doesn't count: with 7 of at most 5 and a value of 20, the text
    // tells 5 / 5 and + 100, and the bar is full.
    const have = Math.min(haveNum, maxNum);
    const bonus = Object.entries(attrMap).map(([attr, value]) => `${nested(attr)} + ${inThousands(value * have)} `);
    _txtAbout.$i18nLabel.init('6_pilot_10025', [desc, `${have} / ${maxNum}`, bonus.join('')]);
    _special.active = true;
    _special.$ProgressBar.progress = have / maxNum;
  }

  private showBond(): void {
    const { fetterDescArr } = AppMain.Invoke.heroData.getPilotFetterInfos(this.row.id);
    // The lines are translated here already, because they are joined and handed on as one
    // argument. The text of each depends on whether that bond is up.
    const lines = fetterDescArr.map(({ desc, isFetterUp }) =>
      i18nMgr._getLabel(isFetterUp ? '6_pilot_10016' : '6_pilot_10017', [nested(desc)]),
    );
    this.$ui._txtAbout.$i18nLabel.init('6_pilot_10014', [lines.join('').trimEnd()]);
  }

  private openPage(page: Page): void {
    this.page = page;
    this.showAbout();
  }

  _onTab1TouchEnd(): void {
    this.openPage(1);
  }

  _onTab2TouchEnd(): void {
    this.openPage(2);
  }

  // ---- the way on

  private showWayOn(row: PilotRow, pilot: PilotRecord | undefined): void {
    const { $ui } = this;
    $ui._owned.active = Boolean(pilot);
    $ui._stranger.active = !pilot;
    // Leaves before the growth is asked about, which needs a record.
    if (!pilot) return this.showPrice(row);
    const growth = pilotHelper.growth();
    // At the top level the button stays and reads MAX, and its handler ignores the touch.
    const isTop = (pilot.level ?? 0) >= growth.topLevel(pilot.id);
    // Must be settled before _btnLevel is placed, as that reads it to begin at 158 or at 0.
    $ui._btnStar.active = growth.mayStarUp(pilot);
    // Alone, it takes the whole row.
    $ui._btnLevel.$Widget.place = { ...$ui._btnLevel.$Widget.place, left: $ui._btnStar.active ? besideStar : 0 };
    $ui._btnStar.$Reminder.refreshReminder(Kind.PILOTBAG_UPSTAR, pilot.idAlias);
    $ui._btnLevel.$Reminder.refreshReminder(Kind.PILOTBAG_UPGRADE, pilot.idAlias);
    if (isTop) $ui._txtLevelUp.$i18nLabel.init('6_pilot_10014', ['MAX']);
    else $ui._txtLevelUp.$i18nLabel.init('6_pilot_10019');
  }

  private showPrice(row: PilotRow): void {
    const { _cost, _txtCost, _btnManufacture } = this.$ui;
    // Only the first entry of the price is shown, the same one that the button checks. With no
    // entry at all, the icon and the count hide and the button is lit.
    const [first] = row.unlock_cost;
    _btnManufacture.$Reminder.refreshReminder(Kind.PILOTBAG_UNLOCK, row.id);
    _cost.active = _txtCost.active = Boolean(first);
    lightAmber(_btnManufacture, !first || AppMain.Invoke.Bag.covers(first));
    if (!first) return;
    _cost.$itemIconPrefab.setData({ id: first.id, isClickShowInfo: true });
    // Owned before the slash and needed after it: 3 of 10 reads 3/10, in red.
    _txtCost.$Label.string = `${inThousands(AppMain.Invoke.Bag.getPropertyCount(first.id))}/${inThousands(first.num)}`;
    _txtCost.$Label.color = AppMain.Invoke.Bag.covers(first) ? '#ffffff' : '#ff4d4f';
  }

  _onBtnManufactureTouchEnd(): void {
    const { row } = this;
    // Kept for the callback, as another pilot may be chosen before the answer comes.
    const id = row.id;
    if (!checkCosts(row.unlock_cost.slice(0, 1))) return;
    pilotHelper.pilotUnlock({ id }, () => this.welcome(id));
  }

  /**
   * Called back by pilotUnlock, by which time the screen may have closed; hence the decorator.
   */
  @isComponentValid
  private welcome(id: number): void {
    getItems.show({ getItemList: [{ id }] });
    this.redraw();
    this.$ui._stage.$pilotStage.beGlad();
  }

  _onBtnStarTouchEnd(): void {
    if (this.pilot) AppMain.Invoke.Loader.loadPrefab(`${folder}pilotUpStarPrefab`, 'Canvas');
  }

  _onBtnLevelTouchEnd(): void {
    const { pilot } = this;
    // The button can be touched at the top level too, so the level is checked again here.
    if (!pilot || (pilot.level ?? 0) >= pilotHelper.growth().topLevel(pilot.id)) return;
    // The popup gets no id. It reads pilotHelper.chosen() itself, so the choice decides who is
    // trained.
    AppMain.Invoke.Loader.loadPrefab(`${folder}pilotStrongUpPrefab`, 'Canvas');
  }

  // ---- voice and story

  _onBtnVoiceTouchEnd(): void {
    this.speak();
  }

  _onFigureTouchEnd(): void {
    this.speak();
  }

  /**
   * Line and story give way to each other: speaking closes the story, and the story button hides
   * the line. When playVoice returns no line, everything stays as it is.
   */
  private speak(): void {
    const line = playVoice(this.row.sound_ex);
    if (!line) return;
    const { _line, _story, _txtLine, _stage } = this.$ui;
    _stage.$pilotStage.beGlad();
    _txtLine.$i18nLabel.init(line);
    _story.active = false;
    _line.active = true;
    slideIn(_line, { y: -12 });
    // Without this, the timer of an earlier line would cut the new one short: spoken again after 3
    // seconds, it would vanish half a second later.
    this.unschedule(this.fallSilent);
    this.scheduleOnce(this.fallSilent, lineSeconds);
  }

  /**
   * Kept in a field so that unschedule gets the very function that scheduleOnce got.
   */
  private readonly fallSilent = () => {
    this.$ui._line.active = false;
  };

  _onBtnStoryTouchEnd(): void {
    const { _story, _line } = this.$ui;
    _story.active = !_story.active;
    if (_story.active) slideIn(_story, { y: -12 });
    // The timer from speak may still be running; it then hides a line that is hidden already.
    _line.active = false;
  }

  _onBtnHelpTouchEnd(): void {
    Help.i18nShow('6_pilot_10013', 'pilot_tips');
  }

  _onBtnRecruitTouchEnd(): void {
    // Set before the jump, which itself carries only the place to go to.
    buildHelper.setJumpBuildType(buildEnmu.pilotBuild);
    JumpManager.jump(to.BUILD);
  }

  // ---- places

  private arrange(): void {
    const { _shelf, _list, _tools, _stage, _txtStory, _btnStory } = this.$ui;
    // A window 1600 wide gets 3 columns on a shelf of 358, one 1400 wide gets 2 on a shelf of 246.
    const { columns, width } = this.node.width >= 1500 ? wide : narrow;
    // From a height of 880 on the story stands on the panel; below that the button takes its
    // place, so exactly one of the two is active.
    _txtStory.active = this.node.height >= storyFrom;
    _btnStory.active = !_txtStory.active;
    _shelf.width = width;
    _list.width = width - 20;
    _list.$ScrollViewE.itemCellCount = columns;
    _list.$ScrollViewE.refreshScrollview();
    // Begins 16 beside the shelf, at 262 or 374, and keeps the rest of its place.
    _tools.$Widget.place = { ..._tools.$Widget.place, left: width + 16 };
    // Between the list and the panel.
    _stage.$Widget.place = { ..._stage.$Widget.place, centerX: (width - 418) / 2 };
    // Grows with the height of the window up to 1.2: 720 gives 1, while 900 would give 1.25 and is
    // held at 1.2.
    _stage.scale = Math.min(1.2, this.node.height / 720);
  }
}

/**
 * Marks a key that goes into another text as an argument, so that it is translated there too.
 */
const nested = (key: string) => `<LAN>${key}</LAN>`;
