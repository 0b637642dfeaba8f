import { Figtree_400Regular } from '@expo-google-fonts/figtree/400Regular';
import { useFonts } from 'expo-font';
import 'expo-crypto';
import 'expo-linear-gradient';
import { ApolloClient, ApolloLink, InMemoryCache } from '@apollo/client';
import { ApolloProvider } from '@apollo/client/react';
import { NavigationContainer } from '@react-navigation/native';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { configureStore } from '@reduxjs/toolkit';
import { registerRootComponent } from 'expo';
import 'graphql-ws';
import { Text } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import Animated from 'react-native-reanimated';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import 'react-native-svg';
import { Provider } from 'react-redux';

// The yardstick of the start: the libraries of the app's first screen, and nothing of ours. A library only
// loads when it is first used, so each is used once. The page asks nothing of the bank and shows one word.

const store = configureStore({ reducer: () => ({}) });
const client = new ApolloClient({ cache: new InMemoryCache(), link: ApolloLink.empty() });
const Stack = createNativeStackNavigator();

function EmptyScreen() {
  useFonts({ Figtree_400Regular });

  return (
    <Animated.View>
      <Text testID="EmptyPage">Kiv</Text>
    </Animated.View>
  );
}

function EmptyPage() {
  return (
    <Provider store={store}>
      <ApolloProvider client={client}>
        <GestureHandlerRootView>
          <SafeAreaProvider>
            <NavigationContainer>
              <Stack.Navigator screenOptions={{ headerShown: false }}>
                <Stack.Screen name="Empty" component={EmptyScreen} />
              </Stack.Navigator>
            </NavigationContainer>
          </SafeAreaProvider>
        </GestureHandlerRootView>
      </ApolloProvider>
    </Provider>
  );
}

registerRootComponent(EmptyPage);
