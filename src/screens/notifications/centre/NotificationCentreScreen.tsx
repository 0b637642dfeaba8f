/*
 * Frames the list of notifications with a page title and a button that leads to the notification
 * settings. It holds no data itself: loading, errors and the empty state are handled inside the
 * list.
 */
import './texts';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { NavigationService } from '#/core/navigation/NavigationService';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { NotificationList } from './NotificationList';

export function NotificationCentreScreen() {
  const t = useTranslation();

  return (
    <GroundPage
      title={t('notifications.centre.title')}
      rightComponent={{
        icon: 'settings',
        label: t('notifications.centre.settings'),
        onPress: () => NavigationService.navigateWithParams(Routes.NotificationSettings),
      }}
    >
      <NotificationList />
    </GroundPage>
  );
}
