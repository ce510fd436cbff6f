/*
 * Lists sample communication threads in a scroll view. The title is the React key, so two samples
 * must not share one.
 */
import { ScrollView } from 'react-native';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { CommunicationThreadItem } from '~/ui/scenes/communication/threads/CommunicationThreadItem';
import { threadSamples } from '~/ui-catalog/kit/threadSamples';

export const UICatalogCommunication = () => (
  <SceneBackground navHeaderTop>
    <ScrollView>
      {threadSamples.map((thread) => (
        <CommunicationThreadItem key={thread.title} {...thread} />
      ))}
    </ScrollView>
  </SceneBackground>
);
