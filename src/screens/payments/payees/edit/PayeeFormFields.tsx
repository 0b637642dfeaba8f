import '#/domain/payments/texts';
import './texts';
import '../texts';
import { StyleSheet, View } from 'react-native';
import { TagToggle } from '#/components/toggle/TagToggle';
import { ToggleItem } from '#/components/toggle/ToggleItem';
import { useTranslation } from '#/core/texts/useTranslation';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import { IdentifierInputFields } from '#/domain/payments/payees/identifier/IdentifierInputFields';
import { FLOW_TYPE } from '#/domain/payments/payees/identifier/useIdentifierInputState';
import { RegisteredPayeeEntryLabelButton } from '../lists/RegisteredPayeeEntryLabelButton';
import { RegisteredPayeeLimitDrawer } from '../lists/RegisteredPayeeLimitDrawer';
import type { PayeeForm } from './usePayeeForm';

function Registration({ form }: { form: PayeeForm }) {
  const t = useTranslation();
  const limitDrawer = useIsVisible();
  const unlockedNote = form.losesRegistration ? 'payment.payee.register.changed' : 'payment.payee.register.description';

  return (
    <View style={styles.registration}>
      <ToggleItem
        title={t('payment.payee.register.title')}
        subtitle={t(form.isLocked ? 'payment.payee.errors.ERR_PAY_604.description' : unlockedNote)}
        containerStyle={styles.toggle}
        value={form.register}
        disabled={form.isLocked}
        onToggle={form.toggleRegistration}
      />
      <RegisteredPayeeEntryLabelButton
        title={t('payment.payee.registered.entry')}
        titleFontType="Label2LightGrey700"
        onPress={limitDrawer.show}
      />
      <RegisteredPayeeLimitDrawer drawer={limitDrawer} />
    </View>
  );
}

export function PayeeFormFields({ form }: { form: PayeeForm }) {
  const t = useTranslation();
  return (
    <View style={styles.fields}>
      <View style={styles.inputs}>
        <FieldGroup>
          <IdentifierInputFields state={form.input} banks={form.banks} flowType={FLOW_TYPE.PAYEE} />
          <TextInput
            title={t(form.isNameOptional ? 'payment.payee.nickname.optional' : 'payment.payee.nickname')}
            value={form.name}
            onChangeText={form.setName}
            errorMessage={form.nameError}
            autoCapitalize="words"
            returnKeyType="done"
          />
        </FieldGroup>
      </View>
      {form.currencies.length > 1 && (
        <TagToggle
          title={t('payment.payee.currency')}
          options={form.currencies.map((value) => ({ value, label: value }))}
          selected={form.currency}
          onChange={form.setCurrency}
        />
      )}
      {!form.staysRegistered && <Registration form={form} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: Spacings.SM },
  inputs: { paddingHorizontal: Spacings.L },
  registration: { marginTop: Spacings.S },
  toggle: { paddingHorizontal: Spacings.L },
});
