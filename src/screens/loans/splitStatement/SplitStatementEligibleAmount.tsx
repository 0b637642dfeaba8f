/*
 * Shows how much of the statement can be split, before the customer picks an amount. The figure
 * comes straight from the statement, and describeSplit supplies the explanation below it. Nothing
 * is chosen or stored here; the button simply hands control back to the flow.
 */
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { ImageType } from '#/designKit/theme/ImageType';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { LoanStepPage } from '#/domain/loans/application/LoanStepPage';
import type { SplittableStatementFragment } from '#/domain/loans/splitStatement/splitStatement.generated';
import { LoanPicture } from '../common/steps/LoanPicture';
import { describeSplit } from './describeSplit';

type Props = { statement: SplittableStatementFragment; onNextPress: () => void };

export function SplitStatementEligibleAmount({ statement, onNextPress }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // Described as if the whole eligible amount were split, since no amount has been chosen at this
  // step. `type` selects the text and `values` fills its placeholders, so a new split type needs
  // its own entry under `loanOnCard.splitStatement.eligible` as well as under `rest`, which the
  // calculator, confirmation and success page use.
  const { type, values } = describeSplit(statement, statement.eligibleAmount, dates);
  return (
    <LoanStepPage
      imageComponent={<LoanPicture image={ImageType.creditCashLoan} />}
      primaryBtn={{ label: t('common.cta.next'), onPress: onNextPress }}
    >
      <View style={styles.amount}>
        <Text type="H3MediumBlack" role="heading" textAlign="center">
          {t('loanOnCard.splitStatement.eligible.title')}
        </Text>
        <Amount amount={statement.eligibleAmount} fontSize="l" currencyLabel={CurrencyCode.HKD} />
      </View>
      <View style={styles.insight}>
        <InsightsBox
          borderRadius={Theme.borderRadius.l}
          isVisible
          hasPointer={false}
          description={t(`loanOnCard.splitStatement.eligible.${type}`, values)}
        />
      </View>
    </LoanStepPage>
  );
}

const styles = StyleSheet.create({
  amount: { alignItems: 'center', gap: Spacings.XS, padding: Spacings.L },
  insight: { marginHorizontal: Spacings.L, marginBottom: Spacings.ML },
});
