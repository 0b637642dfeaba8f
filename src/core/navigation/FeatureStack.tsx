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
          {isUnasked(route) ? (
            <UnaskedPage>{children}</UnaskedPage>
          ) : (
            <AskedPage isFirst={navigation.getState().routes[0]?.key === route.key}>{children}</AskedPage>
          )}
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

/** The shield is for a screen that shows again, too, because the one above it has gone. */
function AskedPage({ isFirst, children }: { isFirst: boolean; children: ReactNode }) {
  // A flow that has opened by itself asks on its first page.
  const flow = use(ButtonsShownContext);
  return (
    <>
      <ButtonsShownContext value={isFirst ? flow : undefined}>{children}</ButtonsShownContext>
      {useIsFocused() && <DoubleTapShield />}
    </>
  );
}

/** Nobody has asked for it, so it takes a press only when its buttons have shown for a while. */
function UnaskedPage({ children }: { children: ReactNode }) {
  const buttons = useRef(0);
  const [question, setQuestion] = useState(0);
  const [report] = useState(() => () => {
    // They came with the bank's answer, or with the next question.
    if (buttons.current === 0) setQuestion((count) => count + 1);
    buttons.current += 1;
    return () => {
      buttons.current -= 1;
    };
  });
  return (
    <>
      <ButtonsShownContext value={report}>{children}</ButtonsShownContext>
      {useIsFocused() && <ReadingShield key={question} />}
    </>
  );
}
