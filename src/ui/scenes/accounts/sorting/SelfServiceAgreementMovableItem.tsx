import { StyleSheet, View } from 'react-native';
import { ListBoxDragView } from '~/ui/components/list-boxes/ListBoxDragView';
import { LIST_BOX_STANDARD_PADDING } from '~/ui/components/list-boxes/listBoxMeasures';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { MovableItemProps } from './SortingContainer';

type Props = MovableItemProps & { agreementName: string };

export const SelfServiceAgreementMovableItem = ({
  agreementName,
  isActive,
  activeAnimatedValue,
}: Props) => (
  <ListBoxDragView isActive={isActive} activeValue={activeAnimatedValue}>
    <View style={styles.content}>
      <TextPlain text={agreementName} fontSize={13} fontWeight="black" />
    </View>
  </ListBoxDragView>
);

const styles = StyleSheet.create({
  content: { flex: 1, justifyContent: 'center', paddingLeft: LIST_BOX_STANDARD_PADDING },
});
