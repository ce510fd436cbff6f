import { askToConfirm } from '~/ui/components/dialog/askToConfirm';

/** Fails when the customer decides against it. */
export const alert = async (
  title: string,
  message: string,
  okButtonTitle: string,
  cancelButtonTitle: string,
) => {
  const isSure = await askToConfirm({
    title,
    message,
    cancel: cancelButtonTitle,
    accept: okButtonTitle,
    cancelEnabled: false,
  });
  if (!isSure) {
    throw new Error();
  }
};
