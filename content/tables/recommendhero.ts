import { table } from '../schema';

const recommendhero = table(
  'recommendhero',
  {
    id: 'int',
    hero1: 'int',
    hero2: 'int',
    hero3: 'int',
    hero4: 'int',
    hero5: 'int',
    hero6: 'int',
    title: 'text',
    titleQuality: 'int',
    desc: 'text',
  },
  [],
);
export default recommendhero;
declare module '../schema' {
  interface Tables {
    recommendhero: typeof recommendhero;
  }
}
