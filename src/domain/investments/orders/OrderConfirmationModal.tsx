/*
 * Shows an order in a drawer for the customer to review: a headline, the main rows, then sections
 * and further content, with the button that the caller supplies. The drawer holds no order data
 * and sends nothing itself; visibility, closing and confirming all belong to the caller. The one
 * piece of state is in each `Section`, which remembers whether its rows are open.
 */
import './texts';
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { KeyValueItems, type KeyValueItemType } from '#/components/keyValueMenu/KeyValueItems';
import { useTranslation } from '#/core/texts/useTranslation';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import type { ButtonRecord } from '#/designKit/button/types';
import { Collapsible } from '#/designKit/collapsible/Collapsible';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { ScrollViewDrawer } from '#/designKit/scrollViewDrawer/ScrollViewDrawer';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

/**
 * All fields are optional, but a section should have a title or at least one row, because its
 * React key is taken from there.
 */
export type SectionConfig = {
  title?: string;
  keyValues?: readonly KeyValueItemType[];
  /** Stands under the rows. */
  element?: ReactNode;
  /** Its rows open with a press on the title. */
  isCollapsible?: boolean;
};

export type OrderConfirmationModalProps = {
  isVisible: boolean;
  title?: string;
  /** Above everything: what the order is about. */
  headline?: ReactNode;
  keyValueItems?: readonly KeyValueItemType[];
  sections?: readonly SectionConfig[];
  /**
   * The caller's button does the confirming, so states such as loading or disabled have to come in
   * with this record.
   */
  primaryBtn: ButtonRecord;
  closeModal: () => void;
  /** Below the sections, such as the terms. */
  children?: ReactNode;
};

/** What the customer reviews before an investment order is sent. */
export function OrderConfirmationModal({
  isVisible,
  title,
  headline,
  keyValueItems = [],
  sections = [],
  primaryBtn,
  closeModal,
  children,
}: OrderConfirmationModalProps) {
  // Sections are keyed by their title or else by the title of their first row, so these must
  // differ within one order. A section whose key changes is mounted anew and loses its open state.
  // The length checks compare with 0 because a bare `length` would put the number 0 among the
  // children.
  return (
    <ScrollViewDrawer isVisible={isVisible} title={title} onDismiss={closeModal} primaryBtn={primaryBtn}>
      {headline}
      {keyValueItems.length > 0 && <KeyValueItems keyValues={keyValueItems} />}
      {sections.map((section) => (
        <Section key={section.title ?? section.keyValues?.at(0)?.keyTitle} {...section} />
      ))}
      {children}
    </ScrollViewDrawer>
  );
}

function Section({ title, keyValues = [], element, isCollapsible }: SectionConfig) {
  // Read on the first render only: a collapsible section starts closed, others start open. If
  // `isCollapsible` changes later, the open state stays as it was.
  const [isOpen, setIsOpen] = useState(!isCollapsible);
  // Built once and used in both branches below, so a section shows the same rows and element
  // whether or not it can collapse.
  const content = (
    <>
      {keyValues.length > 0 && <KeyValueItems keyValues={keyValues} />}
      {element}
    </>
  );
  return (
    <View style={styles.section}>
      {isCollapsible ? (
        <KeyValueItemsCollapsibleToggle label={title} isOpen={isOpen} onPress={() => setIsOpen(!isOpen)} />
      ) : (
        title && (
          <Text type="Label1BoldBlack" role="heading" mx="L">
            {title}
          </Text>
        )
      )}
      {isCollapsible ? <Collapsible isCollapsed={!isOpen}>{content}</Collapsible> : content}
    </View>
  );
}

type ToggleProps = { label?: string; isOpen: boolean; onPress: () => void };

/**
 * With a label the text stays the same and only the chevron and `aria-expanded` tell the state.
 * Without one the text itself switches between showing more and showing less. The open state lives
 * with the caller, so the toggle can be used outside a section.
 */
export function KeyValueItemsCollapsibleToggle({ label, isOpen, onPress }: ToggleProps) {
  const t = useTranslation();
  const text =
    label ?? t(isOpen ? 'investments.order.confirmation.showLess' : 'investments.order.confirmation.showMore');
  return (
    <PressableOpacity aria-expanded={isOpen} onPress={onPress} viewStyle={styles.toggle}>
      <Text type="Label1MediumBlack">{text}</Text>
      <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={Spacings.M} />
    </PressableOpacity>
  );
}

const styles = StyleSheet.create({
  section: { marginTop: Spacings.M },
  toggle: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 44,
    paddingHorizontal: Spacings.L,
    backgroundColor: Colors.Supporting.grey100,
  },
});
