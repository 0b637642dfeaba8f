import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { LoanStepPage } from '#/screens/loans/common/steps/LoanStepPage';
import { BalconApplicationTopNavBar } from './BalconApplicationTopNavBar';

export const BalconUserInputTemplate = (props: UserInputTemplateProps) => (
  <>
    <BalconApplicationTopNavBar />
    <LoanStepPage {...props} />
  </>
);
