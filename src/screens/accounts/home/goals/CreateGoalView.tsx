import '../texts';
import { useTranslation } from '#/core/texts/useTranslation';
import { CardFooterRow } from '#/screens/accounts/home/modules/CardFooterRow';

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
