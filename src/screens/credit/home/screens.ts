import { NoticeTrayListScreen } from '../notices/NoticeTrayListScreen';
import { CreditAccountScreen } from './CreditAccountScreen';
import { CreditAccountScreenV2 } from './CreditAccountScreenV2';
import { CreditBoostScreen } from './CreditBoostScreen';
import { CreditOverlayBannerScreen } from './CreditOverlayBannerScreen';

export const screens = {
  CreditAccountHome: CreditAccountScreen,
  CreditAccountHomeV2: CreditAccountScreenV2,
  CreditBoost: CreditBoostScreen,
  CreditOverlayBanner: CreditOverlayBannerScreen,
  NoticeTrayList: NoticeTrayListScreen,
};
