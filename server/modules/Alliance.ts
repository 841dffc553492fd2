import { serverModule } from '../frame';

/** Guilds. */
serverModule('Alliance', {
  login(p) {
    p.push.Alliance.onSetAllianceDB({});
    p.push.Alliance.onSetMemberDB({});
    p.push.Alliance.onSetCityDB({});
  },
});
