import { serverModule } from '../frame';

/** The teams of the Night Run are known to their players alone, so whoever leaves one leaves nothing behind here. */
serverModule('MatchRecruit', { requests: { callLeaveRecruit() {} } });
