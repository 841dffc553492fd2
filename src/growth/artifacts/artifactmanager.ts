// The player's artifacts.
import type { ArtifactRecord } from '../../../content/protocol/Artifact';
import type { ById } from '../../../content/records';
import type { Handles, Reply } from '../../../content/schema';
import { basemanager, single } from '../../foundation/basemanager';
import { handler } from '../../net/csdefmanager';

export class artifactmanager extends basemanager {
  static get instance(): artifactmanager {
    return single(artifactmanager);
  }

  /** By the server's id. */
  artifacts: ById<ArtifactRecord> = {};
}

export class Artifact extends handler implements Handles<'Artifact'> {
  onSetArtifactDB({ data }: Reply<'Artifact', 'onSetArtifactDB'>): void {
    artifactmanager.instance.artifacts = data;
  }
  onUpdateArtifactDB({ data }: Reply<'Artifact', 'onUpdateArtifactDB'>): void {
    Object.assign(artifactmanager.instance.artifacts, data);
  }
}
