import type { ComponentProps, ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { InfoButton } from '#/components/cornerIcon/InfoButton';
import { Colors } from '#/designKit/colors/Colors';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import { HollowCircle, Skeleton } from '#/domain/fx/flow/rows';

const SYMBOL_WIDTH = 20;

type Props = {
  label?: string;
  content?: ReactNode;
  asciiSymbol?: string;
  contentSuffix?: string;
  contentSuffixTextProps?: Partial<ComponentProps<typeof Text>>;
  isDisabled?: boolean;
  isLoading?: boolean;
  onPressInfo?: () => void;
};

export const SkeletonWrapper = ({ isLoading, children }: { isLoading?: boolean; children: ReactNode }) =>
  isLoading ? <Skeleton /> : children;

/** One step of the sum that leads from what is paid to what is received. */
export function InfoRow({
  label,
  content,
  asciiSymbol,
  contentSuffix,
  contentSuffixTextProps,
  isDisabled,
  isLoading,
  onPressInfo,
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.symbol}>{asciiSymbol && <HollowCircle asciiSymbol={asciiSymbol} />}</View>
      <View style={styles.label}>
        {label ? <Text type="Label2LightGrey700">{label}</Text> : null}
        {onPressInfo && <InfoButton about={label} onPress={onPressInfo} size={16} paddingLeft={Spacings.XS} />}
      </View>
      <View style={styles.content}>
        <SkeletonWrapper isLoading={isLoading}>
          {content ? (
            <Text
              type={isDisabled ? 'Label2LightGrey700' : 'Label1BoldBlack'}
              textAlign="right"
              hasTabularFigures
              textDecorationLine={isDisabled ? 'line-through' : undefined}
            >
              {content}
              {contentSuffix && (
                <Text type="Label1BoldBlack" {...contentSuffixTextProps}>
                  {contentSuffix}
                </Text>
              )}
            </Text>
          ) : null}
        </SkeletonWrapper>
      </View>
    </View>
  );
}

export function VerticalLineRow({ right, height = Spacings.M }: { right?: ReactNode; height?: number }) {
  return (
    <View style={styles.joint}>
      <View style={styles.symbol}>
        <View style={[styles.line, { minHeight: height }]} />
      </View>
      <View style={styles.content}>{right}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: Spacings.S, minHeight: Spacings.L },
  joint: { flexDirection: 'row', gap: Spacings.S },
  symbol: { width: SYMBOL_WIDTH, alignItems: 'center' },
  label: { flexDirection: 'row', alignItems: 'center' },
  content: { flex: 1, alignItems: 'flex-end' },
  line: { flexGrow: 1, width: 1, backgroundColor: Colors.Supporting.grey300 },
});
