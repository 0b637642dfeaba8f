/*
 * Draws an optional heading, an optional part under it and a card whose children are separated by
 * dividers.
 */
import type { ReactNode } from 'react';
import { Children, Fragment, isValidElement } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '#/designKit/card/Card';
import { Divider } from '#/designKit/divider/Divider';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';

type Props = { header?: string; subHeader?: ReactNode; children: ReactNode };

export function SectionView({ header, subHeader, children }: Props) {
  // `Children.toArray` drops null, undefined and booleans and gives each element a key; the filter
  // then drops bare strings and numbers. A child behind a false condition therefore leaves no
  // stray divider. A component that renders nothing still counts as a child and keeps its divider.
  return (
    <View style={styles.section}>
      {header ? (
        <Text type="H2MediumBlack" role="heading">
          {header}
        </Text>
      ) : null}
      {subHeader}
      <Card disableShadow px="M" py="XS">
        {Children.toArray(children)
          .filter(isValidElement)
          .map((child, position) => (
            <Fragment key={child.key}>
              {position > 0 && <Divider />}
              {child}
            </Fragment>
          ))}
      </Card>
    </View>
  );
}

const styles = StyleSheet.create({ section: { gap: Spacings.S } });
