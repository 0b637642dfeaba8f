import { FaqFilteredScreenV2, FaqHomeScreen } from './faqScreens';

export const screens = { FaqHome: FaqHomeScreen, FaqFiltered: FaqFilteredScreenV2 };
