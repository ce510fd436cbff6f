import { StyleSheet, View } from 'react-native';
import { createLogger } from '~/base/createLogger';
import { useSelectorWithParams } from '~/base/helpers/useSelectorWithParams';
import { dataContextSelector } from '~/content/dataContext/dataContextSelector';
import { getMandatoryField } from '~/content/dataContext/getMandatoryField';
import { SceneType } from '~/content/dataContext/SceneType';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { type SceneProps, sceneConnect } from '~/core/navigation/sceneConnect';
import { useSceneAnswer } from '~/core/navigation/useSceneAnswer';
import { SceneSubmitButton } from '~/ui/components/buttons/SceneSubmitButton';
import { Form } from '~/ui/components/form/adapter/Form';
import { FieldTextInput } from '~/ui/components/form/fields/FieldTextInput';
import { KeyboardAccessoryView } from '~/ui/components/form/keyboard/KeyboardAccessoryView';
import { KeyboardAnimation } from '~/ui/components/form/keyboard/KeyboardAnimation';
import { HubSpokeContainer } from '~/ui/components/headers/HubSpokeContainer';
import { TextBrand } from '~/ui/components/text/TextBrand';
import { TextPlain } from '~/ui/components/text/TextPlain';
import type { RatingFeedbackPayload } from '../shared/RatingFeedbackPayload';

const logger = createLogger('RatingFeedbackScene');

const RatingFeedback = ({ route }: SceneProps<RatingFeedbackPayload>) => {
  const { onFeedback } = route.params.payload;
  const { labels } = useLabelProvider<'sceneTitle' | 'bodyText' | 'sendButtonLabel'>();
  const fields = useSelectorWithParams(
    dataContextSelector.mandatoryFieldsByType,
    SceneType.RATING_FEEDBACK,
  );
  const answer = useSceneAnswer();

  const send = ({ feedback }: { feedback?: string }) => {
    logger.log('Sending feedback');
    answer(() => onFeedback(feedback));
  };
  const onSceneBlur = () => {
    logger.log('onSceneBlur');
    onFeedback();
  };

  return (
    <HubSpokeContainer noBorder headerTitle={labels.sceneTitle} onSceneBlur={onSceneBlur}>
      <Form<{ feedback?: string }> onSubmit={send}>
        {({ handleSubmit, hasValidationErrors }) => (
          <KeyboardAnimation
            render={(keyboardAnimationProps) => (
              <>
                <View
                  style={[
                    styles.content,
                    { marginBottom: keyboardAnimationProps.keyboardEndHeight + 110 },
                  ]}
                >
                  <TextBrand fontSizeName="cat" text={labels.sceneTitle} />
                  <TextPlain text={labels.bodyText} style={styles.body} />
                  <FieldTextInput
                    id="feedback"
                    mandatoryFieldConfig={getMandatoryField(fields, 'feedback')}
                    multiline
                    fixedHeight={120}
                    autoFocus
                  />
                </View>
                <KeyboardAccessoryView keyboardAnimationProps={keyboardAnimationProps}>
                  <SceneSubmitButton
                    title={labels.sendButtonLabel}
                    disabled={hasValidationErrors}
                    onPress={() => handleSubmit()}
                  />
                </KeyboardAccessoryView>
              </>
            )}
          />
        )}
      </Form>
    </HubSpokeContainer>
  );
};

/** Asks a customer who isn't happy with the app what to do better. */
export const RatingFeedbackScene = sceneConnect(RatingFeedback, {
  sceneType: SceneType.RATING_FEEDBACK,
});

const styles = StyleSheet.create({
  content: { minHeight: 280 },
  body: { textAlign: 'center', marginHorizontal: 30, marginTop: 8, marginBottom: 16 },
});
