/*
 * Supplies the top of the hub: a navigation bar whose title switches between two views, and a
 * header that shows the amount, caption and button of the chosen one. Neither component holds the
 * choice; both get it as a prop, and a press on the title only calls back to the owner. Both read
 * the cash range through one small hook and show skeletons while it loads. An offer card and an
 * application tracker follow below the amount whenever there is something for them to show.
 */
import '../../borrowings/texts';
import './texts';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedStyle, withTiming } from 'react-native-reanimated';
import { Amount } from '#/components/amount/Amount';
import { BackgroundHeader } from '#/components/featureScreenTemplate/BackgroundHeader';
import { CircleView } from '#/components/gradientShapes/CircleView';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useQueryState } from '#/core/graphql/useQueryState';
import { useTranslation } from '#/core/texts/useTranslation';
import { AnimatedBackgroundTopNavBar } from '#/designKit/animatedTopNavBar/AnimatedBackgroundTopNavBar';
import { TopNavBarSpacer } from '#/designKit/animatedTopNavBar/TopNavBarSpacer';
import { Button } from '#/designKit/button/Button';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { colorOfOpacity } from '#/designKit/colors/colorOfOpacity';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { useCreditAccount } from '#/domain/credit/account/useCreditAccount';
import { navigateToCreditHomeV2 } from '#/domain/credit/navigation/accountNavigation';
import { navigateToLocList } from '#/domain/credit/navigation/borrowingNavigation';
import { useLoanProductsEligibilityCheck } from '#/domain/loans/useLoanProductsEligibilityCheck';
import { useLoanOffers } from '../../offer/useLoanOffers';
import { useOpenCashLoan } from '../getCashLocNavigationFunction';
import { useProductsOnLine } from '../loanProducts';
import type { useLoanNoticeStatus } from '../usePendingLoan';
import { LoanApplicationTracker, LoanOfferCard } from './headerCards';
import { useCashLoanMaximumQuery } from './loanHub.generated';

/**
 * The value and the type share one name, so callers import both at once. The strings also end up
 * inside text keys, which means that a further view needs its own title, suffix and button texts.
 */
export const CreditNavbar = { CREDIT: 'CREDIT', LOAN: 'LOAN' } as const;
export type CreditNavbar = keyof typeof CreditNavbar;

type NavbarProps = { view: CreditNavbar; onSwitch: () => void };

/**
 * Picks the same field of the answer for navbar and header, so the two can't drift apart in what
 * they take as the range.
 */
const useCashRange = () => useQueryState(useCashLoanMaximumQuery(), (answer) => answer.cashLoanAmount);

/** It switches the amount below between what can be borrowed in cash and what can be spent. */
export function CreditAnimatedNavbar({ view, onSwitch }: NavbarProps) {
  const t = useTranslation();
  // Only the loading flag matters here. Once it clears, the switch appears whether or not an
  // amount came back.
  const { isLoading } = useCashRange();
  const angle = view === CreditNavbar.LOAN ? '0deg' : '180deg';
  // The style is rebuilt when the angle changes, and withTiming then turns the arrow over 200 ms
  // instead of letting it jump. The angle stays a string because rotate takes its unit along.
  const turn = useAnimatedStyle(() => ({ transform: [{ rotate: withTiming(angle, { duration: 200 }) }] }), [angle]);
  const label = t('lending.loanAccountList.header.activeAndPending.title');
  return (
    <AnimatedBackgroundTopNavBar
      theme="light"
      headerBackgroundColor={Colors.Gradients.DarkPurple}
      leftComponent={BackButtonProps}
      rightComponent={{ icon: 'statement', label, onPress: navigateToLocList }}
      centerComponent={
        isLoading ? (
          <View style={styles.loading}>
            <RectangleLoadingSkeleton width={200} height={24} borderRadius="circular" />
          </View>
        ) : (
          <PressableOpacity
            onPress={onSwitch}
            accessibilityHint={t('loanOnCard.loanHub.switchView')}
            viewStyle={styles.title}
          >
            <Text type="H4MediumWhite">{t(`loanOnCard.loanHub.view.${view}`)}</Text>
            <CircleView size={32} backgroundColor={colorOfOpacity(Colors.Primary.white, 0.2)}>
              <Animated.View style={turn}>
                <Icon name="arrow" size={16} color={Colors.Primary.white} />
              </Animated.View>
            </CircleView>
          </PressableOpacity>
        )
      }
    />
  );
}

