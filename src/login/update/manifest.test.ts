/*
 * Checks the order of versions and which manifests parseManifest accepts.
 */
import { expect, test } from 'vitest';
import { compareVersions, parseManifest } from './manifest';

// Parts are compared as numbers, so 10 beats 9. A longer second version counts as newer even if it
// only adds a zero, while a longer first one is filled up with zeros: hence -1 one way round and 0
// the other.
test.each([
  ['1.0.35', '1.0.36', -1],
  ['1.2.10', '1.2.9', 1],
  ['1.2', '1.2.0', -1],
  ['1.2.0', '1.2', 0],
  ['2.0', '1.9.9', 1],
])('%s against %s is %i', (a, b, answer) => expect(compareVersions(a, b)).toBe(answer));

const ENTRY = { path: 'bundles/res/texts.0a1b2c3d.json', sha256: 'a'.repeat(64), size: 5 };
/**
 * entry replaces fields of the single asset, more replaces fields of the manifest itself, so each
 * case spoils one thing.
 */
const parse = (entry: object, more = {}) =>
  parseManifest(new TextEncoder().encode(JSON.stringify({ version: '1.2', packageUrl: './', assets: [{ ...ENTRY, ...entry }], ...more })));

test('a sound manifest is read', () => expect(parse({})?.assets).toEqual([ENTRY]));

// All but the last fail the path pattern; manifest.json fits it and is refused by name, as the
// release's own manifest is written there.
test.each([
  '../save/game.db',
  'code/../../x',
  '/etc/x',
  '//thief.example/x',
  'https://thief.example/x',
  'code\\..\\x',
  'code/%2e%2e/x',
  'x?y',
  '',
  'manifest.json',
])('a manifest with the path "%s" is none', path => expect(parse({ path })).toBeUndefined());

test.each([
  ['a version that would name another folder', {}, { version: '../1' }],
  ['a file without a digest', { sha256: '' }, {}],
  ['no files', {}, { assets: [] }],
])('nor is one with %s', (_what, entry, more) => expect(parse(entry, more)).toBeUndefined());
