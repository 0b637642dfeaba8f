import { StyleSheet } from 'react-native';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { InsightsBox } from '#/designKit/insightsBox/InsightsBox';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';
import { type StagingProfile, setIsConfirmModalVisible } from '#/store/customer/customerSlice';

type Props = {
  title: string;
  /** What follows from the change. */
  notice: string;
  /** The rows that present the change, read from what the bank has staged. */
  describe: (profile: StagingProfile) => readonly KeyValueItemType[];
  onConfirm: () => void;
};

export function SettingsConfirmModal({ title, notice, describe, onConfirm }: Props) {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  const { currentStagingProfile, isConfirmModalVisible, isLoadingApi } = useTypedSelector((state) => state.customer);

  return (
    <KeyValueMenuModal
      isVisible={isConfirmModalVisible}
      isLoading={isLoadingApi}
      menuTitle={title}
      menuElement={
        <InsightsBox
          isVisible
          hasPointer={false}
          borderRadius={Theme.borderRadius.l}
          type="blue"
          description={notice}
          containerStyle={styles.notice}
        />
      }
      keyValues={currentStagingProfile ? describe(currentStagingProfile) : []}
      primaryButton={{ label: t('common.confirm'), onPress: onConfirm }}
      onClose={() => dispatch(setIsConfirmModalVisible(false))}
    />
  );
}

const styles = StyleSheet.create({ notice: { marginHorizontal: Spacings.L, marginBottom: Spacings.S } });
