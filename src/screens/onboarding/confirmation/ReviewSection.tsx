/*
 * Draws a card with a title, an optional edit button and rows of labels and values. It only
 * displays what it is given; the parent decides what editing opens and when it is disabled.
 */
import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

/**
 * A row with a null, undefined or empty value is dropped, label included, so callers can pass
 * optional data as it is.
 */
type ReviewRow = { label: string; value: string | null | undefined };

type Props = { title: string; rows: readonly ReviewRow[]; onEdit?: () => void; isDisabled?: boolean };

export function ReviewSection({ title, rows, onEdit, isDisabled }: Props) {
  const t = useTranslation();

  // A label is hidden if it is empty or repeats the title. The key joins label and value, so that
  // pair should be unique within a section. The edit button's spoken label includes the section
  // title, which tells several such buttons apart.
  return (
    <View style={styles.card}>
      <View style={styles.head}>
        <View style={styles.title}>
          <Text type="H4BoldBlack" role="heading">
            {title}
          </Text>
        </View>
        {onEdit && (
          <PressableOpacity
            aria-label={t('onboarding.confirmation.edit', { section: title })}
            disabled={isDisabled}
            onPress={onEdit}
          >
            <Text type="Label1MediumBrand">{t('common.cta.edit')}</Text>
          </PressableOpacity>
        )}
      </View>
      {rows
        .filter(({ value }) => value)
        .map(({ label, value }) => (
          <View key={`${label} ${value}`}>
            {label !== '' && label !== title && <Text type="Label2LightGrey700">{label}</Text>}
            <Text type="BodyLightBlack">{value}</Text>
          </View>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    gap: Spacings.S,
    padding: Spacings.M,
    borderRadius: Theme.borderRadius.xl,
    backgroundColor: Colors.Supporting.background,
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Spacings.M },
  title: { flex: 1 },
});
