import { serverModule } from '../frame';

/** Logging in is a matter of the connection (session.ts); this module says nothing. */
serverModule('Login', {});
