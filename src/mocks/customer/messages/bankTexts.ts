/*
 * Holds what the demo's bank and customer write, in four languages, and picks the set for the
 * current country. The texts carry no times, keys or senders: the conversations add those when
 * they turn each group into a thread, and the advisors take their names from here. The wording
 * therefore has to fit the order and timing that are set there.
 */
import { Country } from '~/api/types/Country';
import { type DemoCountry, getDemoCountry } from '../demoCountry';

/**
 * The order matters: getAdvisors takes the pair apart by position and joins it again for the
 * common name.
 */
type Name = readonly [first: string, last: string];

/** What the demo's bank writes, and what its customer has written. */
type BankTexts = {
  /**
   * Answers in the loan conversation, whose question greets this advisor by first name in each
   * language, so the two must change together.
   */
  readonly advisor: Name;
  /**
   * Answers about savings, under the second private agreement.
   */
  readonly secondAdvisor: Name;
  /**
   * Answers about credit, under the first company's agreement.
   */
  readonly companyAdvisor: Name;
  /**
   * Stands as the author wherever a conversation has no advisor, as in the one about the card.
   */
  readonly branch: string;
  /**
   * Sent 30, 28 and 2 hours before the conversations are made. The answer promises to return
   * tomorrow, which fits the 26 hours up to the offer.
   */
  readonly loan: {
    readonly subject: string;
    readonly question: string;
    readonly answer: string;
    readonly offer: string;
    /**
     * Only the name that is shown. The contents are the sample PDF in each language, so the ending
     * has to stay .pdf.
     */
    readonly offerFile: string;
  };
  /**
   * The customer writes the question and the thanks, the bank the answer between them.
   */
  readonly card: {
    readonly subject: string;
    readonly question: string;
    /**
     * Goes with the sample JPEG, found by the key receipt and not by this name.
     */
    readonly receiptFile: string;
    readonly answer: string;
    readonly thanks: string;
  };
  readonly savings: {
    readonly subject: string;
    readonly question: string;
    readonly answer: string;
  };
  /**
   * The answer is 26 hours old when the conversations are made, just new enough to begin as
   * unread.
   */
  readonly credit: { readonly subject: string; readonly question: string; readonly answer: string };
  /** To whatever a visitor writes. */
  readonly reply: string;
};

/**
 * The other languages tell the same story with the same figures: 150,000 to borrow, eight years to
 * repay, money back within five days. A change of one of them belongs in all four.
 */
const danish: BankTexts = {
  advisor: ['Thomas', 'Møller'],
  secondAdvisor: ['Kirsten', 'Holm'],
  companyAdvisor: ['Amina', 'Lindgaard'],
  branch: 'Silkeborg afdeling',
  loan: {
    subject: 'Lån til nyt køkken',
    question:
      'Hej Thomas. Vi vil gerne have nyt køkken til foråret. Hvad koster det at låne 150.000 kr.?',
    answer: 'Hej. Det finder vi ud af. Jeg regner på det og vender tilbage i morgen.',
    offer: 'Her er et tilbud med en løbetid på otte år. Ring eller skriv, hvis du har spørgsmål.',
    offerFile: 'Lånetilbud.pdf',
  },
  card: {
    subject: 'Ukendt køb på kortet',
    question: 'Jeg er blevet trukket to gange for den samme middag. Kvitteringen er vedhæftet.',
    receiptFile: 'kvittering.jpg',
    answer:
      'Tak for kvitteringen. Vi har gjort indsigelse, og pengene er tilbage inden for fem dage.',
    thanks: 'Mange tak for hjælpen!',
  },
  savings: {
    subject: 'Opsparing til feriebolig',
    question: 'Kan vi spare op sammen på én konto?',
    answer: 'Ja, vi kan oprette en fælles konto. Skriv, hvornår I har tid til et møde.',
  },
  credit: {
    subject: 'Større kassekredit',
    question: 'Vi får travlt til jul. Kan kreditten hæves til 150.000 kr. i december?',
    answer: 'Det kan vi godt. Jeg mangler blot jeres seneste halvårsregnskab.',
  },
  reply: 'Tak for din besked. Jeg ser på det og vender tilbage hurtigst muligt.',
};

/**
 * Amounts have a dot between the thousands, as in the Danish texts.
 */
