import { serverModule } from '../frame';

/** An empty module: the connection itself handles the login (core/session.ts). */
serverModule('Login', {});
