/*
 * Shows the chosen topic in a field that looks like an input and opens a drawer with the topics to
 * choose from. The parent owns the chosen value, and this component only keeps whether the drawer
 * is open. A press on a topic closes the drawer and reports the topic through onChange, after
 * which the new value comes back as a prop.
 */
import '../helpCentreTexts';
import { useState } from 'react';
import { Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { StaticInput } from '#/components/staticInput/StaticInput';
import { useTranslation } from '#/core/texts/useTranslation';
import { getKRVDrawerContentBottomMargin, getKRVDrawerContentTopMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { FieldGroup } from '#/designKit/inputFrame/FieldGroup';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MIN_TOUCH_TARGET } from '#/designKit/theme/Theme';
import { useDimensions } from '#/designKit/theme/useDimensions';
import type { ContactTopic } from '../../chat/state/topics';

/**
 * The whole row is the touch target, with a minimum height so that short texts stay easy to hit.
 */
function ContactUsTopicInputItem({ item, onPress }: { item: ContactTopic; onPress: () => void }) {
  return (
    <Pressable role="button" onPress={onPress} style={styles.item}>
      <Text type="Label1LightBlack">{item.infoText}</Text>
    </Pressable>
  );
}

export type ContactUsTopicInputProps = {
  /**
   * Keys must be unique within the list, since they identify the rows to React.
   */
  topics: readonly ContactTopic[];
  /**
   * While undefined, the field shows its placeholder.
   */
  value: ContactTopic | undefined;
  onChange: (topic: ContactTopic) => void;
};

/**
 * One translated label serves as both the placeholder and the drawer title.
 */
export function ContactUsTopicInput({ topics, value, onChange }: ContactUsTopicInputProps) {
  const label = useTranslation()('contactService.contactus.topic.select.label');
  const { getResponsiveValue } = useDimensions();
  const [isOpen, setIsOpen] = useState(false);
  // The drawer's own geometry helpers give this padding. It sits on the scroll content and not on
  // the ScrollView, so it scrolls along with the topics.
  const margins = {
    paddingTop: getKRVDrawerContentTopMargin(getResponsiveValue),
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  };

  // Dismissing the drawer does not pass through here, so the earlier choice stays as it was.
  function choose(topic: ContactTopic) {
    setIsOpen(false);
    onChange(topic);
  }

  return (
    <>
      <View style={styles.field}>
        <FieldGroup>
          <StaticInput
            placeholder={label}
            value={value?.infoText}
            onPress={() => setIsOpen(true)}
            testID="ContactTopic"
          />
        </FieldGroup>
      </View>
      <KRVDrawer isVisible={isOpen} title={label} onDismiss={() => setIsOpen(false)}>
        <ScrollView contentContainerStyle={margins}>
          {topics.map((topic) => (
            <ContactUsTopicInputItem key={topic.key} item={topic} onPress={() => choose(topic)} />
          ))}
        </ScrollView>
      </KRVDrawer>
    </>
  );
}

const styles = StyleSheet.create({
  field: { marginTop: Spacings.L, marginHorizontal: Spacings.L },
  item: {
    minHeight: MIN_TOUCH_TARGET,
    justifyContent: 'center',
    marginHorizontal: Spacings.S,
    paddingHorizontal: Spacings.M,
  },
});
