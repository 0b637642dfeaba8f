import { IconActionButton, type IconActionButtonProps } from './IconActionButton';

export type ToggleIconActionButtonProps = Omit<IconActionButtonProps, 'label' | 'isChecked'> & {
  toggledBackgroundColor?: string;
  toggledBorderColor?: string;
  isToggled?: boolean;
  isDescriptionShown?: boolean;
};

export function ToggleIconActionButton({
  toggledBackgroundColor,
  toggledBorderColor,
  isToggled,
  isDescriptionShown = true,
  ...button
}: ToggleIconActionButtonProps) {
  return (
    <IconActionButton
      {...button}
      backgroundColor={(isToggled && toggledBackgroundColor) || button.backgroundColor}
      borderColor={(isToggled && toggledBorderColor) || button.borderColor}
      description={isDescriptionShown ? button.description : ''}
      label={button.description}
      isChecked={isToggled}
    />
  );
}
