import { useSharedValue, withSpring } from 'react-native-reanimated';
import { MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A } from '~/mocks/stubs/agreements/mockAgreements';
import { advisorStub } from '~/mocks/stubs/messages/advisors';
import { springConfig } from '~/ui/components/animation/springConfig';
import { ButtonShy } from '~/ui/components/buttons/ButtonShy';
import { displayWidth } from '~/ui/components/layout/displaySize';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { AdvisorCarousel } from '~/ui/scenes/home/modules/advisor/AdvisorCarousel';

/** Customers write only to advisers of those for whom they act. */
const advisors = Array.from({ length: 4 }, () =>
  advisorStub({ agreementCombinedKey: MOCK_AGREEMENT_COMBINED_KEY_PRIVATE_A }),
);

export const UICatalogAdvisor = () => {
  const scrollValue = useSharedValue(0);
  const openValue = useSharedValue(1);
  const springTo = (value: number) => openValue.set(withSpring(value, springConfig()));
  return (
    <SceneBackground navHeaderTop>
      <AdvisorCarousel
        advisors={advisors}
        viewerWidth={displayWidth}
        scrollValue={scrollValue}
        openAnimatedValue={openValue}
        height={400}
        backgroundColor={colorScheme.mutedColors.mute1.bg.color}
      />
      <ButtonShy title="Open" onPress={() => springTo(1)} />
      <ButtonShy title="Close" onPress={() => springTo(0)} />
    </SceneBackground>
  );
};
