import './texts';
import { useTranslation } from '#/core/texts/useTranslation';
import type { LoanType } from '#/domain/loans/loanTypes';
import { CashLocAddName } from './CashLocAddName';
import { useUnavailableLoanNames } from './unavailableNames';

type Props = { loanType: LoanType; name: string; onChange: (name: string) => void; onNextPress: () => void };

export function LoanNameStep({ loanType, name, onChange, onNextPress }: Props) {
  const t = useTranslation();
  return (
    <CashLocAddName
      name={name}
      title={t('loanOnCard.addName.title')}
      reservedNames={useUnavailableLoanNames(loanType)}
      onAddNameChangeText={onChange}
      onNextPress={() => {
        // A name that was only suggested follows what it is for.
        if (name !== name.trim()) onChange(name.trim());
        onNextPress();
      }}
    />
  );
}
