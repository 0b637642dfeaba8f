/*
 * Shows a filter's options in a drawer and hands the ticked values to the caller on apply. The
 * outer component supplies the frame, while `Choices` keeps a draft of the ticks and the search
 * text, both tied to `isOpen`. Each toggle replaces the draft, from which the drawn boxes are
 * worked out again. Apply passes the draft on and then closes; cancelling or dismissing only
 * closes, so the caller's own selection stays as it was.
 */
import { FlatList, View } from 'react-native';
import { useFreshOnOpening } from '#/components/hooks/useFreshOnOpening';
import { searchByText } from '#/components/strings/searchByText';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Divider } from '#/designKit/divider/Divider';
import { getKRVDrawerContentBottomMargin, getMaxContentContainerHeight } from '#/designKit/drawer/geometry';
import { KRVDrawer } from '#/designKit/drawer/KRVDrawer';
import { SearchRow } from '#/designKit/drawer/SearchRow';
import { Error as ErrorBlock } from '#/designKit/errorBlock/Error';
import { LoadingWheel } from '#/designKit/loadingWheel/LoadingWheel';
import { ButtonStack } from '#/designKit/modal/ButtonStack';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { MARGIN_HORIZONTAL_KEY, type Option, useRenderOption } from './useRenderOption';
import './texts';

/** Where options without an order stand, as they came. */
const LAST = Number.MAX_SAFE_INTEGER;

/**
 * Rows are keyed by `key` but ticked by `value`, so both must be unique within the options.
 */
type FilterOption<Value> = Option & { value: Value; order?: number };

export type CheckboxGroupDrawerProps<Value> = {
  drawerTitle: string;
  options: readonly FilterOption<Value>[];
  /** The values that are ticked each time the drawer opens. */
  initialOptions?: readonly Value[];
  /**
   * Receives the full new selection, not the difference from the old one, and an empty array when
   * nothing is ticked.
   */
  onApplyChange: (values: Value[]) => void;
  isOpen: boolean;
  /** Also called after applying. */
  onClose: () => void;
  isLoading?: boolean;
  hasError?: boolean;
  /** Loads the options again. */
  onRetry?: () => void;
  showCancelButton?: boolean;
  enableSearch?: boolean;
  /** A note above the choices. */
  hint?: string;
};

/** A filter's choices. Ticks count only once they are applied. */
export function CheckboxGroupDrawer<Value>(props: CheckboxGroupDrawerProps<Value>) {
  return (
    <KRVDrawer isVisible={props.isOpen} title={props.drawerTitle} onDismiss={props.onClose}>
      <Choices {...props} />
    </KRVDrawer>
  );
}

function Choices<Value>({
  options,
  initialOptions = [],
  onApplyChange,
  isOpen,
  onClose,
  isLoading,
  hasError,
  onRetry,
  showCancelButton,
  enableSearch,
  hint,
}: CheckboxGroupDrawerProps<Value>) {
  const t = useTranslation();
  const styles = useStyles();
  const [searchText, setSearchText] = useFreshOnOpening(isOpen, '');
  // `undefined` means that nothing was touched yet, which differs from an empty array. Starting
  // from [A, B], unticking both leaves [], and `??` keeps that instead of falling back to
  // `initialOptions`.
  const [changed, setChanged] = useFreshOnOpening<readonly Value[] | undefined>(isOpen, undefined);
  const ticked = changed ?? initialOptions;

  // Builds a new array each time, since the current one may be the caller's `initialOptions`. A
  // new tick goes to the end, so values are applied in the order of ticking: [A, B] without A and
  // then with A again gives [B, A]. `includes` compares objects by reference, so object values
  // must be the same instances in `options` and `initialOptions`.
  const toggle = ({ value }: FilterOption<Value>) =>
    setChanged(ticked.includes(value) ? ticked.filter((other) => other !== value) : [...ticked, value]);
  // The row renderer matches by `key`, so the ticked values are first turned back into their
  // options. The last argument hides its dividers, because the list below draws its own
  // separators.
  const renderOption = useRenderOption(
    toggle,
    options.filter(({ value }) => ticked.includes(value)),
    false,
    false,
    true,
  );
  // Sorts a copy, as `sort` would reorder the caller's array in place. Orders 2, none, 1 come out
  // as 1, 2, none; two options without an order compare as 0 and keep their places.
  const ordered = [...options].sort((a, b) => (a.order ?? LAST) - (b.order ?? LAST));

  const apply = () => {
    onApplyChange([...ticked]);
    onClose();
  };

  // Stands after the hook calls, which have to run in the same order on each render. Loading wins
  // when both flags are set, so an error still set during a retry shows the wheel.
  if (isLoading || hasError) {
    return (
      <View style={styles.notice}>
        {isLoading ? <LoadingWheel /> : <ErrorBlock imageSize="MODULE" onRetryPress={onRetry} />}
      </View>
    );
  }
  // The list takes its row keys from each option's `key`, the default of `FlatList`. Filtering
  // only narrows what is shown: ticks on rows hidden by the search stay in the draft and are
  // applied too.
  return (
    <View style={[styles.body, enableSearch && styles.fullHeight]}>
      {hint ? (
        <View style={styles.hint}>
          <Text type="Label1LightBlack">{hint}</Text>
        </View>
      ) : null}
      {enableSearch && (
        <View style={styles.search}>
          <SearchRow value={searchText} placeholder={t('common.search')} onChangeText={setSearchText} />
        </View>
      )}
      <FlatList
        data={searchByText(ordered, searchText, ({ label }) => label)}
        renderItem={({ item }) => renderOption(item)}
        ItemSeparatorComponent={Separator}
        ListEmptyComponent={
          <Text type="Label1LightGrey700" textAlign="center" my="XL">
            {t('common.filter.noOptions')}
          </Text>
        }
        initialNumToRender={ROWS_ON_SCREEN}
        keyboardShouldPersistTaps="handled"
        contentContainerStyle={styles.list}
      />
      <ButtonStack
        primary={{ label: t('common.filter.apply'), onPress: apply }}
        secondary={showCancelButton ? { label: t('common.cta.cancel'), onPress: onClose } : undefined}
        style={styles.buttons}
      />
    </View>
  );
}

function Separator() {
  return <Divider mx={MARGIN_HORIZONTAL_KEY} />;
}

/**
 * Rows drawn in the first pass; the list adds further ones afterwards.
 */
const ROWS_ON_SCREEN = 16;

const useStyles = createDynamicStyleSheet(({ height, getResponsiveValue }) => ({
  search: { marginTop: Spacings.S },
  body: { flexShrink: 1 },
  // Searching must not make the drawer jump.
  fullHeight: { height: getMaxContentContainerHeight(height, getResponsiveValue) },
  hint: { paddingHorizontal: Spacings.L, paddingVertical: Spacings.M, backgroundColor: Colors.Supporting.highlight },
  list: { paddingVertical: Spacings.S },
  notice: { alignItems: 'center', justifyContent: 'center', minHeight: height / 3, padding: Spacings.L },
  buttons: {
    paddingTop: Spacings.SM,
    paddingHorizontal: Spacings.L,
    paddingBottom: getKRVDrawerContentBottomMargin(getResponsiveValue),
  },
}));
