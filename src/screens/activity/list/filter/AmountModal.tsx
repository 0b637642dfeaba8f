import './texts';
import '#/components/checkbox/texts';
import { useId } from 'react';
import { StyleSheet, View } from 'react-native';
import { HorizontalPillButtons } from '#/components/gradientPill/HorizontalPillButtons';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { ActivityMovement, CurrencyCode } from '#/core/graphql/schema.generated';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { TextInput } from '#/designKit/textInput/TextInput';
import { Spacings } from '#/designKit/theme/Spacings';
import type { ActivityListFilter } from '#/domain/activities/list/ActivityListFilter';
import { readBound, showBound } from './amountBounds';
import { useActivityAccountsQuery } from './filter.generated';

const MOVEMENTS = { all: undefined, in: ActivityMovement.Credit, out: ActivityMovement.Debit } as const;
const MOVEMENT_KEYS = ['all', 'in', 'out'] as const;
const ANY_CURRENCY = 'any';
const CLEAR_BUTTON_SIZE = 32;

type Props = {
  isOpen: boolean;
  onClose: () => void;
  filter: ActivityListFilter;
  onApply: (change: ActivityListFilter) => void;
};

export function AmountModal({ isOpen, onClose, filter, onApply }: Props) {
  const t = useTranslation();
  const enabled = useActivityAccountsQuery().data?.customer.mainAccount?.enabledDenominations ?? [CurrencyCode.HKD];
  const [movement, setMovement] = useFreshOnOpening(
    isOpen,
    MOVEMENT_KEYS.find((key) => MOVEMENTS[key] === filter.movement) ?? 'all',
  );
  const [currency, setCurrency] = useFreshOnOpening(isOpen, filter.currency ?? ANY_CURRENCY);
  const [minText, setMinText] = useFreshOnOpening(isOpen, showBound(filter.minAmount));
  const [maxText, setMaxText] = useFreshOnOpening(isOpen, showBound(filter.maxAmount));

  const errorId = useId();
  const minAmount = readBound(minText);
  const maxAmount = readBound(maxText);
  const isReversed = minAmount !== undefined && maxAmount !== undefined && minAmount > maxAmount;
  const currencies = [...new Set([ANY_CURRENCY, ...enabled, currency])];

  function apply() {
    onApply({
      minAmount,
      maxAmount,
      movement: MOVEMENTS[movement],
      currency: currency === ANY_CURRENCY ? undefined : currency,
    });
    onClose();
  }

  function clear() {
    setMinText('');
    setMaxText('');
  }

  return (
    <ScrollViewDrawer
      isVisible={isOpen}
      onDismiss={onClose}
      title={t('transactions.filter.amount.label')}
      primaryBtn={{ label: t('common.filter.apply'), onPress: apply, isDisabled: isReversed }}
    >
      <Heading text={t('transactions.filter.amount.movement')} />
      <HorizontalPillButtons
        aria-label={t('transactions.filter.amount.movement')}
        buttons={MOVEMENT_KEYS.map((key) => ({ key, value: key, title: t(`transactions.filter.amount.${key}`) }))}
        activeValue={movement}
        onPressPill={({ value }) => setMovement(value)}
      />
      <Heading text={t('transactions.filter.amount.currency')} />
      <HorizontalPillButtons
        aria-label={t('transactions.filter.amount.currency')}
        buttons={currencies.map((key) => ({
          key,
          value: key,
          title: key === ANY_CURRENCY ? t('transactions.filter.amount.all') : key,
        }))}
        activeValue={currency}
        onPressPill={({ value }) => setCurrency(value)}
      />
      <Heading text={t('transactions.filter.amount.range')} />
      <View style={styles.range}>
        <CurrencyInput
          title={t('transactions.filter.amount.min')}
          value={minText}
          onChangeText={setMinText}
          errorId={isReversed ? errorId : undefined}
        />
        <View style={styles.dash} />
        <CurrencyInput
          title={t('transactions.filter.amount.max')}
          value={maxText}
          onChangeText={setMaxText}
          errorId={isReversed ? errorId : undefined}
        />
        <PressableOpacity aria-label={t('transactions.filter.amount.clear')} onPress={clear} viewStyle={styles.clear}>
          <Icon name="clear" size={20} color={Colors.Supporting.grey700} />
        </PressableOpacity>
      </View>
      {isReversed && (
        <Text id={errorId} type="Label2LightNegative" role="alert" mx="L" mt="XS">
          {t('transactions.filter.amount.minAboveMax')}
        </Text>
      )}
    </ScrollViewDrawer>
  );
}

function Heading({ text }: { text: string }) {
  return (
    <Text type="Label1MediumGrey700" role="heading" mx="L" mt="M" mb="S">
      {text}
    </Text>
  );
}

type InputProps = { title: string; value: string; onChangeText: (text: string) => void; errorId?: string };

function CurrencyInput({ errorId, ...input }: InputProps) {
  return (
    <View style={styles.input}>
      <TextInput
        {...input}
        inputMode="decimal"
        maxLength={14}
        addsErrorStyling={Boolean(errorId)}
        aria-describedby={errorId}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  range: {
    flexDirection: 'row',
    alignItems: 'center',
    marginTop: -Spacings.M,
    gap: Spacings.S,
    paddingLeft: Spacings.L,
    paddingRight: Spacings.M,
  },
  input: { flex: 1 },
  dash: { marginTop: Spacings.ML, width: Spacings.S, height: 1, backgroundColor: Colors.Supporting.grey500 },
  clear: {
    marginTop: Spacings.ML,
    width: CLEAR_BUTTON_SIZE,
    height: CLEAR_BUTTON_SIZE,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
