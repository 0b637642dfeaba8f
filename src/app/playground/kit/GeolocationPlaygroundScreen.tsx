/*
 * Asks for the device position on a press and prints the answer as JSON. Nothing appears below the
 * divider until the hook holds a position or an error.
 */
import { SettingsPage } from '#/components/settingsList/SettingsPage';
import { useGeolocation } from '#/core/device/geolocation';
import { Button } from '#/designKit/button/Button';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { toJson } from '../toJson';

export function GeolocationPlaygroundScreen() {
  const { getCurrentPosition, position, error } = useGeolocation();
  // The position wins if the hook holds both, so an error shows only without one.
  const reading = position ?? error;

  return (
    <SettingsPage title="Geolocation Playground">
      <Button label="Request Geolocation" onPress={() => void getCurrentPosition()} />
      <Divider />
      {reading ? <Text type="Label2LightGrey700">{toJson(reading, 2)}</Text> : null}
    </SettingsPage>
  );
}
