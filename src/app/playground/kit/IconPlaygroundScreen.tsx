/*
 * Shows every name in the icon list with its picture, in a scrolling grid whose title gives the
 * count. The name is also the list key, so names must be unique.
 */
import { FlatList, StyleSheet, View } from 'react-native';
import { GroundPage } from '#/components/groundPage/GroundPage';
import { Icon } from '#/designKit/icon/Icon';
import { KivIconNameList } from '#/designKit/icon/KivIconName';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { SAFE_AREA_BOTTOM_PADDING } from '#/designKit/theme/safeArea';

/**
 * Sets both the columns per row and the cell width, 100 / 4 = 25%. Because the width is a share of
 * the row, a last row with fewer icons still lines up with the columns above.
 */
const NUM_COLUMNS = 4;

export function IconPlaygroundScreen() {
  return (
    <GroundPage title={`${KivIconNameList.length} Icons`}>
      <FlatList
        tabIndex={0}
        data={KivIconNameList}
        keyExtractor={(name) => name}
        numColumns={NUM_COLUMNS}
        renderItem={({ item: name }) => (
          <View style={styles.cell}>
            <Icon name={name} size={24} />
            <Text type="Label3LightBlack" textAlign="center" numberOfLines={2}>
              {name}
            </Text>
          </View>
        )}
        contentContainerStyle={styles.list}
      />
    </GroundPage>
  );
}

const styles = StyleSheet.create({
  list: { paddingBottom: SAFE_AREA_BOTTOM_PADDING },
  cell: { width: `${100 / NUM_COLUMNS}%`, alignItems: 'center', gap: Spacings.XS, padding: Spacings.S },
});
