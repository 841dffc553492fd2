import { serverModule } from '../frame';

/** Titles. The game awards none, so the records are empty. */
serverModule('Title', {
  login(p) {
    p.push.Title.onSetTitleDB({});
  },
});
