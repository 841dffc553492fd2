import { serverModule } from '../frame';

/** Refusals go out through this module; see session.ts. */
serverModule('ErrorCode', {});
