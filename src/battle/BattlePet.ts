import { handler } from '../net/csdefmanager';

/** Drops the messages of the server module BattlePet: the game has no companions in battle. */
export class BattlePet extends handler {}
