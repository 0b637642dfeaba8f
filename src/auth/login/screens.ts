import { LoginScreen } from './LoginScreen';
import { LoginStack } from './LoginStack';
import { PreLoginMarketingScreen } from './landing/PreLoginMarketingScreen';

export const screens = { LoginStack, LoginScreen, PreLoginMarketingScreen };
