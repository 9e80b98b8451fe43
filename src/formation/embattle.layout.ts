/*
 * Arranges the formation screen: the power in the top row, the grid with both sides in the middle,
 * titles and setup around it, and the bench with the button for going on at the bottom. Several
 * boxes, such as `_own`, `_enemy`, `_picker` and `_modePart`, are empty here and serve as named
 * places for content that comes at run time. Parts that depend on the kind of fight, such as the
 * limits, the tips and the save button, begin inactive.
 */
import { ToggleGroup } from '../engine/ui/Toggle';
import { amberButton, button, tab } from '../foundation/layout/controls';
import { figure } from '../foundation/layout/figures';
import { color } from '../foundation/layout/look';
import { box, fill, framed, has, type Piece, picture, placed, row, text, whole } from '../foundation/layout/pieces';
import { fullScreen } from '../home/fullScreen';
import { embattle } from './embattle';
import field from './grid/formationField';
import { shipOf } from './grid/motherShip';
import embattleLimits from './parts/embattleLimits';
import foeSetup from './parts/foeSetup';
import { haloAt } from './parts/haloSign';
import layoutChooser from './parts/layoutChooser';
import teamSetup from './parts/teamSetup';

/** The middle of the design: the grid keeps its distance to the bench, on tall screens the sky grows. */
const gridMiddle = 360;
/**
 * Used for the dark bar and for the picker on it, so both keep the same height. The go button fits
 * in as well: 7 + 90 = 97.
 */
const benchHeight = 104;

/**
 * The number is part of the node's name and the parameter of its label: 2 gives `_toggleQueue2`.
 * The three toggles stand in a row with a `ToggleGroup`.
 */
const queueToggle = (queue: number): Piece =>
  tab(`_toggleQueue${queue}`, {
    key: '3_embattleHeroSelect15',
    params: [queue],
    width: 96,
    height: 44,
    size: 18,
    align: 'center',
  });

/** The way on: into the battle, or out with a lineup for later. */
const goPlace = { right: 16, bottom: 7, width: 260, height: 90, size: 32, safe: true };

/**
 * `_content` begins 64 below the top, so `_setup` with its top of -56 reaches up into the title
 * row, 8 from the edge. The picker ends 284 from the right, which is the go button's 16 + 260 and
 * a gap of 8. Both amber buttons lie in that one place, so they have to be shown in turn.
 */
export default fullScreen(embattle, { title: 'ui_formation', home: true, background: field }, [
  // Right of the quick entry, however long the word is.
  row('power', { top: 0, centerX: 108, width: 340, height: 64, gap: 12 }, [
    text('word', { key: '3_embattle4', size: 18, weight: 600, color: color.dim }),
    figure('_labCombat', { size: 36, width: 200, align: 'left' }),
  ]),
  box('_content', { ...whole, top: 64 }, [
    box('_grid', { bottom: gridMiddle }, [shipOf(1), shipOf(2), box('_rects'), box('_enemy'), box('_own')]),
    placed('_setup', teamSetup, { right: 84, top: -56, safe: true }),

    placed('_halo1', haloAt('left', 47), { left: 16, top: 12, safe: true }),
    text('ownTitle', { key: '3_embattle1', size: 18, bold: true, left: 74, top: 12, width: 200, safe: true }),
    text('_labDeployed', { size: 17, weight: 600, color: color.dim, left: 74, top: 35, width: 200, safe: true }),
    row('_queues', { top: 12, width: 400, height: 44, justify: 'center', with: has(ToggleGroup) }, [
      text('word', { key: '3_embattle9', size: 18, weight: 600, color: color.dim }),
      ...[1, 2, 3].map(queueToggle),
    ]),
    box('_foeTitle', { right: 16, top: 12, width: 360, height: 70, safe: true }, [
      placed('_halo2', haloAt('right', 25), { right: 0 }),
      text('_labFoe', { key: '3_embattle2', size: 18, bold: true, right: 58, top: 0, width: 300 }),
      // Beside what the camps bring, which may take two lines.
      placed('_foeSetup', foeSetup, { right: 258, top: 4 }),
    ]),
    box('_modePart', whole),

    placed('_limits', embattleLimits, { bottom: 178, active: false }),
    placed('_layout', layoutChooser, { centerX: -70, bottom: 118 }),
    button('_btn_quick_add_hero', 'ui_quickFill', { centerX: 33, bottom: 118, width: 134, height: 50 }),
    button('_btnTips', '5_embattle_4', { right: 16, top: 76, width: 120, height: 44, active: false }),

    // Comes out of the sign of the halo.
    framed('_haloFlash', 'ui/panelBigOn', { left: 12, top: 6, width: 420, height: 96, safe: true, active: false }, [
      picture('_imgHaloFlash', '', { left: 30, width: 44, height: 44 }),
      text('_labHaloFlash', { size: 19, weight: 600, left: 88, right: 30 }),
    ]),

    fill('bench', color.ink, { left: 0, right: 0, bottom: 0, height: benchHeight, opacity: 238, blocks: true }, [
      fill('edge', color.line, { left: 0, right: 0, top: 0, height: 1 }),
    ]),
    box('_picker', { left: 0, right: 284, bottom: 0, height: benchHeight, safe: true }),
    amberButton('_btn_go_battle', 'ui_startBattle', goPlace),
    amberButton('_btn_save_formation', 'ui_saveFormation', { ...goPlace, active: false }),
  ]),
]);
