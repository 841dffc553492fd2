// Whom to ask for help, by server.
import { table } from '../schema';

/** The support's address. Whoever runs a server for others puts their own here. */
const ADDRESS = 'clerk@lamplit.example';

export const CONTACTS = [{ ID: 1, min_server: 1, max_server: 9999, contact_way: ['电子邮箱', 'E-mail'], contact_detail: [ADDRESS, ADDRESS] }] as const;

const customer = table(
  'customer',
  {
    ID: 'int',
    min_server: 'int',
    max_server: 'int',
    contact_way: 'text',
    contact_detail: 'text',
  },
  CONTACTS,
);
export default customer;
declare module '../schema' {
  interface Tables {
    customer: typeof customer;
  }
}
