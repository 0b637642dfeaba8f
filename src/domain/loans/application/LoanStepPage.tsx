import { Colors } from '#/designKit/colors/Colors';
import { UserInputTemplate, type UserInputTemplateProps } from '#/designKit/userInputTemplate/UserInputTemplate';

/** A step of a loan application: a form page on white. */
export const LoanStepPage = (props: UserInputTemplateProps) => (
  <UserInputTemplate
    backgroundColor={Colors.Primary.white}
    isFooterBlurred={false}
    keyboardShouldPersistTaps="handled"
    keyboardAwareScrollViewEnabled
    {...props}
  />
);
