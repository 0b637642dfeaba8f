/*
 * Shows the entered plan for a last check, with a note on fees and missing cash, and reports the
 * customer's choice through callbacks.
 */
import './texts';
import type { KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';

type Props = {
  keyValueItems: readonly KeyValueItemType[];
  isVisible: boolean;
  isLoading: boolean;
  isDisabled: boolean;
  onClose: () => void;
  onConfirm: () => void;
};

/**
 * The remaining props, isVisible, isLoading and onClose, pass straight to the menu. isDisabled is
 * taken out because it blocks only the confirm button, not the sheet.
 */
export function RecurringOrderConfirmationModal({ keyValueItems, isDisabled, onConfirm, ...sheet }: Props) {
  const t = useTranslation();
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      {...sheet}
      menuTitle={t('investments.stockRecurringOrder.confirm.title')}
      keyValues={keyValueItems}
      footerComponent={<NoteCard isVisible description={t('investments.stockRecurringOrder.confirm.hint')} />}
      primaryButton={{ label: t('common.cta.confirm'), isDisabled, onPress: onConfirm }}
    />
  );
}
