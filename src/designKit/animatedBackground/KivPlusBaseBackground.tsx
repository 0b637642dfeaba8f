import type { ReactNode } from 'react';
import { Defs, G, Image, LinearGradient, Stop } from 'react-native-svg';
import { getImage } from '#/designKit/theme/getImage';
import { BackgroundCanvas, COVER } from './BackgroundCanvas';

const PATH_FILL_ID = 'kiv_plus_path_fill';

/** The `fill` for shapes on this background: black at the screen's upper right, fading to the lower left. */
export const KIV_PLUS_PATH_FILL = `url(#${PATH_FILL_ID})`;

export function KivPlusBaseBackground({ children }: { children?: ReactNode }) {
  return (
    <BackgroundCanvas>
      <Defs>
        <LinearGradient
          id={PATH_FILL_ID}
          gradientUnits="userSpaceOnUse"
          x1={518.86}
          y1={77.3939}
          x2={-341.889}
          y2={1067.57}
        >
          <Stop offset={0.12} stopColor="#000000" />
          <Stop offset={1} stopColor="#28323C" stopOpacity={0} />
        </LinearGradient>
      </Defs>
      <Image href={getImage('kivPlusLoginBackground')} width="100%" height="100%" preserveAspectRatio={COVER} />
      <G fill="none" fillRule="evenodd">
        {children}
      </G>
    </BackgroundCanvas>
  );
}
