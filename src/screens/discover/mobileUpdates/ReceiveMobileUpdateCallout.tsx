import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Button } from '#/designKit/button/Button';
import { Card } from '#/designKit/card/Card';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { isEnabled: boolean; isLoading: boolean; onPressCtaButton: () => void };

/** Asks for the consent to marketing calls, and says thanks once it `isEnabled`. */
export function ReceiveMobileUpdateCallout({ isEnabled, isLoading, onPressCtaButton }: Props) {
  const t = useTranslation();
  const state = isEnabled ? 'enabled' : 'offer';

  return (
    <Card disableShadow>
      <View style={styles.column}>
        <Text type="Label1BoldBlack" aria-live="polite">
          {t(`receiveMobileUpdate.${state}.title`)}
        </Text>
        <Text type="Label2LightGrey700">{t(`receiveMobileUpdate.${state}.description`)}</Text>
        {!isEnabled && (
          <View style={styles.button}>
            <Button
              size="SM"
              type="secondary"
              label={t('receiveMobileUpdate.cta')}
              isLoading={isLoading}
              onPress={onPressCtaButton}
            />
          </View>
        )}
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  column: { gap: Spacings.XS, padding: Spacings.M },
  button: { alignSelf: 'flex-start', marginTop: Spacings.S },
});
