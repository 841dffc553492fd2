// Where in the server's code a request was refused. One code stands for many checks; whoever gets past one of them has come closer.
import { modules, Refusal } from '../../server/frame';

let last: string | undefined;
let isWatching = false;

/** The place of the last refusal: the lines that led to it. Forgets it. */
export function placeOfRefusal(): string | undefined {
  const place = last;
  last = undefined;
  return place;
}

/** The lines and columns of an error's calls; its usual stack takes a hundred times longer. */
function linesOf(error: Error): string {
  const { prepareStackTrace } = Error;
  Error.prepareStackTrace = (_, calls) => calls.map(call => `${call.getLineNumber()}:${call.getColumnNumber()}`).join(' ');
  const lines = String(error.stack);
  Error.prepareStackTrace = prepareStackTrace;
  return lines;
}

/** Watches all handlers from now on. The server's modules must have been loaded. */
export function watchRefusals(): void {
  if (isWatching) return;
  isWatching = true;
  for (const { requests = {} } of modules.values()) {
    for (const [name, handle] of Object.entries(requests)) {
      requests[name] = (p, ...values) => {
        try {
          handle(p, ...values);
        } catch (error) {
          if (error instanceof Refusal) last = linesOf(error);
          throw error;
        }
      };
    }
  }
}
