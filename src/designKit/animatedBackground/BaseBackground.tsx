import { type ReactNode, useId } from 'react';
import { Defs, G, LinearGradient, Path, Stop } from 'react-native-svg';
import { Colors } from '#/designKit/colors/Colors';
import { BackgroundCanvas } from './BackgroundCanvas';

export function BaseBackground({ children }: { children?: ReactNode }) {
  const veilId = useId();
  return (
    <BackgroundCanvas>
      <Defs>
        <LinearGradient id={veilId} x1="0%" y1="50%" x2="98.891%" y2="50%">
          <Stop offset={0} stopColor="#D8D8D8" stopOpacity={0.506} />
          <Stop offset={1} stopColor="#F4F9FA" />
        </LinearGradient>
      </Defs>
      <G fill="none" fillRule="evenodd">
        <Path d="M0 0h375v812H0z" fill={Colors.Primary.white} />
        {children}
      </G>
      <Path d="M-319.555-.061h787.031v812h-787.031z" fill={`url(#${veilId})`} fillRule="nonzero" />
    </BackgroundCanvas>
  );
}
