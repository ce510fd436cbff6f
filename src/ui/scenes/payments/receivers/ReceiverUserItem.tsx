import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Receiver } from '~/api/types/receivers';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { toAriaState } from '~/ui/components/accessibility/toAriaState';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { ACTIVE_OPACITY_SUBTLE } from '~/ui/components/buttons/touchOpacities';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { PAYMENT_BOX_ITEM_STANDARD_HEIGHT, styling } from '~/ui/components/layout/styling';
import { TextNumber } from '~/ui/components/text/TextNumber';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { ReceiverBadge } from './ReceiverBadge';
import { parseReceiverOptions } from './receiverTexts';

type Props = {
  receiver: Receiver;
  onPress: (receiver: Receiver) => unknown;
  /** Opens the receiver's menu. */
  onEditButtonPress: (receiver: Receiver) => unknown;
  selected: boolean;
  /** The reference that the form holds for the selected giro receiver. */
  selectedGiroOcrValue?: string;
  color: string;
  backgroundColor: string;
  initialsColor: string;
  initialsColorBackground: string;
};

export const ReceiverUserItem = ({
  receiver,
  onPress,
  onEditButtonPress,
  selected,
  selectedGiroOcrValue,
  color,
  backgroundColor,
  initialsColor,
  initialsColorBackground,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { initials, nameLabel, numberLabel } = parseReceiverOptions(
    receiver,
    useIntl(),
    (selected && selectedGiroOcrValue) || ' ',
  );
  const choose = useSinglePress(() => onPress(receiver));
  const borderWidth = selected ? styling.boxItemBorderWidth : 0;
  return (
    <View style={[styles.box, { backgroundColor, borderColor: initialsColor, borderWidth }]}>
      <TouchableOpacity
        accessibilityRole="button"
        {...toAriaState({ selected })}
        activeOpacity={ACTIVE_OPACITY_SUBTLE}
        onPress={choose}
        style={styles.receiver}
      >
        <ReceiverBadge
          initials={initials}
          color={initialsColor}
          backgroundColor={initialsColorBackground}
        />
        <View style={styles.texts}>
          {nameLabel ? (
            <TextPlain
              text={nameLabel}
              fontSize={13}
              fontWeight="black"
              color={color}
              numberOfLines={1}
            />
          ) : null}
          <TextNumber text={numberLabel} color={color} adjustsFontSizeToFit />
        </View>
      </TouchableOpacity>
      <View style={styles.menu}>
        <IconN80Button
          name="threeDotsVertical"
          color={color}
          accessibilityLabel={`${generalLabels.contextMenuHeader} ${nameLabel || numberLabel}`}
          onPress={() => onEditButtonPress(receiver)}
        />
      </View>
    </View>
  );
};

const styles = StyleSheet.create({
  box: {
    minHeight: PAYMENT_BOX_ITEM_STANDARD_HEIGHT,
    flexDirection: 'row',
    alignItems: 'center',
    borderRadius: 12,
    marginHorizontal: 10,
    marginBottom: 10,
  },
  receiver: {
    flex: 1,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    paddingLeft: 14,
  },
  texts: { flex: 1, paddingLeft: 14 },
  menu: { width: 50, alignItems: 'center' },
});
