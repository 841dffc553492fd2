// Lets Windows refuse for a while what has to do with files. Plain JavaScript, for the installation of packages needs it, too.

/** For some three seconds: virus scanners read what has just been written, and nobody may rename or remove it meanwhile. */
const TRIES = 60;
const PAUSE = 50;

/** Does what the disk may refuse for a moment. */
export function patiently(run) {
  for (let left = TRIES; ; left--) {
    try {
      return run();
    } catch (error) {
      if (process.platform !== 'win32' || !/^(EPERM|EACCES|EBUSY)$/.test(error.code) || !left) throw error;
      Atomics.wait(new Int32Array(new SharedArrayBuffer(4)), 0, 0, PAUSE);
    }
  }
}
