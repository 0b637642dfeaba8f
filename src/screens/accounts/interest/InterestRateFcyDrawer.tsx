/*
 * Lists the interest rates of foreign currencies in a drawer, split into an active and an inactive
 * group. The drawer component only supplies the frame, while its content loads the rates and picks
 * between error, wheel and lists. Both groups are drawn by the same list component.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { Flag } from '#/components/cornerIcon/Flag';
import { floatToPercentage } from '#/components/numbers/percentages';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { useGetCurrencyLabel } from '#/domain/accounts/data/currencyTexts';
import type { EffectiveRate } from './useFcyEffectiveRates';
import { useFcyEffectiveRates } from './useFcyEffectiveRates';

/**
 * The tabIndex lets the scroll view take keyboard focus; the rows have nothing to press that could
 * bring focus into it.
 */
export function InterestRateFcyDrawer({ isVisible, hide }: { isVisible: boolean; hide: () => void }) {
  const t = useTranslation();
  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={t('accounts.interest.fcy.title')}
      onDismiss={hide}
      scrollViewProps={{ tabIndex: 0 }}
      contentContainerStyle={styles.content}
    >
      <Rates />
    </ScrollViewDrawer>
  );
}

/**
 * A component of its own so that the query belongs to the drawer's content: it runs when
 * ScrollViewDrawer mounts its children, not whenever the owner renders.
 */
function Rates() {
  const t = useTranslation();
  const { effectiveRates, isLoading, hasError, refetch } = useFcyEffectiveRates();
  // An error wins if both flags are set, which keeps the retry button in reach.
  if (hasError) return <ErrorBlock imageSize="MODULE" onRetryPress={refetch} />;
  if (isLoading) return <LoadingWheel />;
  return (
    <>
      <RateList title={t('accounts.interest.fcy.active')} rates={effectiveRates.active} />
      <RateList title={t('accounts.interest.fcy.inactive')} rates={effectiveRates.inactive} />
    </>
  );
}

function RateList({ title, rates }: { title: string; rates: readonly EffectiveRate[] }) {
  const getCurrencyLabel = useGetCurrencyLabel();
  // Drops the heading along with the rows, so an empty group leaves no trace.
  if (rates.length === 0) return null;
  // `accessible` makes each row one element for screen readers, which then read currency and rate
  // together. The denomination is the key, so it must be unique within a group.
  return (
    <View style={styles.list}>
      <Text type="Label2MediumGrey700" role="heading">
        {title}
      </Text>
      {rates.map(({ denomination, effectiveRate }) => (
        <View key={denomination} accessible style={styles.row}>
          <Flag currency={denomination} size={Spacings.XL} />
          <View style={styles.label}>
            <Text type="Label1LightBlack">{getCurrencyLabel(denomination)}</Text>
          </View>
          <Text type="Label1BoldBlack" hasTabularFigures>
            {floatToPercentage(effectiveRate)}
          </Text>
        </View>
      ))}
    </View>
  );
}

/**
 * The label's flex takes up the free width and pushes the rates to the far edge, where tabular
 * figures line up.
 */
const styles = StyleSheet.create({
  content: { gap: Spacings.L, paddingHorizontal: Spacings.L },
  list: { gap: Spacings.SM },
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.SM },
  label: { flex: 1 },
});
