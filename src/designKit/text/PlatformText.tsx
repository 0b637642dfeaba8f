import { Text } from 'react-native';

export const PlatformText = Text;
