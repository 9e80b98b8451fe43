/*
 * Checks the config tables as data: that their shape is even, that ids, items, texts and pictures
 * they name exist, and that values which should grow from row to row do so. Most tests gather a
 * list of described faults and expect it to be empty, so one run shows all the faults of a test
 * and not just the first. `faults` walks a column and leaves out empty cells, `has` answers
 * whether a column holds a value, and `broken` words the message. Some tests compare neighbouring
 * rows, so the order of rows in a table matters.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { describe, expect, it } from 'vitest';
import { hasIcon } from '../art/icons/icons';
import { itemKinds } from '../art/items/kinds';
import { Code } from '../server/codes';
import { tables } from '.';
import { texts } from './languages';

type Row = Record<string, unknown>;
/**
 * Widens the type so that tables can be looked up by names known only at run time, such as those
 * in `references`.
 */
const allTables: Record<string, object[]> = tables;
/**
 * The cast hides a wrong name from the type checker: it gives undefined, and the caller fails when
 * it goes through the rows.
 */
const rowsOf = (table: string) => allTables[table] as Row[];

/** Every plain value of a cell, however deep its lists. */
const values = (cell: unknown): unknown[] => (Array.isArray(cell) ? cell.flatMap(values) : [cell]);
/**
 * Empty text, 0, '0', null and undefined all stand for "nothing here", so a cell with one of them
 * needs no target. False counts as set.
 */
const isSet = (value: unknown) => value !== '' && value !== 0 && value !== '0' && value != null;

/**
 * Rows are counted from 1, and the value of the row's first column, often its id, is added to make
 * it easy to find.
 */
const broken = (table: string, index: number, column: string, what: unknown) =>
  `${table}, row ${index + 1} (${Object.values(rowsOf(table)[index])[0]}), column ${column}: ${JSON.stringify(what)}`;

/** Faults of one column, cell by cell. */
function faults(table: string, column: string, isFine: (value: unknown, row: Row) => boolean): string[] {
  // Lists are taken apart first, so one bad id among five gives one message that names just that
  // id. `isFine` gets the whole row as well, for checks that depend on another column.
  return rowsOf(table).flatMap((row, index) =>
    values(row[column])
      .filter((value) => isSet(value) && !isFine(value, row))
      .map((value) => broken(table, index, column, value)),
  );
}

/**
 * Keeps one set of values for each column asked about, so that many references to `item.id` read
 * that table only once. It is never renewed, so tables must stay unchanged while the tests run.
 */
const idSets = new Map<string, Set<string>>();
/**
 * Compares as strings, so the number 7001 matches the text '7001'. Lists in the target column are
 * taken apart too: a value is found if it stands anywhere in them.
 */
function has(table: string, column: string, value: unknown): boolean {
  const key = `${table}.${column}`;
  if (!idSets.has(key)) idSets.set(key, new Set(rowsOf(table).flatMap((row) => values(row[column]).map(String))));
  return idSets.get(key)!.has(String(value));
}

