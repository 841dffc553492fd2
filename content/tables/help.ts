import { table } from '../schema';

const help = table(
  'help',
  {
    id: 'int',
    sysName: 'text',
    showItemID1: 'int',
    showItemID2: 'int',
    showItemID3: 'int',
    title1: 'text',
    title: 'text',
    content: 'text',
    titleRes: 'string',
    title2: 'text',
    title3: 'text',
    title4: 'text',
    title5: 'text',
    content1: 'text',
    content2: 'text',
    content3: 'text',
    content4: 'text',
    content5: 'text',
  },
  [],
);
export default help;
declare module '../schema' {
  interface Tables {
    help: typeof help;
  }
}
