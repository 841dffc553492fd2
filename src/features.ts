// All features behind the login. Their script is a file of its own, which comes while one looks at the login (latecomers.ts).
import { type Files, install } from './install';

const files: Files = import.meta.glob(['./*/**/*.ts', '!./{engine,foundation,login,net,rules,widgets}/**', '!./**/*.{prefab,test}.ts'], { eager: true });

export const installFeatures = (): void => install(files);
