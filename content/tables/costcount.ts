import { table } from '../schema';

const costcount = table('costcount', { id: 'int', costType: 'int', count: 'int', cost: 'int' }, [
  { id: 1, costType: 901, count: 1, cost: 50 },
]);
export default costcount;
declare module '../schema' { interface Tables { costcount: typeof costcount } }
