/*
 * Draws the payroll hub's rows of further offers. PayrollMoreActionHighlight is the shared row: it
 * looks up its texts by item and reports its press with the item and currency. The Ramplet and
 * time deposit rows wrap it, each reading its own rate and turning it into a placeholder, or into
 * nothing when there is no rate to promise.
 */
import type { ReactNode } from 'react';
import { Image, Pressable, StyleSheet, View } from 'react-native';
import { floatToPercentNumber } from '#/components/numbers/percentages';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { RectangleLoadingSkeleton } from '#/designKit/skeleton/RectangleLoadingSkeleton';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { useCasaNewFundCampaign } from '#/domain/deposits/newFunds/useCasaNewFundCampaign';
import { getTimeDepositInterestRate } from '#/domain/deposits/products/interestRate';
import type { TimeDepositProduct } from '#/domain/deposits/products/types';
import { useTimeDepositProducts } from '#/domain/deposits/products/useTimeDepositProducts';
import { ActionModuleKey, onActionModuleButtonPress } from './payrollActions';
import { capitalise, usePayrollHubScreenDynamicTranslation } from './usePayrollHubScreenDynamicTranslation';

const PAYROLL_MORE_ACTION_LOADING_HEIGHT = 14;

type Props = {
  item: ActionModuleKey;
  /**
   * The rate as bare digits, without a percent sign, which the text itself adds.
   */
  placeHolder?: string;
  /** Of the rate that the row promises. The page behind it opens in this one. */
  currency?: string;
  loading?: boolean;
  children: ReactNode;
};

/**
 * A row's placeholder chooses which text is looked up. With "4" and "HKD" the time deposit row
 * reads "Lock in up to 4% a year in HKD". Without one the plain description is looked up, and
 * where that has no text the empty fallback leaves the line out.
 */
export function PayrollMoreActionHighlight({ item, placeHolder, currency, loading = false, children }: Props) {
  const hubText = usePayrollHubScreenDynamicTranslation();
  const key = `module.action.${item}`;
  const description = hubText(placeHolder ? `${key}.description.placeholder` : `${key}.description`, '', {
    placeHolder,
    currency,
  });
  // The row can be pressed while loading, as only its description gives way to the skeleton.
  return (
    <Pressable
      role="button"
      onPress={() => onActionModuleButtonPress(item, currency)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      <View style={styles.picture}>{children}</View>
      <View style={styles.texts}>
        <Text type="Label1MediumBlack">{hubText(`${key}.title`, capitalise(item))}</Text>
        {loading ? (
          <RectangleLoadingSkeleton width="90%" height={PAYROLL_MORE_ACTION_LOADING_HEIGHT} borderRadius="circular" />
        ) : (
          description !== '' && <Text type="Label2LightBlack">{description}</Text>
        )}
      </View>
      <Icon name="chevronForward" size={16} color={Colors.Primary.black} />
    </Pressable>
  );
}

/** A rate of 0 is no offer. */
const asOffer = (rate: number) => (rate > 0 ? String(floatToPercentNumber(rate)) : undefined);

export function PayrollMoreActionRamplet() {
  const { upToRewards, isLoading } = useCasaNewFundCampaign();
  return (
    <PayrollMoreActionHighlight
      item={ActionModuleKey.Ramplet}
      placeHolder={asOffer(upToRewards.cashInterestRate)}
      loading={isLoading}
    >
      <Image aria-hidden source={getImage('rampletLogo')} resizeMode="contain" style={styles.picture} />
    </PayrollMoreActionHighlight>
  );
}

export function PayrollMoreActionTimeDeposit() {
  const { products = [], isLoading } = useTimeDepositProducts();
  // Used for both the maximum and the search below, so the exact comparison there finds the
  // product again.
  const rateOf = (product: TimeDepositProduct) => getTimeDepositInterestRate(product, 0).totalInterestRate;
  // The leading 0 covers an empty list, for which Math.max would otherwise give -Infinity.
  const bestRate = Math.max(0, ...products.map(rateOf));
  // On a tie the first product wins: with HKD at 0.03, USD at 0.045 and GBP at 0.045, the row
  // names USD, and its press passes USD on.
  return (
    <PayrollMoreActionHighlight
      item={ActionModuleKey.TimeDeposit}
      placeHolder={asOffer(bestRate)}
      currency={products.find((product) => rateOf(product) === bestRate)?.denomination}
      loading={isLoading}
    >
      <Icon name="timer" size={20} />
    </PayrollMoreActionHighlight>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Spacings.SM,
    paddingHorizontal: Spacings.M,
    paddingVertical: Spacings.SM,
  },
  pressed: { backgroundColor: Colors.Supporting.grey100 },
  picture: { width: 40, height: 40, alignItems: 'center', justifyContent: 'center' },
  texts: { flex: 1, gap: Spacings.XXS },
});
