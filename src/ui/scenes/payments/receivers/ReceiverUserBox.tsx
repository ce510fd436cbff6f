import { StyleSheet, TouchableOpacity, View } from 'react-native';
import type { Receiver } from '~/api/types/receivers';
import { useIntl } from '~/content/formatting/useIntl';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { colorPairInitials } from '~/ui/components/badges/colorPairInitials';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { useSinglePress } from '~/ui/components/buttons/useSinglePress';
import { parseReceiverOptions } from './receiverTexts';
import { UserBox } from './UserBox';

type Props = {
  receiver: Receiver;
  onPress: (receiver: Receiver) => unknown;
  showEditButton?: boolean;
  onEditButtonPress?: (receiver: Receiver) => unknown;
};

export const ReceiverUserBox = ({
  receiver,
  onPress,
  showEditButton = false,
  onEditButtonPress,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  const { initials, nameLabel, numberLabel } = parseReceiverOptions(receiver, useIntl());
  const colors = colorPairInitials(initials);
  return (
    <View>
      <TouchableOpacity
        accessibilityRole="button"
        onPress={useSinglePress(() => onPress(receiver))}
      >
        <UserBox {...colors} initials={initials} nameLabel={nameLabel} numberLabel={numberLabel} />
      </TouchableOpacity>
      {showEditButton && (
        <View style={styles.menu}>
          <IconN80Button
            name="threeDotsVertical"
            color={colors.foregroundColor}
            accessibilityLabel={`${generalLabels.contextMenuHeader} ${nameLabel || numberLabel}`}
            onPress={() => onEditButtonPress?.(receiver)}
          />
        </View>
      )}
    </View>
  );
};

const styles = StyleSheet.create({ menu: { position: 'absolute', top: 0, right: 0 } });
