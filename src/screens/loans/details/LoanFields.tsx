import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';
import { KeyValueField, type KeyValueProps } from '#/designKit/keyValueField/KeyValueField';
import { SectionHeader } from '#/designKit/sectionHeader/SectionHeader';
import { Spacings } from '#/designKit/theme/Spacings';

/** A section of a loan's page. A field without a value is left out. */
export function LoanFields({ title, fields }: { title: string; fields: readonly KeyValueProps[] }) {
  return (
    <View style={styles.section}>
      <SectionHeader title={title} />
      {fields
        .filter(({ value }) => value)
        .map((field, place) => (
          <Fragment key={field.keyTitle}>
            {place > 0 && <Divider mx="L" />}
            <View style={styles.field}>
              <KeyValueField multipleLines {...field} />
            </View>
          </Fragment>
        ))}
    </View>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: Spacings.M },
  field: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.SM },
});
