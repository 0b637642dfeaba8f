import './texts';
import { MONTHS } from '#/components/calendar/calendarNames';
import { toHongKongTime } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { amountWithCurrency, formatCurrency } from '#/components/numbers/money';
import { floatToPercent } from '#/components/numbers/percentages';
import { useIsCustomerFeatureFlagEnabled } from '#/core/flags/useIsCustomerFeatureFlagEnabled';
import { PaymentCurrency } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { getCreditUsageStatus } from '#/domain/payments/transfers/creditUsageStatus';
import type { PaymentData } from '#/domain/payments/transfers/PaymentData';

declare module '#/core/flags/FeatureFlags' {
  interface CustomerFlagNames {
    lending_fps_transfer_threshold: true;
  }
}

type CreditFeeNotice = { title: string; description: string; secondaryBtn?: ButtonRecord };

/** What FPS transfers from the credit account cost this month. */
export function useCreditFeeNotice({ fpsTransferFee, fpsUsageAndStatus }: PaymentData): CreditFeeNotice {
  const t = useTranslation();
  const showsThreshold = useIsCustomerFeatureFlagEnabled('lending_fps_transfer_threshold');
  const monthKey = MONTHS[toHongKongTime(useHongKongToday()).month()];
  const month = monthKey && t(monthKey);
  const currency = PaymentCurrency.Hkd;
  const { remainingFreeLimit } = getCreditUsageStatus(fpsUsageAndStatus);
  const figures = {
    fee: floatToPercent(fpsTransferFee?.feeRate ?? fpsUsageAndStatus?.chargeRate),
    minimum: amountWithCurrency(fpsUsageAndStatus?.fixedFee ?? 0, currency),
  };

  if (showsThreshold && fpsTransferFee?.promotional && fpsTransferFee.threshold === 0) {
    const amount = t('lending.fpsTransfer.unlockTransferThreshold.amount.number');
    return {
      title: t('lending.fpsTransfer.inputDetails.lockThreshold.insight.title', figures),
      description: t('lending.fpsTransfer.inputDetails.lockThreshold.insight.description.v2', { amount, month }),
      secondaryBtn: {
        label: t('lending.fpsTransfer.inputDetails.lockThreshold.insight.learnMore.cta'),
        onPress: () => NavigationService.navigateWithParams(Routes.FpsThresholdDetailsScreen, undefined),
      },
    };
  }
  if (showsThreshold && fpsTransferFee && fpsTransferFee.threshold > 0) {
    const amount = amountWithCurrency(remainingFreeLimit, currency);
    return {
      title: t('lending.fpsTransfer.inputDetails.unlockThreshold.insight.title', { amount, month }),
      description: t('lending.fpsTransfer.inputDetails.unlockThreshold.insight.description', figures),
    };
  }
  const variant = fpsUsageAndStatus?.hasThreshold ? '' : '.campaign';
  const amount = formatCurrency(remainingFreeLimit, currency);
  return {
    title: t(`payment.inputDetails.creditTransfer.insight.title${variant}`, { month, currency, amount }),
    description: t(`payment.inputDetails.creditTransfer.insight.description${variant}`),
  };
}
