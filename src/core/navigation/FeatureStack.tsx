import { useIsFocused } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { type ComponentType, type ReactNode, use, useRef, useState } from 'react';
import { useFeatures } from '#/core/features/useFeatures';
import { ButtonsShownContext } from '#/platform/overlay/buttonsShown';
import { DoubleTapShield } from '#/platform/overlay/DoubleTapShield';
import { ReadingShield } from '#/platform/overlay/ReadingShield';
import { handleCustomTransition, type NavigationAnimationParam } from './navigationAnimation';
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
      screenLayout={({ children, options, route, navigation }) => (
        <ScreenTransition animation={options.animation}>
          <Arrival isUnasked={isUnasked(route)} isFirst={navigation.getState().routes[0]?.key === route.key}>
            {children}
          </Arrival>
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

const isUnasked = ({ params }: { params?: NavigationAnimationParam }) => params?.isUnasked === true;

type ArrivalProps = { isUnasked: boolean; isFirst: boolean; children: ReactNode };

/**
 * Keeps a press from a screen that has just come to the front, also because the one above it has gone. What nobody has
 * asked for takes one only when its buttons have shown for a while.
 */
function Arrival({ isUnasked, isFirst, children }: ArrivalProps) {
  // A flow that has opened by itself asks on its first screen.
  const flow = use(ButtonsShownContext);
  const buttons = useRef(0);
  const [question, setQuestion] = useState(0);
  const [report] = useState(() => () => {
    // They have come with the bank's answer, or with the next question.
    if (buttons.current === 0) setQuestion((count) => count + 1);
    buttons.current += 1;
    return () => {
      buttons.current -= 1;
    };
  });
  const ofFlow = isFirst ? flow : undefined;

  return (
    <>
      <ButtonsShownContext value={isUnasked ? report : ofFlow}>{children}</ButtonsShownContext>
      {useIsFocused() && (isUnasked ? <ReadingShield key={question} /> : <DoubleTapShield />)}
    </>
  );
}