/** Columns that name rows of other tables. */
const references: Record<string, string | string[]> = {
  'item.obtain': 'jump.id',
  'itemPiece.id': 'item.id',
  'itemPiece.drop': 'dropGroup.id',
  'itemPiece.hero': 'hero.id',
  'itemEquip.id': 'item.id',
  'itemEquip.second_group': 'equip_sub_attr.id',
  'itemEquip.skill_group': 'equip_skill_group.id',
  'equip_skill_group.skill_id': 'equip_skill_desc.id',
  'equip_skill_desc.id': 'skillPassive.id',
  'tactics_chip.id': 'item.id',
  'tactics_chip.next_id': 'tactics_chip.id',
  'tactics_chip_skill.skill': 'skillPassive.id',
  'jump.unlock_id': 'unlock.id',
  'activity_main_show.system_open_id': 'unlock.id',
  'activity_main_show.jump_id': 'jump.id',
  'wanderingText.superlink': 'jump.id',
  'summon.system_open': 'unlock.id',
  'summon.summon_drop': 'dropGroup.id',
  'summon.hero_show': 'hero.id',
  'hero.activeSkill': 'C_skillActive.id',
  'hero.passiveSkill': 'skill_lev.skill_group_id',
  'hero.charact_skill': 'skill_desc.id',
  'hero.id': 'heroGrow.heroID',
  'hero.spineBones': 'spineAnimetor.id',
  'heroIndex.id': 'hero.id',
  'hero_star.bid': 'hero.id',
  'heroFettersattr.heroes': 'hero.id',
  'heroDataItem.item_id': 'item.id',
  'C_skillActive.missile': 'missile.id',
  'skillActive.buff': 'skillBuff.id',
  'skillBuff.type': 'skillBuffType.id',
  // a robot's skill is described level by level
  'skill_desc.id': ['skill_lev.skill_group_id', 'skill_lev.skill_id'],
  'reform.skill_id': 'skillPassive.id',
  'reform_skill_lev.skill_id': 'skillPassive.id',
  'monster.skill_show': 'skill_desc.id',
  'robot_lev.monster1': 'hero.id',
  'robot_lev.monster6': 'hero.id',
  'combat_halo.combat_halo_show_id': 'combat_halo_show.id',
  'strategyLineup.hero': 'hero.id',
  'strategyLineup.mothership': 'mothership_tech.type',
  'strategyLineup.reinforce': 'reinforce_robot_make.id',
  'pilot.id': 'item.id',
  'pilot.skill': 'skill_desc.id',
  'pilot.fetterid': 'pilot_fetter.id',
  'pilot.lev_type': 'pilot_lev.type',
  'pilot.step_type': 'pilot_lev_step.id',
  'mothership_tech.skills': 'mothership_skill.id',
  'tactics_lev.skill_id': 'tactics_skill.id',
  'reinforce_robot_make.id': 'item.id',
  'reinforce_robot_skill.skill': 'skill_desc.id',
  'principal_chapter.event1': 'prcipal_event.event_id',
  'principal_chapter.event2': 'prcipal_event.event_id',
  'principal_chapter.event3': 'prcipal_event.event_id',
  'prcipal_event.after_talk_id': 'principal_talk.id',
  'prcipal_event.random_events': 'prcipal_event.event_id',
  'principal_renown_chapter.camp_id': 'principal_renown.camp_id',
  'prcipal_event.unit_id': 'npc.group',
  'Virtual_drill_floor.npc_group': 'npc.group',
  'fb_battle_lev.unit_id': 'npc.group',
  'fb_madestroy_lev.unit_id': 'npc.group',
  'fb_worldboss_lev.unit_id': 'npc.group',
  'fb_fort_floor.unit_id': 'npc.group',
  'fb_cracks_lev.unit_id': 'npc.group',
  'fb_cracks_lev.cond_info': 'fb_cracks_condition.id',
  'fb_config.show_reward': 'item.id',
  'story_challenge.monster': 'npc.group',
  'infi_challenge_stage.monster': 'npc.group',
  'event_boss_dmg.monster': 'npc.group',
  'event_boss_dmg.boost_hero': 'hero.id',
  'guide.item': 'item.id',
  'guildBoss.monster': 'npc.group',
  'guildBossReward.reward_1': 'drop.id',
  'guildBossWeek.reward': 'drop.id',
  'guild_adv_enemy.unit_id': 'npc.group',
  'avatarConfig.unlockid': 'heroIndex.id',
  'avatarConfig.jump_id': 'jump.id',
  'headframeConfig.jump_id': 'jump.id',
  'honorConfig.jump_id': 'jump.id',
  'dispatch_lev.task': 'task.id',
  'tradeCity.makes': 'tradeGoods.id',
  'tradeCity.ways': 'tradeCity.id',
  'task.target_ui': 'jump.id',
  'task.quest_unlock_num': 'task.id',
  'taskAchi.list': 'task.id',
  'taskday.goal_id': 'task.id',
  'daysum.goal_id': 'task.id',
  'torvik_road.id': 'task.id',
  'passConfig.quest_show': 'task.id',
  'passConfig.unlock_param_1': 'pay.id',
  'passRewardConfig.id': 'passConfig.id',
  'monthlyCard.pay': 'pay.id',
  'monthlyCard.drop_buy': 'dropGroup.id',
  'vip.monthly_card_1_extra_drop': 'dropGroup.id',
  'vip.monthly_card_2_extra_drop': 'dropGroup.id',
  'pay.drop': 'dropGroup.id',
  'rechargeDaily.pay': 'pay.id',
  'rechargeDaily.drop': 'dropGroup.id',
  'rechargeWeekly.pay': 'pay.id',
  'rechargeWeekly.drop': 'dropGroup.id',
  'rechargeMonthly.pay': 'pay.id',
  'rechargeMonthly.drop': 'dropGroup.id',
  'rechargeOpen.pay': 'pay.id',
  'rechargeOpen.drop': 'dropGroup.id',
  'rechargeShop.pay': 'pay.id',
  'rechargeShop.drop': 'dropGroup.id',
  'DailyRecharge.drop': 'dropGroup.id',
  'chargePrivilege.id': 'pay.id',
  'fristRecharge.hero': 'hero.id',
  'giftpush.payid': 'pay.id',
  'activityLevelConfig.pay': 'pay.id',
  'activitySupplyConfig.pay': 'pay.id',
  'activityEveryday.pay': 'pay.id',
  'openWeekGift.pay': 'pay.id',
  'activity_eventStarUp.pay': 'pay.id',
  'activity_eventStarUp.eventHero': 'hero.id',
  'acHeroStarUpConfig.apply': 'heroIndex.id',
  'summonPilotUp.pilot': 'pilot.id',
};

