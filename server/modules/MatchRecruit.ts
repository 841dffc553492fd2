import { serverModule } from '../frame';

/** Leaving a team of the Night Run. The server doesn't know the teams, so it has nothing to do. */
serverModule('MatchRecruit', { requests: { callLeaveRecruit() {} } });
