import { table } from '../schema';

const customer = table(
  'customer',
  {
    ID: 'int',
    min_server: 'int',
    max_server: 'int',
    contact_way: 'text',
    contact_detail: 'text',
  },
  [],
);
export default customer;
declare module '../schema' {
  interface Tables {
    customer: typeof customer;
  }
}
