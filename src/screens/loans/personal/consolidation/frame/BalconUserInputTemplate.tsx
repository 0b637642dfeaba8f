/*
 * Puts the application's top bar above the shared loan step page and passes its props on
 * unchanged.
 */
import type { UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import { BalconApplicationTopNavBar } from './BalconApplicationTopNavBar';

export const BalconUserInputTemplate = (props: UserInputTemplateProps) => (
  <>
    <BalconApplicationTopNavBar />
    <LoanStepPage {...props} />
  </>
);
