/*
 * Asks the user to confirm a new saving rule, with its terms listed as key and value rows. Nothing
 * is sent from here: confirming calls `onAdd`, and the caller shows progress through `isLoading`.
 */
import '#/domain/payments/rules/texts';
import { KeyValueMenuModal } from '#/components/keyValueMenu/KeyValueMenuModal';
import { useTranslation } from '#/core/texts/useTranslation';
import type { NamedAccount } from '#/domain/accounts/data/getAccountName';
import type { SavingRulePreview } from '#/domain/payments/rules/Rule';
import { useAddRuleKeyValues } from './useAddRuleKeyValues';

type Terms = Pick<SavingRulePreview, 'amount' | 'currency' | 'frequency'>;

type Props = {
  isVisible: boolean;
  isLoading?: boolean;
  onClose: () => void;
  onAdd: () => void;
  toAccountName: string;
  whenCondition: string;
  fromAccount: NamedAccount;
};

/**
 * Without terms there is nothing to confirm. The check sits in a component of its own because the
 * hooks in `Confirmation` need the terms and may not be called conditionally.
 */
export function AddModal({ savingRule, ...props }: Props & { savingRule: Terms | undefined }) {
  return savingRule ? <Confirmation {...props} terms={savingRule} /> : null;
}

/**
 * `rule` collects the remaining props, the two accounts and the start condition, which together
 * with the terms make up the full input for the rows.
 */
function Confirmation({ isVisible, isLoading, onClose, onAdd, terms, ...rule }: Props & { terms: Terms }) {
  const t = useTranslation();
  const keyValues = useAddRuleKeyValues({ ...terms, ...rule });
  return (
    <KeyValueMenuModal
      cancelLabel={t('common.cta.cancel')}
      isVisible={isVisible}
      isLoading={isLoading}
      menuTitle={t('accounts.savingRule.recurringSweep.add.title')}
      keyValues={keyValues}
      primaryButton={{ label: t('common.cta.confirm'), onPress: onAdd }}
      onClose={onClose}
      onBackButtonPress={onClose}
    />
  );
}
