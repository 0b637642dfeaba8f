import { NavigationContainer } from '@react-navigation/native';
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import type { Feature } from '#/core/features/feature';
import { registerFeatures } from '#/core/features/registry';
import { FeatureStack } from './FeatureStack';
import { NavigationService, navigationRef } from './NavigationService';

const onMount = jest.fn();

function Login() {
  useEffect(() => void onMount(), []);
  return <Text>Passcode</Text>;
}

const Help = () => <Text>Help</Text>;

const login: Feature = { name: 'login', routes: { LoginScreen: { load: async () => Login, stacks: ['LoginStack'] } } };
const help: Feature = { name: 'help', routes: { FaqHome: { load: async () => Help, stacks: 'all' } } };

test('before the login a route of an absent feature opens, and the screen below it is not started anew', async () => {
  registerFeatures([login], async () => [help]);
  await render(
    <NavigationContainer ref={navigationRef}>
      <FeatureStack name="LoginStack" initialRouteName="LoginScreen" />
    </NavigationContainer>,
  );
  await screen.findByText('Passcode');

  await act(() => NavigationService.navigateWithParams('FaqHome'));

  expect(await screen.findByText('Help')).toBeTruthy();
  expect(onMount).toHaveBeenCalledTimes(1);
});
