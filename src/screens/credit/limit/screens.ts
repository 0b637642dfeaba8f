import { CreditLimitIncreaseNotificationScreen } from './CreditLimitIncreaseNotificationScreen';
import { CreditLimitIncreaseScreen } from './CreditLimitIncreaseScreen';
import { CreditLimitManageScreen } from './CreditLimitManageScreen';
import { CreditPortfolioReviewScreen } from './review/CreditPortfolioReviewScreen';

export const screens = {
  CreditLimitManage: CreditLimitManageScreen,
  CreditLimitIncrease: CreditLimitIncreaseScreen,
  CreditLimitIncreaseNotificationScreen,
  CreditPortfolioReview: CreditPortfolioReviewScreen,
};