/**
 * Three bars in place of the amount, its caption and the button, with sizes scaled to the screen.
 */
function LoadingStateContent() {
  const { getResponsiveValue: scaled } = useDimensions();
  return (
    <View style={styles.loading}>
      <RectangleLoadingSkeleton width={scaled(150)} height={scaled(24)} borderRadius="circular" />
      <RectangleLoadingSkeleton width={scaled(280)} height={scaled(24)} borderRadius="circular" />
      <RectangleLoadingSkeleton width={scaled(150)} height={scaled(24)} borderRadius="circular" />
    </View>
  );
}

/**
 * The offset is the height by which the screen pulls the next card up over this header. It is
 * added to the bottom padding, as the card would otherwise cover the last lines.
 */
type HeaderProps = {
  view: CreditNavbar;
  notice: ReturnType<typeof useLoanNoticeStatus>['notice'];
  borrowingCardOffset: number;
};

export function LoanHubBackgroundHeader({ view, notice, borrowingCardOffset }: HeaderProps) {
  const t = useTranslation();
  const { creditAccount } = useCreditAccount();
  const { data: range, isLoading } = useCashRange();
  const { latestLoanOffer } = useLoanOffers();
  // Decides two things: whether the amount can be above 0, and whether the loan view has a button
  // at all.
  const mayBorrow = useProductsOnLine().products.includes('LOC_CASH');
  const check = useLoanProductsEligibilityCheck();
  const openCashLoan = useOpenCashLoan('Header');

  const isLoan = view === CreditNavbar.LOAN;
  // Whom the bank would refuse is led on to the reason.
  const mayApply = mayBorrow && (check.cashLoan.canApply || check.hasError);
  // Stays empty without a range. Otherwise the maximum counts only if the customer may apply and
  // it reaches the minimum: 5000 to 80000 gives 80000, but a maximum of 3000 under a minimum of
  // 5000 gives 0. A failed eligibility check doesn't lower the amount, since mayApply lets errors
  // through.
  const cash = range && (mayApply && range.max >= range.min ? range.max : 0);
  // The skeleton waits for both the range and the eligibility check, so no amount appears that the
  // check would then turn into 0. The offer and the tracker stand outside that choice and don't
  // wait for either. In the credit view the button is there even if cash loans aren't offered.
  return (
    <BackgroundHeader image={getImage('loanHubHeader')}>
      <TopNavBarSpacer />
      <View style={[styles.content, { paddingBottom: borrowingCardOffset + Spacings.L }]}>
        {isLoading || check.isLoading ? (
          <LoadingStateContent />
        ) : (
          <>
            <Amount
              amount={isLoan ? cash : creditAccount?.balances.availableBalance.amount}
              currencyLabel={CurrencyCode.HKD}
              fontSize="l"
              theme="dark"
            />
            <Text type="Label1LightWhite" mb="M">
              {t(`loanOnCard.loanHub.header.${view}.suffix`)}
            </Text>
            {(mayBorrow || !isLoan) && (
              <Button
                size="SM"
                theme="dark"
                label={t(`loanOnCard.loanHub.header.${view}.button`)}
                onPress={isLoan ? openCashLoan : navigateToCreditHomeV2}
              />
            )}
          </>
        )}
        {latestLoanOffer && <LoanOfferCard loanOffer={latestLoanOffer} />}
        {notice && <LoanApplicationTracker {...notice} />}
      </View>
    </BackgroundHeader>
  );
}

/**
 * The title is at least as wide as its skeleton of 200, which keeps the bar steady when loading
 * ends.
 */
const styles = StyleSheet.create({
  title: { minWidth: 200, flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: Spacings.S },
  content: { alignSelf: 'stretch', alignItems: 'center', padding: Spacings.L },
  loading: { alignItems: 'center', gap: Spacings.SM, opacity: 0.6 },
});
