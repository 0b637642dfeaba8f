import { View, type ViewProps } from 'react-native';
import { GroundContext } from './ground';
import { ColorPalette, type StyleThemeName } from './themes';
import { useStyleTheme } from './useStyleTheme';

type Props = ViewProps & {
  /** For a page that looks the same whichever theme runs. */
  theme?: StyleThemeName;
};

/** The background of the running style theme. The kit's texts, icons, modules, inputs and buttons inside follow it. */
export function ThemedGround({ theme, style, ...view }: Props) {
  const running = useStyleTheme();
  const name = theme ?? running.name;

  return (
    <GroundContext value={name === 'kivPlus' ? 'kivPlus' : 'light'}>
      <View {...view} style={[{ backgroundColor: ColorPalette[name].background }, style]} />
    </GroundContext>
  );
}
