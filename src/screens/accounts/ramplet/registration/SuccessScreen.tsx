import '../texts';
import { Amount } from '#/components/amount/Amount';
import { EventTaggingAttributeName } from '#/core/analytics/EventTaggingAttributeName';
import { Tagger } from '#/core/analytics/Tagger';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { Routes } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLeaveFlow } from '#/core/navigation/useLeaveFlow';
import { useTranslation } from '#/core/texts/useTranslation';
import { ConfirmationTemplate } from '#/designKit/confirmationTemplate/ConfirmationTemplate';
import { EnrolmentFacts } from '../enrolment/EnrolmentFacts';
import { RampletEntryPoints, RampletEvents, rampletTaggings } from '../rampletTaggings';

function goToNewFundsEnrolment(targetId: string) {
  Tagger.track(rampletTaggings[RampletEvents.RAMPLET_ACCOUNT_SCREEN], {
    [EventTaggingAttributeName.EntryPoint]: RampletEntryPoints.RAMPLET_REGISTER_VIEW_RAMPLET_ACCOUNT_BTN,
  });
  NavigationService.replace(Routes.CasaNewFundEnrolment, { targetId });
}

export function SuccessScreen({ route }: ScreenProps<'CasaNewFundSuccess'>) {
  const { enrolment } = route.params;
  const t = useTranslation();
  const leaveFlow = useLeaveFlow();
  useBackHandler({ backHandler: leaveFlow });

  return (
    <ConfirmationTemplate
      showBackground={false}
      headerDisplay={{
        tone: 'success',
        iconName: 'tick',
        title: t('accounts.newFunds.success.title'),
        description: t('accounts.newFunds.success.description'),
        headline: <Amount fontSize="l" amount={enrolment.balance} currencyLabel={enrolment.denomination} />,
      }}
      primaryBtn={{ label: t('accounts.newFunds.success.view'), onPress: () => goToNewFundsEnrolment(enrolment.id) }}
      secondaryBtn={{ label: t('common.done'), onPress: leaveFlow }}
    >
      <EnrolmentFacts enrolment={enrolment} />
    </ConfirmationTemplate>
  );
}
