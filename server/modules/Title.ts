import { serverModule } from '../frame';

/** Titles. The client keeps none. */
serverModule('Title', {
  login(p) {
    p.push.Title.onSetTitleDB({});
  },
});
