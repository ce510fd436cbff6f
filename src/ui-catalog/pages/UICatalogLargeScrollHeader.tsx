import Animated from 'react-native-reanimated';
import { LargeScrollHeader } from '~/ui/components/headers/LargeScrollHeader';
import { useLargeScrollHeaderHelper } from '~/ui/components/headers/useLargeScrollHeaderHelper';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import { CommunicationThreadItem } from '~/ui/scenes/communication/threads/CommunicationThreadItem';

const date = '12 apr. 2010';
const reply = 'Dig: Hej Thomas, tak for hjælpen i går';

const threads = [
  {
    title: 'Økonomisk rådgivning',
    subtitle: reply,
    initials: 'TM',
    icons: ['attachments', 'lock'],
    unreadMessages: true,
  },
  {
    title: 'Oprettelse af konto',
    subtitle: reply,
    initials: 'KH',
    icons: ['attachments'],
    unreadMessages: false,
  },
  {
    title: 'Oprettelse af extra lang titel',
    subtitle:
      'Dig: Lorem ipsum dolor sit amet, consectetur adipiscing elit sed do eiusmod. Ut enim ad minim veniam, quis nostrud exercitation ullamco.',
    initials: 'SE',
    icons: ['attachments'],
    unreadMessages: false,
  },
] as const;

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
          <CommunicationThreadItem key={index} {...thread} date={date} />
        ))}
      </Animated.ScrollView>
    </LargeScrollHeader>
  );
};