/**
 * A cell may hold several keys with commas between them, and each must have a text that isn't
 * empty in every language. With 'a,b', a missing translation of b makes the whole cell fail.
 */
const isText = (value: unknown) =>
  String(value)
    .split(',')
    .every((key) => texts[key]?.every(Boolean));

/** What is named like a text, or like a key, and is none. */
const noTexts = [
  ...['guide.pages', 'guildConfig.id', 'wishingConfig.name', 'guildFlag.smallname', 'sevenday.name'],
  ...['fb_madestroy_score.score_desc', 'heroIndex.desctext', 'bagMax.name', 'public.name', 'comShopConfig.name'],
];

/**
 * Columns that hold language keys: by their name, or since their cells hold some; a single one among others is a word that
 * happens to be a key. The rows of settings have names of their own.
 */
function hasTexts(table: string, column: string): boolean {
  // Exceptions come first, since many of them, like `heroIndex.desctext`, would be taken for texts
  // by the ending of their name in the next step.
  if (noTexts.includes(`${table}.${column}`) || (/config$/i.test(table) && column === 'name')) return false;
  if (/(name|desc|text|title|tips)$/i.test(column)) return true;
  // Lists become text with commas here, which `isText` splits again, so a list of keys counts like
  // a cell that names them in a row.
  const cells = rowsOf(table).flatMap((row) => (isSet(row[column]) ? [String(row[column])] : []));
  const keys = cells.filter(isText);
  // Two different keys are enough to make it a column of texts, and then its other strings must be
  // keys as well. With a single key it counts only if no filled cell holds anything else: 'a', 'a'
  // is such a column, 'a', 'a', 'x7' is not if x7 is no key.
  return new Set(keys).size > 1 || (keys.length > 0 && keys.length === cells.length);
}

