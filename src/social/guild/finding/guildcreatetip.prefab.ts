/*
 * Lays out the founding form from top to bottom: the name with its rule, a row of emblems with a
 * mark on the chosen one, the entry rule with a button to change it, the price, and the two
 * buttons that end it. The keys match the parts that guildcreatetip declares, so rename them in
 * both places.
 */
import { prefab } from '../../../engine/layout';
import { C } from '../../../rules/colours';
import { GUILD_SYMBOLS } from '../../../rules/guilds';
import { button, cost, edit, field, mark, numbered, pictureButton, popup, text, well } from '../../../widgets/kit';
import type { guildcreatetip } from './guildcreatetip';

/**
 * Emblem i starts at x 156 + 152 * i, so the second one is at 308. The mark is 128 wide and the
 * button 104, but both are centred on x 208 for the first emblem, the one chosen when the form
 * opens.
 */
export default prefab<guildcreatetip>('prefab/guild/guildcreatetip', {
  ...popup({ box: [80, 290, 560, 690], title: 'createGuild' }),
  field: field({ box: [112, 354, 496, 74] }),
  edit_name: edit({ box: [126, 366, 468, 50], font: 28, color: C.light, hintColor: C.lightSoft, hint: 'enterGuildName', maxLength: 18 }),
  text_rule: text('soft', { box: [112, 434, 496, 32], text: 'guildNameRules', font: 20 }),
  text_symbol: text('body', { box: [116, 482, 300, 36], align: 'left', text: 'guildEmblem', color: C.goldHi }),
  well: well({ box: [112, 522, 496, 148] }),
  btn_symbol: numbered(GUILD_SYMBOLS, i => pictureButton('', { box: [156 + 152 * i, 544, 104, 104] })),
  img_chosen: mark('chosen', { box: [144, 532, 128, 128] }),
  text_title_condition: text('body', { box: [116, 700, 150, 36], align: 'left', text: 'newGuildEntryRule', color: C.goldHi }),
  text_condition: text('body', { box: [270, 700, 190, 36], align: 'left' }),
  btn_condition: button('secondary', { box: [468, 688, 140, 60], text: 'setEntryRule' }),
  text_title_cost: text('body', { box: [116, 782, 150, 36], align: 'left', text: 'createGuildCost', color: C.goldHi }),
  text_cost: cost({ box: [266, 778, 180, 44], icon: 'icon/item/item_43501' }),
  btn_cancel: button('secondary', { box: [112, 866, 232, 78], text: 'guildCancel' }),
  btn_create: button('primary', { box: [368, 866, 240, 78], text: 'confirmCreateGuild' }),
});
