import { View } from 'react-native';
import { useTranslation } from '#/core/texts/useTranslation';
import { Colors } from '#/designKit/colors/Colors';
import { Icon } from '#/designKit/icon/Icon';
import { createDynamicStyleSheet } from '#/designKit/styleSheet/createDynamicStyleSheet';
import { Text } from '#/designKit/text/Text';
import { Spacings } from '#/designKit/theme/Spacings';
import './texts';

export const MessageTypes = { success: 'SUCCESS', error: 'ERROR' } as const;
export type MessageTypes = (typeof MessageTypes)[keyof typeof MessageTypes];

export const ICON_SIZE = 20;

const MARKS = {
  [MessageTypes.success]: { icon: 'tick', color: Colors.State.positive, label: 'designKit.rule.met' },
  [MessageTypes.error]: { icon: 'close', color: Colors.State.negative, label: 'designKit.rule.notMet' },
} as const;

/** Without a `type` the rule has not been judged yet. */
export type InputMessageProps = { message: string; type?: MessageTypes };

export function InputMessage({ message, type }: InputMessageProps) {
  const t = useTranslation();
  const styles = useStyles();
  const mark = type && MARKS[type];

  return (
    <View style={styles.row}>
      {mark && (
        <Icon name={mark.icon} size={ICON_SIZE} color={mark.color} aria-label={t(mark.label)} style={styles.icon} />
      )}
      <Text type={mark ? 'Label1LightBlack' : 'Label1LightGrey700'} ml={mark ? 'S' : 'XL'}>
        {message}
      </Text>
    </View>
  );
}

const useStyles = createDynamicStyleSheet(({ getResponsiveValue }) => ({
  row: { flexDirection: 'row', paddingBottom: getResponsiveValue(Spacings.S, 'height') },
  // As wide as keeps the text where it stood before the rule was judged.
  icon: { width: Spacings.XL - Spacings.S },
}));
