import './texts';
import { StyleSheet, View } from 'react-native';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import { type RouteName, Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { KivIcon } from '#/designKit/icon/KivIcon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { useCardDeliveryAddressQuery } from './replacement.generated';

export const useDeliveryAddress = () =>
  useQueryState(
    useCardDeliveryAddressQuery({ fetchPolicy: 'cache-and-network' }),
    ({ customer }) => (customer.mailingAddress ?? customer.residentialAddress)?.fullAddress,
  );

export function DeliveryAddress({ address, entryRoute }: { address: string; entryRoute: RouteName }) {
  const t = useTranslation();
  return (
    <View style={styles.block}>
      <View style={styles.label}>
        <KivIcon name="location" size={Spacings.L} color={Colors.Primary.brand} />
        <Text type="BodyMediumBlack" textAlign="center">
          {address}
        </Text>
      </View>
      <Button
        type="tertiary"
        label={t('cards.replacement.address.update')}
        onPress={() => NavigationService.navigateWithParams(Routes.EditMailingAddress, { entryRoute })}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { gap: Spacings.S, padding: Spacings.L },
  label: {
    alignItems: 'center',
    gap: Spacings.S,
    padding: Spacings.L,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.selection,
  },
});
