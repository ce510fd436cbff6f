import { Locale } from '~/api/types/Locale';

type FallbackErrorLabels = Record<
  | 'genericErrorTitle'
  | 'genericErrorMessage'
  | 'genericErrorTitleOffline'
  | 'genericErrorMessageOffline'
  | 'genericOkLabel'
  | 'unansweredOrderTitle'
  | 'unansweredOrderMessage'
  | 'unsignedOrderTitle'
  | 'unsignedOrderMessage',
  string
>;

const english: FallbackErrorLabels = {
  genericErrorTitle: 'Error',
  genericErrorMessage: 'An error occurred. Please try again.',
  genericErrorTitleOffline: 'Not connected',
  genericErrorMessageOffline: "It appears that you're offline. Please try again.",
  genericOkLabel: 'Ok',
  unansweredOrderTitle: 'No answer from the bank yet',
  unansweredOrderMessage:
    'The bank may have received what you sent. Look at your orders and transactions before you send it again.',
  unsignedOrderTitle: 'Not signed',
  unsignedOrderMessage:
    'The bank has received what you sent, but a signature is missing. Check whether it has been done before you send it again.',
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
    unansweredOrderTitle: 'Banken har ikke svaret endnu',
    unansweredOrderMessage:
      'Banken kan have modtaget det, du sendte. Se dine ordrer og posteringer, før du sender det igen.',
    unsignedOrderTitle: 'Ikke underskrevet',
    unsignedOrderMessage:
      'Banken har modtaget det, du sendte, men der mangler en underskrift. Se efter, om det er gennemført, før du sender det igen.',
  },
  [Locale.SV_SE]: {
    genericErrorTitle: 'Fel',
    genericErrorMessage: 'Ett oväntat fel inträffade. Vi ber om ursäkt för besväret.',
    genericErrorTitleOffline: 'Ingen förbindelse',
    genericErrorMessageOffline: 'Du verkar inte var uppkopplad mot ett nätverk, prova igen.',
    genericOkLabel: 'Ok',
    unansweredOrderTitle: 'Banken har inte svarat än',
    unansweredOrderMessage:
      'Banken kan ha tagit emot det du skickade. Titta på dina order och transaktioner innan du skickar det igen.',
    unsignedOrderTitle: 'Inte signerat',
    unsignedOrderMessage:
      'Banken har tagit emot det du skickade, men en signatur saknas. Kontrollera om det har genomförts innan du skickar det igen.',
  },
  [Locale.NB_NO]: {
    genericErrorTitle: 'Feil',
    genericErrorMessage:
      'Det har oppstått en feil. Prøv igjen eller kontakt banken din hvis problemet vedvarer.',
    genericErrorTitleOffline: 'Ingen forbindelse',
    genericErrorMessageOffline:
      'Det ser ut som om du er frakoblet. Vennligst prøv igjen eller kontakt banken din hvis problemet vedvarer.',
    genericOkLabel: 'Ok',
    unansweredOrderTitle: 'Banken har ikke svart ennå',
    unansweredOrderMessage:
      'Banken kan ha mottatt det du sendte. Se på ordrene og transaksjonene dine før du sender det på nytt.',
    unsignedOrderTitle: 'Ikke signert',
    unsignedOrderMessage:
      'Banken har mottatt det du sendte, men det mangler en signatur. Sjekk om det er gjennomført før du sender det på nytt.',
  },
  [Locale.FO_FO]: {
    genericErrorTitle: 'Villa',
    genericErrorMessage:
      'Villa hendi. Royn aftur ella vend tær til tín peningastovn, um trupulleikin heldur fram.',
    genericErrorTitleOffline: 'Einki samband',
    genericErrorMessageOffline: 'Tað sær út til, at tú ikki hevur samband við netið. Royn aftur.',
    genericOkLabel: 'Ok',
    unansweredOrderTitle: 'Bankin hevur ikki svarað enn',
    unansweredOrderMessage:
      'Bankin kann hava móttikið tað, tú sendi. Hygg at tínum ordrum og flytingum, áðrenn tú sendir tað aftur.',
    unsignedOrderTitle: 'Ikki undirskrivað',
    unsignedOrderMessage:
      'Bankin hevur móttikið tað, tú sendi, men ein undirskrift manglar. Kanna, um tað er gjørt, áðrenn tú sendir tað aftur.',
  },
};

/** The only error texts that the app carries itself: the bank's content can't be asked, or has none. */
export const getFallbackErrorLabels = (locale: Locale): FallbackErrorLabels =>
  labels[locale] ?? english;
