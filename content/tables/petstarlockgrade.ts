import { table } from '../schema';

const petstarlockgrade = table(
  'petstarlockgrade',
  {
    index: 'int',
    starLv: 'int',
    lockGrade3: 'int',
    lockGrade4: 'int',
    lockGrade5: 'int',
    lockGrade6: 'int',
    lockGrade7: 'int',
    lockGrade8: 'int',
  },
  [],
);
export default petstarlockgrade;
declare module '../schema' {
  interface Tables {
    petstarlockgrade: typeof petstarlockgrade;
  }
}
