import { StyleSheet, TouchableOpacity, type ViewStyle } from 'react-native';
import Sortable, { useCustomHandleContext } from 'react-native-sortables';
import { haptics } from '~/platform/haptics/haptics';
import { ACTIVE_OPACITY } from '~/ui/components/buttons/touchOpacities';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { LIST_BOX_DRAG_HEIGHT } from './listBoxMeasures';

/** Where a box is taken to be dragged. In a sortable list with handles, the box follows the finger. */
export const ListBoxDragHandle = ({ onDrag }: { onDrag?: () => void }) => {
  const isInSortableList = useCustomHandleContext() !== null;
  const handle = (
    <TouchableOpacity
      accessible={false}
      focusable={false}
      activeOpacity={ACTIVE_OPACITY}
      delayPressIn={0}
      onPressIn={() => {
        onDrag?.();
        haptics.trigger('impactHeavy');
      }}
      style={styles.handle}
    >
      <Icon80 name="strokesTwo" />
    </TouchableOpacity>
  );
  return isInSortableList ? <Sortable.Handle>{handle}</Sortable.Handle> : handle;
};

/** Browsers would scroll the list instead of moving the box. */
const heldTouch = { touchAction: 'none' } as ViewStyle;

const styles = StyleSheet.create({
  handle: {
    ...heldTouch,
    width: 46,
    height: LIST_BOX_DRAG_HEIGHT,
    paddingRight: 8,
    alignItems: 'center',
    justifyContent: 'center',
  },
});
