/*
 * Lays out the controls at the foot of the start screen: the plate with the chosen server, the
 * start button below it and the button for changing the account.
 */
import { prefab } from '../../engine/layout';
import { C } from '../../rules/colours';
import { button, inkPlate, picture, text, touchArea } from '../../widgets/kit';
import type { startentergame } from './startentergame';

/**
 * The lamp is only a first picture and qufuname starts without text; showServer sets both. The
 * touch area reaches 4 beyond the plate above and below, 1026 to 1098 against 1030 to 1094, so a
 * tap anywhere on the plate opens the list.
 */
export default prefab<startentergame>(
  'prefab/login/startentergame',
  {
    ink: inkPlate({ box: [110, 1030, 500, 64] }),
    qufubg: picture('ui/login/state_normal', { box: [156, 1049, 26, 26] }),
    qufuname: text('name', { box: [196, 1042, 270, 40], align: 'left', font: 27 }),
    change: text('body', { box: [470, 1042, 90, 40], text: 'changeServer', align: 'right', font: 23, color: C.gold }),
    qufubtn: touchArea({ box: [110, 1026, 500, 72] }),
    startbtn: button('primary', { box: [190, 1108, 340, 88], text: 'setOut', font: 38 }),
    returnbtn: button('secondary', { box: [24, 1122, 140, 60], text: 'changeAccount', font: 23 }),
  },
  { seam: 1000 },
);
