import type { ValidateAccountNumberResult } from '~/api/types/accounts';
import type { PanelHeaderLine } from '~/ui/components/stack-panels/PanelHeader';

type Receiver = Pick<ValidateAccountNumberResult, 'isKidSupported' | 'isKidRequired'>;

/** What can be typed. A payment to come has no KID, and can't be given one. */
export const getInfoInputs = (receiver: Receiver | undefined, isEdit: boolean) => {
  const takesKid = receiver?.isKidSupported ?? false;
  return {
    hasKid: takesKid && !isEdit,
    hasAdvisText: !takesKid || !receiver?.isKidRequired,
  };
};

type Line = { label: string; value?: string };

/** Sums up what was typed, or says what can be. */
export const getInfoHeaderRows = (
  receiver: Receiver | undefined,
  kid: Line,
  advisText: Line,
): PanelHeaderLine[] => {
  if (!receiver) {
    return [];
  }
  const isRequired = receiver.isKidSupported && receiver.isKidRequired;
  const possible = receiver.isKidSupported ? [kid, advisText] : [advisText];
  const lines = isRequired ? [kid] : possible;
  const filled = lines.filter(({ value }) => value);
  const label = lines.map((line) => line.label).join('/');
  return filled.length > 0 ? filled : [{ label: isRequired ? `${label} *` : label, value: '-' }];
};
