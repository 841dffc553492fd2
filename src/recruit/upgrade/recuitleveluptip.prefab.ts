/*
 * Lays out the level-up pop-up as one column, with the title plate centred on the panel's top edge
 * at 560.
 */
import { prefab } from '../../engine/layout';
import { mark, panel, picture, sign, text, titlePlate } from '../../widgets/kit';
import { list, tapToClose } from '../../widgets/pieces';
import type { recuitleveluptip } from './recuitleveluptip';

/**
 * The pop-up's class shortens panel by 184 when nobody new can come; the 176 left still hold
 * line_2, which ends 132 below the top.
 */
export default prefab<recuitleveluptip>('prefab/petbox/recuitleveluptip', {
  rays: mark('rays', { box: [80, 130, 560, 560] }),
  img_box: picture('ui/home/cardbox', { box: [220, 300, 280, 229] }),
  crest: sign('lantern_flame_blood', { box: [338, 436, 44, 44] }),
  panel: panel({ box: [50, 560, 620, 360], curls: 'top' }),
  text_level: titlePlate({ box: [170, 524, 380, 72] }),
  line_1: text('body', { box: [80, 616, 560, 36], text: 'cardBoxHasGrown' }),
  line_2: text('body', { box: [80, 656, 560, 36], text: 'betterHeroesWillCome' }),
  line_3: text('soft', { box: [80, 700, 560, 34], text: 'newFacesShownBelow' }),
  lv_pet: list('prefab/petbox/invitecell', { box: [90, 746, 540, 142], horizontal: true, isCentred: true, gap: 20 }),
  text_close: tapToClose(944),
});
