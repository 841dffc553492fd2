import { array, data, int, module } from '../schema';

const HeartLaw = module(
  44,
  {
    insight: [int('heartID'), int('point'), array<any>('materials')],
    useHeart: [int('heartID'), int('petID')],
    takeOff: [int('heartID')],
  },
  {
    onSetHeartLawDB: data<any>(),
    onUpdateHeartLawDB: data<any>(),
    onDeleteHeartLawDB: data<any>(),
    onInsight: data<any>(),
    onUseHeart: data<any>(),
    onTakeOff: data<any>(),
  },
);
export default HeartLaw;
declare module '../schema' {
  interface Protocol {
    HeartLaw: typeof HeartLaw;
  }
}
