/*
 * Shows the chosen value or, when that is missing or an empty string, the placeholder, on a button
 * with an edit icon.
 */
import { SelectPlaceholderButton } from './SelectPlaceholderButton';

type Props = { value?: string; onPress: () => void; placeholder?: string; 'aria-label'?: string };

export function MultiselectButton({ value, placeholder, ...button }: Props) {
  return <SelectPlaceholderButton {...button} icon="edit" value={value || placeholder || ''} />;
}