describe('config tables', () => {
  it('have rows, all with the same columns', () => {
    const odd = Object.entries(tables).flatMap(([table, rows]) => {
      // Sorted, so that only the set of columns counts and not the order they are written in.
      const columns = Object.keys(rows[0] ?? {})
        .sort()
        .join();
      // Without a first row there are no columns to compare. The test of texts further down also
      // takes its columns from the first row, so it needs this to hold.
      if (!columns) return [`${table} is empty`];
      return rows.flatMap((row, index) =>
        Object.keys(row).sort().join() === columns ? [] : [broken(table, index, 'all', Object.keys(row))],
      );
    });
    expect(odd).toEqual([]);
  });

  it('are there for every lookup in the code', () => {
    const source = `${import.meta.dirname}/../src`;
    const files = readdirSync(source, { recursive: true, encoding: 'utf8' }).filter((file) =>
      /(?<!\.test)\.ts$/.test(file),
    );
    // Finds calls such as `tables.get('hero')` or `Config.getRow<Hero>('hero')` in the source
    // text. The name must be the first argument and a literal in single quotes; one that comes
    // from a variable is not looked at.
    const unknown = files.flatMap((file) =>
      [
        ...readFileSync(`${source}/${file}`, 'utf8').matchAll(
          /(?:Config|tables)\s*\.(?:get\w*|forEachTable)(?:<[^()]*>)?\(\s*'(\w+)'/g,
        ),
      ]
        .map(([, table]) => table)
        .filter((table) => !allTables[table])
        .map((table) => `${table} in ${file}`),
    );
    expect(unknown).toEqual([]);
  });

  it('name only rows that exist', () => {
    const missing = Object.entries(references).flatMap(([from, to]) => {
      const [table, column] = from.split('.') as [string, string];
      // One target and a list of targets are brought to the same form. One match is enough: a
      // `skill_desc.id` may be a group or a single skill of `skill_lev`.
      const targets = [to].flat().map((one) => one.split('.') as [string, string]);
      return faults(table, column, (value) => targets.some(([target, key]) => has(target, key, value)));
    });
    expect(missing, 'no row has these ids: add it, or name another').toEqual([]);
  });

  it('give and cost only items that exist, at least one of them', () => {
    // Entries are known by their shape, not by the column, so a new column with costs or gifts is
    // checked without being listed anywhere. `values` opens lists but not objects, so an entry has
    // to stand in the cell itself or in its lists.
    const isEntry = (value: unknown): value is { id: number; num: number } =>
      typeof value === 'object' && value !== null && 'id' in value && 'num' in value;
    const wrong = Object.keys(tables).flatMap((table) =>
      rowsOf(table).flatMap((row, index) =>
        Object.entries(row).flatMap(([column, cell]) =>
          values(cell)
            .filter(isEntry)
            .filter(({ id, num }) => !has('item', 'id', id) || !(Number.isInteger(num) && num > 0))
            .map((entry) => broken(table, index, column, entry)),
        ),
      ),
    );
    expect(wrong).toEqual([]);
  });

  it('draw drops that exist and can give something', () => {
    // In `dropGroup` the list goes in pairs: at even places, counted from 0, a number from above 0
    // to 10,000, at odd places the id of a drop. In [10000, 7] the 7 must be an id in `drop`.
    const wrong = [
      ...rowsOf('dropGroup').flatMap((row, index) =>
        (row.drop as number[])
          .filter((value, place) => (place % 2 ? !has('drop', 'id', value) : value <= 0 || value > 10_000))
          .map((value) => broken('dropGroup', index, 'drop', value)),
      ),
      ...rowsOf('drop').flatMap((row, index) => {
        const cell = row.drop as number[];
        // Here the list goes in threes with the item's id in the middle, so the remainder of 1
        // picks it out, and the numbers around it must be above 0. An empty list is a fault as
        // well, since such a drop gives nothing.
        const isWrong =
          cell.length === 0 ||
          cell.length % 3 > 0 ||
          cell.some((value, place) => (place % 3 === 1 ? !has('item', 'id', value) : !(value > 0)));
        return isWrong ? [broken('drop', index, 'drop', cell)] : [];
      }),
    ];
    expect(wrong).toEqual([]);
  });

  it('show texts that every language has', () => {
    // Cells that are no strings pass, because a column chosen by its name may also hold numbers.
    const missing = Object.keys(tables).flatMap((table) =>
      Object.keys(rowsOf(table)[0])
        .filter((column) => hasTexts(table, column))
        .flatMap((column) => faults(table, column, (value) => typeof value !== 'string' || isText(value))),
    );
    // This column is left out of the check above by `noTexts`. What is asked of it is seven parts
    // between commas, whatever they say.
    const described = rowsOf('heroIndex').flatMap((row, index) =>
      String(row.desctext).split(',').length === 7 ? [] : [broken('heroIndex', index, 'desctext', row.desctext)],
    );
    expect([...missing, ...described], 'write them in a file of content/languages/').toEqual([]);
  });

  it('show pictures that are drawn', () => {
    // A picture is either a known kind with a tier, as in `name_3`, or a robot's head, or the
    // row's own id. The tier must be 0 to 5; without one, `Number(undefined)` is NaN, fails both
    // comparisons and the picture counts as not drawn.
    const drawn = (value: unknown, { id }: Row) => {
      const [name, tier] = String(value).split('_');
      const [, ofPilot] = /^dossier(\d+)$/.exec(name) ?? [];
      // A dossier is drawn as a photo, but only if its pilot exists: `dossier7001` becomes 'photo'
      // when the table of pilots has 7001. Otherwise the name stays as it is and has to pass as a
      // kind itself.
      const kind = ofPilot && has('pilot', 'id', Number(ofPilot)) ? 'photo' : name;
      return (itemKinds as readonly string[]).includes(kind)
        ? Number(tier) >= 0 && Number(tier) <= 5
        : has('hero', 'head', value) || value === `${id}`;
    };
    const signs = faults('jump', 'icon', (name) => hasIcon(String(name)));
    expect([...faults('item', 'img', drawn), ...faults('resources', 'img', drawn), ...signs]).toEqual([]);
  });

  it('tell the player why a request was refused', () => {
    // Goes by the codes of the server and asks for a text where the table has a row for one.
    // `isText` is called directly and not through `faults`, so an empty `lanid` is not passed
    // over.
    const silent = Object.entries(Code).filter(([, value]) =>
      rowsOf('code').some((row) => row.value === value && !isText(row.lanid)),
    );
    expect(silent, 'write `code_<number>` in content/languages/answers.ts').toEqual([]);
  });

  it('ask for more with every level', () => {
    // The third entry names the column that parts a table into ladders: `equip_upgrade` starts
    // anew with each star, so rows are compared only within one. An empty name means the whole
    // table is one ladder.
    for (const [table, column, ladder] of [
      ['playerLevel', 'exp', ''],
      ['vip', 'pay', ''],
      ['equip_upgrade', 'need_exp', 'star'],
    ] as const) {
      const rows = rowsOf(table);
      const falls = rows.flatMap((row, index) => {
        const before = rows[index - 1];
        // The last row of the table is let off, so it may hold any number. Before it each value
        // must be truly higher: 100, 200, 200, 0 fails at the third row, while 100, 200, 300, 0
        // passes.
        const isNext = before && (!ladder || before[ladder] === row[ladder]) && index < rows.length - 1;
        return isNext && Number(row[column]) <= Number(before[column])
          ? [broken(table, index, column, row[column])]
          : [];
      });
      expect(falls).toEqual([]);
    }
  });

  it('keep with every level what the one before gave', () => {
    for (const [table, column, ladder] of [
      ['heroDataLevel', 'add_stats', ''],
      ['heroDataLevel', 'add_hpper', ''],
      ['guildLevel', 'stats_bonus', ''],
      ['syncBonus', 'add_stats', ''],
      ['command_knowledge', 'atr', 'type'],
      ['command_upgrade', 'atr', 'type'],
    ] as const) {
      const rows = rowsOf(table);
      // The cell may be the object of gains itself or a list with it in front; both come out as
      // the object.
      const gains = rows.map((row) => [row[column]].flat()[0] as Record<string, number>);
      const losses = rows.flatMap((row, index) => {
        const isNext = index > 0 && (!ladder || rows[index - 1][ladder] === row[ladder]);
        // Unlike the test before, equal values are fine. An attribute that is gone counts as lost,
        // since undefined >= 5 is false, which is why the comparison is negated and not turned
        // into `<`. New attributes may join at any level. For the first row `isNext` is false, so
        // `gains[-1]` is never read.
        const lost = isNext && Object.entries(gains[index - 1]).some(([attr, gain]) => !(gains[index][attr] >= gain));
        return lost ? [broken(table, index, column, JSON.stringify(gains[index]))] : [];
      });
      expect(losses).toEqual([]);
    }
  });

  it('let each robot be built by what those before it have taught the industry', () => {
    let taught = 0;
    for (const { id, need_reinforce_lev, reinforce_exp } of tables.reinforce_robot_make) {
      // A level is reached by filling the one below it: a robot that needs level 3 needs the
      // `maxexp` of level 2. Where there is no level below, nothing is needed. `maxexp` is held
      // against all that was taught so far, so it is read as a running total.
      const needed = tables.reinforce_lev.find(({ lev }) => lev === need_reinforce_lev - 1)?.maxexp ?? 0;
      expect(taught, `robot ${id}`).toBeGreaterThanOrEqual(needed);
      // Star rows that cost nothing are left out of the sum.
      const stars = tables.reinforce_robot_star.filter((row) => row.id === id && row.cost.length);
      // Added only after the check, so a robot can't count on its own experience. The sum takes it
      // that the player has built all robots before this one and raised them through all their
      // paid stars, in the order of the table; moving a row changes what the others can rely on.
      taught += reinforce_exp + stars.reduce((sum, row) => sum + row.reinforce_exp, 0);
    }
  });
});
