import { table } from '../schema';

const howtostrong = table(
  'howtostrong',
  {
    id: 'int',
    question: 'text',
    answer: 'text',
  },
  [],
);
export default howtostrong;
declare module '../schema' {
  interface Tables {
    howtostrong: typeof howtostrong;
  }
}
