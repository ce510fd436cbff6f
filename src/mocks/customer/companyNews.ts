import { SRD2MeetingType, SRD2VotingStatus } from '~/api/types/enums';
import type { SRD2Custody, SRD2Security } from '~/api/types/generalMeetings';
import {
  type InvestmentCalendarEvent,
  type InvestmentNewsDetails,
  SecurityType,
} from '~/api/types/securities';
import { dateUtc } from '~/base/helpers/dates';
import { listCustodies } from './custodies';
import { type DemoCountry, getDemoCountry } from './demoCountry';
import { type DemoSecurity, getHomeMarket, getSecurity, listSecurities } from './securities';

type Texts = {
  readonly news: readonly (readonly [header: string, text: string])[];
  readonly events: readonly string[];
  readonly source: string;
};

const danish: Texts = {
  news: [
    [
      '{} løfter forventningerne til året',
      'Ordrebøgerne er fuldere end ventet, og ledelsen regner nu med en omsætning over sidste års. Den nye fabrik er færdig to måneder før tid.',
    ],
    [
      '{} vinder stor ordre',
      'Aftalen løber i fem år og giver arbejde til 140 medarbejdere. Parterne har ikke oplyst prisen.',
    ],
    [
      'Ny finansdirektør i {}',
      'Bestyrelsen har fundet afløseren i egne rækker. Skiftet sker ved årsskiftet.',
    ],
    [
      '{} foreslår uændret udbytte',
      'Forslaget kommer til afstemning på den ordinære generalforsamling.',
    ],
  ],
  events: ['Kvartalsregnskab', 'Ordinær generalforsamling', 'Udbetaling af udbytte'],
  source: 'Børsnyt',
};

const texts: Readonly<Record<DemoCountry, Texts>> = {
  DK: danish,
  FO: danish,
  NO: {
    news: [
      [
        '{} hever forventningene til året',
        'Ordrebøkene er fyldigere enn ventet, og ledelsen regner nå med høyere omsetning enn i fjor.',
      ],
      [
        '{} vinner stor ordre',
        'Avtalen varer i fem år og gir arbeid til 140 ansatte. Partene har ikke opplyst prisen.',
      ],
      [
        'Ny finansdirektør i {}',
        'Styret har funnet etterfølgeren i egne rekker. Skiftet skjer ved årsskiftet.',
      ],
    ],
    events: ['Kvartalsregnskap', 'Ordinær generalforsamling', 'Utbetaling av utbytte'],
    source: 'Børsnytt',
  },
  SE: {
    news: [
      [
        '{} höjer förväntningarna på året',
        'Orderböckerna är fullare än väntat, och ledningen räknar nu med högre omsättning än i fjol.',
      ],
      [
        '{} vinner stor order',
        'Avtalet löper i fem år och ger arbete åt 140 anställda. Parterna har inte uppgett priset.',
      ],
      [
        'Ny finanschef på {}',
        'Styrelsen har hittat efterträdaren i de egna leden. Bytet sker vid årsskiftet.',
      ],
    ],
    events: ['Kvartalsrapport', 'Årsstämma', 'Utdelning'],
    source: 'Börsnytt',
  },
};

const listCompanies = (securityCombinedKey?: string) =>
  securityCombinedKey
    ? [getSecurity(securityCombinedKey)]
    : listSecurities().filter(
        ({ country, securityType }) =>
          country === getHomeMarket() && securityType === SecurityType.SHARE,
      );

const rotate = <Item>(items: readonly Item[], count: number) => [
  ...items.slice(count % items.length),
  ...items.slice(0, count % items.length),
];

/** The newest first: some of this week, more of this year. */
export const listNews = (securityCombinedKey?: string): InvestmentNewsDetails[] => {
  const { news, source } = texts[getDemoCountry()];
  return listCompanies(securityCombinedKey)
    .flatMap((company, position) =>
      rotate(news, position).map(([header, text], index) => ({
        newsCombinedKey: `${company.securityCombinedKey}-${index}`,
        createdDate: dateUtc()
          .startOf('day')
          .subtract(index * 23 + (position % 6), 'day')
          .hour(7 + ((position + index) % 5))
          .minute((position * 13) % 60)
          .toISOString(),
        header: header.replace('{}', company.securityName),
        text,
        source,
      })),
    )
    .sort((a, b) => b.createdDate.localeCompare(a.createdDate));
};

const toEvent = (
  company: DemoSecurity,
  position: number,
  index: number,
): InvestmentCalendarEvent => ({
  eventCombinedKey: `${company.securityCombinedKey}-${index}`,
  beginDateTime: dateUtc()
    .startOf('day')
    .add(1 + position * 3 + index * 34, 'day')
    .hour(8)
    .toISOString(),
  securityType: company.securityType,
  companyName: company.securityName,
  description: texts[getDemoCountry()].events[index] ?? '',
  isin: company.isin,
});

export const listCompanyEvents = (securityCombinedKey?: string) =>
  listCompanies(securityCombinedKey)
    .flatMap((company, position) => [0, 1, 2].map((index) => toEvent(company, position, index)))
    .sort((a, b) => a.beginDateTime.localeCompare(b.beginDateTime));

const toCompany = (security: DemoSecurity, position: number): SRD2Security => ({
  name: security.securityName,
  isin: security.isin,
  securityCombinedKey: security.securityCombinedKey,
  isForeign: position === 1,
  meetings: [
    {
      type: position === 2 ? SRD2MeetingType.XMET : SRD2MeetingType.GMET,
      date: dateUtc()
        .startOf('day')
        .add(40 - position * 9, 'day')
        .toISOString(),
      votingStatus: position === 0 ? SRD2VotingStatus.VT : undefined,
      urlLink: `https://example.com/meetings/${security.securityCombinedKey}`,
    },
  ],
});

/** The companies whose shares the customer holds invite to their meetings. */
export const listGeneralMeetings = (agreements: readonly string[]): SRD2Custody[] =>
  listCustodies(agreements).map(
    ({ custodyAccountCombinedKey, accountName, accountNumber, holdings }) => ({
      custodyAccountCombinedKey,
      accountName,
      custodyAccountNumber: accountNumber,
      companies: [...holdings.keys()]
        .map(getSecurity)
        .filter(({ securityType }) => securityType === SecurityType.SHARE)
        .map(toCompany),
    }),
  );
