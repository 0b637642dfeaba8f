/*
 * Lets the customer state whether they are a US citizen or green card holder. The screen reads the
 * answer on record afresh, and the form keeps the choice locally until it is saved through
 * `updateCustomerGreenCardStatus`. The wording of the two rows also describes the staged value, so
 * both read alike.
 */
import '#/domain/customer/profile/texts';
import '../texts';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { OptionRow } from '#/components/drawerOptionsInput/OptionRow';
import { useTypedDispatch } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Theme } from '#/designKit/theme/Theme';
import { useEditProfileScreenQuery } from '#/domain/customer/profile/edits.generated';
import { CustomerLoader, FRESH_READ } from '../staging/CustomerLoader';
import { StagedEditPage } from '../staging/StagedEditPage';
import { updateCustomerGreenCardStatus } from './updateActions';

export function EditGreenCardScreen() {
  const query = useEditProfileScreenQuery(FRESH_READ);
  return (
    <CustomerLoader query={query}>
      {(customer) => <GreenCardForm saved={customer.usCitizenOrGreenCardHolder} />}
    </CustomerLoader>
  );
}

/**
 * Mounted by the loader once the customer has arrived, so `saved` is the answer on record from the
 * first render.
 */
function GreenCardForm({ saved }: { saved: boolean | null }) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // Null means that no answer is on record. It equals neither `true` nor `false`, so no row is
  // selected until the customer picks one.
  const [answer, setAnswer] = useState(saved);
  // Only `true` reads as yes; false, null and undefined all read as no.
  const describe = (isUsPerson: boolean | null | undefined) =>
    t(isUsPerson ? 'settings.greenCard.yes' : 'settings.greenCard.no');

  // `onSave` is a function only for a real change and `false` otherwise. With `true` on record,
  // picking no gives `false !== true` and can be saved, while going back to yes cannot. With null
  // on record, either answer can be saved.
  return (
    <StagedEditPage
      title={t('settings.greenCard.title')}
      pageTitle={t('errors.ERR_CUST_051.title')}
      pageDescription={t('settings.greenCard.description')}
      onSave={answer !== null && answer !== saved && (() => dispatch(updateCustomerGreenCardStatus(answer)))}
      getValue={(profile) => describe(profile.usCitizenOrGreenCardHolder)}
      notice={t('settings.greenCard.notice')}
    >
      <View style={styles.options}>
        {[true, false].map((option) => (
          <OptionRow
            key={String(option)}
            title={describe(option)}
            isSelected={option === answer}
            onPress={() => setAnswer(option)}
          />
        ))}
      </View>
    </StagedEditPage>
  );
}

const styles = StyleSheet.create({
  options: {
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
});
