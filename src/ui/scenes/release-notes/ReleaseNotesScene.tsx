import { Image, StyleSheet, View } from 'react-native';
import { useDispatch } from 'react-redux';
import type { ReleaseNotes } from '~/content/dataContext/SceneRendering';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { obtainFunctionalTestElements } from '~/core/functionalTestIds';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { Button } from '~/ui/components/buttons/Button';
import { Icon80 } from '~/ui/components/icons/Icon80';
import { ScrollViewOverflow } from '~/ui/components/layout/ScrollViewOverflow';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { TextBody } from '~/ui/components/text/TextBody';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import { colorScheme } from '~/ui/components/theme/colorScheme';
import appIcon from '../../../../assets/pictures/app/app-icon.png';
import { HandleReleaseNotesFlowActions } from './shared/HandleReleaseNotesFlowActions';

const { submitButton, scrollComponent } = obtainFunctionalTestElements(SceneType.RELEASE_NOTES);

const AppIcon = () => (
  <Image source={appIcon} resizeMode="contain" style={styles.appIcon} accessible={false} />
);

const FeatureTeaser = ({ title, teaserText }: ReleaseNotes['notes'][number]) => (
  <View style={styles.teaser}>
    <View style={styles.checkmark}>
      <Icon80 name="checkmark" color={colorScheme.foregroundColors.dark.color} />
    </View>
    <View style={styles.fill}>
      <TextPlain text={title} fontWeight="black" />
      <TextBody text={teaserText} color={colorScheme.foregroundColors.dark.color} />
    </View>
  </View>
);

export type ReleaseNotesScenePayload = { releaseNotes: ReleaseNotes };
type Props = SceneProps<ReleaseNotesScenePayload>;

const ReleaseNotesSceneContent = ({ route }: Props) => {
  const dispatch = useDispatch();
  const { labels } = useLabelProvider<'continueButtonLabel'>();
  const releaseNotes = route.params.payload.releaseNotes;
  return (
    <SceneBackground navHeaderTop headerBorder={false}>
      <ScrollViewOverflow
        style={styles.fill}
        scrollViewProps={{ testID: scrollComponent, contentContainerStyle: styles.content }}
      >
        <AppIcon />
        <TextBrand fontSizeName="cat" text={releaseNotes?.title} center style={styles.title} />
        {releaseNotes?.notes.slice(0, 3).map((note) => (
          <FeatureTeaser key={note.title} {...note} />
        ))}
      </ScrollViewOverflow>
      <Button
        type="submit"
        title={labels.continueButtonLabel}
        testID={submitButton}
        style={styles.button}
        onPress={() => dispatch(HandleReleaseNotesFlowActions.complete())}
      />
    </SceneBackground>
  );
};

export const ReleaseNotesScene = sceneConnect(ReleaseNotesSceneContent, {
  sceneType: SceneType.RELEASE_NOTES,
});

const styles = StyleSheet.create({
  fill: { flex: 1 },
  content: { paddingHorizontal: 30, paddingBottom: 40 },
  appIcon: { width: 90, height: 90, borderRadius: 16, alignSelf: 'center', marginTop: 20 },
  title: { marginVertical: 28 },
  teaser: { flexDirection: 'row', marginBottom: 22 },
  checkmark: { width: 40 },
  button: { marginHorizontal: 30, marginBottom: 24 },
});
