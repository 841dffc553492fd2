// Whom to ask for help, by server.
import { table } from '../schema';

export const CONTACTS = [
  { ID: 1, min_server: 1, max_server: 9999, contact_way: ['信箱', 'Mail'], contact_detail: ['游戏内「邮件」', 'Mail, inside the game'] },
] as const;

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
