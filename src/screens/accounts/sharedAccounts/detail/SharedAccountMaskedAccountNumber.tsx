import '../texts';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { InfoRowList } from '#/components/infoRow/InfoRowList';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

const VISIBLE_CHARACTERS = 7;

export function SharedAccountMaskedAccountNumber({ accountNumber }: { accountNumber?: string | null }) {
  const t = useTranslation();
  const drawer = useIsVisible();
  if (!accountNumber) return null;

  return (
    <View style={styles.row}>
      <Text type="Label2LightWhite">
        {accountNumber.slice(0, VISIBLE_CHARACTERS).padEnd(accountNumber.length, '*')}
      </Text>
      <InfoButton color={Colors.Primary.white} onPress={drawer.show} />
      <ScrollViewDrawer
        title={t('accounts.details.modal.title')}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        contentContainerStyle={styles.drawer}
      >
        <InfoRowList
          rows={[[{ label: t('accounts.accountInformation.branchAndAccountNumber'), value: accountNumber }]]}
        />
      </ScrollViewDrawer>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  drawer: { padding: Spacings.L },
});
