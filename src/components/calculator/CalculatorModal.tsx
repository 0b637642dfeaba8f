/*
 * Puts the calculator in a drawer: visibility, title and dismissal go to the drawer, and all other
 * props pass straight on to `Calculator`.
 */
import { getKRVDrawerContentBottomMargin } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Spacings } from '#/designKit/theme/Spacings';
import { Calculator, type CalculatorProps } from './Calculator';

type Props = CalculatorProps & { isVisible: boolean; title?: string; onDismiss: () => void };

export function CalculatorModal({ isVisible, title, onDismiss, ...calculator }: Props) {
  const styles = useStyles();
  return (
    <KRVDrawer isVisible={isVisible} title={title} onDismiss={onDismiss} drawerContentContainerStyle={styles.card}>
      <Calculator {...calculator} />
    </KRVDrawer>
  );
}

/**
 * The bottom padding depends on `getResponsiveValue`, so these styles come from a hook and are
 * read inside the component, unlike a fixed style sheet.
 */
const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  card: {
    paddingTop: Spacings.M,
    paddingHorizontal: Spacings.L,
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  },
}));
