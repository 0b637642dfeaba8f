/*
 * Shows a currency's interest rate in a small pill, together with this month's earnings when there
 * are some, and opens a drawer of rate tiers when pressed. While the account or the rates load, an
 * empty view of fixed height holds its place. If loading ends without a rate, nothing is drawn and
 * the space is given up.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { floatToPercentage } from '#/components/numbers/percentages';
import type { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useShownAmount } from '#/domain/accounts/data/useShownAmount';
import { InterestRateTierDrawer } from '../interest/InterestRateTierDrawer';
import { useInterestRateTiersQuery } from '../interest/interestRates.generated';

const INTEREST_PILL_INFO_ICON_SIZE = 16;

/** Of a pill with one line, and the space above it. */
const HEIGHT = 38;

type Props = {
  currency: CurrencyCode;
  /** Its room is kept, or it would push the account's buttons down. */
  isLoading: boolean;
  /**
   * Undefined alone does not tell "still loading" from "no rate", so the tiers query's loading
   * state is read as well.
   */
  interestRate: number | undefined;
  /**
   * Null, undefined and 0 all lead to the wording with the rate alone.
   */
  earnedAmount: number | null | undefined;
};

export function InterestPill({ currency, isLoading, interestRate, earnedAmount }: Props) {
  const t = useTranslation();
  const show = useShownAmount();
  const drawer = useIsVisible();
  // A rate already at hand wins over a query that is still loading, so the pill does not turn back
  // into blank space during a refetch.
  const areRatesLoading = useInterestRateTiersQuery().loading && interestRate === undefined;
  if (isLoading || areRatesLoading) return <View style={styles.room} />;
  // A rate of 0 passes this check and is shown; only a missing one hides the pill.
  if (interestRate === undefined) return null;
  // The amount is worked out even when nothing was earned; the wording with the rate alone has no
  // place for it and leaves it unused.
  const values = { rate: floatToPercentage(interestRate), amount: show(earnedAmount, currency) };

  return (
    <>
      <PressableOpacity onPress={drawer.show} viewStyle={styles.pill}>
        <View style={styles.text}>
          <Text type="Label2MediumBlack">
            {t(earnedAmount ? 'accounts.fx.interestPill.earned' : 'accounts.fx.interestPill.rate', values)}
          </Text>
        </View>
        <Icon name="moreInfo" size={INTEREST_PILL_INFO_ICON_SIZE} />
      </PressableOpacity>
      <InterestRateTierDrawer isVisible={drawer.isVisible} hide={drawer.hide} currency={currency} />
    </>
  );
}

const styles = StyleSheet.create({
  room: { height: HEIGHT },
  pill: {
    alignSelf: 'flex-start',
    maxWidth: 310,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.XS,
    marginTop: Spacings.SM,
    paddingVertical: Spacings.XS,
    paddingHorizontal: Spacings.S,
    borderRadius: Theme.borderRadius.xxl,
    backgroundColor: Colors.Label.frequency,
  },
  text: { flexShrink: 1 },
});
