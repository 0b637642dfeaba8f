import { CardSettingsScreen } from './CardSettingsScreen';
import { CardUnlockScreen } from './CardUnlockScreen';

export const screens = { CardSettings: CardSettingsScreen, CardUnlock: CardUnlockScreen };
