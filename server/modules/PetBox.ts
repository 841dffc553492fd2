import type { CardBox } from '../../content/protocol/PetBox';
import { serverModule } from '../frame';

/** The Card Box: visitors who want to join. */
serverModule('PetBox', {
  fresh: () => ({
    boxLevel: 1,
    progress: 0,
    levelTime: 0,
    drawCount: 0,
    upPets: {},
    useUpCount: 0,
    time: '',
    openState: 0,
    offlineData: { offlineTime: 0, currentReward: {}, totalReward: {}, costNum: 0 },
  }),
  login(p) {
    p.push.PetBox.onSetPetBoxDB(p.my.PetBox);
  },
});

declare module '../frame' {
  interface Save {
    PetBox: CardBox;
  }
}
