import './texts';
import { useAppVersions } from '#/core/appVersion/useAppVersions';
import { config } from '#/core/config/config';
import { useHotline } from '#/core/device/useHotline';
import { useTranslation } from '#/core/texts/useTranslation';
import { Text } from '#/designKit/text/Text';
import { updateApp } from '#/platform/restart/updateApp';
import { NoticePage } from '../../alerts/NoticePage';

export function UpdateNoticeScreen() {
  const t = useTranslation();
  const { appVersionInfo } = useAppVersions();
  const hotline = useHotline();

  return (
    <NoticePage
      image="appUpdate"
      title={appVersionInfo?.title || t('startUp.update.title')}
      description={appVersionInfo?.description || t('startUp.update.description')}
      primaryButton={{
        label: t('startUp.update.button'),
        onPress: () => updateApp(`https://${config.universalLinkHost}/download`),
      }}
      // An old phone may get no newer version.
      secondaryButton={hotline?.button}
    >
      <Text type="Label2LightGrey700" textAlign="center" mt="M">
        {t('startUp.update.currentVersion', { version: config.appVersion })}
      </Text>
    </NoticePage>
  );
}
