import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { IconCardScrollPage } from '#/components/iconCardPage/IconCardScrollPage';
import { LoanDetailsResponseTypeEnum } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Gradients } from '#/designKit/colors/Gradients';
import { Icon } from '#/designKit/icon/Icon';
import type { KivIconName } from '#/designKit/icon/KivIconName';
import { Markdown } from '#/designKit/markdown/Markdown';
import { Pill, type PillProps } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { useFont } from '#/designKit/typography/useFont';
import { ActivityIcon } from '#/domain/activities/rows/ActivityIcon';
import { getLoanTypeKey } from '../borrowings/loanTypeKeys';
import { mapLoanProductTypeFromLoanOnCard } from '../borrowings/mapLoanAccount';
import { useLoanDetailsMoreMenu } from '../menus/loanMenus';
import type { Loan } from './WithLoan';

type Props = {
  loan: Loan;
  amount: number;
  amountDescription: string;
  pill?: PillProps;
  onEarlyRepaymentPress?: () => void;
  children: ReactNode;
};

function LoanIcon({ loan: { type, transactionCategory, merchantLogo } }: { loan: Loan }) {
  if (type === LoanDetailsResponseTypeEnum.SplitPurchase || type === LoanDetailsResponseTypeEnum.MerchantInstalment) {
    return <ActivityIcon size="LG" categoryId={transactionCategory} merchantLogoId={merchantLogo} />;
  }
  const icons: Partial<Record<Loan['type'], KivIconName>> = {
    SPLIT_STATEMENT: 'statement',
    BALANCE_TRANSFER: 'balanceTransfer',
  };
  return <Icon name={icons[type] ?? 'cashLoan'} size={40} color={Colors.Primary.white} />;
}

/** The frame of a loan's page in every status: its icon, its name and one amount. */
export function LoanPage({ loan, amount, amountDescription, pill, onEarlyRepaymentPress, children }: Props) {
  const t = useTranslation();
  const { show, modalComponent } = useLoanDetailsMoreMenu({
    isEligibleForEarlyRepayment: loan.isEligibleForEarlyRepayment,
    // There is a document once the loan is paid out.
    locId: loan.instalments.length > 0 ? loan.id : undefined,
    onEarlyRepaymentPress,
  });
  const typeKey = loan.hasPaymentHolidays
    ? 'loanOnCard.paymentHolidaysDetails.type'
    : getLoanTypeKey({ productType: mapLoanProductTypeFromLoanOnCard(loan.type) });

  return (
    <>
      <IconCardScrollPage
        gradient={Gradients.Lending.BalconProgressSubmitted}
        icon={{
          iconComponent: <LoanIcon loan={loan} />,
          backgroundColor: Colors.Accounts.borrow,
          borderColor: Colors.Primary.white,
        }}
        topNavBar={{
          theme: 'light',
          leftComponent: BackButtonProps,
          centerComponent: typeKey && t(typeKey),
          rightComponent: { icon: 'moreHz', onPress: show },
        }}
      >
        <View style={styles.headline}>
          <Text type="H3MediumBlack" role="heading" textAlign="center" mb="XS">
            {loan.name}
          </Text>
          <Amount amount={amount} currencyLabel={loan.currency} fontSize="l" testID="LoanHeadline" />
          <Text type="Label1LightGrey700" textAlign="center" mb="XS">
            {amountDescription}
          </Text>
          {pill && <Pill {...pill} containerStyle={styles.pill} />}
        </View>
        {children}
      </IconCardScrollPage>
      {modalComponent}
    </>
  );
}

export function LoanNote({ children }: { children: string }) {
  const body = { ...useFont('Label1LightBlack'), lineHeight: 24 };
  const strong = { ...useFont('Label1BoldBlack'), lineHeight: 24 };
  return (
    <View style={styles.note}>
      <Markdown mergeStyle={false} style={{ body, strong }}>
        {children}
      </Markdown>
    </View>
  );
}

export function LoanActions({ children }: { children: ReactNode }) {
  return <View style={styles.actions}>{children}</View>;
}

const styles = StyleSheet.create({
  headline: { alignItems: 'center', paddingHorizontal: Spacings.L },
  pill: { alignSelf: 'center' },
  note: {
    marginHorizontal: Spacings.L,
    marginTop: Spacings.M,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.l,
    backgroundColor: Colors.Supporting.background,
  },
  actions: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'center',
    gap: Spacings.S,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.M,
  },
});
