import './texts';
import { StyleSheet, View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Spacings } from '#/designKit/theme/Spacings';
import { DoneSheet } from '#/domain/fx/exchange/DoneSheet';
import { RecurringOrderFacts } from './RecurringOrderFacts';
import type { OrderTexts } from './useOrderTexts';

type Sheet = { isVisible: boolean; onClose: () => void };
type Props = Sheet & OrderTexts & { isLoading: boolean; onConfirm: () => void };

export function CancellationModal({ isVisible, isLoading, onClose, onConfirm, ...orderTexts }: Props) {
  const t = useTranslation();
  return (
    <CustomMenuModal
      cancelLabel={t('common.cta.keep')}
      {...{ isVisible, isLoading, onClose }}
      title={t('accounts.fx.recurringOrder.cancelOrder.title')}
      primaryBtn={{ label: t('common.cta.confirm'), onPress: onConfirm }}
    >
      <View style={styles.body}>
        <RecurringOrderFacts {...orderTexts} />
      </View>
    </CustomMenuModal>
  );
}

export function CancellationReceivedModal(sheet: Sheet) {
  const t = useTranslation();
  return (
    <DoneSheet
      {...sheet}
      title={t('accounts.fx.recurringOrder.cancelOrder.received')}
      description={t('accounts.fx.recurringOrder.cancelOrder.received.description')}
    />
  );
}

const styles = StyleSheet.create({ body: { paddingHorizontal: Spacings.L } });
