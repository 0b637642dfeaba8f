/*
 * Puts the two single date pickers into a scrolling drawer. `CalendarDrawer` supplies the frame,
 * the title and an optional remark below the calendar, while the variants pass their props on to
 * both the drawer and the picker. They differ in the picker they show and in whether a pick closes
 * the drawer.
 */
import type { ReactNode } from 'react';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { CalendarCard } from './CalendarCard';
import type { MonthYearLabels } from './MonthYearDropdowns';
import { SingleDatePicker, type SingleDatePickerProps, SingleDatePickerV2 } from './SingleDatePicker';

type SingleDatePickerModalProps = Omit<SingleDatePickerProps, 'bottomElement'> & {
  isOpen: boolean;
  closeModal: () => void;
  onBackButtonPress?: () => void;
  /** The drawer's title, where it differs from the calendar's. */
  header?: string;
  bottomRemark?: string;
};

function CalendarDrawer({
  isOpen,
  header,
  title,
  closeModal,
  onBackButtonPress,
  bottomRemark,
  children,
}: SingleDatePickerModalProps & { children: ReactNode }) {
  return (
    <ScrollViewDrawer
      isVisible={isOpen}
      title={header ?? title}
      onDismiss={closeModal}
      onBackButtonPress={onBackButtonPress}
    >
      <CalendarCard>
        {children}
        {bottomRemark ? (
          <Text type="Label2LightGrey700" px="L" py="S">
            {bottomRemark}
          </Text>
        ) : null}
      </CalendarCard>
    </ScrollViewDrawer>
  );
}

/** Closes after a pick. */
export function SingleDatePickerModal({ withHeader = true, ...props }: SingleDatePickerModalProps) {
  // Reports the date before closing. It is passed after the spread props below, so that it
  // replaces the caller's `onPickDate`.
  const pick = (date: Date) => {
    props.onPickDate(date);
    props.closeModal();
  };
  return (
    <CalendarDrawer {...props}>
      <SingleDatePicker {...props} withHeader={withHeader} onPickDate={pick} />
    </CalendarDrawer>
  );
}

/** Stays open after a pick, until its owner closes it. */
export function SingleDatePickerModalV2({ withHeader = true, ...props }: SingleDatePickerModalProps & MonthYearLabels) {
  // Here the caller's `onPickDate` reaches the picker unchanged through the spread.
  return (
    <CalendarDrawer {...props}>
      <SingleDatePickerV2 {...props} withHeader={withHeader} />
    </CalendarDrawer>
  );
}
