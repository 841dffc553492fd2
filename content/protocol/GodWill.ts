import { data, int, module } from '../schema';

const GodWill = module(
  41,
  {
    challenge: [int('lockPetID')],
  },
  {
    onQuery: data<any>(),
    onChallenge: data<any>(),
  },
);
export default GodWill;
declare module '../schema' {
  interface Protocol {
    GodWill: typeof GodWill;
  }
}
