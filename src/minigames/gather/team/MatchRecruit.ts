import { handler } from '../../../net/csdefmanager';

/** The module has no replies; without a handler its request couldn't be sent. */
export class MatchRecruit extends handler {}
