import type { DemoCountry } from '../demoCountry';

type StatusTexts = {
  readonly code: string;
  readonly refused: string;
  readonly unreachable: string;
};

/** What the other banks of each country tell. */
export const statusTexts: Readonly<Record<DemoCountry, StatusTexts>> = {
  DK: {
    code: 'Kode fra sms',
    refused: 'Koden er forkert. Prøv igen.',
    unreachable: 'Banken svarer ikke lige nu. Prøv igen senere.',
  },
  FO: {
    code: 'Kota úr sms',
    refused: 'Kotan er skeiv. Royn aftur.',
    unreachable: 'Bankin svarar ikki í løtuni. Royn aftur seinni.',
  },
  NO: {
    code: 'Kode fra sms',
    refused: 'Koden er feil. Prøv igjen.',
    unreachable: 'Banken svarer ikke akkurat nå. Prøv igjen senere.',
  },
  SE: {
    code: 'Kod från sms',
    refused: 'Koden är fel. Försök igen.',
    unreachable: 'Banken svarar inte just nu. Försök igen senare.',
  },
};
