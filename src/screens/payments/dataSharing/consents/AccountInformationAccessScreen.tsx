import './texts';
import { StyleSheet, View } from 'react-native';
import { AccountPage } from '#/components/cardPage/AccountPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Illustration } from '#/designKit/emptyState/Illustration';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { ConsentList } from './ConsentList';
import { toBankEntries } from './consentEntries';
import { useConsents } from './useConsents';

export function AccountInformationAccessScreen() {
  const t = useTranslation();
  const { consumerAccountConsents } = useConsents();
  return (
    <AccountPage
      primaryBtn={{
        label: t('common.cta.continue'),
        onPress: () => NavigationService.navigateWithParams(Routes.IADSPicsScreen),
      }}
    >
      <View style={styles.top}>
        <Illustration imageType="security" imageSize="FULL_PAGE" />
        <Text type="H3BoldBlack" role="heading" textAlign="center">
          {t('settings.securitySettings.accountInformationAccess.title')}
        </Text>
        <Text type="Label1LightGrey700" textAlign="center">
          {t('settings.securitySettings.accountInformationAccess.description')}
        </Text>
      </View>
      <ConsentList
        title={t('settings.securitySettings.accountInformationSharing.banks')}
        entries={toBankEntries(consumerAccountConsents)}
      />
    </AccountPage>
  );
}

const styles = StyleSheet.create({
  top: { alignItems: 'center', gap: Spacings.S, marginTop: Spacings.M, marginHorizontal: Spacings.L },
});
