// The library's own declaration builds on types that React Native no longer exports.
declare module '@react-native-masked-view/masked-view' {
  import type { ComponentType, ReactElement } from 'react';
  import type { ViewProps } from 'react-native';

  const MaskedView: ComponentType<ViewProps & { maskElement: ReactElement }>;
  export default MaskedView;
}
