/*
 * Shows short notes about how instalments get repaid, each a picture beside a text and, for card
 * loans, a link to the statements. Both exported components only choose the text, picture size and
 * link, and leave the layout to the shared Reminder. The bare texts import runs the module that
 * defines the wording used here.
 */
import './texts';
import { Image, StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { TextLink } from '#/designKit/textLink/TextLink';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { navigateToCreditStatementsScreen } from '#/domain/statements/navigateToCasaStatementsScreen';

/**
 * The constant and the type below share one name, so callers can import a single name and use it
 * both as a value and as a type. Key and value must stay equal, because the type is made from the
 * keys while comparisons use the values.
 */
export const LoanAccountBalancePaymentMessageType = {
  REPAY_TO_CREDIT_STATEMENT_BALANCE: 'REPAY_TO_CREDIT_STATEMENT_BALANCE',
  REPAY_TO_KIV_ACCOUNT: 'REPAY_TO_KIV_ACCOUNT',
} as const;
export type LoanAccountBalancePaymentMessageType = keyof typeof LoanAccountBalancePaymentMessageType;

/**
 * The text arrives as a key and is translated here, so callers need no translation hook. The link
 * label is fixed, since it leads to the credit statements whatever the text says.
 */
function Reminder({ text, pictureSize, hasLink }: { text: TextKey; pictureSize: number; hasLink: boolean }) {
  const t = useTranslation();
  return (
    <View style={styles.box}>
      <Image
        aria-hidden
        source={getImage('accountsYouOweApplyRepayRule')}
        style={{ width: pictureSize, height: pictureSize }}
      />
      <View style={styles.texts}>
        <Text type="Label1LightBlack">{t(text)}</Text>
        {hasLink && (
          <TextLink
            type="Label2LightGrey700"
            withUnderline
            text={t('loanOnCard.loanOnCardListV2.statementInfoBox.button')}
            onPress={() => navigateToCreditStatementsScreen()}
          />
        )}
      </View>
    </View>
  );
}

export function LoanAccountListRepaymentReminder({
  messageType,
}: {
  messageType: LoanAccountBalancePaymentMessageType;
}) {
  // One flag drives both the wording and the link, so the statement link can't appear beside the
  // text about the repayment account.
  const isOnStatement = messageType === LoanAccountBalancePaymentMessageType.REPAY_TO_CREDIT_STATEMENT_BALANCE;
  const text = isOnStatement
    ? 'lending.loanAccountList.summary.message.repayToStatementBalance'
    : 'lending.loanAccountList.summary.message.repayToLoanAccount';
  return <Reminder text={text} pictureSize={36} hasLink={isOnStatement} />;
}

export function StatementBox({ isVisible }: { isVisible: boolean }) {
  // When hidden this returns false, which React renders as nothing.
  return isVisible && <Reminder text="loanOnCard.loanOnCardListV2.statementInfoBox.title" pictureSize={64} hasLink />;
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    padding: Spacings.SM,
    borderRadius: 16,
    backgroundColor: Colors.Supporting.background,
  },
  texts: { flex: 1, alignItems: 'flex-start', gap: Spacings.XS },
});
