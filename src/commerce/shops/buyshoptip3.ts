import { goodstip } from './buytipbase';

/** Asks how many of something to exchange, for one currency or two. */
export class buyshoptip3 extends goodstip {}
