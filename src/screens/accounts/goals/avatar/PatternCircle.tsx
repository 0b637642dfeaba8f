/*
 * Shows one pattern as a selectable circle and reports the pattern itself when pressed.
 */
import { useTranslation } from '#/core/texts/useTranslation';
import { BackgroundPattern } from '#/domain/accounts/avatar/BackgroundPattern';
import { BACKGROUND_PATTERN_TYPES, type BackgroundPatternType } from '#/domain/accounts/avatar/patterns';
import { SelectableCircleView } from './SelectableCircleView';
import './texts';

type Props = {
  pattern: BackgroundPatternType;
  isSelected: boolean;
  onSelect: (pattern: BackgroundPatternType) => void;
};

export function PatternCircle({ pattern, isSelected, onSelect }: Props) {
  const t = useTranslation();

  // The spoken number is the place in the full pattern list, not in the row on screen: the first
  // reads "Pattern 1", also in a palette that shows fewer.
  return (
    <SelectableCircleView
      label={t('accounts.avatar.pattern', { number: BACKGROUND_PATTERN_TYPES.indexOf(pattern) + 1 })}
      isSelected={isSelected}
      onPress={() => onSelect(pattern)}
      testID={pattern}
    >
      <BackgroundPattern type={pattern} />
    </SelectableCircleView>
  );
}
