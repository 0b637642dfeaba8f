import { CreditAccountCreationScreen } from './CreditAccountCreationScreen';
import { CreditApplicationScreen } from './CreditApplicationScreen';
import { CreditApprovedNotificationLoadingScreen } from './CreditApprovedNotificationLoadingScreen';

export const screens = {
  CreditAccountCreationHome: CreditAccountCreationScreen,
  CreditApplication: CreditApplicationScreen,
  CreditApprovedNotificationLoadingScreen,
};
