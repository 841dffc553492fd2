import { handler } from '../net/csdefmanager';

/** Companions in battle: the server knows them, the game has no place for them. Its messages are dropped. */
export class BattlePet extends handler {}
