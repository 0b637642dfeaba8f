/*
 * Draws one line for a kind of product: icon, translated name, a word for its state, and a tick or
 * an info button at the end. The state drives the whole look, with grey for what is ineligible and
 * a gradient icon for the rest. The row keeps no state of its own and leaves the reaction to the
 * info button to its parent.
 */
import { StyleSheet, View } from 'react-native';
import { GradientIcon } from '#/components/gradientShapes/GradientIcon';
import { InvestmentProductEligibilityState, type InvestmentProductType } from '#/core/graphql/schema.generated';
import { type Journey, Squad } from '#/core/log/logTags';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { assetTypeMap } from './productEligibility';
import './texts';

const ICON_SIZE = 20;
const ICON_HIT_SLOP = 10;
const INFO_SIZE = 16;

/**
 * PENDING stands beside the schema's states for callers that translate UpgradeNeeded themselves.
 * The row shows both alike.
 */
export type AssetState = InvestmentProductEligibilityState | 'PENDING';

type Props = {
  product: InvestmentProductType;
  state: AssetState;
  /**
   * Without this handler an ineligible row has no info button; for other states it is ignored.
   */
  onPressIneligibleInfo?: () => void;
  journey: Journey;
};

export function useProductName(journey: Journey) {
  const translate = useDynamicTranslation();
  // The key is put together at run time, so a product without a text shows its raw enum value
  // instead of a name.
  return (product: InvestmentProductType) =>
    translate(`investments.assetType.${product}`, { fallback: product, squad: Squad.INVESTMENTS, journey });
}

/** A product, and whether the customer may invest in it. */
export function AssetStateRow({ product, state, onPressIneligibleInfo, journey }: Props) {
  const t = useTranslation();
  const name = useProductName(journey)(product);
  // The map is partial: a product that is not in it still gets its row, just without an icon.
  const look = assetTypeMap[product];
  const isEligible = state === InvestmentProductEligibilityState.Eligible;
  const isIneligible = state === InvestmentProductEligibilityState.Ineligible;
  // Whatever is neither eligible nor ineligible reads as pending, UpgradeNeeded included. These
  // words are the last part of the text keys, so they must match them.
  const stateText = isEligible ? 'ELIGIBLE' : isIneligible ? 'INELIGIBLE' : 'PENDING';

  return (
    <View style={styles.row}>
      {look &&
        (isIneligible ? (
          <Icon name={look.iconName} size={ICON_SIZE} color={Colors.Supporting.grey500} />
        ) : (
          <GradientIcon iconName={look.iconName} width={ICON_SIZE} height={ICON_SIZE} gradient={look.gradient} />
        ))}
      <View style={styles.name}>
        <Text type={isIneligible ? 'Label1LightGrey700' : 'Label1MediumBlack'}>{name}</Text>
      </View>
      <Text type="Label2LightGrey700">{t(`investments.profile.eligibility.state.${stateText}`)}</Text>
      {isEligible && <Icon name="tickCircle" size={INFO_SIZE} color={Colors.State.positive} />}
      {isIneligible && onPressIneligibleInfo && (
        <IconButton
          icon="moreInfo"
          size={INFO_SIZE}
          padding={ICON_HIT_SLOP}
          aria-label={t('investments.profile.eligibility.reason', { product: name })}
          onPress={onPressIneligibleInfo}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: 44 },
  name: { flex: 1 },
});
