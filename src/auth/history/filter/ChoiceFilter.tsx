/*
 * Filters the history by a field that takes one value out of a set: a button opens a drawer of
 * options, and picking one updates the shared filter. The field's name selects both the filter
 * entry and the text keys, so one component serves the type and the status.
 */
import '../texts';
import { use } from 'react';
import { OptionsDrawer } from '#/components/drawerOptionsInput/OptionsDrawer';
import { DropdownButton } from '#/components/dropdownFilter/DropdownButton';
import { useDynamicTranslation } from '#/core/texts/useDynamicTranslation';
import { useTranslation } from '#/core/texts/useTranslation';
import { useIsVisible } from '#/designKit/popupAlert/useIsVisible';
import { AuthenticationEventsFilterContext, type EventsFilter } from './AuthenticationEventsFilterContext';

/**
 * Identifies the option for no filter, whose value is undefined.
 */
const ALL = 'ALL';

type Props<Field extends keyof EventsFilter> = { field: Field; values: readonly NonNullable<EventsFilter[Field]>[] };

export function ChoiceFilter<Field extends 'eventType' | 'status'>({ field, values }: Props<Field>) {
  const t = useTranslation();
  const translate = useDynamicTranslation();
  const { filter, updateFilter } = use(AuthenticationEventsFilterContext);
  const drawer = useIsVisible();

  const title = t(`iam.authenticationEvents.filter.${field}`);
  const choices = values.map((value) => ({
    key: value,
    value,
    title: translate(`iam.authenticationEvents.${field}.${value}`, { fallback: value }),
  }));
  const all = { key: ALL, value: undefined, title: t('iam.authenticationEvents.filter.all') };
  // Undefined when the field isn't set: the button then shows the field's name as inactive, and
  // the drawer marks the 'all' option.
  const chosen = choices.find(({ value }) => value === filter[field]);

  return (
    <>
      <DropdownButton label={chosen?.title ?? title} isActive={Boolean(chosen)} onPress={drawer.show} />
      <OptionsDrawer
        title={title}
        options={[all, ...choices]}
        selectedOption={chosen ?? all}
        isVisible={drawer.isVisible}
        onDismiss={drawer.hide}
        onChange={({ value }) => {
          drawer.hide();
          // For the 'all' option this passes undefined, which overwrites the old value when the
          // screen merges it.
          updateFilter({ [field]: value });
        }}
      />
    </>
  );
}
