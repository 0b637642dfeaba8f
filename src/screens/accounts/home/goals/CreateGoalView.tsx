/*
 * Draws the footer row that invites the customer to create another goal; GoalsModule puts it below
 * a non-empty list and supplies the action.
 */
import '../texts';
import { CardFooterRow } from '#/components/listingCard/CardFooterRow';
import { useTranslation } from '#/core/texts/useTranslation';

export function CreateGoalView({ onCreateGoal }: { onCreateGoal: () => void }) {
  const t = useTranslation();
  return (
    <CardFooterRow
      description={t('accounts.screen.createGoal.description')}
      label={t('accounts.edit.createSubAccount.title')}
      onPress={onCreateGoal}
    />
  );
}
