/*
 * Lays out the boss screen for the class guildBossPrefab: the cellar as background, then the head
 * with name and life, the road of the own damage, and the side panel with places, support and
 * fights. The class reaches the nodes by name through $ui, so a name changed here has to change
 * there too. Head, road and stage all keep clear of the side panel by counting from its width.
 */
import { ProgressBar } from '../../engine/ui/ProgressBar';
import { amberButton, button, panel } from '../../foundation/layout/controls';
import { color } from '../../foundation/layout/look';
import { box, fill, type Piece, picture, placed, row, text, whole } from '../../foundation/layout/pieces';
import { fullScreen } from '../../home/fullScreen';
import head from '../../home/items/headPrefab.layout';
import { guildBossPrefab } from './guildBossPrefab';
import places from './guildBossRankPrefab.layout';

/**
 * Goes into the list of currencies the full screen frame is given.
 */
const merit = 6;
/**
 * Width of the side panel. It stands 16 from the right edge, so the stage ends at 402 + 16 = 418,
 * just where the panel begins, while the head stops at 442 and the road at 434.
 */
const side = 402;
/** What lies between the left edge and the panel. */
const stage = { left: 0, right: side + 16 } as const;
/**
 * Same size as _stage, so wall and fire cover it fully; boss and sparks are listed between them to
 * stand before the wall and behind the fire.
 */
const scene = { bottom: 0, width: 1990, height: 980 };
/**
 * Both swarms start invisible; they only show once the class raises their opacity.
 */
const sparks = { bottom: 100, width: 900, height: 420, opacity: 0 };

/**
 * Two of these lie on the same ground: _last first, _life after it, so the pale rest of _last
 * shows where _life has become shorter. The ground is 16 high and the inset is 2 on each side,
 * which leaves the 12 of the bar.
 */
const lifeBar = (name: string, tint: string): Piece =>
  box(
    name,
    {
      ...{ left: 2, right: 2, top: 2, bottom: 2 },
      // The ProgressBar needs its moving part by hand. It is looked up as 'bar', so the fill below
      // has to keep that name and be in place when this runs.
      with: (node) => {
        node.addComponent(ProgressBar).bar = node.getChildByName('bar');
      },
    },
    [fill('bar', tint, { height: 12 })],
  );

/**
 * Shared by the large texts of the head; the boss's line spreads it and takes width 2 for its
 * smaller letters.
 */
const outline = { color: '#1c0e0a', width: 3 };

/** In the cellar, before the fire. */
export default fullScreen(
  guildBossPrefab,
  {
    title: '4_guild119',
    home: true,
    currencies: [merit],
    background: fill('background', '#140b0b', whole, [
      box('place', { ...stage, bottom: 0, height: 980 }, [
        box('_stage', { centerX: 0, bottom: 0, width: 1990, height: 980 }, [
          picture('wall', 'ui/guild/cellar', scene),
          picture('_boss', '', { bottom: 0, natural: true, anchorY: 0 }),
          picture('_sparks0', 'ui/guild/sparks0', { ...sparks, centerX: -40 }),
          picture('_sparks1', 'ui/guild/sparks1', { ...sparks, centerX: 60 }),
          picture('fire', 'ui/guild/cellarFire', scene),
        ]),
      ]),
    ]),
  },
  [
    box('_head', { left: 24, right: side + 40, top: 78, height: 190, safe: 'left' }, [
      text('_labName', { left: 0, width: 520, top: 0, size: 34, bold: true, outline }),
      text('_labLife', { right: 0, width: 260, top: 0, size: 34, bold: true, align: 'right', outline }),
      fill('ground', color.ink, { left: 0, right: 0, top: 44, height: 16 }, [
        lifeBar('_last', '#ffe0b0'),
        lifeBar('_life', '#f0502e'),
      ]),
      text('_labLine', { left: 0, width: 500, top: 68, size: 18, color: '#f0d8c4', outline: { ...outline, width: 2 } }),
      row('_skills', { left: 0, top: 102, width: 420, height: 60, gap: 16 }),
    ]),
    box('_road', { left: 16, right: side + 32, bottom: 16, height: 86, safe: 'left' }, [
      panel(whole),
      text('caption', { key: 'guild_bossOwn', left: 18, top: 14, width: 150, size: 16, color: color.dim }),
      text('_labDamage', { left: 18, bottom: 14, width: 150, size: 28, bold: true }),
      row('_marks', { right: 24, width: 640, height: 86 }),
    ]),
    box('_side', { right: 16, top: 80, bottom: 16, width: side, safe: true }, [
      panel(whole),
      placed('_places', places, { left: 24, top: 20 }),
      text('caption', {
        key: '4_guild125',
        left: 24,
        bottom: 202,
        width: 300,
        size: 17,
        weight: 600,
        color: color.dim,
      }),
      box('support', { left: 24, right: 24, bottom: 136, height: 60 }, [
        ...[0, 1, 2, 3, 4].map((index) => placed(`_friend${index}`, head, { left: index * 32, width: 46, height: 46 })),
        text('_labNobody', { ...{ key: 'guild_bossNobody', left: 0, width: 236, height: 44 }, size: 17, flow: 'fit' }),
        text('_labStronger', { left: 180, width: 70, size: 24, bold: true, color: color.green }),
        button('_btnJoin', 'guild_bossJoin', { right: 0, width: 100, height: 48, size: 18 }),
      ]),
      text('_labLeft', { left: 24, right: 24, bottom: 100, size: 17, align: 'center', color: color.dim }),
      button('_btnSweep', '4_wish100', { left: 24, bottom: 24, width: 112, height: 62 }),
      amberButton('_btnChallenge', '3_pveVirtualDrill1', { right: 24, bottom: 24, width: 232, height: 62, size: 26 }),
    ]),
  ],
);
