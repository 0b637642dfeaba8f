/*
 * Shows a date in full, or a prompt to select one, under an optional title and above a divider.
 */
import { StyleSheet, View } from 'react-native';
import { useDayjsi18n } from '#/components/calendar/useDayjsi18n';
import type { DateValue } from '#/components/dates/hongKongTime';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

export function SingleDatePickerHeader({ title, date }: { title?: string; date?: DateValue }) {
  const t = useTranslation();
  const dates = useDayjsi18n();
  // An empty title must give `null`: with `title &&` the empty string itself would become a child
  // of the `View`, and React Native takes no bare text there.
  return (
    <View>
      <View style={styles.block}>
        {title ? <Text type="Label2LightGrey700">{title}</Text> : null}
        <Text type="Label2BoldBlack">
          {date ? dates.getLocalisedFormat('dayMonthYear', date) : t('common.datePlaceholder')}
        </Text>
      </View>
      <Divider />
    </View>
  );
}

const styles = StyleSheet.create({ block: { alignItems: 'center', gap: Spacings.S, paddingVertical: Spacings.SM } });
