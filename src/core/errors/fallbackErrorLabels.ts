import { Locale } from '~/api/types/Locale';

type FallbackErrorLabels = Record<
  | 'genericErrorTitle'
  | 'genericErrorMessage'
  | 'genericErrorTitleOffline'
  | 'genericErrorMessageOffline'
  | 'genericOkLabel',
  string
>;

const english: FallbackErrorLabels = {
  genericErrorTitle: 'Error',
  genericErrorMessage: 'An error occurred. Please try again.',
  genericErrorTitleOffline: 'Not connected',
  genericErrorMessageOffline: "It appears that you're offline. Please try again.",
  genericOkLabel: 'Ok',
};

const labels: Partial<Record<Locale, FallbackErrorLabels>> = {
  [Locale.DA_DK]: {
    genericErrorTitle: 'Fejl',
    genericErrorMessage:
      'Der skete en fejl. Prøv igen eller kontakt dit pengeinstitut hvis problemet fortsætter.',
    genericErrorTitleOffline: 'Ingen forbindelse',
    genericErrorMessageOffline:
      'Det ser ud til at du er offline. Prøv igen eller kontakt dit pengeinstitut hvis problemet fortsætter.',
    genericOkLabel: 'Ok',
  },
  [Locale.SV_SE]: {
    genericErrorTitle: 'Fel',
    genericErrorMessage: 'Ett oväntat fel inträffade. Vi ber om ursäkt för besväret.',
    genericErrorTitleOffline: 'Ingen förbindelse',
    genericErrorMessageOffline: 'Du verkar inte var uppkopplad mot ett nätverk, prova igen.',
    genericOkLabel: 'Ok',
  },
  [Locale.NB_NO]: {
    genericErrorTitle: 'Feil',
    genericErrorMessage:
      'Det har oppstått en feil. Prøv igjen eller kontakt banken din hvis problemet vedvarer.',
    genericErrorTitleOffline: 'Ingen forbindelse',
    genericErrorMessageOffline:
      'Det ser ut som om du er frakoblet. Vennligst prøv igjen eller kontakt banken din hvis problemet vedvarer.',
    genericOkLabel: 'Ok',
  },
  [Locale.FO_FO]: {
    genericErrorTitle: 'Villa',
    genericErrorMessage:
      'Villa hendi. Royn aftur ella vend tær til tín peningastovn, um trupulleikin heldur fram.',
    genericErrorTitleOffline: 'Einki samband',
    genericErrorMessageOffline: 'Tað sær út til, at tú ikki hevur samband við netið. Royn aftur.',
    genericOkLabel: 'Ok',
  },
};

/** The only error texts that the app carries itself: for when the bank's content can't be asked. */
export const getFallbackErrorLabels = (locale: Locale): FallbackErrorLabels =>
  labels[locale] ?? english;
