import { json, module } from '../schema';

const SceneGather = module(
  65,
  {
    callPlayerSync: [json<object>('record')],
    callRandSkill: [],
    callRevive: [],
  },
  {},
);
export default SceneGather;
declare module '../schema' {
  interface Protocol {
    SceneGather: typeof SceneGather;
  }
}
