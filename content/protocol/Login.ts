/*
 * Declares a single message, for the login to the game server, typed Done.
 */
import type { Done } from '../records';
import { data, module } from '../schema';

const Login = module(
  48,
  {},
  {
    onLoginGameServer: data<Done>(),
  },
);
export default Login;
declare module '../schema' {
  interface Protocol {
    Login: typeof Login;
  }
}
