import { FeatureStack } from '#/core/navigation/FeatureStack';
import { Routes } from '#/core/navigation/routes';
import {
  TransactionReviewApprovedScreen,
  TransactionReviewRejectedLaterScreen,
  TransactionReviewRejectedScreen,
} from './outcomeScreens';
import { TransactionReviewScreen } from './TransactionReviewScreen';

function TransactionReviewStack() {
  return <FeatureStack name={Routes.TransactionReviewStack} initialRouteName={Routes.TransactionReviewDetails} />;
}

export const screens = {
  TransactionReviewStack,
  TransactionReviewDetails: TransactionReviewScreen,
  TransactionReviewApproved: TransactionReviewApprovedScreen,
  TransactionReviewRejected: TransactionReviewRejectedScreen,
  TransactionReviewRejectedLater: TransactionReviewRejectedLaterScreen,
};
