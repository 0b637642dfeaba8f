import { createContext, type ReactNode, use } from 'react';
import { StyleSheet, View } from 'react-native';
import { Spacings } from '#/designKit/theme/Spacings';

const BoxedContext = createContext(false);

export const useIsBoxed = () => use(BoxedContext);

export const getFieldFont = (isBoxed: boolean, isDisabled?: boolean) =>
  `${isBoxed ? 'Body' : 'H3'}Light${isDisabled ? 'Grey500' : 'Black'}` as const;

/** For text, phone and picker fields that stand among cards: each is a white box that reads from the left. */
export function BoxedFields({ children }: { children: ReactNode }) {
  return (
    <BoxedContext value>
      <View style={styles.fields}>{children}</View>
    </BoxedContext>
  );
}

/** For a field that keeps its own look wherever it stands. */
export const Unboxed = ({ children }: { children: ReactNode }) => <BoxedContext value={false}>{children}</BoxedContext>;

const styles = StyleSheet.create({ fields: { gap: Spacings.SM } });
