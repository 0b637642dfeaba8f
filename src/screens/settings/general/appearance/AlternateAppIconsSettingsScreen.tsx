/*
 * Lists the icons in APP_ICON_NAMES as radio rows and applies the one that is tapped. The screen
 * keeps no state of its own: a tap goes out through the setter of useAppIcon, and the tick moves
 * only when the active icon read from the store changes. On Android a line of text stands above
 * the list.
 */
import { Spacings } from '#/designKit/theme/Spacings';
import '../texts';
import { SettingsCard } from '#/components/settingsList/SettingsCard';
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { Routes } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ListItem } from '#/designKit/listItem/ListItem';
import { Text } from '#/designKit/text/Text';
import { APP_ICON_NAMES } from '#/platform/appIcons/appIconPictures';
import { IS_ANDROID } from '#/platform/device/operatingSystem';
import { AppIconPreview } from './AppIconPreview';
import { useAppIcon } from './useAppIcon';

export function AlternateAppIconsSettingsScreen() {
  const t = useTranslation();
  // While activeIcon is null it equals no name, so no row is ticked or announced as checked.
  // AppIconScreen treats the same case differently and falls back to 'Default'.
  const { activeIcon, setAppIcon } = useAppIcon();

  return (
    <SettingsPage title={t('settings.appIcon.title')}>
      {IS_ANDROID && (
        <Text type="BodyLightGrey700" mb="M">
          {t('settings.appIcon.restart')}
        </Text>
      )}
      <SettingsCard>
        {APP_ICON_NAMES.map((iconName) => (
          <ListItem
            key={iconName}
            role="radio"
            aria-checked={iconName === activeIcon}
            onPress={() => setAppIcon({ iconName, setInScreen: Routes.AlternateAppIconsSettingsScreen })}
            rightComponent={
              iconName === activeIcon && <Icon name="tick" size={Spacings.ML} color={Colors.Primary.brand} />
            }
          >
            <AppIconPreview name={iconName} />
            <Text type="H4MediumBlack" ml="M">
              {t(`settings.appIcon.name.${iconName}`)}
            </Text>
          </ListItem>
        ))}
      </SettingsCard>
    </SettingsPage>
  );
}
