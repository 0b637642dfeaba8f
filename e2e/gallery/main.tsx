/*
 * Runs the gallery as an app of its own: one scrolling page of sections inside the app's providers
 * and a navigation container. The query string is read once at load; it picks the sections and
 * sets the language and dark mode of the store that all of them share.
 */
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { ScrollView, View } from 'react-native';
import { AppProviders } from '#/app/AppProviders';
import { createAppStore } from '#/app/createAppStore';
import { features } from '#/app/features';
import { startFeatures } from '#/app/startFeatures';
import { store as appStore } from '#/app/store';
import { lazyScreen } from '#/core/navigation/lazyScreen';
import { navigationRef } from '#/core/navigation/NavigationService';
import { isSupportedLanguage } from '#/core/texts/languages';

// Every component of the kit in its states: "/?section=Buttons&locale=zh-Hant&theme=kivPlus".

type Sections = { keys(): string[] } & ((file: string) => Promise<Record<string, ComponentType>>);
/**
 * Describes the bundler's require.context by hand. In 'lazy' mode, calling the result with a file
 * name gives a promise of that module.
 */
declare const require: { context(folder: string, isDeep: boolean, filter: RegExp, mode: 'lazy'): Sections };

const query = new URLSearchParams(location.search);
const files = require.context('./sections', false, /\.tsx$/, 'lazy');

/**
 * "./Buttons.tsx" becomes "Buttons", which is at once the value to filter by, the end of the test
 * id and the export to look up, so a file and its component must share a name. Without a section
 * in the query, each name is compared with itself and all stay.
 */
const sections = files
  .keys()
  .map((file) => ({ file, name: file.replace(/^\.\/|\.tsx$/g, '') }))
  .filter(({ name }) => (query.get('section') ?? name) === name)
  .map(({ file, name }) => ({
    name,
    Section: lazyScreen(async () => {
      const Section = (await files(file))[name];
      if (!Section) throw new Error(`${file} must export ${name}.`);
      return () => (
        <View testID={`section-${name}`}>
          <Section />
        </View>
      );
    }),
  }));

/**
 * The app's own store supplies the starting values, and a missing or unsupported locale keeps the
 * one found there.
 */
const { app } = appStore.getState();
const locale = query.get('locale');
const store = createAppStore([...startFeatures, ...features], {
  app: {
    ...app,
    locale: isSupportedLanguage(locale) ? locale : app.locale,
    enableKivPlusDarkMode: query.get('theme') === 'kivPlus',
  },
});

const Stack = createNativeStackNavigator();

function Page() {
  return (
    <ScrollView testID="gallery" style={{ backgroundColor: '#F5F7F6' }}>
      {sections.map(({ name, Section }) => (
        <Section key={name} />
      ))}
    </ScrollView>
  );
}

function Gallery() {
  return (
    <AppProviders store={store}>
      <NavigationContainer ref={navigationRef}>
        <Stack.Navigator screenOptions={{ headerShown: false }}>
          <Stack.Screen name="Gallery" component={Page} />
        </Stack.Navigator>
      </NavigationContainer>
    </AppProviders>
  );
}

registerRootComponent(Gallery);
