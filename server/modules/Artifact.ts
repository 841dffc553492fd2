import type { ArtifactRecord } from '../../content/protocol/Artifact';
import type { ById } from '../../content/records';
import { serverModule } from '../frame';

/** Scrolls that heroes carry. */
serverModule('Artifact', {
  fresh: () => ({}),
  login(p) {
    p.push.Artifact.onSetArtifactDB(p.my.Artifact);
  },
});

declare module '../frame' {
  interface Save {
    Artifact: ById<ArtifactRecord>;
  }
}
