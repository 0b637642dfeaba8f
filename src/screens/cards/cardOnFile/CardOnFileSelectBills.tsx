import './texts';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CenteredLoadingWheel } from '#/components/centeredLoadingWheel/CenteredLoadingWheel';
import { CheckboxGroupedOptions } from '#/components/checkbox/CheckboxGroupedOptions';
import { InfoTemplate } from '#/components/picturePage/InfoTemplate';
import { useQueryState } from '#/core/graphql/useQueryState';
import { NavigationService } from '#/core/navigation/NavigationService';
import type { SubmissionState } from '#/core/submission/useSubmission';
import { useTranslation } from '#/core/texts/useTranslation';
import { CustomMenuModal } from '#/designKit/blurModal/CustomMenuModal';
import { Button } from '#/designKit/button/Button';
import { Spacings } from '#/designKit/theme/Spacings';
import { UserInputTemplate } from '#/designKit/userInputTemplate/UserInputTemplate';
import { AccountsList, generateCheckboxGroups } from './accountGroups';
import { useCardOnFileAccountsQuery } from './cardOnFile.generated';

type Props = {
  submission: SubmissionState;
  isConfirming: boolean;
  onConfirmingChange: (isConfirming: boolean) => void;
  onSubmit: (accountIds: string[]) => void;
  onUnavailable: () => void;
};

/** The merchants are asked only here, after the customer's consent. */
export function CardOnFileSelectBills({
  submission,
  isConfirming,
  onConfirmingChange,
  onSubmit,
  onUnavailable,
}: Props) {
  const t = useTranslation();
  const { data: accounts, isLoading } = useQueryState(
    useCardOnFileAccountsQuery({ fetchPolicy: 'no-cache' }),
    (data) => data.cardOnFileAccounts,
  );
  const [ids, setIds] = useState<string[]>([]);
  const hasFailed = !accounts && !isLoading;
  useEffect(() => {
    if (hasFailed) onUnavailable();
  }, [hasFailed, onUnavailable]);

  if (!accounts) return <CenteredLoadingWheel />;
  if (accounts.length === 0) {
    return (
      <InfoTemplate
        image="noResult"
        title={t('cards.cardOnFile.billSelection.none.title')}
        description={t('cards.cardOnFile.billSelection.none.description')}
        btnLabel={t('common.cta.done')}
        onBtnPress={NavigationService.goBack}
      />
    );
  }

  const chosen = accounts.filter(({ id }) => ids.includes(id));
  const hasAll = chosen.length === accounts.length;

  return (
    <UserInputTemplate
      disableEnteringAnimation
      title={t('cards.cardOnFile.billSelection.title')}
      titleFontType="H3MediumBlack"
      primaryBtn={{
        label: t('common.cta.next'),
        isDisabled: chosen.length === 0,
        onPress: () => onConfirmingChange(true),
      }}
    >
      <View style={styles.bulk}>
        <Button
          type="tertiary"
          size="SM"
          label={t(hasAll ? 'cards.cardOnFile.billSelection.clear' : 'cards.cardOnFile.billSelection.all')}
          onPress={() => setIds(hasAll ? [] : accounts.map(({ id }) => id))}
        />
      </View>
      <CheckboxGroupedOptions
        groupedOptions={generateCheckboxGroups(accounts)}
        selectedOptions={ids.map((key) => ({ key }))}
        onSelect={({ key }) => setIds(ids.includes(key) ? ids.filter((id) => id !== key) : [...ids, key])}
      />
      <CustomMenuModal
        cancelLabel={t('common.cta.cancel')}
        isVisible={isConfirming && !submission.page}
        isLoading={submission.isSubmitting}
        title={t('cards.cardOnFile.billSelection.confirmation.title')}
        onClose={() => onConfirmingChange(false)}
        primaryBtn={{
          label: t('common.cta.confirm'),
          isLoading: submission.isSubmitting,
          onPress: () => onSubmit(chosen.map(({ id }) => id)),
        }}
      >
        <AccountsList accounts={chosen} />
      </CustomMenuModal>
    </UserInputTemplate>
  );
}

const styles = StyleSheet.create({ bulk: { alignItems: 'flex-end', paddingHorizontal: Spacings.S } });
