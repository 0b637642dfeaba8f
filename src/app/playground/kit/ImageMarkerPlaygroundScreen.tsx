/*
 * A plain settings page that shows the same title in its header and its body.
 */
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { Text } from '#/designKit/text/Text';

const TITLE = 'Image marker playground';

export function ImageMarkerPlaygroundScreen() {
  return (
    <SettingsPage title={TITLE}>
      <Text type="Label2LightGrey700">{TITLE}</Text>
    </SettingsPage>
  );
}
