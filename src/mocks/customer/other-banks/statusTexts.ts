import type { DemoCountry } from '../demoCountry';

type StatusTexts = {
  readonly code: string;
  readonly progress: string;
  readonly refused: string;
  readonly unreachable: string;
};

/** What the other banks of each country tell. */
export const statusTexts: Readonly<Record<DemoCountry, StatusTexts>> = {
  DK: {
    code: 'Kode fra sms',
    progress: 'Konto 1 af 2 er hentet.',
    refused: 'Koden er forkert. Prøv igen.',
    unreachable: 'Banken svarer ikke lige nu. Prøv igen senere.',
  },
  FO: {
    code: 'Kota úr sms',
    progress: 'Konta 1 av 2 er heintað.',
    refused: 'Kotan er skeiv. Royn aftur.',
    unreachable: 'Bankin svarar ikki í løtuni. Royn aftur seinni.',
  },
  NO: {
    code: 'Kode fra sms',
    progress: 'Konto 1 av 2 er hentet.',
    refused: 'Koden er feil. Prøv igjen.',
    unreachable: 'Banken svarer ikke akkurat nå. Prøv igjen senere.',
  },
  SE: {
    code: 'Kod från sms',
    progress: 'Konto 1 av 2 är hämtat.',
    refused: 'Koden är fel. Försök igen.',
    unreachable: 'Banken svarar inte just nu. Försök igen senare.',
  },
};
