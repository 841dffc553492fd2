// Releases of the game as an app installs and fetches them, made of what has been built.
import { MANIFEST, type Manifest } from '../../src/login/update/manifest';
import { type Files, manifestOf } from '../../tools/build/manifest';

/** These files and their manifest, with each of `words` replaced in the script and the texts. */
export function release(files: Files, version: string, words: Record<string, string> = {}, more: Partial<Manifest> = {}): Files {
  const changed: Files = new Map(files);
  for (const [path, bytes] of files) {
    if (!/\.(c?js|json)$/.test(path)) continue;
    const before = new TextDecoder().decode(bytes);
    const after = Object.entries(words).reduce((text, [old, now]) => text.replaceAll(old, now), before);
    if (after !== before) changed.set(path, Buffer.from(after));
  }
  return changed.set(MANIFEST, Buffer.from(JSON.stringify({ ...manifestOf(changed, version), ...more })));
}
