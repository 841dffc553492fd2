/*
 * Lays out the Adventure map: a background with fireflies, the houses in node_buildList and a
 * title bar. hubview finds the houses there and wires their taps; riskview doesn't override enter,
 * so a tap asks for the house's own system with no parameters. If several houses wait, the one
 * that comes first in node_buildList is highlighted, wherever it stands on the map.
 */
import { prefab } from '../../engine/layout';
import { node, spine } from '../../engine/specs';
import { SYS_VIEW_ENUM as S } from '../../rules/systems';
import { scene } from '../../widgets/kit';
import { titleBar } from '../../widgets/pieces';
import { hubHouse } from './pieces';
import type { riskview } from './riskview';

const whole = { box: [0, 0, 720, 1280] } as const;

export default prefab<riskview>('prefab/risk/riskview', {
  img_bg: scene('hub_3'),
  fireflies: spine('spine/effect_ui_hd/effect_ui_hd', { at: [0, 0], animation: 'wait' }),
  node_buildList: node({
    ...whole,
    inner: {
      btn_expedition: hubHouse('tent', { x: 166, y: 1056, name: 'expedition', system: S.EXPEDITION }),
      btn_worldboss: hubHouse('peak', { x: 392, y: 352, name: 'kunlunRealm', system: S.WORLDBOSS }),
      btn_artifact: hubHouse('library', { x: 152, y: 570, name: 'lostLibrary', system: S.ARTIFACT_COPY, scale: 0.84 }),
      btn_zhenfa: hubHouse('pavilion', { x: 566, y: 560, name: 'fivePeaksScreen', system: S.ZHENFA_COPY }),
      btn_trialroad: hubHouse('posts', { x: 560, y: 790, name: 'trials', system: S.TRIAL_ROAD }),
      btn_tanbao: hubHouse('ship', { x: 556, y: 1060, name: 'treasureHunt', system: S.TANBAO_MAIN_VIEW }),
      btn_minigame: hubHouse('stall', { x: 160, y: 810, name: 'miniGames', system: S.MINIGAME_MAIN_VIEW }),
    },
  }),
  node_top: titleBar(),
});
