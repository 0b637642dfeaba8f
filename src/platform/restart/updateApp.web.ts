import { restart } from './restart';

/** In the browser the newest version is the one that a reload brings. */
export const updateApp = async (_downloadUrl: string): Promise<void> => restart();
