/*
 * Puts a small button at the end of a labelled row; its accessible name joins the button's text
 * with the row's.
 */
import { Button } from '#/designKit/button/Button';
import { FeatureRow } from './FeatureRow';

type Props = { label: string; onPress: () => void; buttonLabel: string };

export function FeatureButtonItem({ label, onPress, buttonLabel }: Props) {
  return (
    <FeatureRow label={label}>
      <Button size="SM" label={buttonLabel} aria-label={`${buttonLabel}, ${label}`} onPress={onPress} />
    </FeatureRow>
  );
}
