import '#/domain/accounts/texts';
import './texts';
import '../account/texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { inHkd } from '#/components/numbers/inHkd';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { CreditDue } from '#/domain/credit/account/useCreditDue';
import { navigateToCreditRepaymentHome } from '#/domain/credit/navigation/repaymentNavigation';
import type {
  CreditAccountStatementFragment,
  RepaidCreditAccountFragment,
} from '#/domain/credit/repayment/repayment.generated';
import { getRepaymentFigures } from '#/domain/credit/repayment/repaymentFigures';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';
import { DuePill } from '../account/DuePill';

type Props = {
  account: RepaidCreditAccountFragment;
  statement: CreditAccountStatementFragment | null | undefined;
  due: CreditDue;
  isHidden: boolean;
};

export function StatementCard({ account, statement, due, isHidden }: Props) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  const { statementBalance, minimumPayment, outstandingBalance } = getRepaymentFigures(account);

  return (
    <Card disableShadow>
      <View style={styles.card}>
        <View style={styles.wrapping}>
          <View>
            <Text type="Label1LightGrey700">{t('lending.statement.amountDue')}</Text>
            <Amount
              amount={isHidden ? HIDDEN_AMOUNT : statementBalance}
              currencyLabel={CurrencyCode.HKD}
              fontSize="m"
            />
          </View>
          <DuePill due={due} dueDate={statement?.paymentDueDate} isHidden={isHidden} />
        </View>
        <Divider />
        {statement ? (
          <View style={styles.wrapping}>
            <Item label={t('lending.statement.minimum')} value={isHidden ? HIDDEN_AMOUNT : inHkd(minimumPayment)} />
            <Item
              label={t('lending.statement.nextStatementDate.label')}
              value={dates.getLocalisedFormat('dayMonthYear', statement.nextStatementCutOffDate)}
            />
          </View>
        ) : (
          <Text type="Label2LightGrey700">
            {t('lending.creditAccount.noStatement', {
              date: dates.getLocalisedFormat('dayMonthYear', account.nextStatementCutOffDate),
            })}
          </Text>
        )}
        <View style={styles.buttons}>
          <View style={styles.button}>
            <Button
              type="secondary"
              label={t('lending.creditAccount.statements')}
              onPress={() => navigateToCreditStatementsScreen()}
            />
          </View>
          {outstandingBalance > 0 && (
            <View style={styles.button}>
              <Button label={t('lending.statement.repay')} onPress={() => navigateToCreditRepaymentHome()} />
            </View>
          )}
        </View>
      </View>
    </Card>
  );
}

function Item({ label, value }: { label: string; value: string }) {
  return (
    <View>
      <Text type="Label2LightGrey700">{label}</Text>
      <Text type="Label1MediumBlack" hasTabularFigures>
        {value}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { gap: Spacings.SM, padding: Spacings.M },
  wrapping: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'flex-start',
    justifyContent: 'space-between',
    gap: Spacings.S,
  },
  buttons: { flexDirection: 'row', gap: Spacings.S, marginTop: Spacings.XS },
  button: { flexGrow: 1 },
});
