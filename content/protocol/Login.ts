import { data, module } from '../schema';

const Login = module(
  48,
  {},
  {
    onLoginGameServer: data<any>(),
  },
);
export default Login;
declare module '../schema' {
  interface Protocol {
    Login: typeof Login;
  }
}
