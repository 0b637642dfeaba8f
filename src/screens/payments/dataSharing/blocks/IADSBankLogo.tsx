/*
 * Loads a round logo by id from the site's static folder and covers it with a skeleton until
 * loading ends. A failed load removes the logo along with the space it took.
 */
import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { config, IS_DEVELOPMENT_BUILD } from '#/core/config/config';
import { CircleLoadingSkeleton } from '#/designKit/skeleton/CircleLoadingSkeleton';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { BANK_ICON_LARGE_SIZE, BANK_ICON_SMALL_SIZE, KIV_DOMAIN, SUCCESS_ICON_SIZE } from '../constants';

const DIAMETERS = { large: BANK_ICON_LARGE_SIZE, small: BANK_ICON_SMALL_SIZE, success: SUCCESS_ICON_SIZE };

/** In development the local bank stands in for the web site. */
const SITE = IS_DEVELOPMENT_BUILD ? config.contentUrl : `https://${KIV_DOMAIN}`;

type Props = {
  /** A client's id or a bank's code. */
  clientId: string;
  type: keyof typeof DIAMETERS;
  style?: StyleProp<ViewStyle>;
};

export function IADSBankLogo({ clientId, type, style }: Props) {
  // React Native fires `onLoadEnd` after success and failure alike.
  const [isLoading, setIsLoading] = useState(true);
  const [hasFailed, setHasFailed] = useState(false);
  const diameter = useDimensions().getResponsiveValue(DIAMETERS[type]);
  // Half the diameter as radius makes the circle: 40 wide gives a radius of 20.
  const circle = { width: diameter, height: diameter, borderRadius: diameter / 2 };
  // Stands after the hooks, since React needs the same hooks to run on each render.
  if (hasFailed) return null;

  // Encoding keeps an id within one path segment: 'a/b' becomes 'a%2Fb.png'. An empty id never
  // counts as failed, so its skeleton stays up.
  return (
    <View aria-hidden style={[circle, style]}>
      <Image
        source={{ uri: new URL(`/static/openapi/iads/${encodeURIComponent(clientId)}.png`, SITE).href }}
        resizeMode="cover"
        style={circle}
        onLoadEnd={() => setIsLoading(false)}
        onError={() => setHasFailed(clientId !== '')}
      />
      {(isLoading || !clientId) && (
        <CircleLoadingSkeleton radius={diameter / 2} containerStyle={StyleSheet.absoluteFill} />
      )}
    </View>
  );
}
