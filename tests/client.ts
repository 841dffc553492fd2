// The whole client without a browser, as the driver starts it in a context of its own.
import { type Device, startHeadless } from '../src/engine';
import { start } from '../src/start';
import { hands } from './hands';

export function startClient(device: Device) {
  const engine = startHeadless(device);
  start();
  return { engine, hands };
}
export type Client = ReturnType<typeof startClient>;
