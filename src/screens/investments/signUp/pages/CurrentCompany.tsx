/*
 * Asks whether the customer's employer is a registered or licensed institution and saves the
 * answer. The chosen option lives in the shared answers hook, and pressing next turns it into a
 * boolean for the thunk, which saves it and moves on.
 */
import '../texts';
import { InvestmentAccountProfileQuestion as Q } from '#/core/graphql/schema.generated';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnswerList } from '../../profile/inputs/AnswerList';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { useQuestionVersionedTranslation } from '../../profile/questions/useQuestionTitle';
import { setEmployementDetails } from '../flow/pageActions';
import { useEmploymentDetails } from './answers';

export function CurrentCompany() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const isLoading = useTypedSelector((state) => state.investments.signup.isLoading);
  const { title } = useQuestionVersionedTranslation(Q.SfcRegisteredEmployerOrLicensedInstitution);
  const {
    isSFCRegisteredInstitution: answer,
    setIsSFCRegisteredInstitution,
    isSFCRegisteredInstitutionOptions: options,
  } = useEmploymentDetails();

  return (
    <InvestmentUserInputTemplate
      title={title}
      description={t('investments.onboarding.currentCompany.description')}
      primaryBtn={{
        label: t('common.cta.next'),
        // Option keys are strings, so only 'true' becomes true and 'false' becomes false. A
        // missing answer would become false as well, which is why the button has to stay disabled
        // until something is chosen.
        onPress: () => dispatch(setEmployementDetails(answer?.key === 'true')),
        isDisabled: !answer || isLoading,
        isLoading,
      }}
    >
      <AnswerList
        aria-label={title}
        options={options}
        selectedKey={answer?.key}
        onChange={({ key }) => setIsSFCRegisteredInstitution({ key: key === 'true' ? 'true' : 'false' })}
      />
    </InvestmentUserInputTemplate>
  );
}
