/*
 * Lists the other banks where one of the customer's proxies is registered, and tells which of them
 * is the default. The route names the proxy type; three queries then supply the customer's own
 * proxies, the bank names and the registrations, and the body waits for them together.
 * Registrations with this bank are left out of the rows but still count when looking for a
 * default. Closing the screen also closes the settings beneath it.
 */
import { NoteCard } from '#/designKit/insightsBox/NoteCard';
import './texts';
import '#/domain/payments/payees/banks/texts';
import { ScrollView, StyleSheet, View } from 'react-native';
import { usePullToRefresh } from '#/core/graphql/usePullToRefresh';
import { combineQueries, useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useBackHandler } from '#/core/navigation/useBackHandler';
import { useLocale } from '#/core/texts/useLocale';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { NoItemsAnimatedView } from '#/designKit/emptyState/NoItemsAnimatedView';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { Pill, PillType } from '#/designKit/pill/Pill';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { PullToRefresh } from '#/designKit/pullToRefresh/PullToRefresh';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { CloseButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';
import { useFpsProxyBanksQuery } from '#/domain/payments/fps/fps.generated';
import { getOwnProxies, maskProxy, proxyTitleMap } from '#/domain/payments/fps/proxies';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { isKorvelBankCode } from '#/domain/payments/payees/banks/bankCodes';
import { getLocalizedBankLabelWithCode } from '#/domain/payments/payees/banks/bankLabels';
import { useGetMixedBanksQuery } from '#/domain/payments/payees/banks/banks.generated';

/** Past the settings that opened this list. */
const leave = () => NavigationService.pop(2);

export function SettingsFpsOtherBanksScreen({ route }: ScreenProps<'SettingsFpsOtherBanksScreen'>) {
  const { proxyType } = route.params;
  const t = useTranslation();
  const locale = useLocale();
  const own = useGetCustomerFpsProxies();
  // Needed only to turn bank codes into names.
  const banks = useQueryState(useGetMixedBanksQuery({ variables: { includeRtgsBank: true } }), (data) => data.getBanks);
  // `network-only` skips the cached answer when the screen opens, since a registration at another
  // bank can change without this app taking part.
  const registrations = useQueryState(
    useFpsProxyBanksQuery({ variables: { proxyType }, fetchPolicy: 'network-only' }),
    (data) => data.fpsProxyBanks,
  );
  // One loading flag, one error flag and one `refetch` stand for the three queries, so the error
  // view retries them together.
  const { isLoading, hasError, refetch } = combineQueries(own, banks, registrations);
  // Pulling down reads only the registrations again; bank names and own proxies stay as loaded.
  const refresh = usePullToRefresh([registrations.refetch]);
  // The system's back action must do the same as the close button, or it would stop at the
  // settings.
  useBackHandler({ backHandler: leave });

  // Undefined while loading, and also when the customer has no proxy of this type, which the body
  // treats as an error.
  const proxy = own.data && getOwnProxies(own.data.customer).find(({ type }) => type === proxyType);
  const entries = registrations.data ?? [];
  // Two lists are kept because they answer different questions. If the only entry is this bank's
  // and it is not a default, `others` is empty and the empty state appears, yet `entries` has one
  // item, so the note about a missing default appears as well. If this bank's entry is the default
  // and one other bank is listed, there is one row and no such note.
  const others = entries.filter(({ bankCode }) => !isKorvelBankCode(bankCode));

  // Loading is checked first: `proxy` is still undefined then, and the second check would show an
  // error too early. Past both checks an empty list really means that no other bank was reported.
  // Row keys join bank code and masked name, so one bank can appear twice under different names.
  function renderBody() {
    if (isLoading) return <FullscreenLoadingWheel />;
    if (hasError || !proxy) return <FullscreenError refetch={refetch} />;
    return (
      <PullToRefresh {...refresh}>
        <ScrollView>
          <View style={styles.row}>
            <Text type="Label1LightGrey700">{t(proxyTitleMap[proxyType])}</Text>
            <Text type="H4MediumBlack">{maskProxy(proxy.values)}</Text>
          </View>
          {others.length > 0 ? (
            <SectionHeader title={t('settings.fps.otherBanks.section')} />
          ) : (
            <NoItemsAnimatedView
              animationType="NoResult"
              imageSize="MODULE"
              description={t('settings.fps.otherBanks.none')}
            />
          )}
          {others.map(({ bankCode, maskedName, isDefault }) => (
            <View key={`${bankCode}--${maskedName}`} style={styles.row}>
              <View style={styles.bank}>
                <Text type="Label1MediumBlack">
                  {getLocalizedBankLabelWithCode(bankCode, banks.data ?? [], locale, t)}
                </Text>
                {isDefault && <Pill type={PillType.POSITIVE} text={t('payment.bankCodes.defaultBank')} />}
              </View>
              <Text type="Label1LightGrey700">{maskedName}</Text>
            </View>
          ))}
          {entries.length > 0 && !entries.some(({ isDefault }) => isDefault) && (
            <Text type="Label1LightGrey700" textAlign="center" m="L">
              {t('settings.fps.otherBanks.noDefault')}
            </Text>
          )}
          <NoteCard isVisible={others.length > 0} description={t('settings.fps.otherBanks.insight')} />
        </ScrollView>
      </PullToRefresh>
    );
  }

  // The bar stays outside the body, so the customer can leave while it loads or after it fails.
  return (
    <View style={styles.screen}>
      <TopNavBar
        leftComponent={{ ...CloseButtonProps, onPress: leave }}
        centerComponent={t('settings.fps.otherBanks.title')}
      />
      {renderBody()}
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingVertical: Spacings.M,
  },
  bank: { flex: 1, alignItems: 'flex-start', gap: Spacings.XS },
});
