/*
 * Puts a controlled switch in a labelled row: it shows `value`, which the caller has to change in
 * `onToggle`.
 */
import { Switch } from '#/components/toggle/Switch';
import { FeatureRow } from './FeatureRow';

type Props = { label: string; onToggle: (value: boolean) => void; value: boolean };

export function FeatureToggleItem({ label, onToggle, value }: Props) {
  return (
    <FeatureRow label={label}>
      <Switch aria-label={label} value={value} onValueChange={onToggle} />
    </FeatureRow>
  );
}
