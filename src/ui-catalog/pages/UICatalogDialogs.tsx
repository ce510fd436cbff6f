/*
 * Opens sample modals, action sheets and alerts, and writes each answer back to the button that
 * opened the dialog. Each kind has its own list of samples in state. A press awaits the Dialog
 * call, turns the result into a text and hands it over with the sample's index. A separate button
 * opens several dialogs on timers, without waiting for answers.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { sleep } from '~/base/helpers/sleep';
import { Button } from '~/ui/components/buttons/Button';
import { Dialog } from '~/ui/components/dialog/Dialog';
import type {
  ActionSheetOptions,
  AlertDialogOptions,
  ModalOptions,
} from '~/ui/components/dialog/DialogOptions';
import { SceneBackground } from '~/ui/components/scene/SceneBackground';
import { DialogTestButton } from '~/ui-catalog/kit/DialogTestButton';
import {
  actionSheetSamples,
  CONTROLLED_REMOVAL_ID,
  type DialogSample,
  getAlertSamples,
  modalSamples,
} from '~/ui-catalog/kit/dialogSamples';
import { UICatalogSection } from '~/ui-catalog/kit/UICatalogSection';

/**
 * Keeps a copy of the samples in state, so the imported arrays are never changed. Options is
 * generic because the three kinds of dialog take different options.
 */
const useDialogSamples = <Options,>(initialSamples: readonly DialogSample<Options>[]) => {
  const [samples, setSamples] = useState(initialSamples);
  /** Later than the answer, so that the dialog has gone when the message appears. */
  const showMessage = async (index: number, dismissMessage: string) => {
    await sleep(1000);
    // Starts from the current list, since another dialog may have been answered during the wait;
    // using the list captured earlier would drop that message. The index stays valid because
    // entries are replaced and never added, removed or moved.
    setSamples((current) =>
      current.map((sample, at) => (at === index ? { ...sample, dismissMessage } : sample)),
    );
  };
  return [samples, showMessage] as const;
};

/**
 * Opens an alert after 100 ms, a modal after 1000 ms and two more together after 2000 ms, whether
 * or not the earlier ones have been answered.
 */
const showSeveral = () => {
  const [alert] = getAlertSamples();
  // Skips the first modal, so modals[0] is modalSamples[1], the Modal1 of the button's title.
  const [, ...modals] = modalSamples;
  // The check covers a sample list too short for the index, in which case nothing is shown.
  const showModal = (at: number) => modals[at] && Dialog.showModal(modals[at].options);
  setTimeout(() => alert && Dialog.showAlert(alert.options), 100);
  setTimeout(() => showModal(0), 1000);
  setTimeout(() => {
    showModal(1);
    showModal(2);
  }, 2000);
};

export const UICatalogDialogs = () => {
  const [modals, showModalMessage] = useDialogSamples(modalSamples);
  // getAlertSamples runs on each render, but useState keeps only the first result, so messages
  // already written survive.
  const [alerts, showAlertMessage] = useDialogSamples(getAlertSamples());
  const [actionSheets, showActionSheetMessage] = useDialogSamples(actionSheetSamples);

  const onModalPress = async (options: ModalOptions, index: number) => {
    const { payload } = await Dialog.showModal(options);
    // Without a payload the text reads "Resolved with: undefined".
    await showModalMessage(index, `Resolved with: ${payload?.buttonId}`);
  };
  const onAlertPress = async (options: AlertDialogOptions, index: number) => {
    const { dialogId } = await Dialog.showAlert(options);
    await showAlertMessage(index, `User dismissed alert. ID: ${dialogId} `);
  };
  const onActionSheetPress = async (options: ActionSheetOptions, index: number) => {
    const { payload } = await Dialog.showActionSheet(options);
    // Samples with controlledRemoval are taken away by the page itself, once the answer is in and
    // before the wait for the message begins.
    if (options.controlledRemoval) {
      Dialog.remove(CONTROLLED_REMOVAL_ID);
    }
    await showActionSheetMessage(index, `Resolved with: ${payload?.actionId} `);
  };

  // The button titles are the React keys, so they must be unique within each section.
  return (
    <SceneBackground navHeaderTop>
      <ScrollView>
        <UICatalogSection text="Modal">
          {modals.map((button, index) => (
            <DialogTestButton
              key={button.buttonTitle}
              button={button}
              index={index}
              onPress={() => onModalPress(button.options, index)}
            />
          ))}
        </UICatalogSection>
        <UICatalogSection text="Test multiple dialogs" style={styles.several}>
          <Button
            type="normal"
            title="Alert0 -> Modal1 -> [Modal2, Modal3]"
            onPress={showSeveral}
          />
        </UICatalogSection>
        <UICatalogSection text="ActionSheet">
          {actionSheets.map((button, index) => (
            <DialogTestButton
              key={button.buttonTitle}
              button={button}
              index={index}
              onPress={() => onActionSheetPress(button.options, index)}
            />
          ))}
        </UICatalogSection>
        <UICatalogSection text="Alerts">
          {alerts.map((button, index) => (
            <DialogTestButton
              key={button.buttonTitle}
              button={button}
              index={index}
              onPress={() => onAlertPress(button.options, index)}
            />
          ))}
        </UICatalogSection>
      </ScrollView>
    </SceneBackground>
  );
};

const styles = StyleSheet.create({ several: { alignItems: 'center', padding: 10 } });
