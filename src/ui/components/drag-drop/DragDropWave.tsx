/*
 * Shows the wave picture in a fixed box 1000 wide, without distorting it. `DragDropPivot` clips it
 * to the same exported height. A caller's style comes last and so overrides the box.
 */
import type { ImageStyle, StyleProp } from 'react-native';
import { StyleSheet } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import wavePicture from '../../../../assets/pictures/drag-drop-wave/drag-drop-wave.png';

export const DRAG_DROP_SHADOW_IMAGE_HEIGHT = 60;

/** The shadow of an edge that bulges out. */
export const DragDropWave = ({ style }: { style?: StyleProp<ImageStyle> }) => (
  <ImageInaccessible source={wavePicture} resizeMode="contain" style={[styles.picture, style]} />
);

const styles = StyleSheet.create({
  picture: { width: 1000, height: DRAG_DROP_SHADOW_IMAGE_HEIGHT },
});
