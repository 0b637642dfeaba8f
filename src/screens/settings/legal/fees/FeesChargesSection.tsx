/*
 * Draws one collapsible section of a tariff: a header that can be pressed and, while open, its
 * fees with dividers between them. It keeps no state of its own; the parent says whether it is
 * open and gets told what should be open next.
 */
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { PressableOpacity } from '#/designKit/button/PressableOpacity';
import { Divider } from '#/designKit/divider/Divider';
import { Icon } from '#/designKit/icon/Icon';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Fee = { title: string; value: string; description: string };

type Props = {
  id: string;
  title: string;
  /**
   * The titles serve as React keys, so they have to differ within a section.
   */
  items: readonly Fee[];
  isOpen: boolean;
  /**
   * Takes the ID of the section to open, or `undefined` to close them all.
   */
  setOpenSectionId: (id: string | undefined) => void;
};

/**
 * Pressing a closed header reports its own ID, which takes the place of any other; pressing an
 * open one reports `undefined`. Three fees get two dividers between them, as the first item goes
 * without.
 */
export function FeesChargesSection({ id, title, items, isOpen, setOpenSectionId }: Props) {
  return (
    <View>
      <PressableOpacity
        aria-expanded={isOpen}
        onPress={() => setOpenSectionId(isOpen ? undefined : id)}
        viewStyle={styles.header}
      >
        <View style={styles.fill}>
          <Text type="Label1BoldBlack">{title}</Text>
        </View>
        <Icon name={isOpen ? 'chevronUp' : 'chevronDown'} size={Spacings.ML} />
      </PressableOpacity>
      <Divider />
      {isOpen &&
        items.map((item, index) => (
          <Fragment key={item.title}>
            {index > 0 && <Divider />}
            <FeesChargesItem {...item} />
          </Fragment>
        ))}
    </View>
  );
}

/**
 * The title takes the width that the value leaves, so long titles wrap while the value stays at
 * the right.
 */
function FeesChargesItem({ title, value, description }: Fee) {
  return (
    <View style={styles.item}>
      <View style={styles.line}>
        <View style={styles.fill}>
          <Text type="BodyLightGrey700">{title}</Text>
        </View>
        <View style={styles.value}>
          <Text type="Label1BoldBlack" textAlign="right">
            {value}
          </Text>
        </View>
      </View>
      <Text type="Label2LightGrey700" mt="S">
        {description}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  header: { flexDirection: 'row', alignItems: 'center', paddingVertical: Spacings.M },
  fill: { flex: 1 },
  item: { paddingTop: Spacings.M, paddingBottom: Spacings.S },
  line: { flexDirection: 'row' },
  value: { minWidth: 85, marginLeft: 10, marginTop: 3 },
});
