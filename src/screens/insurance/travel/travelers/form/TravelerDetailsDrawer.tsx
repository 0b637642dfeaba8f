import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { shiftDay } from '#/components/datePicker/calendarDays';
import { DateInputV2 } from '#/components/datePicker/DateInput';
import { fromHongKongDay, toHongKongDay } from '#/components/dates/hongKongTime';
import { useHongKongToday } from '#/components/dates/useHongKongToday';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { useTranslation } from '#/core/texts/useTranslation';
import type { ButtonRecord } from '#/designKit/button/types';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import type { Traveler } from '../Traveler';
import { AccountHolderToggle } from './AccountHolderToggle';
import { DocumentSection } from './DocumentSection';
import { NameSection } from './NameSection';
import { useTravelerForm } from './useTravelerForm';
import '../texts';

const MAX_AGE = 120;

type Props = {
  isVisible: boolean;
  title: string;
  traveler: Traveler;
  /** A saved person is being edited, who is saved in any case. */
  isEditingCompanion: boolean;
  /** Rejects when the person could not be saved. */
  onSubmit: (traveler: Traveler, shouldSave: boolean) => Promise<void>;
  onDismiss: () => void;
  secondaryBtn?: ButtonRecord;
};

export function TravelerDetailsDrawer({ isVisible, title, traveler, isEditingCompanion, ...props }: Props) {
  const t = useTranslation();
  const today = useHongKongToday();
  const form = useTravelerForm(isVisible, traveler);
  const [status, setStatus] = useFreshOnOpening<'editing' | 'saving' | 'failed'>(isVisible, 'editing');
  const { result, isSelf, dateOfBirth } = form;
  const isSaving = status === 'saving';
  const maySave = !isEditingCompanion && !isSelf;

  const submit = () => {
    if (!result || isSaving) return;
    setStatus('saving');
    props.onSubmit(result, maySave && form.shouldSave).then(form.forget, () => setStatus('failed'));
  };

  const dismiss = () => {
    if (isSaving) return;
    form.keep();
    props.onDismiss();
  };

  return (
    <ScrollViewDrawer
      isVisible={isVisible}
      title={title}
      onDismiss={dismiss}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: submit, isDisabled: !result, isLoading: isSaving }}
      secondaryBtn={props.secondaryBtn && { ...props.secondaryBtn, isDisabled: isSaving }}
    >
      {!isEditingCompanion && (
        <AccountHolderToggle
          text={t('insurance.travel.travelerDetailInput.accountHolder')}
          isSelected={isSelf}
          onToggle={(isOn) => form.change({ isSelf: isOn })}
          disabled={!form.canBeSelf}
        />
      )}
      <View style={styles.fields}>
        <FieldGroup>
          <NameSection
            fullName={form.fullName}
            setFullName={(fullName) => form.change({ fullName })}
            isDisabled={isSelf}
          />
          <DateInputV2
            placeholder={t('insurance.travel.travelerDetailInput.dateOfBirth')}
            title={t('insurance.travel.travelerDetailInput.dateOfBirth')}
            date={dateOfBirth ? fromHongKongDay(dateOfBirth) : undefined}
            minDate={shiftDay(today, -MAX_AGE, 'year')}
            maxDate={today}
            withHeader={false}
            onChangeDate={(date) => form.change({ dateOfBirth: toHongKongDay(date) })}
            isDisabled={isSelf}
          />
          {isSelf ? (
            <TextInput
              title={t('insurance.travel.travelerDetailInput.HKID')}
              value={form.personalId.idNumber}
              isDisabled
            />
          ) : (
            <DocumentSection
              personalId={form.personalId}
              onChange={(personalId) => form.change({ personalId })}
              errorMessage={form.isOnTripAlready ? t('insurance.travel.travelerDetailInput.alreadyOnTrip') : undefined}
            />
          )}
        </FieldGroup>
        {maySave && (
          <Checkbox
            text={t('insurance.travel.travelerDetailInput.saveCompanion')}
            checked={form.shouldSave}
            onChange={(shouldSave) => form.change({ shouldSave })}
          />
        )}
        {status === 'failed' && (
          <Text type="Label1MediumNegative" role="alert">
            {t('insurance.travel.travelerDetailInput.saveFailed')}
          </Text>
        )}
      </View>
    </ScrollViewDrawer>
  );
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: Spacings.L, paddingTop: Spacings.M, gap: Spacings.M },
});
