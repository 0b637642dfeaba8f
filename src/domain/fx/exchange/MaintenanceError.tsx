import './texts';
import { StyleSheet, View } from 'react-native';
import { ImageType } from '#/assets/images/imageTable';
import { useTranslation } from '#/core/texts/useTranslation';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

export function MaintenanceNotice() {
  const t = useTranslation();
  return (
    <ErrorBlock
      imageSize="FULL_PAGE"
      customImage={ImageType.maintenance}
      titleWhenOnline={t('accounts.fx.maintenance.error.title')}
      descriptionWhenOnline={t('accounts.fx.maintenance.error.description')}
    />
  );
}

export function MaintenanceError() {
  return (
    <>
      <TopNavBar leftComponent={BackButtonProps} />
      <View style={styles.page}>
        <MaintenanceNotice />
      </View>
    </>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center', paddingHorizontal: Spacings.L } });
