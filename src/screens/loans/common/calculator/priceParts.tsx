import './texts';
import { StyleSheet, View } from 'react-native';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import type { LoanType } from '#/domain/loans/loanTypes';
import { LoanPill } from '../LoanPill';
import { KeyFactsLink } from '../legal/KeyFactsLink';
import type { PricedLoan } from './PricedLoan';

export function PriceFailure({ onRetry }: { onRetry: () => void }) {
  const t = useTranslation();
  return (
    <InsightsBox
      isVisible
      type="red"
      hasPointer={false}
      description={t('loanOnCard.cashloc.calculator.priceError')}
      primaryBtn={{ label: t('common.tryAgain'), onPress: onRetry }}
    />
  );
}

type Props = { loanType: LoanType; priced: PricedLoan | undefined; holidayMonths?: number };

export function PriceLinks({ loanType, priced, holidayMonths }: Props) {
  const t = useTranslation();

  function showInstalments({ amount, pricing: { tenor, apr, interestRate, initialFee } }: PricedLoan) {
    const params = { loanType, principal: amount, tenor, apr, interestRate, oneTimeFee: initialFee, holidayMonths };
    NavigationService.navigateWithParams(Routes.LoanOnCardFetchInstalmentBreakdownScreen, params);
  }

  return (
    <View style={styles.links}>
      <LoanPill
        text={t('loanOnCard.cashloc.calculator.schedule')}
        isDisabled={!priced}
        onPress={() => priced && showInstalments(priced)}
      />
      <KeyFactsLink loanType={loanType} />
    </View>
  );
}

const styles = StyleSheet.create({
  links: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Spacings.S, marginTop: Spacings.S },
});
