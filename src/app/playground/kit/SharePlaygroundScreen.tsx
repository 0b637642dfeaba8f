/*
 * Captures a view placed off to the side, then previews or shares the picture. The snapshot hook
 * owns the work: it is handed the view through a ref, and both the capture and the share buttons
 * go through it. Sharing a text is separate and needs no picture.
 */
import { useState } from 'react';
import { Image, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { useNamedSnapshot } from '#/components/hooks/useNamedSnapshot';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { getImage } from '#/designKit/theme/getImage';
import { files } from '#/platform/files/files';
import { shareMessage } from '#/platform/share/shareMessage';

const INSET = 20;

/** A picture of a view that nobody sees, as a receipt or a code is shared. */
export function SharePlaygroundScreen() {
  const snapshot = useNamedSnapshot((key) => `Kiv ${key}`);
  const [preview, setPreview] = useState<string>();

  // When the capture yields no path, that empty result is stored as it is, and the preview
  // disappears rather than keeping an older picture.
  async function capture() {
    const path = await snapshot.getFileName();
    setPreview(path && files.addressOf(path));
  }

  return (
    <GroundPage title="Share Playground">
      <View aria-hidden ref={snapshot.setViewShotRef} collapsable={false} style={styles.captured}>
        <Image source={getImage('depositProtectionSchemeLogo')} resizeMode="contain" style={styles.logo} />
      </View>
      <View style={styles.buttons}>
        <Button size="SM" label="Capture" onPress={capture} />
        <Button size="SM" type="secondary" label="Share it" onPress={snapshot.share} />
        <Button size="SM" type="secondary" label="Share a text" onPress={() => shareMessage('A message from Kiv')} />
      </View>
      <View style={styles.preview}>
        {preview && (
          <Image source={{ uri: preview }} aria-label="Captured picture" resizeMode="contain" style={styles.picture} />
        )}
      </View>
    </GroundPage>
  );
}

/**
 * The captured view has to be laid out to be drawn, so it sits 800 from the left, past the edge of
 * a phone screen, instead of being hidden. With the inset on each side of the 117 by 34 logo, it
 * measures 157 by 74.
 */
const styles = StyleSheet.create({
  captured: { position: 'absolute', left: 800, padding: INSET, backgroundColor: Colors.Primary.white },
  logo: { width: 117, height: 34 },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-evenly', gap: 8 },
  preview: { padding: INSET },
  picture: { height: 100, borderWidth: 1, borderColor: Colors.Supporting.grey200 },
});
