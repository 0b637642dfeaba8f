// The yardstick of the start: the libraries that the app loads before its first screen, and nothing of ours.
import '@apollo/client';
import '@apollo/client/link/subscriptions';
import '@apollo/client/react';
import '@react-navigation/native';
import '@react-navigation/native-stack';
import '@reduxjs/toolkit';
import 'expo-font';
import 'graphql-ws';
import 'react-native-gesture-handler';
import 'react-native-reanimated';
import 'react-native-safe-area-context';
import 'react-native-svg';
import 'react-redux';
import { registerRootComponent } from 'expo';
import { Text } from 'react-native';

registerRootComponent(() => <Text testID="EmptyPage">Kiv</Text>);
