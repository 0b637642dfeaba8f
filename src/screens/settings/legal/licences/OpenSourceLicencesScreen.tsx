/*
 * Lists the licence notices from a bundled JSON file, each under the names of the packages it
 * covers. The data comes with the app, so there is no loading or error state. The title's text is
 * among the general settings texts, hence the import for its effect.
 */
import '../../general/texts';
import { FlatList, StyleSheet, View } from 'react-native';
import licences from '#/assets/licences.json';
import { unwrapLines } from '#/components/strings/unwrapLines';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { BackButtonProps } from '#/designKit/topNavBar/slots';
import { TopNavBar } from '#/designKit/topNavBar/TopNavBar';

/**
 * Taken from the JSON itself, so a change in its shape shows up as a type error here.
 */
type Licence = (typeof licences)[number];

/**
 * Stands outside the component so that the function stays the same between renders and the list
 * needn't draw its rows again.
 */
const renderLicence = ({ item }: { item: Licence }) => (
  <View>
    <Text type="H4MediumBlack">{item.packages.join(', ')}</Text>
    <Text type="Label1LightGrey700" mt="XS">
      {unwrapLines(item.text)}
    </Text>
  </View>
);

/** The notices that the app's open-source parts ask for, in the words of their authors. */
export function OpenSourceLicencesScreen() {
  // The list takes the first package of an entry as its key, so no two entries may start with the
  // same package.
  const t = useTranslation();
  return (
    <View style={styles.screen}>
      <TopNavBar leftComponent={BackButtonProps} centerComponent={t('settings.aboutUs.licences')} />
      <FlatList
        data={licences}
        renderItem={renderLicence}
        keyExtractor={({ packages }) => packages[0] ?? ''}
        initialNumToRender={5}
        // Nothing in the list takes the focus, so a keyboard scrolls it by itself.
        tabIndex={0}
        contentContainerStyle={styles.list}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.Primary.white },
  list: { gap: Spacings.L, padding: Spacings.L },
});
