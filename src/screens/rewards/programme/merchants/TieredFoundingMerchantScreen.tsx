import '../spending/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import type { ScreenProps } from '#/core/navigation/routes';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { Merchant } from './Merchant';
import { useTieredFoundingMerchantsQuery } from './merchants.generated';
import { TierType } from './TierType';

const MERCHANTS_PER_ROW = 2;

export function TieredFoundingMerchantScreen({ route }: ScreenProps<'TieredFoundingMerchant'>) {
  const t = useTranslation();
  const locale = useLocale();
  const { tierType } = route.params;
  const merchants = useQueryState(
    useTieredFoundingMerchantsQuery({ variables: { tier: tierType, locale } }),
    ({ foundingMerchants }) => foundingMerchants,
  );
  const title = t(
    tierType === TierType.Unlimited
      ? 'cards.cvp.spendingBenefit.unlimitedAtSupermarket'
      : 'cards.cvp.spendingBenefit.limitedCashback',
  );

  return (
    <View style={styles.page}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('cards.cvp.merchants.title')} />
      <View style={styles.band}>
        <Text type="Label1MediumBlack" role="heading">
          {title}
        </Text>
      </View>
      {merchants.data ? (
        <ScrollView contentContainerStyle={styles.rows}>
          {merchants.data.map(({ id, title: name, merchantLogo }) => (
            <View key={id} style={styles.cell}>
              <Merchant merchant={{ title: name, merchantLogo: { uri: merchantLogo.url } }} />
            </View>
          ))}
        </ScrollView>
      ) : (
        <View style={styles.state}>
          {merchants.hasError ? <ErrorBlock imageSize="MODULE" onRetryPress={merchants.refetch} /> : <LoadingWheel />}
        </View>
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, backgroundColor: Colors.Primary.white },
  band: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.S, backgroundColor: Colors.Supporting.grey100 },
  rows: { flexDirection: 'row', flexWrap: 'wrap', paddingHorizontal: 40, paddingBottom: Theme.bottomSpace },
  cell: { width: `${100 / MERCHANTS_PER_ROW}%`, paddingVertical: Spacings.L },
  state: { flex: 1, justifyContent: 'center' },
});