const faroese: BankTexts = {
  advisor: ['Jákup', 'Norðheim'],
  secondAdvisor: ['Rannvá', 'Lambadal'],
  companyAdvisor: ['Durita', 'Eysturdal'],
  branch: 'Klaksvíkar deild',
  loan: {
    subject: 'Lán til nýggjan køk',
    question: 'Hey Jákup. Vit ynskja okkum nýggjan køk í vár. Hvat kostar tað at læna 150.000 kr.?',
    answer: 'Hey. Eg rokni tað út og skrivi aftur í morgin.',
    offer:
      'Her er eitt tilboð við átta ára afturgjaldstíð. Skriva ella ring, um tú hevur spurningar.',
    offerFile: 'Lánitilboð.pdf',
  },
  card: {
    subject: 'Ókent keyp á kortinum',
    question: 'Eg havi goldið tvær ferðir fyri sama døgurða. Kvittanin er viðheft.',
    receiptFile: 'kvittan.jpg',
    answer: 'Takk fyri kvittanina. Pengarnir eru aftur á kontuni innan fimm dagar.',
    thanks: 'Stóra takk fyri hjálpina!',
  },
  savings: {
    subject: 'Uppsparing til summarhús',
    question: 'Kunnu vit spara upp saman á einari kontu?',
    answer: 'Ja, vit kunnu stovna eina felags kontu. Skriva, nær tit hava tíð til ein fund.',
  },
  credit: {
    subject: 'Størri kassakreditt',
    question: 'Vit fáa nógv at gera til jóla. Kann kredittin hækka til 150.000 kr. í desember?',
    answer: 'Ja, tað ber til. Mær tørvar bara tykkara seinasta hálvársroknskap.',
  },
  reply: 'Takk fyri boðini. Eg hyggi at tí og skrivi aftur skjótast gjørligt.',
};

/**
 * One set serves the whole country, in Bokmål, though the categories also have names in Nynorsk.
 * Amounts have a space between the thousands, where Danish has a dot.
 */
const norwegian: BankTexts = {
  advisor: ['Eirik', 'Solbakken'],
  secondAdvisor: ['Marit', 'Nordli'],
  companyAdvisor: ['Leila', 'Myhre'],
  branch: 'Lillehammer avdeling',
  loan: {
    subject: 'Lån til nytt kjøkken',
    question: 'Hei Eirik. Vi ønsker oss nytt kjøkken til våren. Hva koster det å låne 150 000 kr?',
    answer: 'Hei. Jeg regner på det og svarer deg i morgen.',
    offer: 'Her er et tilbud med åtte års nedbetaling. Ring eller skriv hvis du har spørsmål.',
    offerFile: 'Lånetilbud.pdf',
  },
  card: {
    subject: 'Ukjent kjøp på kortet',
    question: 'Jeg er belastet to ganger for den samme middagen. Kvitteringen er vedlagt.',
    receiptFile: 'kvittering.jpg',
    answer: 'Takk for kvitteringen. Pengene er tilbake på kontoen innen fem dager.',
    thanks: 'Tusen takk for hjelpen!',
  },
  savings: {
    subject: 'Sparing til hytte',
    question: 'Kan vi spare sammen på én konto?',
    answer: 'Ja, vi kan opprette en felles konto. Skriv når dere har tid til et møte.',
  },
  credit: {
    subject: 'Større kassekreditt',
    question: 'Vi får mye å gjøre til jul. Kan kreditten økes til 150 000 kr i desember?',
    answer: 'Det går fint. Jeg mangler bare det siste halvårsregnskapet deres.',
  },
  reply: 'Takk for meldingen. Jeg ser på saken og svarer så snart jeg kan.',
};

const swedish: BankTexts = {
  advisor: ['Erik', 'Sandberg'],
  secondAdvisor: ['Karin', 'Holmgren'],
  companyAdvisor: ['Samira', 'Ekdal'],
  branch: 'Kontoret i Växjö',
  loan: {
    subject: 'Lån till nytt kök',
    question: 'Hej Erik. Vi vill ha ett nytt kök till våren. Vad kostar det att låna 150 000 kr?',
    answer: 'Hej. Jag räknar på det och återkommer i morgon.',
    offer: 'Här är ett erbjudande med åtta års löptid. Ring eller skriv om du har frågor.',
    offerFile: 'Låneerbjudande.pdf',
  },
  card: {
    subject: 'Okänt köp på kortet',
    question: 'Jag har betalat två gånger för samma middag. Kvittot är bifogat.',
    receiptFile: 'kvitto.jpg',
    answer: 'Tack för kvittot. Pengarna är tillbaka på kontot inom fem dagar.',
    thanks: 'Stort tack för hjälpen!',
  },
  savings: {
    subject: 'Sparande till sommarstuga',
    question: 'Kan vi spara tillsammans på ett konto?',
    answer: 'Ja, vi kan öppna ett gemensamt konto. Skriv när ni har tid för ett möte.',
  },
  credit: {
    subject: 'Högre checkkredit',
    question: 'Vi får mycket att göra till jul. Kan krediten höjas till 150 000 kr i december?',
    answer: 'Det går bra. Jag behöver bara er senaste halvårsrapport.',
  },
  reply: 'Tack för ditt meddelande. Jag tittar på det och återkommer så snart jag kan.',
};

/**
 * The Record type makes the compiler ask for texts for each DemoCountry, so getBankTexts needs no
 * fallback.
 */
const texts: Readonly<Record<DemoCountry, BankTexts>> = {
  [Country.DK]: danish,
  [Country.FO]: faroese,
  [Country.NO]: norwegian,
  [Country.SE]: swedish,
};

/**
 * Looked up at each call, so it follows a change of country. Messages already written keep their
 * wording, since addMessage stores the string itself.
 */
export const getBankTexts = () => texts[getDemoCountry()];
