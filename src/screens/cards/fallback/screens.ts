import { AuthFallbackDocumentScreen } from './AuthFallbackDocumentScreen';
import { AuthFallbackSettingScreen } from './AuthFallbackSettingScreen';
import { AuthFallbackHowItWorksScreen, AuthFallbackIntroScreen } from './explainingScreens';

export const screens = {
  AuthFallbackIntro: AuthFallbackIntroScreen,
  AuthFallbackHowItWorks: AuthFallbackHowItWorksScreen,
  AuthFallbackSetting: AuthFallbackSettingScreen,
  AuthFallbackDocument: AuthFallbackDocumentScreen,
};
