/*
 * Lays out the frame around the three pages: a strip of icons between two arrows, the tabs and the
 * panel beneath. The list runs from 80 to 640, exactly the space that the arrows leave. The pages
 * start inactive, and zhenfaview.showPage turns on the one that belongs to the tab.
 */
import { prefab } from '../../../engine/layout';
import { use } from '../../../engine/specs';
import { arrow, button, panel, scene, well } from '../../../widgets/kit';
import { list, titleBar, viewTabs } from '../../../widgets/pieces';
import { seam } from './parts';
import type { zhenfainfo } from './zhenfainfo';
import type { zhenfaupgrade } from './zhenfaupgrade';
import type { zhenfaupstar } from './zhenfaupstar';
import type { zhenfaview } from './zhenfaview';

export default prefab<zhenfaview>(
  'prefab/zhenfa/zhenfaview',
  {
    scenery: scene('night'),
    node_top: titleBar(),
    well: well({ box: [14, 100, 692, 180] }),
    lv_icon: list('prefab/common/c_zhenfaicon', { box: [80, 104, 560, 172], horizontal: true }),
    btn_left: arrow({ box: [16, 150, 64, 64], left: true }),
    btn_right: arrow({ box: [640, 150, 64, 64] }),
    panel: panel({ box: [14, 794, 692, 472] }),
    tabs: viewTabs({ box: [26, 734, 668, 62] }),
    info: use<zhenfainfo>('prefab/zhenfa/zhenfainfo', { active: false }),
    upgrade: use<zhenfaupgrade>('prefab/zhenfa/zhenfaupgrade', { active: false }),
    upstar: use<zhenfaupstar>('prefab/zhenfa/zhenfaupstar', { active: false }),
    btn_go: button('secondary', { box: [552, 290, 154, 60], text: 'useFormation', hold: 'top' }),
  },
  { seam },
);
