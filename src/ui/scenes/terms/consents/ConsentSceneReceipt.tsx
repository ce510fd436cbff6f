import { StyleSheet, View } from 'react-native';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { Card } from '~/ui/components/scene/Card';
import { Ruler } from '~/ui/components/scene/Ruler';
import { TextPlain } from '~/ui/components/text/TextPlain';

type Props = {
  receiptTitle: string;
  receiptMessage?: string;
  receiptActionTitle?: string;
  /** Runs once the scene has gone back. */
  receiptAction?: () => void;
  navigateGoBack: () => void;
};

export const ConsentSceneReceipt = ({
  receiptTitle,
  receiptMessage,
  receiptActionTitle,
  receiptAction,
  navigateGoBack,
}: Props) => {
  const { generalLabels } = useLabelProvider();
  return (
    <Card containerStyle={styles.card}>
      <View style={styles.texts}>
        <TextPlain
          text={receiptTitle}
          fontWeight="black"
          fontSize={20}
          accessibilityRole="header"
          style={styles.center}
        />
        <TextPlain text={receiptMessage} style={styles.center} />
      </View>
      <Ruler />
      <ButtonShy
        type="action"
        title={receiptActionTitle ?? generalLabels.dialogFormModifiedButtonCancel}
        onPress={() => {
          navigateGoBack();
          receiptAction?.();
        }}
        style={styles.action}
      />
    </Card>
  );
};

const styles = StyleSheet.create({
  card: { marginTop: 30, paddingHorizontal: 0, paddingBottom: 0 },
  texts: { padding: 30, gap: 14 },
  center: { textAlign: 'center' },
  action: { height: 56 },
});
