// Plugs features in: finds every component, handler and install() in their files.
import { Component, registerComponent } from './engine';
import { handler, registerHandler } from './net/csdefmanager';

/** What some files export, by their paths. */
export type Files = Record<string, Record<string, unknown>>;

interface Feature {
  /** Plugs the feature in, before anything uses it. */
  install?(): void;
}

const isA = <T>(value: unknown, base: abstract new () => T): value is new () => T => typeof value === 'function' && value.prototype instanceof base;

/** Where each class was found. They are looked up by name alone, so two of the same name would replace each other. */
const known = new Map<string, { type: unknown; file: string }>();

/** The exported subclasses of base. */
function classesOf<T>(files: Files, base: abstract new () => T): [name: string, type: new () => T][] {
  return Object.entries(files).flatMap(([file, exports]) =>
    Object.entries(exports).flatMap(([name, type]): [string, new () => T][] => {
      if (!isA(type, base)) return [];
      const kind = `${base.name} ${name}`;
      const other = known.get(kind);
      if (other && other.type !== type) throw new Error(`src${other.file.slice(1)} and src${file.slice(1)} both have a class ${name}`);
      known.set(kind, { type, file });
      return [[name, type]];
    }),
  );
}

/** Registers every component and handler class, and runs each feature's install(). */
export function install(files: Files): void {
  for (const [name, type] of classesOf(files, Component)) registerComponent(name, type);
  for (const [name, type] of classesOf(files, handler)) registerHandler(name, type);
  for (const [file, exports] of Object.entries(files)) if (file.endsWith('/index.ts')) (exports as Feature).install?.();
}
