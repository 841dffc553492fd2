import { serverModule } from '../frame';

/** How far the player is in the tutorial. */
serverModule('Guide', {
  fresh: () => ({ id: 0 }),
  login(p) {
    p.push.Guide.onSetGuide(p.my.Guide);
  },
  requests: {
    save(p, id) {
      p.my.Guide.id = id;
      p.push.Guide.onSave({ id });
    },
  },
});

declare module '../frame' {
  interface Save {
    Guide: { id: number };
  }
}
