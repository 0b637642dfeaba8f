/*
 * Lists the customer's payment proxies, each registered one as a row that can be copied. The
 * query's result is reduced to the proxies that may be shown, and that one list feeds both the
 * rows and the decision whether to offer registration. The button leads to the FPS settings.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { FpsProxyType } from '#/core/graphql/schema.generated';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { FullscreenError } from '#/designKit/errorBlock/FullscreenError';
import { FullscreenLoadingWheel } from '#/designKit/pullToRefresh/FullscreenLoadingWheel';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import type { FpsProxy } from '#/domain/payments/fps/proxies';
import { getOwnProxies, proxyTitleMap } from '#/domain/payments/fps/proxies';
import { useGetCustomerFpsProxies } from '#/domain/payments/fps/useGetCustomerFpsProxies';
import { convertIdentifierToString } from '#/domain/payments/payees/model/identifiers';
import { CopyDetailRow } from '#/domain/payments/receiving/CopyDetailRow';
import { ScrollPage } from '../detail/ScrollPage';

/**
 * A phone number is kept in a field of its own and has to be turned into text first. The other
 * kinds carry their text in value.
 */
function identifierOf(proxy: FpsProxy): string {
  return proxy.__typename === 'PhoneNumberProxy'
    ? convertIdentifierToString({ phoneNumber: proxy.phoneNumber })
    : proxy.value;
}

export function CopyProxyScreen() {
  const t = useTranslation();
  const { data, isLoading, refetch } = useGetCustomerFpsProxies();
  // Data is checked before the loading flag, so a reload that keeps the old data leaves the list
  // on the screen. The wheel and the error page appear only when there is nothing to show.
  if (!data)
    return isLoading ? <FullscreenLoadingWheel withNavbar /> : <FullscreenError withNavbar refetch={refetch} />;
  // An identity card's number is nothing to hand round.
  const proxies = getOwnProxies(data.customer).filter(({ type }) => type !== FpsProxyType.Hkid);

  // A proxy without a registration gets no row but brings up the register button: with a
  // registered phone and an unregistered email there is one row and the button. The identity card
  // was filtered out beforehand, so its lack of a registration does not count here.
  return (
    <ScrollPage title={t('accounts.copy.proxies.title')}>
      <Card disableShadow pt="M" pb={45}>
        <Text type="Label1LightGrey700" mx="L">
          {t('accounts.copy.proxies.description')}
        </Text>
        {proxies.map(
          ({ type, registration }) =>
            registration && (
              <CopyDetailRow key={type} label={t(proxyTitleMap[type])} value={identifierOf(registration)} />
            ),
        )}
        {proxies.some(({ registration }) => !registration) && (
          <View style={styles.registerButton}>
            <Button
              size="SM"
              type="secondary"
              label={t('accounts.copy.proxies.register')}
              onPress={() => NavigationService.navigateWithParams(Routes.SettingsFps)}
            />
          </View>
        )}
      </Card>
    </ScrollPage>
  );
}

const styles = StyleSheet.create({
  registerButton: { alignSelf: 'flex-start', marginLeft: Spacings.L, marginTop: 13 },
});
