/*
 * Shows a note card that stays visible, with the translated hint about the quantity.
 */
import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { NoteCard } from '#/designKit/insightsBox/NoteCard';

export function QuantityHintTooltip() {
  const t = useTranslation();
  return <NoteCard isVisible description={t('investments.order.confirmation.hint.quantity')} />;
}
