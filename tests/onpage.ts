// What the developers' page lends to the scripts that step its time.
export * as crowd from './crowd';
export { hands } from './hands';
export { lap, lapOfList, pictureBytes } from './stopwatch';
export { pilot } from './support/pilot';
export { tourist } from './tour/tourist';
