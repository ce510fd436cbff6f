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

/** Sums up what is sent, also if the bank doesn't say whether the receiver wants it, or says what can be. */
export const getInfoHeaderRows = (
  receiver: Receiver | undefined,
  kid: Line,
  advisText: Line,
): PanelHeaderLine[] => {
  const filled = [kid, advisText].filter(({ value }) => value);
  if (filled.length > 0 || !receiver) {
    return filled;
  }
  if (receiver.isKidSupported && receiver.isKidRequired) {
    return [{ label: `${kid.label} *`, value: '-' }];
  }
  const possible = receiver.isKidSupported ? [kid, advisText] : [advisText];
  return [{ label: possible.map(({ label }) => label).join('/'), value: '-' }];
};
