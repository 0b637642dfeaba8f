import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { act } from '@testing-library/react-native';
import { DeviceEventEmitter, Platform } from 'react-native';
import { navigationRef } from '#/core/navigation/NavigationService';
import { renderWithApp } from '#testing/renderWithApp';
import { useAndroidKeyboardAdjustResize } from './useAndroidKeyboardAdjustResize';

const Stack = createNativeStackNavigator();

function Calculator() {
  useAndroidKeyboardAdjustResize();
  return null;
}

const showKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidShow', { endCoordinates: { height: 280 } }));
const hideKeyboard = () => act(() => DeviceEventEmitter.emit('keyboardDidHide', {}));

afterEach(() => jest.restoreAllMocks());

test('a screen gives way to Android’s keyboard, and is whole again when the customer returns to it', async () => {
  await renderWithApp(
    <NavigationContainer ref={navigationRef}>
      <Stack.Navigator initialRouteName="Other">
        <Stack.Screen name="Other">{() => null}</Stack.Screen>
        <Stack.Screen name="Calculator" component={Calculator} />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  jest.replaceProperty(Platform, 'OS', 'android');
  await act(() => navigationRef.navigate('Calculator'));

  await showKeyboard();
  expect(navigationRef.getCurrentOptions()).toMatchObject({ contentStyle: { paddingBottom: 280 } });

  await act(() => navigationRef.navigate('Other'));
  await hideKeyboard();
  await act(() => navigationRef.goBack());
  expect(navigationRef.getCurrentOptions()).toMatchObject({ contentStyle: { paddingBottom: 0 } });
});
