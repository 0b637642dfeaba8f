/*
 * Shows one before-and-after comparison, with a label and an optional pill above, and the old and
 * new values on either side of an arrow. The arrow carries a spoken label, so that the change is
 * also clear to a screen reader.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import type { TextKey } from '#/core/texts/defineTexts';
import { useOptionalText } from '#/core/texts/optionalText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Icon } from '#/designKit/icon/Icon';
import { Pill } from '#/designKit/pill/Pill';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * `pill` is a plain string because its text may not exist; the other three must be known text
 * keys.
 */
type Props = { label: TextKey; pill: string; before: TextKey; after: TextKey };

export function BalconIntroExample({ label, pill, before, after }: Props) {
  const t = useTranslation();
  // Trimming turns a text of blanks into an empty one, which hides the pill just as a missing text
  // does.
  const pillText = useOptionalText()(pill)?.trim();
  return (
    <View style={styles.example}>
      <View style={styles.line}>
        <View style={styles.share}>
          <Text type="Label1MediumBlack">{t(label)}</Text>
        </View>
        {pillText ? <Pill type="NEW" text={pillText} /> : null}
      </View>
      <View style={styles.line}>
        <View style={styles.share}>
          <Text type="H4LightGrey700">{t(before)}</Text>
        </View>
        <Icon name="chevronForward" size={24} aria-label={t('personalLoan.balcon.application.intro.example.becomes')} />
        <View style={styles.share}>
          <Text type="H4LightPositive" textAlign="right">
            {t(after)}
          </Text>
        </View>
      </View>
    </View>
  );
}

/**
 * Equal shares on both sides keep the arrow in the middle. In the upper line the single share
 * takes the free room and pushes the pill to the right edge.
 */
const styles = StyleSheet.create({
  example: { gap: Spacings.XS },
  line: { flexDirection: 'row', alignItems: 'center' },
  share: { flex: 1 },
});
