import Animated from 'react-native-reanimated';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CommunicationThreadItem } from '~/ui/scenes/communication/threads/CommunicationThreadItem';
import { threadSamples } from '~/ui-catalog/kit/threadSamples';

const threads = threadSamples.map((thread, index) => ({ ...thread, unreadMessages: index === 0 }));

export const UICatalogLargeScrollHeader = () => {
  const { scrollY, onScroll, contentContainerPaddingTop } = useLargeScrollHeaderHelper();
  return (
    <LargeScrollHeader
      title="Beskeder"
      icon="envelopeLetter"
      scrollY={scrollY}
      colorPairBrandVariation={colorScheme.mutedColors.mute1}
    >
      <Animated.ScrollView
        onScroll={onScroll}
        scrollEventThrottle={16}
        contentContainerStyle={{ paddingTop: contentContainerPaddingTop }}
      >
        {[...threads, ...threads].map((thread, index) => (
          // biome-ignore lint/suspicious/noArrayIndexKey: the samples are shown twice
          <CommunicationThreadItem key={index} {...thread} />
        ))}
      </Animated.ScrollView>
    </LargeScrollHeader>
  );
};
