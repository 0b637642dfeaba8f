/*
 * Offers the choice between a single order and a repeating one as two tabs. The toggle is
 * controlled: it shows the selectedTab it is given and reports presses through onChange. The hook
 * keeps that state for a parent and returns it under the same two names, so its result can be
 * spread into the toggle.
 */
import './texts';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { commonTabOptionConfig, TapToggle } from '#/components/toggle/TapToggle';
import { useTranslation } from '#/core/texts/useTranslation';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * The constant and the type share a name, so one import serves both as value and as type.
 */
export const TradeInstructionType = { OneTime: 'OneTime', Recurring: 'Recurring' } as const;
export type TradeInstructionType = (typeof TradeInstructionType)[keyof typeof TradeInstructionType];

export type TradeInstructionTypeToggleProps = {
  selectedTab: TradeInstructionType;
  onChange: (type: TradeInstructionType) => void;
};

export function TradeInstructionTypeToggle({ selectedTab, onChange }: TradeInstructionTypeToggleProps) {
  const t = useTranslation();
  return (
    <TapToggle
      options={[
        {
          ...commonTabOptionConfig,
          key: TradeInstructionType.OneTime,
          label: t('investments.trade.instruction.type.oneTime'),
        },
        {
          ...commonTabOptionConfig,
          key: TradeInstructionType.Recurring,
          label: t('investments.trade.instruction.type.recurring'),
        },
      ]}
      selectedKey={selectedTab}
      onPressTap={onChange}
      style={styles.toggle}
    />
  );
}

/**
 * The initial value counts on the first render only; changing it later does not move the
 * selection.
 */
export function useTradeInstructionTypeToggle(initial: TradeInstructionType = TradeInstructionType.OneTime) {
  const [selectedTab, onChange] = useState<TradeInstructionType>(initial);
  return { selectedTab, onChange };
}

const styles = StyleSheet.create({ toggle: { marginBottom: Spacings.L } });
