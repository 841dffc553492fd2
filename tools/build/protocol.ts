// Writes the typed protocol in the text form that the client parses: numbers of the modules, and a definition for each.
import type { Message, Module } from '../../content/schema';

/** Two messages may share a name; what stands behind # tells them apart here. */
const messages = (list: Readonly<Record<string, Message>>) =>
  Object.entries(list).map(([name, fields]) => [name.split('#')[0], ...fields.map(field => [field.name, field.type, field.bits])]);

export function protocolAssets(modules: Readonly<Record<string, Module>>): Record<string, string> {
  const assets: Record<string, string> = {
    'protocol/csdef': JSON.stringify(Object.fromEntries(Object.entries(modules).map(([name, { number }]) => [name, number]))),
  };
  for (const [name, { requests, replies }] of Object.entries(modules)) {
    assets[`protocol/${name}`] = JSON.stringify({ serverDef: messages(requests), clientDef: messages(replies) });
  }
  return assets;
}

/** Reports modules that share a number: the messages of one would reach the other. */
export function checkNumbers(modules: Readonly<Record<string, Module>>, problems: string[]): void {
  const names = new Map<number, string>();
  for (const [name, { number }] of Object.entries(modules)) {
    if (names.has(number)) problems.push(`content/protocol/${name}.ts: ${names.get(number)} has the number ${number}, too`);
    names.set(number, name);
  }
}
