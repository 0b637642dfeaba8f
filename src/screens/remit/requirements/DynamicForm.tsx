import './texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { DateInputV2 } from '#/components/datePicker/DateInput';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { DrawerOptionsInput } from '#/components/drawerOptionsInput/DrawerOptionsInput';
import { spaceAfter } from '#/components/strings/spaceAfter';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { RequirementFieldGroupTypeEnum } from '#/core/graphql/schema.generated';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { addToDay } from '#/domain/payments/transfers/schedule/schedule';
import {
  type Details,
  detailKeyOf,
  fieldsOf,
  fitToPattern,
  isValueValidInRegexp,
  type RequirementField,
  type RequirementGroups,
} from '#/domain/remit/requirements/requirementFields';
import { getDynamicTitle, getOptionTitle } from '#/domain/remit/requirements/requirementRows';

const MAX_LENGTH = 140;

type Props = {
  groups: RequirementGroups;
  details: Details;
  onChange: (key: string, value: string) => void;
  /** The field that the bank did not accept. */
  refusedKey?: string;
};

type FieldProps = { field: RequirementField; value?: string; isRefused: boolean; onChange: (value: string) => void };

function Field({ field, value, isRefused, onChange }: FieldProps) {
  const t = useTranslation();
  const dt = useDynamicTranslation();
  const today = useHongKongToday();
  const [isEditing, setIsEditing] = useState(false);
  const name = field.name || getDynamicTitle(dt, detailKeyOf(field));
  const title = field.required ? name : t('remit.form.optional', { name });
  const refusal = isRefused ? t('remit.form.refused') : undefined;
  const options = (field.valuesAllowed ?? []).map((option) => ({ key: option.key, title: getOptionTitle(dt, option) }));

  switch (field.type) {
    case RequirementFieldGroupTypeEnum.Radio:
      if (options.length < 2) return null;
      return (
        <View style={styles.choice}>
          <Text type="Label1LightBlack">{title}</Text>
          <TapToggle
            options={options.map(({ key, title: label }) => ({ ...commonTabOptionConfig, key, label }))}
            selectedKey={value ?? ''}
            onPressTap={onChange}
          />
        </View>
      );
    case RequirementFieldGroupTypeEnum.Select:
      return (
        <DrawerOptionsInput
          title={title}
          placeholder={title}
          options={options}
          selectedOption={options.find(({ key }) => key === value)}
          onChange={({ key }) => onChange(key)}
          errorMessage={refusal}
        />
      );
    case RequirementFieldGroupTypeEnum.Date:
      return (
        <DateInputV2
          title={title}
          placeholder={title}
          date={value ? fromHongKongDay(value) : undefined}
          minDate={addToDay(today, -120, 'year')}
          maxDate={today}
          onChangeDate={(date) => onChange(toHongKongDay(date))}
          errorMessage={refusal}
        />
      );
    default: {
      const example = field.example ? t('remit.form.example', { example: field.example }) : undefined;
      const isWrong = !isEditing && Boolean(value?.trim()) && !isValueValidInRegexp(value?.trim() ?? '', field.pattern);
      return (
        <TextInput
          title={title}
          value={value ?? ''}
          onChangeText={(text) => onChange(fitToPattern(text, field.pattern))}
          onFocus={() => setIsEditing(true)}
          onEndOfEditing={() => setIsEditing(false)}
          helperText={isEditing ? example : undefined}
          errorMessage={refusal ?? (isWrong ? spaceAfter(t('remit.form.invalid')) + (example ?? '') : undefined)}
          maxLength={MAX_LENGTH}
          autoCorrect={false}
          returnKeyType="done"
        />
      );
    }
  }
}

/** The fields that the bank asks for, in its order. */
export function DynamicForm({ groups, details, onChange, refusedKey }: Props) {
  return (
    <FieldGroup>
      {fieldsOf(groups).map((field) => (
        <Field
          key={field.key}
          field={field}
          value={details[detailKeyOf(field)]}
          isRefused={field.key === refusedKey}
          onChange={(value) => onChange(detailKeyOf(field), value)}
        />
      ))}
    </FieldGroup>
  );
}

const styles = StyleSheet.create({
  choice: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    justifyContent: 'space-between',
    gap: Spacings.S,
  },
});
