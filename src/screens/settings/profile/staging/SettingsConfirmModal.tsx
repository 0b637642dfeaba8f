/*
 * Shows a staged change for the customer to confirm before it is committed. Visibility, loading
 * state and the staged profile come from the customer state, while the page supplies the texts,
 * the way to read the value and the action. If a tax record was added along with the change, it is
 * named too.
 */
import '../texts';
import { StyleSheet, View } from 'react-native';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { type StagingProfile, setIsConfirmModalVisible } from '#/domain/customer/customerSlice';
import { useDescribeTaxRecord } from '../tax/useDescribeTaxRecord';

type Props = {
  title: string;
  /** What follows from the change. */
  notice: string;
  /** The change in the customer's terms, read from what the bank has staged. */
  getValue: (profile: StagingProfile) => string | undefined;
  /**
   * Only reports the press: the page has to commit and to close the modal.
   */
  onConfirm: () => void;
};

export function SettingsConfirmModal({ title, notice, getValue, onConfirm }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentStagingProfile, isConfirmModalVisible, isLoadingApi, taxForceUpdateCountryId } = useTypedSelector(
    (state) => state.customer,
  );
  // With nothing staged, `getValue` is not called and the heading stays empty.
  const value = currentStagingProfile && getValue(currentStagingProfile);
  const describe = useDescribeTaxRecord();
  // The staged tax record for the country in `taxForceUpdateCountryId`, or undefined if there is
  // none.
  const addedRecord = currentStagingProfile?.taxInfo?.find(({ country }) => country === taxForceUpdateCountryId);
  // Must be worded exactly like the lines of `value` for the check below to work. If `value` has
  // the lines `A` and `B` and `added` is `B`, it is already listed and not repeated; a line that
  // merely contains `B` does not count.
  const added = addedRecord && describe(addedRecord);
  // A change of the tax residencies names them all.
  const isListed = added && value?.split('\n').includes(added);

  // Closing only hides the modal and leaves the staged profile in the state.
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isConfirmModalVisible}
      isLoading={isLoadingApi}
      menuTitle={title}
      menuElement={
        <View style={styles.body}>
          <Text type="H4BoldBlack" textAlign="center">
            {value}
          </Text>
          {added && !isListed && (
            <Text type="Label1LightGrey700" textAlign="center">
              {t('settings.edit.confirm.taxAdded', { record: added })}
            </Text>
          )}
          <InsightsBox isVisible borderRadius={Theme.borderRadius.l} type="blue" description={notice} />
        </View>
      }
      primaryButton={{ label: t('common.cta.confirm'), onPress: onConfirm }}
      onClose={() => dispatch(setIsConfirmModalVisible(false))}
    />
  );
}

const styles = StyleSheet.create({ body: { gap: Spacings.S, marginHorizontal: Spacings.L } });
