/*
 * Shows one yes-or-no question about debts, with an amount field and the caller's extra fields
 * once the answer is yes. The box holds no answer itself: it shows the one it is given and reports
 * changes through `onChange`. `monthlyAmountOf` turns an answer into a figure for the form around
 * it.
 */
import './texts';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { KRVNumericInput } from '#/components/krvNumericInput/KRVNumericInput';
import { TagToggle } from '#/components/toggle/TagToggle';
import { CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { MoreInfoDrawer } from '#/designKit/scrollViewDrawer/MoreInfoDrawer';
import { useMoreInfoDrawer } from '#/designKit/scrollViewDrawer/useMoreInfoDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { Theme } from '#/designKit/theme/Theme';

export const SecuredDebtOptionsKeys = { YES_KEY: 'yes', NO_KEY: 'no' } as const;

/**
 * No key means not answered yet. The amount outlives a switch to "no", where `monthlyAmountOf`
 * ignores it: "no" with 5,000 gives 0, while "yes" with 0 or no amount gives undefined, which is
 * incomplete.
 */
export type DebtAnswer = { key?: 'yes' | 'no'; amount?: number };

/** Nothing while the answer is not complete. */
export const monthlyAmountOf = ({ key, amount }: DebtAnswer) =>
  key === SecuredDebtOptionsKeys.NO_KEY ? 0 : (key && amount) || undefined;

/**
 * In Hong Kong dollars, the unit of the amount field.
 */
const LARGEST_REPAYMENT = 9_999_999;

type Props = {
  kind: 'secured' | 'unsecured';
  answer: DebtAnswer;
  isDisabled: boolean;
  /**
   * Receives the whole answer, not just the part that changed, so the parent can store it as it
   * comes.
   */
  onChange: (answer: DebtAnswer) => void;
  /** More fields for a customer who has such debts. */
  children?: ReactNode;
};

export function DebtBox({ kind, answer, isDisabled, onChange, children }: Props) {
  const t = useTranslation();
  const { isMoreInfoVisible, openMoreInfo, closeMoreInfo } = useMoreInfoDrawer();
  // `kind` is part of the text keys and test ids, so a further kind needs its own title, examples
  // and info texts.
  const title = t(`lending.debtDeclaration.${kind}.title`);
  const options = [
    { label: t('common.cta.no'), value: SecuredDebtOptionsKeys.NO_KEY, testID: `debt-${kind}-no` },
    { label: t('common.cta.yes'), value: SecuredDebtOptionsKeys.YES_KEY },
  ];
  // The amount field and `children` are mounted while the answer is "yes", so any state held
  // inside them is lost on a switch to "no".
  return (
    <View role="group" aria-label={title} style={styles.box} testID={`debt-${kind}`}>
      <View>
        <View style={styles.title}>
          <Text type="H4BoldBlack" role="heading">
            {title}
          </Text>
          <InfoButton about={title} onPress={openMoreInfo} />
        </View>
        <Text type="Label2LightGrey700">{t(`lending.debtDeclaration.${kind}.examples`)}</Text>
      </View>
      <TagToggle
        showBorder={false}
        options={options}
        selected={answer.key}
        isDisabled={isDisabled}
        onChange={(key) => onChange({ ...answer, key })}
      />
      {answer.key === SecuredDebtOptionsKeys.YES_KEY && (
        <FieldGroup>
          <KRVNumericInput
            title={t('lending.debtDeclaration.amount')}
            unit={CurrencyCode.HKD}
            value={answer.amount}
            maxValue={LARGEST_REPAYMENT}
            isDisabled={isDisabled}
            onChangeNumber={(amount) => onChange({ ...answer, amount })}
          />
          {children}
        </FieldGroup>
      )}
      <MoreInfoDrawer
        title={title}
        infoText={t(`lending.debtDeclaration.${kind}.info`)}
        isVisible={isMoreInfoVisible}
        onDismiss={closeMoreInfo}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  box: {
    gap: Spacings.SM,
    marginHorizontal: Spacings.L,
    marginTop: Spacings.S,
    padding: Spacings.M,
    borderWidth: 1,
    borderColor: Colors.Supporting.grey200,
    borderRadius: Theme.borderRadius.xl,
  },
  title: { flexDirection: 'row', alignItems: 'center' },
});
