import { serverModule } from '../frame';

/** The core and the currents in it. Closed until it has a backpack. */
serverModule('DanTian', {
  login(p) {
    p.push.DanTian.onLoad({});
  },
});
