/*
 * Lays a stretched shadow picture, at a tenth of full opacity, in a band as high as the wave. The
 * picture's box takes the control's height and is then moved up by 0.78 of that band.
 */
import { StyleSheet, View } from 'react-native';
import { ImageInaccessible } from '~/ui/components/icons/ImageInaccessible';
import shadowPicture from '../../../../assets/pictures/swipe-approve/wave-shadow-center.png';
import { waveHeight } from './swipeApproveMeasures';

/** A faint shade over the content that ends at the control's white base. */
export const HorizontalShadow = ({ height }: { height: number }) => (
  <View style={styles.band}>
    <View style={[styles.shade, { height }]}>
      <ImageInaccessible source={shadowPicture} resizeMode="stretch" style={styles.picture} />
    </View>
  </View>
);

/**
 * The band clips at `waveHeight`, where the white base of `NSwipeApprove` begins, and lets touches
 * through.
 */
const styles = StyleSheet.create({
  band: {
    position: 'absolute',
    top: 0,
    width: '100%',
    height: waveHeight,
    overflow: 'hidden',
    pointerEvents: 'none',
  },
  shade: { width: '100%', overflow: 'hidden', transform: [{ translateY: -0.78 * waveHeight }] },
  picture: { width: '100%', height: 200, opacity: 0.1 },
});
