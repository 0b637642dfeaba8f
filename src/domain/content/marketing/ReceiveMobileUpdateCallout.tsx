import './texts';
import { StyleSheet, View } from 'react-native';
import { Callout } from '#/components/callout/Callout';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Colors } from '#/designKit/colors/Colors';
import { IconButton } from '#/designKit/iconButton/IconButton';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { Text } from '#/designKit/text/Text';
import { getImage } from '#/designKit/theme/getImage';
import { Spacings } from '#/designKit/theme/Spacings';
import { ReceiveMobileUpdateInfoDrawer } from './ReceiveMobileUpdateInfoDrawer';

const IMAGE_WIDTH = 106;
const PICTURE_HEIGHT = 56;
const MIN_HEIGHT = 150;
const ICON_SIZE = 20;

type Props = { isEnabled: boolean; isLoading: boolean; onPressCtaButton: () => void };

/** Asks for the consent to marketing calls, and says thanks once it `isEnabled`. */
export function ReceiveMobileUpdateCallout({ isEnabled, isLoading, onPressCtaButton }: Props) {
  const t = useTranslation();
  const info = useIsVisible();
  const state = isEnabled ? 'enabled' : 'offer';

  return (
    <Callout
      imageSrc={getImage('phoneCallsConsent')}
      imageStyle={styles.image}
      imageContainerStyle={styles.imageSide}
      childrenContainerStyle={styles.column}
    >
      <View style={styles.row}>
        <View style={styles.text}>
          <Text type="Label1BoldBlack" aria-live="polite">
            {t(`receiveMobileUpdate.${state}.title`)}
          </Text>
        </View>
        <IconButton
          icon="moreInfo"
          size={ICON_SIZE}
          color={Colors.Supporting.grey700}
          aria-label={t('receiveMobileUpdate.info.open')}
          onPress={info.show}
        />
      </View>
      <View style={styles.row}>
        <View style={styles.text}>
          <Text type="Label2LightGrey700">{t(`receiveMobileUpdate.${state}.description`)}</Text>
        </View>
      </View>
      {!isEnabled && (
        <View style={styles.row}>
          <Button
            size="SM"
            type="secondary"
            label={t('receiveMobileUpdate.cta')}
            isLoading={isLoading}
            onPress={onPressCtaButton}
          />
        </View>
      )}
      <ReceiveMobileUpdateInfoDrawer modal={info} />
    </Callout>
  );
}

const styles = StyleSheet.create({
  image: { width: IMAGE_WIDTH, height: PICTURE_HEIGHT },
  imageSide: { backgroundColor: Colors.Supporting.selection },
  column: { minHeight: MIN_HEIGHT, justifyContent: 'space-between', gap: Spacings.S, padding: Spacings.M },
  row: { flexDirection: 'row', alignItems: 'center' },
  text: { flex: 1 },
});
