import { Children, isValidElement, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Divider } from '#/designKit/divider/Divider';

type Props = { children?: ReactNode; separatorAfterLastItem?: boolean };

/** A slot that holds nothing still counts as a position, and shows no divider of its own. */
export function SettingsList({ children, separatorAfterLastItem = false }: Props) {
  const last = Children.count(children) - 1;

  return (
    <View style={styles.column}>
      {Children.map(
        children,
        (child, position) =>
          isValidElement(child) && (
            <>
              {child}
              {(position < last || separatorAfterLastItem) && <Divider mx="M" />}
            </>
          ),
      )}
    </View>
  );
}

const styles = StyleSheet.create({ column: { alignSelf: 'stretch' } });
