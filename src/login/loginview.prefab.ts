import type { Button } from '../engine';
import { prefab } from '../engine/layout';
import { comp, layout, node, use } from '../engine/specs';
import { C } from '../rules/colours';
import { disc, picture, text, touchArea } from '../widgets/kit';
import type { loginandregister } from './account/loginandregister';
import type { loginwithpassword } from './account/loginwithpassword';
import type { registergameid } from './account/registergameid';
import type { loginview } from './loginview';
import type { startentergame } from './servers/startentergame';

/**
 * Sets no font size, so the texts that spread it keep the size of their own style.
 */
const small = { color: '#b9c9c0' } as const;
/** The style of links: high enough to be tapped. */
const link = { color: C.gold, lineHeight: 32 } as const;
/**
 * The const assertion keeps align as the literal 'center'; without it the type would widen to
 * string.
 */
const legal = { font: 18, color: '#9db4b0', align: 'center' } as const;

/**
 * The entries inside node_xy have sizes or texts but no boxes: the horizontal layout places them
 * in the order written, 4 apart, so moving an entry changes how the sentence reads. Both links are
 * texts with a Button component added, which lets loginview bind taps to them. The tick gou lies
 * in btn_gou and starts inactive, because loginview's tick method switches it together with the
 * stored answer.
 */
export default prefab<loginview>(
  'prefab/login/loginview',
  {
    startentergame: use<startentergame>('prefab/login/startentergame', { active: false }),
    loginandregister: use<loginandregister>('prefab/login/loginandregister', { active: false }),
    loginwithpassword: use<loginwithpassword>('prefab/login/loginwithpassword', { active: false }),
    registergameid: use<registergameid>('prefab/login/registergameid', { active: false }),

    // at the top: the notices that law and publisher require
    text_version: text('fine', { box: [100, 14, 200, 24], align: 'left', ...small }),
    text_copyright: text('fine', { box: [100, 38, 420, 60], align: 'left', wrap: true, lineHeight: 20, font: 18, color: '#9db4b0' }),
    node_beian: touchArea({ box: [400, 8, 300, 36] }),
    label_beian: text('fine', { in: 'node_beian', box: [400, 14, 300, 24], ...small, align: 'right' }),
    text_agetip: text('name', { box: [60, 420, 560, 60], align: 'left', wrap: true, font: 20 }),
    btn_age: disc({ box: [18, 14, 64, 64], icon: 'ui/login/age' }),
    btn_notice: disc({ box: [634, 424, 68, 68], icon: 'ui/login/news', text: 'loginNews', active: false }),

    // below: the agreement, then advice
    node_xy: layout({ box: [0, 1202, 720, 32], type: 'horizontal', resize: 'container', spacingX: 4 }),
    btn_gou: { ...touchArea({ in: 'node_xy', size: [34, 32] }), inner: { box: picture('ui/kit/tick_box', { size: [28, 28] }) } },
    gou: picture('ui/kit/tick', { in: 'btn_gou', size: [28, 28], active: false }),
    label_ty: text('fine', { in: 'node_xy', text: 'iAcceptThe', ...small }),
    btn_yh: comp<Button>('Button', {}, text('fine', { in: 'node_xy', text: 'userAgreement', ...link })),
    label_he: text('fine', { in: 'node_xy', text: 'andTheAgreement', ...small }),
    btn_ys: comp<Button>('Button', {}, text('fine', { in: 'node_xy', text: 'privacyPolicy', ...link })),

    node_copyRight: node({ box: [0, 1236, 720, 44] }),
    text_healthy: text('fine', { in: 'node_copyRight', box: [20, 1234, 680, 44], wrap: true, lineHeight: 21, ...legal }),
  },
  { seam: [200, 1000] },
);
