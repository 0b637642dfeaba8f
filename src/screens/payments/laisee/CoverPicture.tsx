import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { Theme } from '#/designKit/theme/Theme';
import { useLaiseeCoverUri } from '#/domain/payments/laisee/laiseeCovers';

/** The packet's back stands in until the artwork has loaded. */
export function CoverPicture({ imageKey, style }: { imageKey: string; style: StyleProp<ViewStyle> }) {
  const uri = useLaiseeCoverUri(imageKey);
  const [loadedUri, setLoadedUri] = useState<string>();
  const isLoaded = uri !== undefined && loadedUri === uri;

  return (
    <View aria-hidden style={[styles.box, !isLoaded && styles.back, style]}>
      {!isLoaded && <Image source={getImage('laiseeBackside')} resizeMode="contain" style={styles.picture} />}
      {uri ? (
        <Image source={{ uri }} resizeMode="stretch" style={styles.picture} onLoad={() => setLoadedUri(uri)} />
      ) : null}
    </View>
  );
}

/**
 * Both pictures are positioned absolutely and add nothing to the box's size, so the caller's style
 * must provide width and height.
 */
const styles = StyleSheet.create({
  box: { overflow: 'hidden', borderRadius: Theme.borderRadius.l },
  back: { backgroundColor: Colors.State.negative },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});
