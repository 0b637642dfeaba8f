import type { CheckboxGroupDrawerProps } from '#/components/checkbox/CheckboxGroupDrawer';
import { CheckboxGroupDrawer } from '#/components/checkbox/CheckboxGroupDrawer';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { nameWithAddition } from '#/core/texts/nameWithAddition';
import { useLocale } from '#/core/texts/useLocale';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';

type Props<Value> = Pick<
  CheckboxGroupDrawerProps<Value>,
  'options' | 'isLoading' | 'hasError' | 'onRetry' | 'enableSearch'
> & {
  title: string;
  chosen: readonly Value[] | null | undefined;
  onChange: (values: Value[]) => void;
};

/** A filter of check boxes. Its button names the one choice, or counts several. */
export function ChoicesFilter<Value>({ title, chosen, onChange, ...drawer }: Props<Value>) {
  const { isVisible, show, hide } = useIsVisible();
  const locale = useLocale();
  const values = chosen ?? [];
  const only = values.length === 1 ? drawer.options.find(({ value }) => value === values[0]) : undefined;
  const counted = values.length > 0 ? nameWithAddition(locale, title, String(values.length)) : title;

  return (
    <>
      <DropdownButton label={only?.label ?? counted} isActive={values.length > 0} onPress={show} />
      <CheckboxGroupDrawer
        {...drawer}
        drawerTitle={title}
        isOpen={isVisible}
        onClose={hide}
        initialOptions={values}
        onApplyChange={onChange}
      />
    </>
  );
}
