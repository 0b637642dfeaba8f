/*
 * Draws one loan as a pressable row with icon, title, amount, status and, when there is progress,
 * an instalment bar. Texts, amounts and the press handler come from the presenter, while the pills
 * and the icon are chosen from the loan itself. The row serves pending, active and closed loans
 * alike, so most parts appear only when their value is present.
 */
import { useNow } from '#/components/dates/useNow';
import './texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import { formatStatementDate } from '#/components/dates/screenFormatters';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { KRVProgressBar } from '#/designKit/topNavBar/KRVProgressBar';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import { LoanAccountStatus } from '#/domain/credit/lendingTypes';
import type { LoanAccount } from './LoanAccount';
import { LoanAccountIconView } from './LoanAccountIconView';
import { useLoanAccountListItemPresenter } from './useLoanAccountListItemPresenter';

/**
 * Matches the size that LoanAccountIconView draws. Change both together, or the instalment bar no
 * longer lines up with the title.
 */
const ICON_SIZE = 40;

/**
 * Shows how many instalments have been charged, as a bar and as text. With 3 of 12 charged the bar
 * gets 3 / 12 = 0.25. The bar is hidden from assistive technology because the text beside it gives
 * the same numbers.
 */
function Instalments({
  numberOfInstalmentsCharged: charged,
  tenor,
}: {
  numberOfInstalmentsCharged: number;
  /**
   * May be zero: the bar then stays at 0 instead of dividing by zero.
   */
  tenor: number;
}) {
  const t = useTranslation();
  return (
    <View style={styles.instalments}>
      <View aria-hidden style={styles.grow}>
        <KRVProgressBar progress={tenor ? charged / tenor : 0} height={4} isBgRoundCornered />
      </View>
      <Text type="Label2LightGrey700" hasTabularFigures>
        {t('lending.loanAccountListItem.progress', { charged, tenor })}
      </Text>
    </View>
  );
}

/**
 * The loan's status is compared in place for the overdue and pending pills, since that check is
 * what lets the compiler accept isOverdue and isDraft.
 */
export function LoanAccountListItem({ loan }: { loan: LoanAccount }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // What is not named here, such as monthlyRepaymentAmount and initialLoanAmount, ends up in
  // amounts.
  const { title, description, progress, closedAt, currency, handleOnPress, ...amounts } =
    useLoanAccountListItemPresenter(loan);
  // The merchant's logo is used only when a category is known as well. With either missing, the
  // row falls back to the product icon.
  const { productType, transactionCategory, merchantLogo } = loan;
  // The time that closedAt is compared with below: a closing date still ahead reads as closing,
  // one that has been reached reads as closed on that date.
  const now = useNow(closedAt);

  // The amount is the first one present of the monthly repayment, the initial loan amount and the
  // loan's own amount. The fallback skips only null and undefined, so a monthly repayment of 0 is
  // shown as 0. Progress also decides whether the amount is labelled as monthly.
  return (
    <PressableOpacity onPress={handleOnPress} viewStyle={styles.item} testID="LoanAccountListItem">
      <View style={styles.row}>
        {merchantLogo && transactionCategory ? (
          <ActivityIcon categoryId={transactionCategory} merchantLogoId={merchantLogo} />
        ) : (
          <LoanAccountIconView productType={productType} transactionCategory={transactionCategory} />
        )}
        <View style={styles.grow}>
          <Text type="Label1MediumBlack" numberOfLines={2}>
            {title}
          </Text>
          {description && <Text type="Label2LightGrey700">{description}</Text>}
        </View>
        <View style={styles.amount}>
          <Amount
            amount={amounts.monthlyRepaymentAmount ?? amounts.initialLoanAmount ?? loan.amount}
            currencyLabel={currency}
            fontType="Label1BoldBlack"
            currencyFontType="Label2LightGrey700"
          />
          {progress && <Text type="Label2LightGrey700">{t('lending.loanAccountListItem.monthly')}</Text>}
          {loan.loanAccountStatus === LoanAccountStatus.Active && loan.isOverdue && (
            <Pill
              type={PillType.NEGATIVE}
              containerStyle={styles.pill}
              text={t('lending.loanAccountListItem.overduePill')}
            />
          )}
          {closedAt && (
            <Text type="Label2LightGrey700">
              {closedAt.getTime() > now
                ? t('lending.loanAccountListItem.closing')
                : t('lending.loanAccountListItem.closedOn', {
                    date: formatStatementDate(closedAt.toISOString(), dates),
                  })}
            </Text>
          )}
          {loan.loanAccountStatus === LoanAccountStatus.Pending && (
            <Pill
              type={PillType.PROGRESS}
              containerStyle={styles.pill}
              text={t(
                loan.isDraft ? 'lending.loanAccountListItem.draftPill' : 'lending.loanAccountListItem.pendingPill',
              )}
            />
          )}
        </View>
      </View>
      {progress && <Instalments {...progress} />}
    </PressableOpacity>
  );
}

/**
 * The instalment line is indented by the icon's width plus the row's gap, which puts it under the
 * title.
 */
const styles = StyleSheet.create({
  item: { gap: Spacings.S, paddingVertical: Spacings.SM, paddingHorizontal: Spacings.L },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  grow: { flex: 1 },
  amount: { alignItems: 'flex-end' },
  pill: { alignSelf: 'flex-end' },
  instalments: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, marginLeft: ICON_SIZE + Spacings.SM },
});
