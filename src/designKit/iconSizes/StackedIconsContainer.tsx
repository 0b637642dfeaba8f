import { Children, cloneElement, isValidElement, type ReactNode } from 'react';
import { View } from 'react-native';
import { circularIconStyles } from './circularIconStyles';
import { getStackedIconsLayout, type IconSizeClass, type iconSpacingSizeMap } from './iconSizes';

type Props = {
  size?: keyof typeof iconSpacingSizeMap;
  /** Icons that take a size class as `size`. The first lies on top, and a third is not drawn. */
  children: ReactNode;
};

export function StackedIconsContainer({ size = 'SM', children }: Props) {
  const icons = Children.toArray(children).filter(isValidElement<{ size?: IconSizeClass }>);
  const { iconClass, width, height, circles } = getStackedIconsLayout(size, icons.length);

  return (
    <View style={{ width, height }}>
      {icons.slice(0, circles.length).map((icon, index) => (
        <View key={icon.key} style={[circularIconStyles.stacked, circles[index]]}>
          {cloneElement(icon, { size: iconClass })}
        </View>
      ))}
    </View>
  );
}
