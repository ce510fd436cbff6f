import { useRef } from 'react';
import type { CommunicationConfiguration } from '~/api/types/messages';
import { assertExists } from '~/base/assertExists';
import { uuid } from '~/base/helpers/uuid';
import { SceneType } from '~/content/dataContext/SceneType';
import { compileAttachmentMaxSizeMessage } from '~/content/labels/labelTemplates';
import { useLabelProvider } from '~/content/labels/useLabelProvider';
import { NO_ACTION_ERROR_CONFIG } from '~/core/errors/errorConfigs';
import { useDispatchError } from '~/core/errors/useDispatchError';
import { filePicker } from '~/platform/filePicker/filePicker';
import type { PickedFile } from '~/platform/filePicker/types';
import type { UploadFile } from '~/platform/files/types';
import { Dialog } from '~/ui/components/dialog/Dialog';
import { filenameFallback, formatMaxAttachmentSize, isFileSupported } from './fileRules';
import { useFileInputUploader } from './useFileInputUploader';
import { useUploadAttachment } from './useUploadAttachment';

const FilePickerOption = { IMAGE: 'Images', DOCUMENTS: 'Documents' } as const;

type LabelKey =
  | 'actionSheetUploadTitle'
  | 'actionSheetUploadOptionImagePickerTitle'
  | 'actionSheetUploadOptionDocumentPickerTitle'
  | 'alertUnsupportedFileExtensionTitle'
  | 'alertUnsupportedFileExtensionOkButton'
  | 'alertAttachmentMaxSizeTitle'
  | 'alertAttachmentMaxSizeMessage'
  | 'alertAttachmentMaxSizeOkButton';

/** Lets the customer attach a picture or a document, if the bank takes it, and uploads it at once. */
export const useFilePicker = (configuration: CommunicationConfiguration) => {
  const { labels } = useLabelProvider<LabelKey>(SceneType.COMMUNICATION_THREAD);
  const { addFile, updateFile, uploadFileDone, ...uploader } = useFileInputUploader();
  const { upload } = useUploadAttachment();
  const dispatchError = useDispatchError();
  const namelessCount = useRef(0);

  const showUnsupportedExtensionDialog = () =>
    Dialog.showModal({
      title: labels.alertUnsupportedFileExtensionTitle,
      buttons: [{ id: 'A', title: labels.alertUnsupportedFileExtensionOkButton }],
    });
  const showMaxFileSizeDialog = () =>
    Dialog.showModal({
      title: labels.alertAttachmentMaxSizeTitle,
      message: compileAttachmentMaxSizeMessage(labels.alertAttachmentMaxSizeMessage, {
        mb: formatMaxAttachmentSize(configuration),
      }),
      buttons: [{ id: 'A', title: labels.alertAttachmentMaxSizeOkButton }],
    });

  const getName = ({ name, uri }: PickedFile) => {
    if (name) {
      return name;
    }
    namelessCount.current += 1;
    return filenameFallback(uri, namelessCount.current);
  };

  const uploadFile = async (viewId: string, file: UploadFile) => {
    // A failure is reported. The slot stays, unfinished, until the customer removes it.
    const answer = await upload(file, (loaded, total) => updateFile(viewId, loaded, total)).catch(
      () => undefined,
    );
    const [attachmentFile] = answer?.files ?? [];
    if (attachmentFile) {
      uploadFileDone(viewId, attachmentFile);
    } else if (answer) {
      dispatchError(new Error('The bank has kept no file'), NO_ACTION_ERROR_CONFIG);
    }
  };

  const addAttachment = (file: PickedFile) => {
    const { uri, type } = file;
    const size = assertExists(file.size, 'Expected image to have a fileSize');
    const name = getName(file);
    if (!isFileSupported(file.name || uri, configuration)) {
      void showUnsupportedExtensionDialog();
    } else if (size > configuration.maxAttachmentSizeInBytes) {
      void showMaxFileSizeDialog();
    } else {
      const viewId = uuid();
      addFile(name, viewId);
      void uploadFile(viewId, { name, uri, ...(type && { type }) });
    }
  };

  const openActionSheet = async () => {
    const { payload } = await Dialog.showActionSheet({
      title: labels.actionSheetUploadTitle,
      actions: [
        {
          id: FilePickerOption.IMAGE,
          title: labels.actionSheetUploadOptionImagePickerTitle,
          icon: 'photo',
        },
        {
          id: FilePickerOption.DOCUMENTS,
          title: labels.actionSheetUploadOptionDocumentPickerTitle,
          icon: 'clips',
        },
      ],
    });
    switch (payload?.actionId) {
      case FilePickerOption.IMAGE:
        return filePicker.pickImage();
      case FilePickerOption.DOCUMENTS:
        return filePicker.pickDocument();
      default:
        return null;
    }
  };

  const pickFile = async () => {
    try {
      const file = await openActionSheet();
      if (file) {
        addAttachment(file);
      }
    } catch (error) {
      dispatchError(error, NO_ACTION_ERROR_CONFIG);
    }
  };

  return { ...uploader, pickFile };
};
