/*
 * Carries out the commands typed into a popup. Giving items and setting the player go to the
 * server through requestOnce; the rest act in the client, by a jump, a prefab, a battle event or
 * values left in BattleData. Numeric commands read their boxes through numbers(), and commands
 * that bring up another prefab go through open(), which closes this panel first. The camera values
 * outlive the panel, because the camera editor reads them from BattleData when it starts.
 */
import { BattleData } from '../../battle/BattleData';
import { BattleMgr } from '../../battle/BattleMgr';
import { JumpManager } from '../../data/jumps/JumpManager';
import { assets } from '../../engine/assets/assets';
import { AppMain } from '../../foundation/AppMain';
import { TooltipText } from '../../foundation/dialogs/TooltipText';
import { EventKeyEnum } from '../../foundation/EventKeyEnum';
import { Event } from '../../foundation/EventManager';
import { escapeText } from '../../foundation/i18n/escapeText';
import { amberButton, button, input, popup } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { type Piece, row, screen, text } from '../../foundation/layout/pieces';
import { Thor } from '../../foundation/ui/Thor';
import { getItems } from '../../home/items/rewards/getItems';
import { requestOnce } from '../../net/requestOnce';

/** The developers' command panel. */
export class GM extends Thor {
  _onBtnGiveTouchEnd(): void {
    // numbers() gives null for bad input, which becomes an empty list here. An empty count is
    // undefined and so turns into 1, while a typed 0 stays 0: the boxes "1001" and "" send id 1001
    // with num 1.
    const [id, num = 1] = this.numbers('_editItem', '_editCount') ?? [];
    // Stops on a rejected input, an empty id and an id of 0 alike.
    if (!id) return;
    requestOnce('game.testHandler.giveItems', { items: [{ id, num }] }, ({ rewards }) => {
      getItems.show({ getItemList: rewards });
    });
  }

  _onBtnPlayerTouchEnd(): void {
    const [level, vip] = this.numbers('_editLevel', '_editVip') ?? [];
    // One empty box is allowed and goes out as undefined. The test is for undefined and not for a
    // falsy value, so that a typed 0 still counts as a setting.
    if (level === undefined && vip === undefined) return;
    requestOnce('game.testHandler.setPlayer', { level, vip }, () => TooltipText.i18nShow('dev_done'));
  }

  _onBtnJumpTouchEnd(): void {
    const target = this.$ui._editJump.$EditBox.string.trim();
    // Digits alone are a jump id, so "12" jumps. Other text is taken as a prefab path and opened
    // only when assets knows it; an empty box also takes that way, since the pattern needs at
    // least one digit.
    if (/^\d+$/.test(target)) {
      this.close();
      JumpManager.jump(target);
    } else if (assets.hasPrefab(target)) this.open(target);
    else TooltipText.i18nShow('dev_unknownScreen', [escapeText(target)]);
  }

  /** The stage goes straight to the end of the battle, as by the skip button. */
  _onBtnBattleTouchEnd(): void {
    if (!BattleMgr.isPlayingBattle()) {
      TooltipText.i18nShow('dev_noBattle');
      return;
    }
    this.close();
    Event.emit(EventKeyEnum.battle_skip);
  }

  /** A battle opens with the editor over it; over one that runs it opens at once. */
  _onBtnCameraTouchEnd(): void {
    const text = (name: string) => this.$ui[name].$EditBox.string.trim();
    // The four values are overwritten on each press, empty boxes included, so leaving a box empty
    // takes back an earlier choice. The editor imports a skeleton only when both the id and the
    // animation name of its pair are filled.
    BattleData.import3dCameraHeroId = text('_editHero');
    BattleData.import3dCameraAnimName = text('_editAnimation');
    BattleData.import3dCameraTechId = text('_editTech');
    BattleData.importCameraShipAni = text('_editShipAnimation');
    // Without a battle the press only stores the values and shows a message.
    if (BattleMgr.isPlayingBattle()) this.open('testScene/prefabs/cfgSkillCameraEvent');
    else TooltipText.i18nShow('dev_nextBattle');
  }

  _onBtnListsTouchEnd(): void {
    this.open('testScene/prefabs/listDebug');
  }

  _onBtnPiecesTouchEnd(): void {
    this.open('testScene/prefabs/layoutPieces');
  }

  /** Not as a full screen: that would put the login screen away for good. */
  private open(path: string): void {
    // The path was read from its box before this call, so nothing here needs the panel's nodes
    // once it is closed.
    this.close();
    AppMain.Invoke.Loader.loadPrefab(path, 'Canvas');
  }

  /** What stands in the boxes; nothing for an empty one. One that holds no number stops the command. */
  private numbers(...names: string[]): (number | undefined)[] | null {
    const texts = names.map((name) => this.$ui[name].$EditBox.string.trim());
    // All boxes are checked before one is converted, so a single bad box rejects the whole
    // command. "12" gives 12, "" gives undefined and "0" gives 0, since a non-empty string is
    // truthy; "-3" and "1.5" fail, as only digits pass.
    if (texts.every((text) => /^\d*$/.test(text))) return texts.map((text) => (text ? Number(text) : undefined));
    TooltipText.i18nShow('dev_badNumber');
    return null;
  }
}

const width = 852;
const height = 50;

/** One command: what it is about, what it needs, and its button. */
const command = (key: string, fields: Piece[], run: Piece): Piece =>
  row(key, { width, height }, [
    text('caption', { key, size: 18, color: color.dim, width: 142, align: 'left' }),
    row('fields', { width: 534, height }, fields),
    run,
  ]);

const field = (name: string, hint: string, part: number) =>
  input(name, { hint, size: 18, width: (534 - (part - 1) * 8) / part, height });
/**
 * Two of these fill the fields area: 263 + 8 + 263 = 534.
 */
const number = (name: string, hint: string) => input(name, { hint, size: 18, kind: 'number', width: 263, height });
const run = { width: 160, size: 18 };

/**
 * The order here is the order on the screen, from top to bottom.
 */
const commands = [
  command(
    'dev_items',
    [number('_editItem', 'dev_itemId'), number('_editCount', 'dev_count')],
    amberButton('_btnGive', 'dev_give', run),
  ),
  command(
    'dev_player',
    [number('_editLevel', 'dev_level'), number('_editVip', 'dev_vip')],
    button('_btnPlayer', 'dev_set', run),
  ),
  command('dev_jump', [field('_editJump', 'dev_jumpTo', 1)], button('_btnJump', 'dev_open', run)),
  command(
    'dev_camera',
    [
      field('_editHero', 'dev_heroId', 4),
      field('_editAnimation', 'dev_animation', 4),
      field('_editTech', 'dev_techId', 4),
      field('_editShipAnimation', 'dev_animation', 4),
    ],
    button('_btnCamera', 'dev_edit', run),
  ),
];

export default screen(GM, [
  popup('dev_gm', { width: 900, height: 430 }, [
    ...commands.map((piece, i) => () => {
      const node = piece();
      // The four rows stand at 150, 84, 18 and -48. A step of 66 with rows 50 high leaves 16
      // between them, and a fifth row would come to -114, nearer the page buttons at the bottom.
      node.y = 150 - i * 66;
      return node;
    }),
    row('pages', { left: 0, right: 0, bottom: 0, height, gap: 14 }, [
      button('_btnBattle', 'dev_endBattle', { width: 274 }),
      button('_btnLists', 'dev_lists', { width: 274 }),
      button('_btnPieces', 'dev_pieces', { width: 274 }),
    ]),
  ]),
]);
