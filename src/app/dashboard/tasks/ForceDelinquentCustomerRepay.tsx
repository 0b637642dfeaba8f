import { useFirstValue } from '#/components/hooks/useFirstValue';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLeaveWhenSuperseded } from '#/core/navigation/useLeaveWhenSuperseded';
import { useTranslation } from '#/core/texts/useTranslation';
import { useCreditAccountScreenQuery } from '#/domain/credit/credit.generated';
import { navigateToCreditRepaymentAsReplace } from '#/screens/credit/repayment/navigateToCreditRepaymentAsReplace';
import { DPD_DUE_DAYS } from '../prompts/DPD_DUE_DAYS';
import { ForceUpdateTemplate } from './ForceUpdateTemplate';
import './texts';

export function ForceDelinquentCustomerRepay({ route }: ScreenProps<'ForceDelinquentCustomerRepay'>) {
  const t = useTranslation();
  const dpd = useCreditAccountScreenQuery({ fetchPolicy: 'cache-only' }).data?.creditAccount?.creditAccountDpd;
  const dpdAtFirst = useFirstValue(dpd);
  // A link may have opened the credit page above it, and the customer repaid there.
  useLeaveWhenSuperseded(route.key, dpd?.currentDpd === 0 && dpdAtFirst?.currentDpd !== 0);
  const level = route.params?.dpdDueDays || DPD_DUE_DAYS.FIRST_LOGIN_REMINDER;

  return (
    <ForceUpdateTemplate
      image="extraFees"
      title={t('lending.forceDelinquentCustomerRepay.title')}
      description={t(`lending.forceDelinquentCustomerRepay.description${level}`)}
      primaryBtn={{
        label: t('lending.forceDelinquentCustomerRepay.cta.repay'),
        onPress: navigateToCreditRepaymentAsReplace,
      }}
      tertiaryBtn={{ label: t('common.notNow'), onPress: NavigationService.goBack }}
    />
  );
}
