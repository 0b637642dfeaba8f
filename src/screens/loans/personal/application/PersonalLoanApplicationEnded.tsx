import '../offer/texts';
import './texts';
import {
  PersonalLoanApplicationStatus,
  type PersonalLoanApplicationTerminationReason,
} from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { SorryScreen } from '#/designKit/sorryScreen/SorryScreen';

type Props = { applicationId: string; ending: PersonalLoanApplicationTerminationReason | 'COMPLETED' };

/** An old push or list may still lead to an application that is over. */
export function PersonalLoanApplicationEnded({ applicationId, ending }: Props) {
  const t = useTranslation();
  const title = t(`personalLoan.applicationDetails.ended.${ending}.title`);
  const description = t(`personalLoan.applicationDetails.ended.${ending}.description`);
  const close = { label: t('common.cta.done'), onPress: NavigationService.goBack };
  if (ending !== PersonalLoanApplicationStatus.Completed)
    return <SorryScreen title={title} description={description} primaryBtn={close} />;
  return (
    <ConfirmationTemplate
      headerDisplay={{ iconName: 'tick', title, description }}
      primaryBtn={{
        label: t('personalLoan.offer.accepted.viewLoan'),
        onPress: () => NavigationService.replace(Routes.PersonalLoanDetailsScreen, { loanId: applicationId }),
      }}
      secondaryBtn={close}
    />
  );
}
