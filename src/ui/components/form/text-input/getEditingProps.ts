import { Platform, type TextInputProps } from 'react-native';

type EditingProps = Pick<TextInputProps, 'onSubmitEditing' | 'onEndEditing'>;

/**
 * Browsers know no end of editing: there it is the return key. Taking the loss of focus for it would
 * send a customer who presses a button to the next field, or submit what they are about to close.
 */
export const getEditingProps = ({ onSubmitEditing, onEndEditing }: EditingProps): EditingProps =>
  Platform.OS === 'web'
    ? {
        onSubmitEditing: (event) => {
          onSubmitEditing?.(event);
          onEndEditing?.(event);
        },
      }
    : { onSubmitEditing, onEndEditing };
