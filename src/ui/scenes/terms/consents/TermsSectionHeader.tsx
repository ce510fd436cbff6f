import { StyleSheet, View } from 'react-native';
import { IconN80Button } from '~/ui/components/buttons/IconN80Button';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';

const REVOKE_ALL_MANDATORY_TERMS_ACTION = 'REVOKE_ALL_MANDATORY_TERMS_ACTION';

type Props = {
  name: string;
  mandatorySection: boolean;
  contextMenuTitle: string;
  revokeAllMandatoryButtonTitle: string;
  onDeclineAllMandatoryPress: () => unknown;
};

export const TermsSectionHeader = ({
  name,
  mandatorySection,
  contextMenuTitle,
  revokeAllMandatoryButtonTitle,
  onDeclineAllMandatoryPress,
}: Props) => {
  const showMenu = async () => {
    const { payload } = await Dialog.showActionSheet({
      title: contextMenuTitle,
      actions: [
        {
          id: REVOKE_ALL_MANDATORY_TERMS_ACTION,
          title: revokeAllMandatoryButtonTitle,
          icon: 'arrowReturn',
        },
      ],
    });
    if (payload?.actionId === REVOKE_ALL_MANDATORY_TERMS_ACTION) {
      await onDeclineAllMandatoryPress();
    }
  };

  return (
    <View style={styles.section}>
      <View style={styles.row}>
        <TextPlain
          text={name}
          uppercase
          fontWeight="black"
          fontSize={13}
          accessibilityRole="header"
          style={styles.name}
        />
        {mandatorySection && (
          <IconN80Button
            name="threeDotsVertical"
            accessibilityLabel={contextMenuTitle}
            onPress={showMenu}
          />
        )}
      </View>
      <Ruler />
    </View>
  );
};

const styles = StyleSheet.create({
  section: { marginHorizontal: 20, marginBottom: 14 },
  row: { flexDirection: 'row', alignItems: 'center', minHeight: 44 },
  name: { flex: 1, letterSpacing: 0.5 },
});
