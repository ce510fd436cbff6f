/*
 * Shows SimpleActionReceipt with fixed sample texts and a checkmark icon; its button handler does
 * nothing, so a press changes nothing on this page.
 */
import { SimpleActionReceipt } from '~/ui/components/receipt/SimpleActionReceipt';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';

export const UICatalogSimpleActionReceipt = () => (
  <SceneBackground navHeaderTop>
    <SimpleActionReceipt
      icon="checkmark"
      title="This title"
      message="This is the message"
      buttonLabel="ButtonLabel"
      onButtonPress={() => undefined}
    />
  </SceneBackground>
);
