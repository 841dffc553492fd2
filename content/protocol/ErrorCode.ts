import { data, module } from '../schema';

const ErrorCode = module(
  35,
  {},
  {
    onErrorCode: data<any>(),
  },
);
export default ErrorCode;
declare module '../schema' {
  interface Protocol {
    ErrorCode: typeof ErrorCode;
  }
}
