/*
 * Introduces the cash loan before the application starts, listing the amount, the repayment period
 * and the rate, followed by a link to the key facts and a warning. The limits come from the loan
 * setup, and the caller decides what follows the start button.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import type { LoanSetup } from '../common/application/useLoanSetup';
import { IntroPoints } from '../common/intro/IntroPoints';
import { KeyFactsLink } from '../common/legal/KeyFactsLink';
import { inWholeHkd } from '../common/loanAmounts';
import { LoanPicture } from '../common/steps/LoanPicture';

/**
 * The page has no state of its own, so it shows new limits as soon as it is given a new setup.
 */
export function CashLocIntro({ setup, onNextPress }: { setup: LoanSetup; onNextPress: () => void }) {
  const t = useTranslation();
  const { range, needsDebts, loanType } = setup;
  // What can be borrowed is known only once the debts are.
  const amount = needsDebts
    ? t('loanOnCard.cashLoc.intro.anyAmount')
    : t('loanOnCard.cashLoc.intro.amount', { amount: inWholeHkd(range.max) });
  // This LoanStepPage comes from the domain folder and is a different import from the one in
  // common/steps that the documents page uses.
  return (
    <LoanStepPage
      imageComponent={<LoanPicture image={ImageType.creditCashLoan} />}
      title={t('loanOnCard.cashLoc.intro.title')}
      description={t('loanOnCard.cashLoc.intro.description')}
      primaryBtn={{ label: t('loanOnCard.cashLoc.intro.start'), onPress: onNextPress }}
    >
      <View style={styles.points}>
        <IntroPoints
          points={[
            { iconName: 'cashLoan', description: amount },
            {
              iconName: 'date',
              description: t('loanOnCard.cashLoc.intro.tenor', { min: range.minTenor, max: range.maxTenor }),
            },
            { iconName: 'tickCircle', description: t('loanOnCard.cashLoc.intro.rate') },
          ]}
        />
      </View>
      <KeyFactsLink loanType={loanType} />
      <Text type="Label2LightGrey700" textAlign="center" m="M">
        {t('loanOnCard.cashLoc.intro.warning')}
      </Text>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  points: { paddingHorizontal: Spacings.L, paddingBottom: Spacings.M },
});
