/*
 * Shows the interest earned this month and the base rate on a card, and opens a drawer for the
 * account's currency when the card is pressed. One visibility state links the two: the card calls
 * `drawer.show`, and the drawer is given `drawer.hide`. Loading swaps only the inner content of
 * the card, so the press works during that time too.
 */
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { InterestRateDrawer } from '../../interest/InterestRateDrawer';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { Amount } from '#/components/amount/Amount';
import { HIDDEN_AMOUNT } from '#/components/amount/HIDDEN_AMOUNT';
import { floatToPercentage } from '#/components/numbers/percentages';
import { IconCardLoadingContent } from '#/components/skeletons/IconCardLoadingContent';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useHideAccountBalance } from '#/domain/accounts/data/useHideAccountBalance';
import { IconCard } from './IconCard';

/**
 * The minimum for the loaded content and the exact height of the skeleton, so the card does not
 * jump when the figures arrive. Taller content can still make it grow.
 */
const CONTENT_HEIGHT = 104;

type Props = {
  isLoading: boolean;
  currencyCode: string;
  /**
   * Missing or 0, the card shows the "See rates" text in place of a rate.
   */
  interestRate?: number;
  interestEarnedCurrentMonth?: number | null;
};

export function InterestCard({ isLoading, currencyCode, interestRate, interestEarnedCurrentMonth }: Props) {
  const t = useTranslation();
  // Replaces the earned amount alone; the rate line does not depend on it.
  const { hasHiddenAccountBalance } = useHideAccountBalance();

  const drawer = useIsVisible();
  return (
    <>
      <IconCard
        disableShadow
        iconName="investments"
        iconBackgroundColors={[Colors.Supporting.highlight, Colors.Primary.brand]}
        onPress={drawer.show}
      >
        <View style={styles.content} testID="InterestCard">
          {isLoading ? (
            <View style={styles.skeleton}>
              <IconCardLoadingContent />
            </View>
          ) : (
            <>
              <Text type="Label2LightGrey700">{t('accounts.detail.interest.earned')}</Text>
              <Amount
                amount={hasHiddenAccountBalance ? HIDDEN_AMOUNT : interestEarnedCurrentMonth}
                currencyLabel={currencyCode}
                currencyFontType="Label1LightGrey700"
              />
              <Text type="Label2MediumBrand">
                {interestRate
                  ? t('accounts.detail.interest.rate', { rate: floatToPercentage(interestRate) })
                  : t('accounts.detail.interest.seeRates')}
              </Text>
            </>
          )}
        </View>
      </IconCard>
      <InterestRateDrawer isVisible={drawer.isVisible} hide={drawer.hide} currency={currencyCode} />
    </>
  );
}

const styles = StyleSheet.create({
  content: { minHeight: CONTENT_HEIGHT, justifyContent: 'center', gap: Spacings.XXS },
  // The skeleton brings insets of its own, which would make the card taller while it loads.
  skeleton: { height: CONTENT_HEIGHT, justifyContent: 'center', marginLeft: -Spacings.L, overflow: 'hidden' },
});
