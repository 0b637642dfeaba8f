import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import type { ComponentType } from 'react';
import { useFeatures } from '#/core/features/useFeatures';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { handleCustomTransition } from './navigationAnimation';
import type { RouteName, StackName } from './routes';
import { getRoutesOfStack } from './routeTable';
import { ScreenTransition } from './ScreenTransition';

const Stack = createNativeStackNavigator();

type Props = { name: StackName } & (
  | { initialRouteName: RouteName; home?: never }
  /** A first screen that nobody opens by name and that therefore needs no route. */
  | { home: ComponentType; initialRouteName?: never }
);

/** A stack of all the routes that features have registered for `name`. */
export function FeatureStack({ name, initialRouteName, home }: Props) {
  const features = useFeatures();

  return (
    <Stack.Navigator
      initialRouteName={initialRouteName}
      screenOptions={{ headerShown: false }}
      screenLayout={({ children, options }) => (
        <ScreenTransition animation={options.animation}>
          {children}
          <ArrivalShield />
        </ScreenTransition>
      )}
    >
      {home && <Stack.Screen name={`${name}Home`} component={home} options={{ animation: 'fade' }} />}
      {getRoutesOfStack(name, features).map(({ name: routeName, Screen, animation, idParam, options }) => (
        <Stack.Screen
          key={routeName}
          name={routeName}
          component={Screen}
          getId={idParam ? ({ params = {} }) => new Map(Object.entries(params)).get(idParam) : undefined}
          options={({ route }) => ({
            ...handleCustomTransition({ route }, routeName === initialRouteName ? 'fade' : animation),
            ...options,
          })}
        />
      ))}
    </Stack.Navigator>
  );
}

/**
 * Also for a screen that shows again because the one above it has gone. Most screens only lead on, and may be tapped
 * sooner than one that submits, which has a shield of its own (`SubmissionFrame`).
 */
function ArrivalShield() {
  return useIsFocused() && <DoubleTapShield duration={220} />;
}
