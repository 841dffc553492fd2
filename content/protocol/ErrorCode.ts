/*
 * Declares one message, which carries an error code as a string.
 */
import { module, string } from '../schema';

const ErrorCode = module(
  35,
  {},
  {
    onErrorCode: [string('code', 32)],
  },
);
export default ErrorCode;
declare module '../schema' {
  interface Protocol {
    ErrorCode: typeof ErrorCode;
  }
}
