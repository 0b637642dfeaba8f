import '../texts';
import { useState } from 'react';
import { getMultilineMaxInputHeight } from '#/components/address/getMultilineMaxInputHeight';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { ScreenProps } from '#/core/navigation/routes';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { TextInput } from '#/designKit/textInput/TextInput';
import { useDimensions } from '#/designKit/theme/useDimensions';
import { useCountryName } from '#/domain/customer/profile/useCountryName';
import { EditSettingsContainer } from '../staging/EditSettingsContainer';
import { FormColumn } from '../staging/FormColumn';
import { pickReasonInputError } from './pickReasonInputError';

type Props = { country: string; initialReason?: string; isLoading?: boolean; onSubmit: (reason: string) => void };

/** Why the customer has no tax number for a country. */
export function ReasonForm({ country, initialReason = '', isLoading, onSubmit }: Props) {
  const t = useTranslation();
  const countryName = useCountryName();
  const { getResponsiveFontValue } = useDimensions();
  const [reason, setReason] = useState(initialReason);
  const error = pickReasonInputError(reason, t);

  return (
    <EditSettingsContainer
      title={t('settings.tax.title')}
      pageTitle={t('settings.tax.reason.question', { country: countryName(country) })}
      pageDescription={t('settings.tax.reason.description')}
      keyboardShouldPersistTaps="handled"
      primaryBtn={{
        label: t('common.cta.continue'),
        isDisabled: error !== '',
        isLoading,
        onPress: () => onSubmit(reason.trim()),
      }}
    >
      <FormColumn>
        <FieldGroup>
          <TextInput
            multiline
            autoFocus
            title={t('settings.tax.reason.label')}
            value={reason}
            onChangeText={setReason}
            errorMessage={reason ? error : undefined}
            textInputStyle={{ maxHeight: getMultilineMaxInputHeight(getResponsiveFontValue) }}
          />
        </FieldGroup>
      </FormColumn>
    </EditSettingsContainer>
  );
}

export function EditTaxInfoReason({ route }: ScreenProps<'EditTaxInfoReason'>) {
  const { country, reason, onSave } = route.params;

  function save(given: string) {
    onSave?.(given);
    NavigationService.goBack();
  }

  return <ReasonForm country={country} initialReason={reason} onSubmit={save} />;
}
