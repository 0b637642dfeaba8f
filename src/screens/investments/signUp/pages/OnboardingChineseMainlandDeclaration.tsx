/*
 * Shows two declarations for customers from the Chinese mainland and lets them confirm once both
 * are ticked. The outer component holds the ticks and reads the signup state, while the inner one
 * only draws what it is given and reports changes back. Confirming dispatches the thunk that saves
 * both answers and moves to the next step.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Checkbox } from '#/components/checkbox/Checkbox';
import { useTypedDispatch, useTypedSelector } from '#/core/state/hooks';
import { useTranslation } from '#/core/texts/useTranslation';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { InvestmentUserInputTemplate } from '../../profile/inputs/InvestmentUserInputTemplate';
import { setChineseMainlandDeclaration } from '../flow/pageActions';
import '../texts';

/**
 * Texts arrive already translated, and both ticks are controlled from outside: a press only calls
 * the handler, and the box changes when the new value comes back as a prop.
 */
type Props = {
  title: string;
  nonHkidHolderDescription: string;
  sourceOfFundsDescription: string;
  confirmLabel: string;
  isNonHkidHolderConfirmed: boolean;
  isSourceOfFundsConfirmed: boolean;
  isLoading: boolean;
  onNonHkidHolderChange: (isConfirmed: boolean) => void;
  onSourceOfFundsChange: (isConfirmed: boolean) => void;
  onConfirmPress: () => void;
};

export function ChineseMainlandDeclaration({ isLoading, ...props }: Props) {
  // Both are required. With one ticked and the other not, the button stays disabled, which matters
  // because the thunk sends Yes for both without being told the ticks.
  const isConfirmed = props.isNonHkidHolderConfirmed && props.isSourceOfFundsConfirmed;
  // The checkbox takes a component in place of plain text here, so both declarations get the same
  // lighter style.
  const declaration = (text: string) => <Text type="Label2LightBlack">{text}</Text>;

  return (
    <InvestmentUserInputTemplate
      title={
        <Text type="H1BoldBlack" role="heading" mx="L" mt="M">
          {props.title}
        </Text>
      }
      primaryBtn={{
        label: props.confirmLabel,
        onPress: props.onConfirmPress,
        isDisabled: !isConfirmed || isLoading,
        isLoading,
      }}
    >
      <View style={styles.list}>
        <Checkbox
          checked={props.isNonHkidHolderConfirmed}
          onChange={props.onNonHkidHolderChange}
          contentComponent={declaration(props.nonHkidHolderDescription)}
        />
        <Divider />
        <Checkbox
          checked={props.isSourceOfFundsConfirmed}
          onChange={props.onSourceOfFundsChange}
          contentComponent={declaration(props.sourceOfFundsDescription)}
        />
      </View>
    </InvestmentUserInputTemplate>
  );
}

export function OnboardingChineseMainlandDeclaration() {
  const t = useTranslation();
  const dispatch = useTypedDispatch();
  // The form id may still be missing. The confirm handler then does nothing, since the answers
  // could not be attached to a form.
  const { isLoading, onboardingFormId } = useTypedSelector((state) => state.investments.signup);
  // The ticks are local to this page and not part of the signup state, so they start empty
  // whenever the page is mounted anew.
  const [isNonHkidHolderConfirmed, setIsNonHkidHolderConfirmed] = useState(false);
  const [isSourceOfFundsConfirmed, setIsSourceOfFundsConfirmed] = useState(false);

  return (
    <ChineseMainlandDeclaration
      title={t('investments.onboarding.mainland.title')}
      nonHkidHolderDescription={t('investments.onboarding.mainland.nonHkidHolder')}
      sourceOfFundsDescription={t('investments.onboarding.mainland.sourceOfFunds')}
      confirmLabel={t('common.cta.confirm')}
      isNonHkidHolderConfirmed={isNonHkidHolderConfirmed}
      isSourceOfFundsConfirmed={isSourceOfFundsConfirmed}
      isLoading={isLoading}
      onNonHkidHolderChange={setIsNonHkidHolderConfirmed}
      onSourceOfFundsChange={setIsSourceOfFundsConfirmed}
      onConfirmPress={() => onboardingFormId && dispatch(setChineseMainlandDeclaration({ onboardingFormId }))}
    />
  );
}

const styles = StyleSheet.create({ list: { gap: Spacings.M, marginHorizontal: Spacings.L, marginTop: Spacings.L } });
