/*
 * Runs trustedAddress over a table of addresses, with one trusted host given, and expects the
 * absolute URL or undefined.
 */
import { expect, test } from 'vitest';
import { engineOn } from '../../tests/support/bundles';
import { trustedAddress } from './addresses';

// The blob URL has the page's own origin, yet fails because its protocol isn't http or https.
test.each([
  ['/login/', 'http://localhost:8080/login/'],
  ['https://login.example/', 'https://login.example/'],
  ['http://login.example/', undefined],
  ['http://localhost:9000/', undefined],
  ['https://login.example@thief.example/', undefined],
  ['https://login.example.thief.example/', undefined],
  ['/\\thief.example/', undefined],
  ['blob:http://localhost:8080/1', undefined],
  [['/'], undefined],
])('%s leads to %s', (address, whole) => {
  engineOn({});
  expect(trustedAddress(address, ['login.example'])).toBe(whole);
});
