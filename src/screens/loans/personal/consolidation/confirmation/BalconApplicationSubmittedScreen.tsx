/*
 * Tells the customer that the application was submitted and offers two ways on: follow the
 * application or finish. Both leave the flow, and following it then opens the application's
 * details.
 */
import '../texts';
import { use } from 'react';
import { SuccessScreen } from '#/components/successScreen/SuccessScreen';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { SupportedLanguages } from '#/core/texts/languages';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { navigateToPersonalLoanApplicationDetails } from '../../common/personalLoanNavigation';
import { BalconApplicationDataContext } from '../frame/balconContexts';

export function BalconApplicationSubmittedScreen() {
  const t = useTranslation();
  const leave = useLeaveFlow();
  // Traditional Chinese has its own picture; any other locale gets the English one.
  const isChinese = useLocale() === SupportedLanguages.ZhHant;
  // Read while rendering, so follow still has the id after leave has been called.
  const { applicationId = '' } = use(BalconApplicationDataContext);

  function follow() {
    // Leaving comes first, so that the details are opened once the flow has been told to close and
    // leave does not act on them instead.
    leave();
    navigateToPersonalLoanApplicationDetails(applicationId);
  }

  return (
    <SuccessScreen
      image={isChinese ? 'balconApplicationSubmittedTc' : 'balconApplicationSubmittedEn'}
      title={t('personalLoan.balcon.application.submitted.title')}
      subtitle={t('personalLoan.balcon.application.submitted.description')}
      primaryBtn={{ label: t('personalLoan.balcon.application.submitted.follow'), onPress: follow }}
      secondaryBtn={{ label: t('common.cta.done'), onPress: leave }}
    />
  );
}
