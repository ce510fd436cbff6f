/*
 * Draws an adviser's photo as a circle with a drop shadow. A hook chooses the photo's address by
 * demo mode, and the outer view carries the shadow. View and image share one round style, so their
 * edges coincide at whatever size the caller asks for.
 */
import { StyleSheet, View } from 'react-native';
import { useSelector } from 'react-redux';
import type { Advisor } from '~/api/types/messages';
import buildEnvironment from '~/base/config/buildEnvironment';
import { demoModeSelector } from '~/core/demoMode/demoModeReducer';
import { ImageAccessible } from '~/ui/components/icons/ImageAccessible';
import { createDropShadow } from '~/ui/components/layout/createDropShadow';

/** The bank keeps the photos with its content; the demo has whole addresses. */
const useAdvisorImageUri = ({ photoUrl }: Advisor) => {
  const isBackEndMocked = useSelector(demoModeSelector.isBackEndMocked);
  // An adviser without a photo keeps the empty value as it is; joining it to the base address
  // would ask for a picture that does not exist.
  return isBackEndMocked || !photoUrl
    ? photoUrl
    : `${buildEnvironment.SITECORE_API_BASE_URL}/${photoUrl}?size=xlarge`;
};

type Props = { size: number; advisor: Advisor; accessibilityLabelAvatarAltText: string };

export const AdvisorAvatar = ({ size, advisor, accessibilityLabelAvatarAltText }: Props) => {
  // Half the side as radius makes a circle: a size of 120 gives a radius of 60.
  const round = { width: size, height: size, borderRadius: size / 2 };
  return (
    <View style={[styles.shadow, round]}>
      <ImageAccessible
        source={{ uri: useAdvisorImageUri(advisor) }}
        accessibilityLabel={accessibilityLabelAvatarAltText}
        style={round}
      />
    </View>
  );
};

const styles = StyleSheet.create({
  shadow: createDropShadow(
    {
      shadowColor: 'black',
      shadowOffset: { width: 0, height: 2 },
      shadowRadius: 3,
      shadowOpacity: 0.2,
    },
    { elevation: 2 },
  ),
});
