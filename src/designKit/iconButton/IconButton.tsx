import { IconLabelButton, type IconLabelButtonProps } from './IconLabelButton';
import { useIconLabel } from './useIconLabel';

export type IconButtonProps = IconLabelButtonProps;

/** A pressable glyph. Common icons name themselves to screen readers; give the others an `aria-label`. */
export function IconButton({ 'aria-label': ariaLabel, ...props }: IconButtonProps) {
  const iconLabel = useIconLabel(props.icon);
  return <IconLabelButton labelPosition="right" aria-label={ariaLabel ?? props.label ?? iconLabel} {...props} />;
}
