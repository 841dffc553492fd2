import { table } from '../schema';

const guide = table(
  'guide',
  {
    ID: 'int',
    condType: 'int',
    condParam: 'int',
    groupID: 'int',
    saveID: 'int',
    UIID: 'int',
    paramkey: 'string',
    paramValue: 'intarray',
    scroll_y: 'int',
    note: 'string',
    fingerPos: 'intarray',
    clickSize: 'intarray',
    instruction: 'text',
    instructionPos: 'intarray',
    dialogType: 'int',
    delay: 'number',
    forceGuide: 'int',
    petID: 'intarray',
    station: 'intarray',
    dialogContent: 'text',
    audio: 'string',
  },
  [],
);
export default guide;
declare module '../schema' {
  interface Tables {
    guide: typeof guide;
  }
}
