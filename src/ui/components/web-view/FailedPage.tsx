/*
 * Draws a white cover over the whole page area, and on it the app's own failure scene when nobody
 * else was told of the failure.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { ApiError, ApiErrorCode } from '~/base/errors/errors';
import { FailedSceneView } from '~/ui/components/placeholders/FailedSceneView';
import { colorScheme } from '~/ui/components/theme/colorScheme';

const UnreportedFailure = () => {
  // The initialiser runs once per mount, so a redraw hands on the same error object.
  const [error] = useState(
    () => new ApiError('A page could not be loaded', ApiErrorCode.NO_RESPONSE),
  );
  return <FailedSceneView error={error} />;
};

/** Covers what the phone itself says of a page that couldn't be loaded. */
export const FailedPage = ({ isReported }: { isReported: boolean }) => (
  <View style={[styles.cover, { backgroundColor: colorScheme.staticColors.white.color }]}>
    {!isReported && <UnreportedFailure />}
  </View>
);

const styles = StyleSheet.create({ cover: StyleSheet.absoluteFill });
